/*
 * Builds the one table that says which scenes there are, what each shows and where the client
 * begins. The features' loaders are spread into one record, in which a later one would replace an
 * earlier one of the same name. The rows give each scene its group, bar and type, and the groups
 * name the scene at which each group opens. Rows and screens meet by their keys alone, so a new
 * scene needs a row here as well as a loader in its feature, in the same spelling.
 */
import {screens as billpayment} from '@/features/billpayment/scenes';
import {screens as cashcard} from '@/features/cashcard/scenes';
import {screens as favorite} from '@/features/favorite/scenes';
import {screens as history} from '@/features/history/scenes';
import {screens as home} from '@/features/home/scenes';
import {screens as loan} from '@/features/loan/scenes';
import {screens as login} from '@/features/login/scenes';
import {screens as merchant} from '@/features/merchant/scenes';
import {screens as notification} from '@/features/notification/scenes';
import {screens as operator} from '@/features/operator/scenes';
import {screens as payToMerchant} from '@/features/payToMerchant/scenes';
import {screens as pin} from '@/features/pin/scenes';
import {screens as point} from '@/features/point/scenes';
import {screens as profile} from '@/features/profile/scenes';
import {screens as receive} from '@/features/receive/scenes';
import {screens as register} from '@/features/register/scenes';
import {screens as requestToPay} from '@/features/requestToPay/scenes';
import {screens as settings} from '@/features/settings/scenes';
import {screens as shop} from '@/features/shop/scenes';
import {screens as terms} from '@/features/terms/scenes';
import {screens as topup} from '@/features/topup/scenes';
import {screens as transfer} from '@/features/transfer/scenes';
import {LocaleKeys} from '@/i18n/localeKeys';
import type {Bar, SceneTable, Screens} from '@/navigation/sceneTable';
import {system} from '@/platform/system';
import {screens as main} from './main/scenes';

/**
 * Each feature names its screens in its own `scenes.ts`, loaded when their scenes are first opened:
 *
 *     export const screens = {
 *       TransferScan: async () => (await import('./TransferScan')).TransferScan,
 *     } satisfies Screens;
 *
 * A new feature adds one import above and one line here. Properties of screens are declared in
 * `navigation/sceneProps`, which holds both the screen and whoever opens it to them.
 */
const screens: Screens = {
  ...main,
  ...billpayment,
  ...cashcard,
  ...favorite,
  ...history,
  ...home,
  ...loan,
  ...login,
  ...merchant,
  ...notification,
  ...operator,
  ...payToMerchant,
  ...pin,
  ...point,
  ...profile,
  ...receive,
  ...register,
  ...requestToPay,
  ...settings,
  ...shop,
  ...terms,
  ...topup,
  ...transfer,
};

/** The bar of most pages lies over a band that the page draws itself. */
const clear: Bar = {style: 'navbarTransparentWhiteTitle', left: 'backButtonWhite'};
/**
 * Has the same left button as the bar above and differs in its style. Several rows use this very
 * object and others spread it into a new one, so a change made to it here reaches them all, while
 * an addition in one row stays in that row.
 */
const blue: Bar = {style: 'navbar', left: 'backButtonWhite'};

/**
 * The key is the name by which a scene is found, so upper and lower case count: ChangePin is a
 * scene of the cash card, while ChangePIN is a group. An odd spelling can be changed only together
 * with the loader's key and whoever opens the scene. In a bar, what follows the spread wins:
 * {...clear, left: 'backButtonBlack'} keeps the style of clear and replaces its button, and left:
 * undefined takes the button away. A title is a key of the locale texts, while text holds the
 * words themselves. An empty row is still needed, since each screen must have one.
 */
