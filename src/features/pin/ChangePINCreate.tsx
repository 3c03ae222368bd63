/*
 * Asks for the new PIN, between ChangePINCurrent and ChangePINConfirm. The entry is kept in the
 * profile slice, where the confirming page and the worker that sets it find it.
 */
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {SceneKeys} from '@/navigation/sceneKeys';
import {NewPINPage} from '@/shared/pin/NewPINPage';
import {ProfileActions} from '@/state/profile';

export function ChangePINCreate() {
  const {changePin, settings} = LocaleKeys.containers;
  return (
    <NewPINPage
      leftButton
      title={translate(settings.home.button.change_pin)}
      textTitle={translate(changePin.create.title)}
      textRequire={translate(changePin.create.msg)}
      keep={ProfileActions.profileStoreNewPassword}
      next={SceneKeys.changePIN.confirm}
    />
  );
}
