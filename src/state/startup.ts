import {StartupType} from '@/util/constants';
import {defineSlice, reset, store} from './defineSlice';
import type {RootState} from './root';

interface StartupState {
  /** The saved slices are back and the language is set. */
  startup: boolean;
  startup_type: string;
}

export const {
  initial: INITIAL_STATE,
  types: StartupTypes,
  actions: StartupActions,
  reducer: StartupReducer,
} = defineSlice<StartupState>()({
  initial: {startup: false, startup_type: StartupType.APP},
  rows: {
    startup: [[], reset],
    startupDone: [[], {startup: true}],
    startupSetStartupType: [['startup_type'], store],
  },
});

export const getStartupType = (state: RootState) => state.startup.startup_type;
export const isStartupAuthen = (state: RootState) => getStartupType(state) === StartupType.AUTHEN;
export const isStartupBankAccount = (state: RootState) => getStartupType(state) === StartupType.BANK_ACCOUNT;
export const isStartupChangePIN = (state: RootState) => getStartupType(state) === StartupType.CHANGE_PIN;
export const isStartupFingerprint = (state: RootState) => getStartupType(state) === StartupType.FINGERPRINT;