const rows: SceneTable['rows'] = {
  // Navigation, theme and landing screens
  splash: {type: 'reset'},
  selectVersion: {type: 'reset'},
  tutorial: {type: 'reset'},
  main: {},

  // Login, device binding and PIN
  loginPinNew: {},
  loginPinAgentNew: {},
  loginPinAgentConfirm: {},
  loginPinNoChangeDevice: {},
  loginPinPay: {},
  loginPinEwallet: {bar: {...blue, title: LocaleKeys.containers.login.pin.title}},
  loginPinPromptpay: {bar: {...blue, title: LocaleKeys.containers.login.pin.title}},
  loginPin: {type: 'reset'},
  loginOTP: {type: 'reset'},
  loginPinAgentOTP: {type: 'reset'},
  loginActivate: {type: 'reset'},
  loginDeviceVerify: {group: 'loginDevice'},
  ChangePINCurrent: {group: 'ChangePIN'},
  ChangePINCreate: {group: 'ChangePIN'},
  ChangePINConfirm: {group: 'ChangePIN'},
  fotgotPINMain: {},
  forgotPINVerify: {bar: {...clear, text: 'OTP'}},
  forgotPINCreate: {bar: {...clear, text: 'สร้างรหัสผ่าน', left: 'backButtonHiden'}},
  forgotPINConfirm: {bar: {...clear, text: 'ยืนยันรหัสผ่าน'}},
  forgotPINSuccess: {},

  // Registration, terms and consent
  registerPhone: {group: 'register'},
  registerInfo: {group: 'register'},
  registerTermCondition: {group: 'register'},
  registerTermConditionProfile: {group: 'register'},
  registerTermConditionPromptpay: {group: 'register'},
  registerTermConditionProductDevelopment: {group: 'register'},
  registerAddress: {group: 'register'},
  registerSelectBank: {group: 'register'},
  registerMember: {group: 'register'},
  registerCreatePIN: {group: 'register'},
  registerConfirmPIN: {group: 'register'},
  registerOTP: {group: 'register'},
  registerPeopleCard: {
    group: 'register',
    bar: {...blue, title: LocaleKeys.containers.register.register_people_card.title},
  },
  registerNationality: {group: 'register'},
  registerInfoSuccess: {},
  TermandConditionApplication: {},
  TermandConditionCashcard: {bar: {...clear, right: 'skipToScanCard'}},
  TermandConditionProfile: {},
  TermandConditionPromptpay: {},
  termConditionCashCard: {},
  termConditionOrvane: {},
  termConditionPromptPay: {},
  termConditionUser: {},
  manageTermConAndDataConsentMain: {bar: clear},
  termconAndDataconsentList: {bar: clear},
  termconAndDataconsentView: {bar: clear},
  termconAndDataconsentPin: {bar: clear},
  termConditionView: {},
  forceUpdateVersionApp: {bar: {...clear, left: undefined}},

  // Home, profile and settings
  home: {},
  profileSettingsHome: {group: 'profileSettings'},
  profileSettingsProfile: {
    group: 'profileSettings',
    bar: {...blue, title: LocaleKeys.containers.settings.profile.home.title},
  },
  profileSettingsTouchPIN: {group: 'profileSettings', bar: blue},
  profileSettingsFingerprint: {group: 'profileSettings', bar: blue},
  profileSettingsLanguage: {
    group: 'profileSettings',
    bar: {...blue, title: LocaleKeys.containers.settings.language.title},
  },
  settingLinkAccount: {bar: {...blue, title: LocaleKeys.containers.settings.account_link.title}},
  settingsFingerprintHome: {group: 'settingsFingerprint', bar: blue},
  contactDetail: {group: 'contact'},
  accountDeletionDetail: {group: 'accountDeletion'},
  profileDetail: {
    group: 'profile',
    bar: {...blue, title: LocaleKeys.containers.me.profile.detail, right: 'profileEditButton'},
  },
  profileEdit: {group: 'profile', bar: {...blue, title: LocaleKeys.containers.me.profile.edit}},

  // Transfers
  transferInfos: {bar: {...clear, title: LocaleKeys.containers.home.wallet.transfer.title}},
  transferPromptpayPin: {},
  transferEwalletPin: {},
  TransferScan: {},
  TransferScanInfo: {bar: {...clear, title: LocaleKeys.containers.home.wallet.transfer.title}},
  TransferScanInfoDynamic: {bar: {...clear, title: LocaleKeys.containers.home.wallet.transfer.title}},
  TransferBulkPaymentSelectBank: {},
  TransferBulkPaymentPin: {},
  TransferBulkPaymentSlip: {type: 'reset'},
  TransferScanPin: {},
  TransferScanSlip: {type: 'reset'},
  TransferScanMain: {bar: {...clear, title: LocaleKeys.containers.home.wallet.transfer.title}},
  TransferScanPromptPayMain: {
    bar: {...clear, title: LocaleKeys.containers.home.wallet.transfer.promptpay},
  },
  TransferScanPromptPayInfo: {bar: {...clear, title: LocaleKeys.containers.home.wallet.transfer.title}},
  TransferScanPromptPayPin: {},
  TransferScanPromptPaySlip: {type: 'reset'},
  transferEwalletSlip: {type: 'reset'},
  transferPromptpaySlip: {type: 'reset'},
  transferPromptPayBillPaySlip: {type: 'reset'},
  payeWallet: {bar: {...clear, title: LocaleKeys.containers.home.wallet.transfer.title}},

  // Merchant payments, My QR and top-up
  payFavorite: {bar: {...blue, title: LocaleKeys.containers.payToMerchant.info.title}},
  payToMerchantScan: {},
  payToMerchantInfo: {bar: {...blue, title: LocaleKeys.containers.payToMerchant.info.title}},
  payToMerchantConfirm: {bar: {...blue, title: LocaleKeys.containers.payToMerchant.confirm.title}},
  payToMerchantBillPayment: {bar: {style: 'navbarTransparent', left: 'backButtonWhite'}},
  payToMerchantSlip: {type: 'reset'},
  PayToMerchantPin: {type: 'reset', bar: {...blue, title: LocaleKeys.containers.login.pin.title, left: 'emptyButton'}},
  MyQR: {bar: clear},
  InputAmount: {bar: clear},
  TopupWallet: {bar: clear},
  TopUpAccountBinding: {},
  TopUpATMPin: {},
  TopUpAccBravikPin: {},
  TopUpATM: {bar: clear},
  TopUpAccountBravik: {bar: clear},
  YopUpAccBravikMain: {},
  AccountBindingSuccess: {},
  topupSlip: {type: 'reset'},
  TopupAgentShowMyQR: {bar: {...clear, title: LocaleKeys.containers.topup.wallet.title}},

  // Bill payment
  billPaymentyMain: {
    bar: {...clear, title: LocaleKeys.containers.transfer.title.transfer_promptpay_tag30},
  },
  billPaymentInfo: {bar: {...clear, title: LocaleKeys.containers.payToMerchant.info.title}},
  billPayMain: {
    group: 'billPay',
    bar: {...clear, title: LocaleKeys.containers.request_to_pay.main.label.title_pending},
  },
  BillPayType: {group: 'billPay', bar: clear},
  billPayMentScan: {group: 'billPay'},
  BillSelectType: {group: 'billPay', bar: {...clear, text: 'จ่ายบิล'}},
  BillPayBravikScan: {group: 'billPay'},
  BillPayBravikScanInfo: {group: 'billPay', bar: clear},
  BillPayBravikMain: {
    group: 'billPay',
    bar: {
      ...clear,
      title: LocaleKeys.containers.home.wallet.menu.menu_paybill,
      right: 'billpayScanButton',
    },
  },
  BillPayBravikMainScan: {group: 'billPay', bar: {...clear, title: LocaleKeys.containers.payToMerchant.info.title}},
  BillPayBravikInfo: {group: 'billPay', bar: {...clear, title: LocaleKeys.containers.payToMerchant.info.title}},
  billPaymentPin: {},
  billPaymentSlip: {type: 'reset'},
  BillPaymentPEAMain: {bar: {...clear, title: LocaleKeys.containers.bill_pay.pea.label.pea}},
  BillPaymentPEAScan: {bar: clear},
  BillPaymentPEAInfos: {bar: clear},
  BillPaymentPEAConfirm: {bar: clear},
  BillPaymentPEASlip: {},
  BillPaymentMEAMain: {bar: {...clear, title: LocaleKeys.containers.bill_pay.mea.label.mea}},
  BillPaymentMEAScan: {bar: clear},
  BillPaymentMEAInfos: {bar: clear},
  BillPaymentMEAConfirm: {bar: clear},
  BillPaymentMEASlip: {},
  BillpaymentFavorite: {bar: clear},

  // Mobile operator payments
  BillPaymentAisMain: {bar: clear},
  BillPayAisTopupAccount: {bar: clear},
  BillPayAisTopupSelect: {bar: clear},
  BillPayAisTopupInfo: {bar: clear},
  BillPayAisTopupConfirm: {bar: clear},
  BillPayAisTopupSlip: {type: 'reset'},
  BillPayAisPackageInternetAccount: {bar: clear},
  BillPayAisPackageInternetSelect: {bar: clear},
  BillPayAisPackageInternetInfo: {bar: clear},
  BillPayAisPackageInternetConfirm: {bar: clear},
  BillPayAisPackageInternetSlip: {type: 'reset'},
  BillPaymentAisBillAccount: {bar: clear},
  BillPaymentAisBillInquiry: {bar: clear},
  BillPaymentAisBillInfo: {bar: clear},
  BillPaymentAisBillConfirm: {bar: clear},
  BillPaymentAisBillSlip: {type: 'reset'},
  BillPaymentAisFiberAccount: {bar: clear},
  BillPaymentAisFiberInquiry: {bar: clear},
  BillPaymentAisFiberInfo: {bar: clear},
  BillPaymentAisFiberConfirm: {bar: clear},
  BillPaymentAisFiberSlip: {type: 'reset'},
  BillPaymentDtacMain: {bar: clear},
  BillPayDtacTopupAccount: {bar: clear},
  BillPayDtacTopupSelect: {bar: clear},
  BillPayDtacTopupInfo: {bar: clear},
  BillPayDtacTopupConfirm: {bar: clear},
  BillPayDtacTopupSlip: {type: 'reset'},
  BillPayTrueMoveHMain: {bar: clear},
  BillPayTrueMoveHTopupAccount: {bar: clear},
  BillPayTrueMoveHTopupSelect: {bar: clear},
  BillPayTrueMoveHTopupInfo: {bar: clear},
  BillPayTrueMoveHTopupConfirm: {bar: clear},
  BillPayTrueMoveHTopupSlip: {type: 'reset'},
  BillPayTrueMoveHPackageInternetAccount: {bar: clear},
  BillPayTrueMoveHPackageInternetSelect: {bar: clear},
  BillPayTrueMoveHPackageInternetInfo: {bar: clear},
  BillPayTrueMoveHPackageInternetConfirm: {bar: clear},
  BillPayTrueMoveHPackageInternetSlip: {type: 'reset'},

  // History, notifications and favourites
  historyBankAccounting: {},
  historyDetail: {bar: {style: 'navbarTransparentBlackTitle', left: 'backButtonBlack'}},
  notificationMain: {
    bar: {
      style: 'navbarTransparentWhiteTitleHelvethica',
      title: LocaleKeys.containers.home.wallet.notification.title,
      right: 'readAllButton',
      left: 'backButtonWhite',
    },
  },
  merchantNotification: {type: 'reset'},
  historyTransaction: {group: 'history'},
  favortieTransfer: {},
  FavortieBillPay: {},
  transferPromptpay: {},
  favoriteDetail: {group: 'favorite'},
  favoriteInfo: {group: 'favorite'},
  favoriteEmpty: {group: 'favorite'},

  // Cash card
  CashCardMain: {},
  CashCardPin: {},
  CashCardNew: {},
  CashCardScan: {},
  CashCardScanInfo: {},
  CashCardOTP: {},
  CashCardNewSuccess: {},
  CashCardCreatePinATM: {},
  CashCardConfrimPinATM: {},
  CashCardCreatePinATMSuccess: {},
  CashCardCancel: {},
  CancelPinSuccess: {},
  ChangePin: {},
  ConfirmChangePin: {},
  CreateChangePin: {},
  ChangePinSuccess: {},
  SuspendOTP: {},
  SuspendSuccess: {},
  ActivateOTP: {},
  ActivateSuccess: {},
  LostInfo: {},
  LostPin: {},
  LostSuccess: {},
  CashCardTutorial: {},
  CashCardTermCondition: {},

  // Loans
  LoanMain: {bar: {...clear, left: 'backButtonWhiteMain'}},
  LoanPermision: {bar: {...clear, left: 'backToLoanMain'}},
  LoanSelectBank: {bar: clear},
  LoanTermAndCondition: {bar: {...clear, left: 'backToLoanMain'}},
  LoanSuccess: {},
  LoanNotRegister: {bar: clear},
  use_credit: {bar: clear},
  otp_verify: {bar: clear},
  use_credit_slip: {},
  LoanVerifyOTPBinding: {type: 'reset', bar: {...clear, left: 'backToLoanMainWhite'}},
  loanRepayment: {bar: clear},
  loanRepaymentConfirm: {bar: clear},
  loanRepaymentSlip: {},
  loanHistory: {bar: clear},
  loanCloseActivity: {bar: {...clear, left: 'backButtonWhiteMain'}},
  loanForceUpdate: {bar: clear},

  // Requests to pay and points
  requestToPayMain: {bar: clear},
  createRquestToPay: {bar: {...clear, title: LocaleKeys.containers.request_to_pay.create.label.title}},
  createRequestToPayPin: {bar: clear},
  createRequestToPaySlip: {type: 'reset'},
  info: {bar: {...clear, title: LocaleKeys.containers.request_to_pay.main.label.title_pending}},
  confirm: {bar: clear},
  slip: {type: 'reset'},
  pointWebView: {},
  verifyPin: {bar: clear},
  pointMain: {bar: clear},
  pointTermAndCon: {bar: clear},
  pointDetail: {bar: clear},
  pointConfirm: {bar: clear},
  pointSlip: {type: 'reset'},

  // Merchant services
  bookkeeping: {},
  merchantTermAndCon: {},
  merchantMain: {},
  merchantQr: {bar: clear},
  merchantQrInput: {bar: clear},
  merchantHistoryStatement: {bar: clear},
  merchantHistoryDetails: {bar: {...clear, left: 'backButtonBlack'}},
  registerMerchantTermAndCon: {},
  registerMerchantVerifyPin: {bar: clear},
  registerMerchantProfile: {},
  shopDetails: {bar: {...clear, title: LocaleKeys.containers.shop_main.label.branch_detail}},
  shopList: {},
  branchDetail: {group: 'branch'},
};

