import {alert} from '@/platform/alert';
import {deferred} from '@/platform/deferred';
import {gallery} from '@/platform/gallery';
import {system} from '@/platform/system';
import {PermissionResponses, Permissions, PermissionTypes} from '@/util/device/permissions';
import {PermissionsAndroid} from '@/util/device/permissionsAndroid';
import {profile} from '@/util/device/profilePicture';

const {storage} = PermissionTypes;
const {authorized, undetermined} = PermissionResponses;

/** Offers the way to a missing permission: the system's question where it was never asked, else its settings. */
const offerAccess = (title: string, status: string, goOn: () => void) => {
  const request = async () => {
    if ((await Permissions.request(storage)) === authorized) goOn();
  };
  alert.show(title, 'We need access so you can change image profile.', [
    {text: 'No way', style: 'cancel'},
    status === undetermined
      ? {text: 'OK', onPress: request}
      : {text: 'Open Settings', onPress: () => Permissions.openSettings()},
  ]);
};

/** Older Androids ask the user before a client may look at photos. */
const withPhotos = async (goOn: () => void) => {
  const openStorage = async () => {
    const status = await Permissions.check(storage);
    if (status === authorized) PermissionsAndroid.requestStorage('Aceess to Storage', goOn, () => {});
    else deferred.afterAnimations(() => offerAccess('Can we access your storage?', status, goOn));
  };
  if (system.os !== 'android') return goOn();
  const status = await Permissions.check(storage);
  if (status === authorized) return openStorage();
  deferred.afterAnimations(() => {
    if (PermissionsAndroid.isAndroidGreaterOrEqual33()) goOn();
    else offerAccess('Can we access your photos?', status, openStorage);
  });
};

/** Lets the user choose a photo for their wallet. It stays on this device; `show` gets what is kept of it. */
export const choosePicture = (walletId: string | undefined, show: (picture: string) => void) => {
  const choose = async () => {
    const answer = await gallery.pickPhoto();
    if (answer.kind !== 'picked') return;
    // A file that is no picture changes nothing.
    const small = await gallery.thumbnail(answer.uri).catch(() => undefined);
    if (small === undefined) return;
    await profile._setImageProfile(walletId, `data:image/png;base64,${small}`);
    show(await profile._getImageProfile(walletId));
  };
  return withPhotos(() => void choose());
};
