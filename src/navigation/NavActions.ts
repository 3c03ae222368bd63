/*
 * Gathers the moves behind bar buttons and the questions asked about a focused scene. A move goes
 * through the router, often after clearing parts of the global store or waiting for animations; a
 * question only reads the scene it is handed. Ways back to the start clear what was entered before
 * they open the tutorial, so that a new attempt does not meet old data.
 */
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {alert} from '@/platform/alert';
import {deferred} from '@/platform/deferred';
import {keyboard} from '@/platform/keyboard';
import {AuthenActions} from '@/state/authen';
import {DeviceActions} from '@/state/device';
import {ForgotPinActions} from '@/state/forgotPin';
import {getGlobalStore} from '@/state/globalStore';
import {NotificationActions} from '@/state/noti';
import {RegisterActions} from '@/state/register';
import type {FocusedScene} from '@/state/routes';
import {withCamera} from './cameraAccess';
import {openScenes, router} from './router';
import {SceneKeys} from './sceneKeys';

type Routes = {scene: FocusedScene};

const buttons = LocaleKeys.components.alert.button;

/**
 * Does nothing on purpose: after "cancel" the entered data and the scene stay as they are.
 */
export const cancel = () => {};

/**
 * The store is fetched at each call and not while the module loads, so importing this module
 * doesn't need a store.
 */
const forgetVerification = () => {
  const {dispatch} = getGlobalStore();
  dispatch(DeviceActions.deviceClear());
  dispatch(ForgotPinActions.forgotPinClear());
  dispatch(RegisterActions.registerClear());
};

const startOver = () => router.open(SceneKeys.tutorial, {type: 'reset'});

export const clearOTPData = () => {
  forgetVerification();
  startOver();
};

/** Asks first: what has been entered so far is lost. */
export const goToHome = () =>
  alert.show('', 'คุณต้องการ ยกเลิกรายการนี้', [
    {text: translate(buttons.accept), onPress: clearOTPData},
    {text: translate(buttons.cancel), onPress: cancel},
  ]);

/**
 * Handed to `withCamera`, which decides whether it runs at all. The scene opens only after running
 * animations.
 */
const scanBill = () =>
  deferred.afterAnimations(() => router.open(SceneKeys.billPayment.billPayBravikScan, {type: 'push-or-pop'}));

/**
 * How the scene was reached matters too: home opened with "reset", as after a login, gives false.
 * `canLogout` is this same function, so a change here moves both.
 */
const isHome = ({scene}: Routes) =>
  scene.sceneKey === SceneKeys.home.root && (scene.type === 'push' || scene.type === 'refresh');
/**
 * Finds the part anywhere in the key, with case respected: "home" is not in "main". A scene
 * without a key gives false.
 */
const containsSceneKey = ({scene}: Routes, part: string) => scene.sceneKey?.includes(part) ?? false;

/** The moves that bar buttons and several screens share, and questions about the scene in focus. */
export const NavActions = {
  pop: () => router.back(),
  popMain: () => router.open(SceneKeys.main, {type: 'reset'}),
  backToHome: () => router.open(SceneKeys.transfer.transferinfos, {type: 'replace'}),
  backFromVerifyDeviceAction: () => {
    // Same clearing as in `clearOTPData`, but the authentication state goes as well, and all of it
    // before the tutorial opens.
    forgetVerification();
    getGlobalStore().dispatch(AuthenActions.authenClear());
    startOver();
  },
  cancalBackTutorial: startOver,
  /** Leaves a page of the way in, which may stand alone after a session that has ended. */
  backToLanding: () => (openScenes().length > 1 ? router.back() : startOver()),
  loginButton: () => router.open(SceneKeys.tutorial),
  backToOTPScene: goToHome,
  editProfile: () => router.open(SceneKeys.profile.edit),
  skipRegisterAddressAction: () => router.open(SceneKeys.register.registerTermConditionApplication),
  skipToScanCardAction: () => router.open(SceneKeys.cashcard.info),
  addFavorite: () => router.open(SceneKeys.favorite.empty),
  deleteFavorite: () => {},
  backToCashCardRoot: () => router.back(),
  // The keyboard is dismissed first; the reset to the loan page then waits for animations to end.
  backLoanMain: () => {
    keyboard.dismiss();
    deferred.afterAnimations(() => router.open(SceneKeys.loan.root, {type: 'reset'}));
  },
  readAllNoti: () => getGlobalStore().dispatch(NotificationActions.notificationReadAllNoti()),
  billpayScanButtonAction: () => withCamera(scanBill),
  openDrawer: () => router.refresh({open: true}, SceneKeys.home.root),
  // Names no scene, unlike its neighbours, which pass the key of the scene they mean.
  refreshShareToggle: (toggle: boolean) => router.refresh({toggle}),
  refreshProfileSettingsProfileToggle: (toggle: boolean) =>
    router.refresh({toggle}, SceneKeys.profileSettings.profile.root),

  isLoginPin: ({scene}: Routes) => scene.sceneKey === SceneKeys.loginPin,
  isProfileSettingsHome: ({scene}: Routes) => scene.sceneKey === SceneKeys.profileSettings.home,
  isHome,
  canLogout: isHome,
  // Compares `key`, which tells one open scene from another, and not `sceneKey`, which names its
  // screen.
  equalsKey: ({scene}: Routes, key: string) => scene.key === key,
  containsSceneKey,
  containsSceneKeyHome: (routes: Routes) => containsSceneKey(routes, 'home'),
};
