import {put} from 'typed-redux-saga';
import {setBasicAuthenHeader} from '@/api/client';
import {CryptoActions} from '@/state/crypto';
import {HistoryActions} from '@/state/history';
import {LoginActions} from '@/state/login';
import {ProfileActions} from '@/state/profile';
import {ProgressActions} from '@/state/progress';
import {userDataClear} from '@/state/root';
import {SettingsActions} from '@/state/settings';
import {StartupActions} from '@/state/startup';
import {TransferActions} from '@/state/transfer';

/** Ends the start: the saved slices are back, and the client speaks the saved language. */
export function* startup() {
  yield* put(SettingsActions.settingsStartup());
  yield* put(StartupActions.startupDone());
}

/** Ends a session on this side. Whatever is still under way belonged to it, the busy overlay too. */
export function* endSession() {
  setBasicAuthenHeader();
  yield* put(ProgressActions.progressStop());
  // The server may have forgotten the keys with the session: the next login agrees on new ones.
  yield* put(CryptoActions.CryptoStorePublicServer(''));
}

/** Signs the user out. The device stays bound, so that the PIN alone leads back in. */
export function* logout() {
  yield* endSession();
  yield* put(HistoryActions.historyClear());
  yield* put(LoginActions.loginClear());
  yield* put(ProfileActions.profileClear());
  yield* put(TransferActions.transferClear());
  yield* put(userDataClear());
}
