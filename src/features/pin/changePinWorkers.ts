import {setBasicAuthenHeader} from '@/api/client';
import type {profileApi} from '@/api/services/profile';
import type {Action} from '@/state/defineSlice';
import {selectMobileNo} from '@/state/device';
import {getChangePasswordParams, ProfileActions} from '@/state/profile';
import {isStartupChangePIN} from '@/state/startup';
import {worker} from '@/workflow/worker';

const results = {success: ProfileActions.profileSuccess, error: ProfileActions.profileError};

/** Checks the current PIN, which the store holds. */
export function* profileVerifyOldPassword(api: typeof profileApi, action: Action) {
  yield* worker(action, {
    sealed: true,
    send: (state, {seal, key}) =>
      api.verifyOldPassword(selectMobileNo(state), seal(getChangePasswordParams(state).oldPin), key),
    ...results,
  });
}

/** Sets the new PIN, which the store holds. */
export function* profileChangePassword(api: typeof profileApi, action: Action) {
  yield* worker(action, {
    sealed: true,
    send: (state, {seal, key}) =>
      api.changePassword(selectMobileNo(state), seal(getChangePasswordParams(state).newPin), key),
    store: (_, state) => {
      // The host has opened the client for this alone: its session ends here.
      if (isStartupChangePIN(state)) setBasicAuthenHeader();
      return [];
    },
    ...results,
  });
}
