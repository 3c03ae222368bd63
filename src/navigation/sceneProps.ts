/*
 * Maps the key of a scene to the properties that its screen takes, for the compiler alone.
 * `router.open` demands these properties for a scene listed here and accepts just an optional
 * `type` for others, and the loaders in the scene table are typed by the same entries. A change
 * here therefore reaches callers and screens alike. `openScene` takes loose attributes and is not
 * held to these types.
 */
import type {BillpayChannel} from '@/state/billpayment';
import type {MerchantPaymentDetail} from '@/state/merchant';
import type {ConsentPage} from '@/state/records';

type Channel = {is_active: boolean /** Why the channel rests, when it does. */; warning_message: string};
type Operator = Channel & {menus: BillpayChannel['service']};
type Menu = {menu_title: string};
type NumberedMenu = Menu & {account_no: string};
type ConsentDocument = {groupName: string; version: string; isAccept: boolean};
type ConsentPages = {listUrl: readonly ConsentPage[]};
/**
 * May arrive as text, so convert it before calculating: "5" + 1 gives "51".
 */
type Amount = string | number;
/**
 * The callback is optional, but a listed scene still needs its argument: without a callback,
 * callers pass {}.
 */
type PagePin = {onAccepted?: () => void};

/** What the screens of scenes take. A scene that is missing here takes nothing. */
export interface SceneProps {
  /**
   * The names are handed to the screen as they are spelled here, so rename one together with its
   * screen and callers. None may be called `type`: the router takes that out as the way of
   * opening, and the screen would never get it.
   */
  termconAndDataconsentList: {titleHearder: string; isMerchant: boolean};
  termconAndDataconsentView: ConsentDocument & {label: string; url: string; typed: string};
  termconAndDataconsentPin: ConsentDocument;

  BillPaymentPEAMain: Channel;
  BillPaymentMEAMain: Channel;
  BillpaymentFavorite: {favorite_type: number};

  BillPaymentAisMain: Operator;
  BillPayAisTopupAccount: Menu;
  BillPayAisTopupSelect: NumberedMenu;
  BillPayAisPackageInternetAccount: Menu;
  BillPayAisPackageInternetSelect: NumberedMenu;
  BillPaymentAisBillAccount: Menu;
  BillPaymentAisBillInquiry: NumberedMenu;
  BillPaymentAisFiberAccount: Menu;
  BillPaymentAisFiberInquiry: NumberedMenu;
  BillPaymentDtacMain: Operator;
  BillPayDtacTopupAccount: Menu;
  BillPayDtacTopupSelect: NumberedMenu;
  BillPayTrueMoveHMain: Operator;
  BillPayTrueMoveHTopupAccount: Menu;
  BillPayTrueMoveHTopupSelect: NumberedMenu;
  BillPayTrueMoveHPackageInternetAccount: Menu;
  BillPayTrueMoveHPackageInternetSelect: NumberedMenu;

  /** Begins with this account, the first one when missing. */
  LoanMain: {account_ref?: string};
  use_credit: {account_no: string; account_ref: string; credit: Amount};
  /**
   * Only text is accepted as the amount here, while use_credit also takes a number for its credit.
   */
  otp_verify: {account_no: string; account_ref: string; amount: string};

  /** The page begins with its form, or with the requests that the user has made. */
  requestToPayMain: {tab?: 'made'};
  createRequestToPayPin: {payer_wallet: string; due_date: string; note: string; amount: Amount; editable: boolean};
  info: {
    transaction_id: string;
    payer_w: string;
    payer_n: string;
    payee_w: string;
    payee_n: string;
    total: Amount;
    note: string;
    editable: boolean;
    ref_no1: string;
    ref_no2: string;
  };

  pointWebView: {action: string};
  verifyPin: PagePin;
  pointDetail: {
    campaign_id: Amount;
    redeem_point: Amount;
    amount: string;
    titled: string;
    details: string;
    start_date: string;
    end_date: string;
    image: string;
  };
  pointConfirm: {reference: string};

  merchantTermAndCon: ConsentPages;
  /**
   * Any field of the transaction may be missing, so the screen has to cope with undefined.
   */
  merchantHistoryDetails: {transaction: Partial<MerchantPaymentDetail>};
  registerMerchantTermAndCon: ConsentPages;
  registerMerchantProfile: {action: string};
  registerMerchantVerifyPin: PagePin;
}
