/*
 * Asks for the new PIN once the one-time password is accepted, and keeps it in the forgotPin slice
 * for the confirming page that comes next.
 */
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {SceneKeys} from '@/navigation/sceneKeys';
import {NewPINPage} from '@/shared/pin/NewPINPage';
import {ForgotPinActions} from '@/state/forgotPin';

export function ForgotPINCreatePIN() {
  const texts = LocaleKeys.containers.forgotPin.createPin;
  return (
    <NewPINPage
      textTitle={translate(texts.title)}
      textRequire={translate(texts.require)}
      keep={ForgotPinActions.forgotPinStorePin}
      next={SceneKeys.forgotPIN.confirmPIN}
    />
  );
}
