import {expect, test} from 'vitest';
import {getCurrentLocale} from '@/i18n/locale';
import {AuthenActions} from './authen';
import {BannerActions} from './banner';
import {BillpaymentActions} from './billpayment';
import type {Action} from './defineSlice';
import {HistoryActions} from './history';
import {LoanActions} from './loan';
import {LoginActions} from './login';
import {NotificationActions, type NotificationMessage} from './noti';
import {PayToMerchantActions} from './payToMerchant';
import {getBalance, ProfileActions} from './profile';
import {RegisterActions} from './register';
import {type RootState, rootReducer, userDataClear} from './root';
import {RoutesActions} from './routes';
import {SettingsActions} from './settings';
import {TermandconditionActions, TermandconditionTypes} from './termandcondition';
import {TransferActions} from './transfer';

const start = rootReducer(undefined, {type: 'START'});
const run = (...actions: Action[]) => actions.reduce(rootReducer, start);
const slices = Object.keys(start) as (keyof RootState)[];

test('every action has a type of its own, but for one that two slices share', async () => {
  const types = await Promise.all(
    slices.map(async slice => {
      const exported: Record<string, object> = await import(/* @vite-ignore */ `./${slice}`);
      return Object.keys(exported).flatMap(name => (name.endsWith('Types') ? Object.keys(exported[name] ?? {}) : []));
    }),
  );
  const all = types.flat();
  expect(all.filter((type, i) => all.indexOf(type) !== i)).toEqual(['REGISTER_STORE_TERM_CONDITION']);
});

test('an unknown action leaves the state as it is', () => {
  expect(rootReducer(start, {type: 'SOMETHING_ELSE'})).toBe(start);
});

const message = (id: string | number, isRead = false) => ({id, title: 'Hello', isRead}) as NotificationMessage;

test.each<[string, Action[], keyof RootState, object]>([
  [
    'a name is joined from the parts that are there',
    [AuthenActions.authenStoreProfile('Somchai', undefined, 'somchai@example.com')],
    'authen',
    {fullName: 'Somchai', email: 'somchai@example.com'},
  ],
  [
    'a login request forgets how the last session ended',
    [LoginActions.loginPosition(true), LoginActions.loginRequest('0812345678', '123456')],
    'login',
    {ck_position: undefined, mobileNo: ''},
  ],
  [
    'a reply without a balance or a token leaves those held',
    [
      ProfileActions.profileSetBalance('1,500.25'),
      ProfileActions.profileSetBalance(undefined),
      ProfileActions.profileSetBalance('-'),
      {type: 'PROFILE_STORE_PROFILE', first_name: 'Somchai'} as Action,
      ProfileActions.tokenStore('T'),
      ProfileActions.tokenStore(undefined),
    ],
    'profile',
    {first_name: 'Somchai', balance: '1,500.25', token: 'T'},
  ],
  [
    'an account without an address removes the one held',
    [
      ProfileActions.profileStoreAddressProfile({province: 'Bangkok'}),
      {type: 'PROFILE_STORE_PROFILE', first_name: 'Somchai', favoriteType: []} as Action,
    ],
    'profile',
    {first_name: 'Somchai', address: undefined, favoriteType: undefined},
  ],
  [
    'banner pictures are kept beside each other',
    [
      ProfileActions.setCachedBanner('1', 'old'),
      ProfileActions.setCachedBanner('2', 'other'),
      ProfileActions.setCachedBanner('1', 'new'),
    ],
    'profile',
    {cachedBanner: {1: 'new', 2: 'other'}},
  ],
  [
    'the terms that a login brings empty those of a registration',
    [RegisterActions.registerSuccess(), {type: TermandconditionTypes.REGISTER_STORE_TERM_CONDITION}],
    'register',
    {success: false, urlTerm: undefined, version: undefined},
  ],
  [
    'cleared terms are missing, not empty',
    [TermandconditionActions.TermAndConditionClear()],
    'termandcondition',
    {urlTermCashCard: undefined, forceTermCashCard: false, force_term_cons: []},
  ],
  [
    'clearing an entry keeps the reference of the inquiry',
    [
      TransferActions.transferBulkPaymentStoreReference('R1'),
      TransferActions.transferPin('123456', '20.00'),
      TransferActions.transferClearRequest(),
    ],
    'transfer',
    {reference: 'R1', pin_code: '', amount: '', payer_name: ''},
  ],
  [
    'the PIN of a bill payment stays with its worker',
    [BillpaymentActions.BillpaymentPin('123456', 'R1')],
    'billpayment',
    {pin_code: '', reference: 'R1'},
  ],
  [
    'a bill request keeps the bill, not what kind it is',
    [
      BillpaymentActions.BillpaymentSetType('LOAN'),
      BillpaymentActions.BillpaymentRequest('LOAN_BRAVIK', '77', '1', '00', '5.00', '', 'thb'),
    ],
    'billpayment',
    {selectType: undefined, biller_id: '', ref_no1: '1', amount: '5.00', bill_type: undefined},
  ],
  [
    'clearing a bill payment keeps its result and its invoice',
    [
      BillpaymentActions.billpaymentGetChannelListStore([], 'Open'),
      BillpaymentActions.billpaymentTaxInvoiceStore({total: '5.00'}),
      BillpaymentActions.BillpaymentSuccess(),
      BillpaymentActions.BillpaymentClear(),
    ],
    'billpayment',
    {success: true, tax_invoice: {total: '5.00'}, message: ''},
  ],
  [
    'a payment reply leaves the note alone',
    [
      PayToMerchantActions.payToMerchantStoreInfo('5.00', 'Lunch'),
      PayToMerchantActions.paymentResponse('A', '1', 'B', '2', '6.00', 'T1', 'R1', 'Other'),
    ],
    'payToMerchant',
    {note: 'Lunch', amount: '6.00'},
  ],
  [
    'a refused payment leaves no PIN behind',
    [
      {type: 'PAY_TO_MERCHANT_STORE_VERIFY_RESPONSE', pin_code: '123456', reference: 'R1'} as Action,
      PayToMerchantActions.payToMerchantError('No'),
    ],
    'payToMerchant',
    {pin_code: '', reference: 'R1', error_message: 'No'},
  ],
  [
    'a failed history request takes back the statement',
    [HistoryActions.historySuccessStatement(), HistoryActions.historySuccess(), HistoryActions.historyError('No')],
    'history',
    {successStatement: false, success: true, error_message: 'No', error_code: undefined},
  ],
  [
    'a failed loan request takes back the success',
    [LoanActions.loanSuccess(), LoanActions.loanError('No', '9999')],
    'loan',
    {success: false, error_message: 'No', error_code: '9999'},
  ],
  [
    'only the very same id marks a message as read',
    [
      NotificationActions.notificationAlertStore([message(5), message('5')]),
      NotificationActions.notificationSetAlertIsRead('5', '', ''),
    ],
    'noti',
    {list_alert_notification: [message(5), message('5', true)]},
  ],
  [
    'all messages of one group are marked as read',
    [
      NotificationActions.notificationAlertStore([message(1)]),
      NotificationActions.notificationPromotionStore([message(2), message(3)]),
      NotificationActions.notificationReadAllPromotionNotiSuccess(),
    ],
    'noti',
    {list_alert_notification: [message(1)], list_promotion_notification: [message(2, true), message(3, true)]},
  ],
  [
    'a banner is hidden once',
    [BannerActions.addHideBannerList(5), BannerActions.addHideBannerList('5'), BannerActions.addHideBannerList(5)],
    'banner',
    {hideBannerList: [5, '5']},
  ],
  [
    'the focused scene replaces the last one whole',
    [RoutesActions.routesFocus({sceneKey: 'home', hideNavBar: true}), RoutesActions.routesFocus({sceneKey: 'me'})],
    'routes',
    {scene: {sceneKey: 'me'}},
  ],
])('%s', (_name, actions, slice, expected) => {
  const fields = run(...actions)[slice];
  expect(Object.fromEntries(Object.keys(expected).map(field => [field, Reflect.get(fields, field)]))).toEqual(expected);
});

