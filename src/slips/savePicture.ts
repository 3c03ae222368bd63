import type {Dispatch} from 'redux';
import {translate} from '@/i18n/locale';
import {type LocaleKey, LocaleKeys} from '@/i18n/localeKeys';
import {alert} from '@/platform/alert';
import {deferred} from '@/platform/deferred';
import {system} from '@/platform/system';
import {ProgressActions} from '@/state/progress';
import {SlipActions} from '@/state/slip';
import {AlertUtils} from '@/util/device/alertUtils';
import {PermissionResponses, Permissions, PermissionTypes} from '@/util/device/permissions';
import {PermissionsAndroid} from '@/util/device/permissionsAndroid';
import {FileUtils} from '@/util/device/slipAlbum';

type Frame = Parameters<typeof FileUtils.snapshotFile>[0];
type Status = Awaited<ReturnType<typeof Permissions.check>>;

const {error} = LocaleKeys.components.slip;
const report = (text: LocaleKey) => deferred.afterAnimations(() => AlertUtils.alertWithoutCancel(translate(text)));

/** Older Androids ask the user before a picture may be written. Gives whether it may. */
const askForAccess = (status: Status) =>
  new Promise<boolean>((resolve, reject) => {
    const request = () =>
      Permissions.request(PermissionTypes.photo).then(answer => resolve(answer === 'granted'), reject);
    const openSettings = () => {
      Permissions.openSettings().catch(() => {});
      resolve(false);
    };
    const {undetermined, denied} = PermissionResponses;
    const mayAsk = status === undetermined || status === denied;
    deferred.afterAnimations(() =>
      alert.show('Can we access your photos?', 'We need access so you can save slip on photos', [
        {text: 'No way', style: 'cancel', onPress: () => resolve(false)},
        mayAsk ? {text: 'OK', onPress: request} : {text: 'Open Settings', onPress: openSettings},
      ]),
    );
  });

/** Longer than any browser needs; without a connection it would wait for a missing file for good. */
const PATIENCE = 5000;

const inTime = <T>(work: Promise<T>) =>
  new Promise<T>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The picture takes too long')), PATIENCE);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });

/**
 * Puts a picture of the receipt into the photo album, and gives it for sharing. Whatever comes in between, the user may
 * leave the page: only the picture can fail here, the money has long moved.
 */
export async function savePicture(frame: Frame, dispatch: Dispatch): Promise<string | undefined> {
  const letLeave = () => dispatch(SlipActions.saveSlipSuccess(true));
  let picture: string | undefined;
  // What the user is told if the next step fails.
  let failure: LocaleKey = error.snap_file_error;
  try {
    if (system.os === 'android') {
      const status = await Permissions.check(PermissionTypes.photo);
      if (status !== 'granted') letLeave();
      const isFree = status === 'granted' || PermissionsAndroid.isAndroidGreaterOrEqual33();
      if (!isFree && !(await askForAccess(status))) return;
    }
    dispatch(ProgressActions.progressStart('receipt'));
    try {
      picture = await inTime(FileUtils.snapshotFile(frame));
    } finally {
      dispatch(ProgressActions.progressStop('receipt'));
    }
    failure = error.create_album_error;
    await FileUtils.createAlbumIfNotExist();
    letLeave();
    failure = error.save_image_error;
    await FileUtils.saveImage(picture);
  } catch {
    letLeave();
    report(failure);
  }
  return picture;
}
