/*
 * Asks for the new PIN again, to match the one that ForgotPINCreatePIN left in the forgotPin
 * slice. The worker setNewPin then sends it sealed, with the token and reference of the earlier
 * steps, and clears the slice on success.
 */
import {useSelector} from 'react-redux';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {ConfirmPINPage} from '@/shared/pin/ConfirmPINPage';
import {ForgotPinActions} from '@/state/forgotPin';
import type {RootState} from '@/state/root';

export function ForgotPINConfirmPIN() {
  const texts = LocaleKeys.containers.forgotPin.confirmPin;
  return (
    <ConfirmPINPage
      textTitle={translate(texts.title)}
      textRequire={translate(texts.require)}
      pin={useSelector((state: RootState) => state.forgotPin.pin)}
      request={ForgotPinActions.forgotPinSetPinRequest}
      // The pages of this road are used up: nothing leads back to them.
      onDone={() => router.open(SceneKeys.forgotPIN.success, {type: 'reset'})}
    />
  );
}
