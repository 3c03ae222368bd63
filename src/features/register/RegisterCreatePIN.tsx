/*
 * Asks for a new PIN on the shared page, which gets `registerStorePin` to keep it and the
 * confirmation scene to go to, where the stored PIN is compared.
 */
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {SceneKeys} from '@/navigation/sceneKeys';
import {NewPINPage} from '@/shared/pin/NewPINPage';
import {RegisterActions} from '@/state/register';

export function RegisterCreatePIN() {
  const {title, detail} = LocaleKeys.containers.register.pin.create_pin;
  return (
    <NewPINPage
      leftButton
      title={translate(title)}
      textTitle={translate(title)}
      textRequire={translate(detail)}
      keep={RegisterActions.registerStorePin}
      next={SceneKeys.register.confirmPin}
    />
  );
}
