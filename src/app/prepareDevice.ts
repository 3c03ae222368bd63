/*
 * Brings the device into the state that the client needs at its start, and shows push messages
 * while it runs. The steps of prepareDevice run one after another, and most are wrapped so that a
 * refusal or failure doesn't stop those that follow. The push token and the position are asked for
 * without waiting, so a slow answer delays nothing. The channel created at the start is the one
 * that showMessage names later.
 */
import {setDeviceHeader, setLanguageHeader} from '@/api/client';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {application} from '@/platform/application';
import {geolocation} from '@/platform/geolocation';
import {integrity} from '@/platform/integrity';
import {localNotifications} from '@/platform/localNotifications';
import {orientation} from '@/platform/orientation';
import {type PushMessage, push} from '@/platform/push';
import {system} from '@/platform/system';
import {Colors} from '@/theme/colors';
import {AlertUtils} from '@/util/device/alertUtils';
import {DeviceInfo} from '@/util/device/deviceInfo';
import {NetInfo} from '@/util/device/netInfo';

/**
 * Since Android 8 a notification needs a channel that exists, so showMessage must use the id that
 * is created here.
 */
const CHANNEL = {id: 'default', name: 'Defalt Channel'};
const FORMER_CHANNELS = ['Miscellaneous', 'fcm_fallback_notification_channel'];

/** A step that the client can do without: the ones after it count more than why it failed. */
const attempt = async (step: () => Promise<unknown>) => {
  try {
    await step();
  } catch {}
};

/** Readies the device when the client starts, and tells the server which device it is. */
export async function prepareDevice(storeToken: (token: string) => void) {
  orientation.lockToPortrait();
  // An empty answer becomes undefined, so the header gets either an address or nothing.
  const localIp = (await NetInfo.getIpAddress()) || undefined;

  await attempt(async () => {
    // Asks only if the permission isn't there yet. The token is fetched whatever the answer was.
    if (!(await push.hasPermission())) await push.requestPermission();
    // Not waited for, and with its own handler for failure: attempt would not catch what fails
    // after it has returned.
    push.getToken().then(storeToken, () => {});
  });
  if (system.os === 'ios') await attempt(() => localNotifications.requestPermission());
  if (system.os === 'android') {
    await attempt(() => localNotifications.createChannel(CHANNEL));
    // Each removal has its own attempt, so if the first fails the second is still tried.
    for (const id of FORMER_CHANNELS) await attempt(() => localNotifications.deleteChannel(id));
  }

  // Stands for an unknown position until one arrives, and stays if none does.
  let position = {latitude: 0, longitude: 0};
  // A rough position will do, even one up to an hour old (3,600,000 ms). The search may take 15
  // seconds, which is why the start doesn't wait for it.
  geolocation.getCurrentPosition({enableHighAccuracy: false, timeout: 15_000, maximumAge: 3_600_000}).then(
    current => {
      position = current;
    },
    () => {},
  );

  // The position is read after the id has arrived, so one found by then is sent, and otherwise
  // latitude and longitude are 0.
  await attempt(async () => setDeviceHeader({uniqueId: await DeviceInfo.getUniqueID(), ...position, localIp}));
  setLanguageHeader('TH');

  await attempt(async () => {
    // Comes last, so the headers are set even if this check fails. The client doesn't exit by
    // itself: exit is handed to the alert and called from its button.
    if (await integrity.isRooted()) {
      AlertUtils.alertWithoutCancel(translate(LocaleKeys.components.alert.integrity.message), application.exit);
    }
  });
}

/** Shows a message that arrives while the client runs: the system leaves that to the client. */
export function showMessage({notification, data}: PushMessage) {
  // Messages that carry data alone have nothing to show. On Android the client must also be in
  // front, while on iOS its state isn't asked.
  if (!notification || (system.os === 'android' && application.state() !== 'active')) return;
  const android = {channelId: CHANNEL.id, color: Colors.bravik};
  void localNotifications.display({...notification, data, tag: 'auniquetag', android}).catch(() => {});
}
