import {combineReducers} from 'redux';
import {AuthenReducer} from './authen';
import {CryptoReducer} from './crypto';
import {DeviceReducer} from './device';
import {LoginReducer} from './login';
import {ProfileReducer} from './profile';
import {ProgressReducer} from './progress';
import {RoutesReducer} from './routes';
import {SettingsReducer} from './settings';
import {StartupReducer} from './startup';

export const rootReducer = combineReducers({
  startup: StartupReducer,
  authen: AuthenReducer,
  settings: SettingsReducer,
  progress: ProgressReducer,
  login: LoginReducer,
  profile: ProfileReducer,
  device: DeviceReducer,
  routes: RoutesReducer,
  crypto: CryptoReducer,
});

export type RootState = ReturnType<typeof rootReducer>;