/**
 * Leads from a group's name to the scene it opens at: 'register' gives registerPhone, whose row
 * names 'register' in turn. The scene is looked up by name, so the order of the rows doesn't
 * matter. No group shares its name with a scene, which keeps the two apart wherever a name may
 * mean either. A row that brings in a new group needs a line here too. The test starts from these
 * lines, so it notices a wrong scene but not an absent group.
 */
const groups: SceneTable['groups'] = {
  loginDevice: 'loginDeviceVerify',
  ChangePIN: 'ChangePINCurrent',
  register: 'registerPhone',
  profileSettings: 'profileSettingsHome',
  settingsFingerprint: 'settingsFingerprintHome',
  contact: 'contactDetail',
  accountDeletion: 'accountDeletionDetail',
  profile: 'profileDetail',
  billPay: 'billPayMain',
  history: 'historyTransaction',
  favorite: 'favoriteDetail',
  branch: 'branchDetail',
};

/**
 * The declared type makes the keys plain names for whoever reads the table, so a lookup may find
 * nothing and has to allow for that. The first scene is chosen once, when this module is loaded:
 * splash on Android, selectVersion on iOS. Both need a row and a screen like the others, so
 * renaming either means changing it here as well.
 */
export const scenes: SceneTable = {
  rows,
  groups,
  screens,
  first: system.select({android: 'splash', ios: 'selectVersion'}),
};
