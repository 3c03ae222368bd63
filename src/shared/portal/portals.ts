import {pointApi} from '@/api/services/point';
import {registerMerchantApi} from '@/api/services/registerMerchant';
import {type LocaleKey, LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {type SceneKey, SceneKeys} from '@/navigation/sceneKeys';
import type {Action} from '@/state/defineSlice';
import {getGlobalStore} from '@/state/globalStore';
import {PointActions} from '@/state/point';
import {ProfileActions} from '@/state/profile';
import type {PortalWebMessage} from '@/state/records';
import {RegisterMerchantActions} from '@/state/registerMerchant';
import type {RootState} from '@/state/root';

/**
 * What sets one page of the points service apart from the others. All are shown by `PortalPage`, ask for the PIN by
 * `PortalPin`, and have the workers of `portalWatchers`.
 */
export interface Portal {
  title: LocaleKey;
  /** What the slice holds: the address to show, and the transaction that the PIN is asked for. */
  held: (state: RootState) => {address: string; transaction: string};
  /** Start the workers. */
  requests: {
    address: (action: string) => Action & {action: string};
    pin: (message: PortalWebMessage) => Action & {body: PortalWebMessage};
    verifyPin: (transaction: string, pin: string) => Action & {transaction_id: string; pin: string};
    refreshToken: (message: PortalWebMessage) => Action & {body: PortalWebMessage};
  };
  /** Keep what the workers are told. */
  results: {
    address: (url: string | undefined) => Action;
    transaction: (id: string | undefined) => Action;
    success: () => Action;
    error: (message?: string, code?: string) => Action;
  };
  api: Pick<typeof pointApi, 'requestPin' | 'verifyPin' | 'refreshToken'> & {getAddress: typeof pointApi.getPointUrl};
  pinScene: SceneKey;
  /** Leads on once the page has said that it is finished. */
  leave: () => void;
  /** Colour of the iOS status bar until the address is there. */
  waiting: string;
  userAgent?: string;
}

export const portals = {
  points: {
    title: LocaleKeys.containers.point.main.label.title,
    held: ({point}) => ({address: point.pointURL, transaction: point.transaction_id_pin}),
    requests: {
      address: PointActions.pointRequestUrl,
      pin: PointActions.pointRequestPin,
      verifyPin: PointActions.pointRequestVerifyPin,
      refreshToken: PointActions.pointRequestRefreshToken,
    },
    results: {
      address: PointActions.pointSetUrl,
      transaction: PointActions.pointSetTransactionIdPin,
      success: PointActions.pointSuccess,
      error: PointActions.pointError,
    },
    api: {...pointApi, getAddress: pointApi.getPointUrl},
    pinScene: SceneKeys.point.verifyPin,
    leave: () => router.remove(SceneKeys.point.webview, SceneKeys.point.verifyPin),
    waiting: '#FFFFFF',
  },

  merchantRegistration: {
    title: LocaleKeys.containers.me.menu.registerMerchant,
    held: ({registerMerchant}) => ({
      address: registerMerchant.registerMerchant_url,
      transaction: registerMerchant.transaction_id_pin,
    }),
    requests: {
      address: RegisterMerchantActions.registerMerchantRequestUrl,
      pin: RegisterMerchantActions.registerMerchantRequestPin,
      verifyPin: RegisterMerchantActions.registerMerchantRequestVerifyPin,
      refreshToken: RegisterMerchantActions.registerMerchantRequestRefreshToken,
    },
    results: {
      address: RegisterMerchantActions.registerMerchantSetUrl,
      transaction: RegisterMerchantActions.registerMerchantSetTransactionIdPin,
      success: RegisterMerchantActions.registerMerchantSuccess,
      error: RegisterMerchantActions.registerMerchantError,
    },
    api: {...registerMerchantApi, getAddress: registerMerchantApi.getRegisterMerchantUrl},
    pinScene: SceneKeys.registerMerchant.verifyPin,
    leave: () => {
      // Whoever is a merchant now has a tab for the shop.
      getGlobalStore().dispatch(ProfileActions.profileRequest());
      router.open(SceneKeys.main, {type: 'push-or-pop'});
    },
    waiting: '#000000',
    // The page is shown as on a computer.
    userAgent:
      'Mozilla/5.0 (Windows NT 10.0; Win64; x64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/78.0.3904.97 Safari/537.36',
  },
} satisfies Record<string, Portal>;
