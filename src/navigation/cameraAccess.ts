import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {alert} from '@/platform/alert';
import {permissions} from '@/platform/permissions';
import type {PermissionStatus} from '@/platform/permissions.types';
import {PermissionTypes} from '@/util/device/permissions';
import {unlessGoneOn} from './router';

const offerSettings = () => {
  const {alert: texts} = LocaleKeys.containers.home.wallet.qr_code.camera_permission;
  alert.show(translate(texts.android.permission_denied), translate(texts.android.permission_denied_desc), [
    {text: translate(LocaleKeys.components.alert.button.cancel), style: 'cancel'},
    {text: translate(texts.open_setting), onPress: () => permissions.openSettings()},
  ]);
};

/**
 * Goes on once the client may use the camera, which the user is asked for where asking still helps. `needsSettings`
 * tells after which answers the user is sent to the system's settings; after others nothing happens. Nor does it for
 * somebody who has left the question open and is elsewhere by now.
 */
export const withCamera = async (goOn: () => void, needsSettings: (status: PermissionStatus) => boolean) => {
  const open = unlessGoneOn(goOn);
  const offer = unlessGoneOn(offerSettings);
  const known = await permissions.check(PermissionTypes.camera);
  const askable = known === 'unavailable' || known === 'denied';
  const answer = askable ? await permissions.request(PermissionTypes.camera) : known;
  if (answer === 'granted') open();
  else if (needsSettings(known)) offer();
};
