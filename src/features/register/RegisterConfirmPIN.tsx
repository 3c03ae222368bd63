import {useSelector} from 'react-redux';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {ConfirmPINPage} from '@/shared/pin/ConfirmPINPage';
import {RegisterActions} from '@/state/register';
import type {RootState} from '@/state/root';

/** The last step: with the PIN the customer has a wallet. */
export function RegisterConfirmPIN() {
  const {create_pin, confirm_pin} = LocaleKeys.containers.register.pin;
  return (
    <ConfirmPINPage
      leftButton
      title={translate(create_pin.title)}
      textTitle={translate(confirm_pin.title)}
      textRequire={translate(confirm_pin.detail)}
      mismatch={LocaleKeys.error.pin.mismatched}
      pin={useSelector((state: RootState) => state.register.pin)}
      request={RegisterActions.registerSetPin}
      // The pages of the registration are used up: nothing leads back to them.
      onDone={() => router.open(SceneKeys.register.registerInfoSuccess, {type: 'reset'})}
    />
  );
}
