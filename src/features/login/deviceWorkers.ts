import {isAnotherDevice, isDeviceNotActive, isExpiredToken, isForgot, isUserLock} from '@/api/responseCodes';
import type {deviceApi} from '@/api/services/device';
import type {DeviceToken} from '@/api/services/fields';
import {otherVersion} from '@/shared/account/appVersion';
import {AuthenActions} from '@/state/authen';
import {ContactActions} from '@/state/contact';
import {DeviceActions, getDeviceVerifyParams, selectMobileNo} from '@/state/device';
import {ForgotPinActions} from '@/state/forgotPin';
import {getNotificationToken} from '@/state/notification';
import {worker} from '@/workflow/worker';

type DeviceApi = typeof deviceApi;
type Codes = (code: string | undefined) => boolean;

const {deviceSuccess: success, deviceError: error, deviceStoreDeviceToken, deviceStoreForceUpdate} = DeviceActions;
const {ContactStoreTel} = ContactActions;

const oneOf =
  (...codes: Codes[]): Codes =>
  code =>
    codes.some(matches => matches(code));

/** What a verification of this device goes by. The server takes the user's identifier where it says `phone_no`. */
export const storeDeviceToken = (reply: Partial<DeviceToken>) =>
  deviceStoreDeviceToken.from({...reply, phone_no: reply.user_id});

/** Asks whether this version of the client may still be used. */
export function* deviceCheckVersion(api: DeviceApi, action: ReturnType<typeof DeviceActions.deviceCheckVersion>) {
  yield* worker(action, {
    send: () => api.checkAppVersion(),
    store: deviceStoreForceUpdate.from,
    answers: [otherVersion],
    success,
    error,
  });
}

/** Asks whether a number is bound to this device. With `isCheckOTP` the server sends the password to bind it, if not. */
export function* deviceCheckChange(api: DeviceApi, action: ReturnType<typeof DeviceActions.deviceCheckChangeRequest>) {
  yield* worker(action, {
    send: () =>
      action.isCheckOTP ? api.checkChangeDevice(action.phoneNo) : api.checkChangeDeviceNoOTP(action.phoneNo),
    store: deviceStoreDeviceToken.from,
    answers: [
      {codes: oneOf(isAnotherDevice, isDeviceNotActive), store: deviceStoreDeviceToken.from},
      {
        codes: isForgot,
        store: reply => [ForgotPinActions.forgotPinStoreToken.from(reply), deviceStoreDeviceToken.from(reply)],
      },
      {codes: isUserLock, store: ContactStoreTel.from},
      otherVersion,
    ],
    success,
    error,
  });
}

/** Binds the device with the one-time password. */
export function* deviceVerify(api: DeviceApi, action: ReturnType<typeof DeviceActions.deviceVerifyRequest>) {
  const endsSession = oneOf(isExpiredToken, isDeviceNotActive);
  yield* worker(action, {
    send: state => {
      const {verify_token, reference} = getDeviceVerifyParams(state);
      return api.verifyNew(action.otp, undefined, verify_token, reference, getNotificationToken(state));
    },
    // A newly bound device starts without fingerprint login.
    store: () => [AuthenActions.authenStoreFingerprintToken('')],
    answers: [{codes: code => !endsSession(code), store: ContactStoreTel.from}],
    success,
    error,
  });
}

/** Registers the device by the number of an identity card. */
export function* deviceRegister(api: DeviceApi, action: ReturnType<typeof DeviceActions.deviceRegisterRequest>) {
  yield* worker(action, {
    send: state => api.register(action.citizenId, selectMobileNo(state), getNotificationToken(state)),
    store: storeDeviceToken,
    success,
    error,
  });
}
