import {call, put, select} from 'typed-redux-saga';
import {type ApiResponse, clearBasicAuthenHeader} from '@/api/client';
import {isAnotherDevice, isExpiredFingerprintToken, isSuccess, isUserLock} from '@/api/responseCodes';
import type {DeviceToken} from '@/api/services/fields';
import type {loginApi, Session} from '@/api/services/login';
import {storeAccount} from '@/shared/account/account';
import {storeTerms} from '@/shared/account/terms';
import {AuthenActions, getMobileNo} from '@/state/authen';
import {BannerActions} from '@/state/banner';
import {BillpaymentActions} from '@/state/billpayment';
import {ContactActions} from '@/state/contact';
import {DeviceActions, getDeviceVerifyParams} from '@/state/device';
import {FavoriteActions} from '@/state/favorite';
import {LoginActions} from '@/state/login';
import {getNotificationToken} from '@/state/notification';
import {ProfileActions} from '@/state/profile';
import {RegisterMerchantActions} from '@/state/registerMerchant';
import {TermandconditionActions} from '@/state/termandcondition';
import {fingerprintToken, TOKEN_KEPT} from '@/util/device/fingerprintToken';
import {worker} from '@/workflow/worker';
import {storeDeviceToken} from './deviceWorkers';

type LoginApi = typeof loginApi;
type SessionReply = Session & DeviceToken;

const {loginSuccess: success, loginError: error} = LoginActions;

/** The account is bound to another device: what its verification here will need. */
const anotherDevice = [{codes: isAnotherDevice, store: storeDeviceToken}];

const storeUser = (reply: Partial<Session>) => [
  ...storeTerms(reply.term_con),
  ...storeAccount(reply),
  FavoriteActions.favoriteStoreFavoriteType.from({favoriteTypes: reply.favoriteType}),
];

const storeWallet = (reply: Partial<Session>, mobileNo: string | undefined) => [
  AuthenActions.authenActivate(mobileNo),
  AuthenActions.authenStoreUserId.from(reply),
  AuthenActions.authenStoreWalletId.from(reply),
];

/** Logs in with the PIN, as the number given or the one remembered. */
export function* login(api: LoginApi, action: ReturnType<typeof LoginActions.loginRequest>) {
  const mobileNo = action.mobileNo || (yield* select(getMobileNo));
  yield* worker<SessionReply>(action, {
    sealed: true,
    send: (state, {seal, key}) => api.login(mobileNo, seal(action.pin), getNotificationToken(state), key),
    open: ['wallet_id'],
    openIfAny: ['citizen_id'],
    store: reply => [
      ...(reply.isMerchantStatusMock ? [RegisterMerchantActions.registerMerchantNewSuccess()] : []),
      TermandconditionActions.termAndConStore.from(reply),
      BillpaymentActions.billpaymentSetActivationBillpayment.from(reply),
      ...storeUser(reply),
      ProfileActions.tokenStore.from(reply),
      ...storeWallet(reply, mobileNo),
      BannerActions.setBannerId.from({bannerId: reply.popupBanner?.id}),
      BannerActions.setBannerList.from({bannerList: reply.popupBanner?.image}),
      DeviceActions.deviceClear(),
    ],
    answers: anotherDevice,
    success,
    error,
  });
}

/** The token that the user's finger has just released. */
function* releasedToken() {
  const token = yield* call(fingerprintToken.read);
  // A newly enrolled finger voids the token: from then on only the PIN logs in.
  if (!(yield* call(fingerprintToken.exists))) yield* put(AuthenActions.authenClearFingerprintToken());
  return token;
}

/** Logs in by fingerprint. */
export function* fingerprintLogin(api: LoginApi, action: ReturnType<typeof LoginActions.loginFingerprintLoginRequest>) {
  yield* worker<SessionReply>(action, {
    send: function* () {
      return yield* call(api.fingerprintLogin, yield* releasedToken());
    },
    open: ['wallet_id'],
    openIfAny: ['citizen_id'],
    store: (reply, {authen}) => {
      // The token alone speaks for this session.
      clearBasicAuthenHeader();
      return [
        ...storeUser(reply),
        ProfileActions.tokenStore.from(reply),
        ...storeWallet(reply, reply.phone_no || authen.mobileNo),
        // Which bills can be paid is forgotten at each start, and not every reply to a finger tells it.
        reply.activation_billpayment === undefined
          ? BillpaymentActions.billpaymentGetActivationRequest()
          : BillpaymentActions.billpaymentSetActivationBillpayment.from(reply),
        DeviceActions.deviceClear(),
      ];
    },
    answers: anotherDevice,
    success,
    error,
  });
}

const keepToken = async (reply: ApiResponse<{token_fingerprint: string}>) => {
  if (!reply.ok || !isSuccess(reply.data.res_code)) return reply;
  if (!reply.data.token_fingerprint) throw new Error('The reply brings no token');
  await fingerprintToken.keep(reply.data.token_fingerprint);
  return reply;
};

/** Switches fingerprint login on. It is on only once the device has taken the token into its protected storage. */
export function* fingerprintAuthen(
  api: LoginApi,
  action: ReturnType<typeof LoginActions.loginFingerprintAuthenRequest>,
) {
  yield* worker(action, {
    send: async () => keepToken(await api.fingerprintAuthen()),
    store: () => [AuthenActions.authenStoreFingerprintToken(TOKEN_KEPT)],
    success,
    error,
  });
}

export function* fingerprintDelete(
  api: LoginApi,
  action: ReturnType<typeof LoginActions.loginFingerprintDeleteRequest>,
) {
  yield* worker(action, {
    send: function* () {
      return yield* call(api.fingerprintDelete, yield* releasedToken());
    },
    // A token that the server no longer honours is as good as deleted.
    accept: code => isSuccess(code) || isExpiredFingerprintToken(code),
    store: () => [AuthenActions.authenStoreFingerprintToken('')],
    success,
    error,
  });
}

/** Asks for a new one-time password for this device. */
export function* loginResendOTP(api: LoginApi, action: ReturnType<typeof LoginActions.loginOtpRequest>) {
  yield* worker(action, {
    send: state => {
      const {phone_no, verify_token, reference} = getDeviceVerifyParams(state);
      return api.resendOTP(phone_no, verify_token, reference);
    },
    store: storeDeviceToken,
    answers: [{codes: isUserLock, store: ContactActions.ContactStoreTel.from}],
    success,
    error: (message, code) => [DeviceActions.deviceError(message, code), error(message, code)],
  });
}

/** Ends the session on the server. Ending it here is up to the screens, which know where the user goes next. */
export function* logOutRequest(api: LoginApi, action: ReturnType<typeof LoginActions.logOut>) {
  yield* worker(action, {send: () => api.logout(), success: LoginActions.loginClear, error});
}
