import {StartupType} from '@/util/constants';
import {router} from './router';
import {SceneKeys} from './sceneKeys';

const targets: Record<string, () => void> = {
  [StartupType.APP]: () => router.open(SceneKeys.main, {type: 'reset'}),
  // The host only wanted to know who is there.
  [StartupType.AUTHEN]: () => {},
  [StartupType.BANK_ACCOUNT]: () => router.open(SceneKeys.settingLinkAccount.root),
  [StartupType.CHANGE_PIN]: () => router.open(SceneKeys.changePIN.root),
  [StartupType.FINGERPRINT]: () => router.open(SceneKeys.settings.fingerprint.root),
};

export const StartupRouting = {
  /** Opens the first page after a login, by what the client was started for. */
  redirect: (startupType: string) => {
    const target = Object.hasOwn(targets, startupType) ? targets[startupType] : undefined;
    if (target) target();
    else router.open(SceneKeys.home.root, {type: 'reset'});
  },
};
