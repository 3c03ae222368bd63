import {combineReducers} from 'redux';
import {AgentReducer} from './agent';
import {AuthenReducer, AuthenTypes} from './authen';
import {BannerReducer} from './banner';
import {BillpaymentReducer} from './billpayment';
import {CashcardReducer} from './cashcard';
import {ContactReducer} from './contact';
import {CryptoReducer} from './crypto';
import {DebitUserReducer} from './debitUser';
import type {Action} from './defineSlice';
import {DeviceReducer} from './device';
import {FavoriteReducer} from './favorite';
import {ForgotPinReducer} from './forgotPin';
import {FundInReducer} from './fundin';
import {HistoryReducer} from './history';
import {LoanReducer} from './loan';
import {LoginReducer} from './login';
import {MainReducer} from './main';
import {MainPageReducer} from './mainPage';
import {MerchantReducer} from './merchant';
import {NotificationReducer} from './noti';
import {NotificationTokenReducer} from './notification';
import {PayToMerchantReducer} from './payToMerchant';
import {pick} from './pick';
import {PointReducer} from './point';
import {ProfileReducer} from './profile';
import {ProgressReducer} from './progress';
import {RedeemReducer} from './redeem';
import {RegisterReducer} from './register';
import {RegisterMerchantReducer} from './registerMerchant';
import {RequestToPayReducer} from './requestToPay';
import {RewardReducer} from './reward';
import {RoutesReducer} from './routes';
import {SettingsReducer} from './settings';
import {ShopReducer} from './shop';
import {SlipReducer} from './slip';
import {StartupReducer} from './startup';
import {TermandconditionReducer} from './termandcondition';
import {TopupReducer} from './topup';
import {TransferReducer} from './transfer';
import {WithdrawReducer} from './withdraw';

const slices = combineReducers({
  startup: StartupReducer,
  authen: AuthenReducer,
  settings: SettingsReducer,
  progress: ProgressReducer,
  login: LoginReducer,
  register: RegisterReducer,
  transfer: TransferReducer,
  profile: ProfileReducer,
  history: HistoryReducer,
  device: DeviceReducer,
  routes: RoutesReducer,
  forgotPin: ForgotPinReducer,
  payToMerchant: PayToMerchantReducer,
  topup: TopupReducer,
  debitUser: DebitUserReducer,
  withdraw: WithdrawReducer,
  reward: RewardReducer,
  shop: ShopReducer,
  notification: NotificationTokenReducer,
  fundin: FundInReducer,
  favorite: FavoriteReducer,
  noti: NotificationReducer,
  agent: AgentReducer,
  billpayment: BillpaymentReducer,
  contact: ContactReducer,
  crypto: CryptoReducer,
  termandcondition: TermandconditionReducer,
  cashcard: CashcardReducer,
  main: MainReducer,
  slip: SlipReducer,
  loan: LoanReducer,
  mainPage: MainPageReducer,
  requestToPay: RequestToPayReducer,
  redeem: RedeemReducer,
  merchant: MerchantReducer,
  point: PointReducer,
  banner: BannerReducer,
  registerMerchant: RegisterMerchantReducer,
});

export type RootState = ReturnType<typeof slices>;

/**
 * What outlasts a user: it belongs to the device, or has actions of its own that empty it. All other slices hold the
 * user's data and begin anew with the next one.
 */
const lasting = [
  'startup',
  'authen',
  'settings',
  'progress',
  'login',
  'device',
  'routes',
  'shop',
  'notification',
  'contact',
  'crypto',
  'banner',
] as const;

const USER_DATA_CLEAR = 'USER_DATA_CLEAR';

/** Forgets what a signed-out user leaves behind. Whose device it is stays known, for their next login. */
export const userDataClear = () => ({type: USER_DATA_CLEAR});

export const rootReducer = (state: RootState | undefined, action: Action): RootState => {
  if (!state || (action.type !== AuthenTypes.AUTHEN_CLEAR && action.type !== USER_DATA_CLEAR))
    return slices(state, action);

  const next = slices(pick(state, ...lasting), action);
  if (action.type === AuthenTypes.AUTHEN_CLEAR) return next;
  // The same user may come back by fingerprint, and that login does not bring these two.
  return {
    ...next,
    termandcondition: {...next.termandcondition, ...pick(state.termandcondition, 'force_term_cons')},
    billpayment: {...next.billpayment, ...pick(state.billpayment, 'activation_billpayment')},
  };
};