test('the language changes with the action, and a saved one is applied at the start', () => {
  const english = run(SettingsActions.settingsSetLocale('EN'));
  expect([getCurrentLocale(), english.settings.pending]).toEqual(['EN', true]);

  const saved = (locale: string) => ({...start, settings: {...start.settings, locale, currency: ''}}) as RootState;
  const restored = rootReducer(saved('TH'), SettingsActions.settingsStartup());
  expect([getCurrentLocale(), restored.settings]).toEqual(['TH', {locale: 'TH', currency: 'thb', pending: false}]);

  run(SettingsActions.settingsSetLocale('EN'));
  expect(rootReducer(saved('XX'), SettingsActions.settingsStartup()).settings.locale).toBe('TH');
  expect(getCurrentLocale()).toBe('TH');
});

test('the balance is a text, whatever the server sends', () => {
  expect(['', 0, 1500.25, '20.00'].map(balance => getBalance(run(ProfileActions.profileSetBalance(balance))))).toEqual([
    '0',
    '0',
    '1500.25',
    '20.00',
  ]);
});

test('only what belongs to the device outlasts its user', () => {
  const used = Object.fromEntries(slices.map(slice => [slice, {...start[slice], used: true}])) as unknown as RootState;
  const stillUsed = (state: RootState) => slices.filter(slice => 'used' in state[slice]);
  const device = [
    'startup',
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
  ];
  expect(stillUsed(rootReducer(used, AuthenActions.authenClear())).sort()).toEqual(device.sort());
  expect(stillUsed(rootReducer(used, userDataClear())).sort()).toEqual([...device, 'authen'].sort());
});

test('signing out keeps what a fingerprint login will not bring again', () => {
  const page = {url: '/terms', title: 'Terms', version: '2', type: 'TERM_CON'};
  const state = run(
    TermandconditionActions.termAndConStore([page]),
    BillpaymentActions.billpaymentSetActivationBillpayment(true),
    BillpaymentActions.BillpaymentStoreReference('R1'),
  );
  const signedOut = rootReducer(state, userDataClear());
  expect(signedOut.termandcondition).toEqual({...start.termandcondition, force_term_cons: [page]});
  expect(signedOut.billpayment).toEqual({...start.billpayment, activation_billpayment: true});
  expect(rootReducer(state, AuthenActions.authenClear())).toEqual(start);
});
