import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {alert} from '@/platform/alert';
import {permissions} from '@/platform/permissions';
import {system} from '@/platform/system';
import {PermissionTypes} from '@/util/device/permissions';
import {unlessGoneOn} from './router';

const offerSettings = () => {
  const {alert: texts} = LocaleKeys.containers.home.wallet.qr_code.camera_permission;
  const {ok, cancel} = LocaleKeys.components.alert.button;
  alert.show(
    translate(texts.android.permission_denied),
    translate(texts.android.permission_denied_desc),
    permissions.hasSettings
      ? [
          {text: translate(cancel), style: 'cancel'},
          {text: translate(texts.open_setting), onPress: () => permissions.openSettings()},
        ]
      : [{text: translate(ok)}],
  );
};

/**
 * Goes on once the client may use the camera, which the user is asked for where asking still helps. Where it doesn't, the
 * system's settings are offered. Nothing happens for somebody who has left the question open and is elsewhere by now.
 */
export const withCamera = async (goOn: () => void) => {
  const open = unlessGoneOn(goOn);
  const offer = unlessGoneOn(offerSettings);
  const known = await permissions.check(PermissionTypes.camera);
  const askable = known === 'unavailable' || known === 'denied';
  const answer = askable ? await permissions.request(PermissionTypes.camera) : known;
  if (answer === 'granted') open();
  else if (known === 'blocked' || (known === 'limited' && system.os === 'android')) offer();
};
