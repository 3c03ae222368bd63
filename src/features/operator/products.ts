/*
 * Describes each thing that can be bought from an operator as a row of data, so that the same
 * screens can serve them all. A row names its scenes, texts and kind of number, and holds the
 * creators of the actions that look up, price and pay. The order is fixed by the state they share:
 * an inquiry has to store a reference before the payment can send it. For bills the look-up is
 * itself that inquiry, while top-ups and packages have a separate price step. The function at the
 * end turns a row into the movement that the summary, PIN and slip scenes work from.
 */
import {FavoriteTypeMaster, MobileBillTypeMaster, type SlipType, TransactionSubTypeId} from '@/api/transactionKinds';
import {digits, mobileDigits} from '@/components/inputKinds';
import {type LocaleKey, LocaleKeys} from '@/i18n/localeKeys';
import type {PictureName} from '@/img/pictures';
import {type SceneKey, SceneKeys} from '@/navigation/sceneKeys';
import type {Movement} from '@/shared/payment/movement';
import {slipHead} from '@/slips/slipDetail';
import {BillpaymentActions, type InternetPackage} from '@/state/billpayment';
import type {Action} from '@/state/defineSlice';
import {validateFormatPhoneNumber} from '@/util/formatter';

const {ais, dtac, true: trueMove} = SceneKeys.billPayment;
/**
 * The texts for mobile bills are taken out here, so the rest holds the other groups, among them
 * those of the operators.
 */
const {mobile_bill, ...texts} = LocaleKeys.containers.bill_pay;
const {confirm_topup, confirm_buy_package, confirm_payment} = LocaleKeys.button;

/** The kinds of numbers that can be paid for. */
const numbers = {
  mobile: {
    /** The user's own is proposed. */
    isOwn: true,
    clean: mobileDigits,
    isValid: validateFormatPhoneNumber,
    errors: LocaleKeys.input.mobile_number.error,
    caption: LocaleKeys.label.often.phone_number,
    favorite: FavoriteTypeMaster.BILL_PAYMENT_PHONE_NO,
  },
  fibre: {
    isOwn: false,
    clean: digits,
    // Exactly ten digits: nine or eleven fail, and so does a number with spaces or dashes in it.
    isValid: (account: string) => /^\d{10}$/.test(account),
    errors: LocaleKeys.input.account.error,
    caption: mobile_bill.label.account,
    favorite: FavoriteTypeMaster.BILL_PAYMENT_FIBER,
  },
} as const;

/**
 * What the screens need to know of one thing on sale. A product that is only looked up and paid,
 * such as a bill, needs no more than this; those with a price step extend it.
 */
export interface Product {
  /** The scenes of the road, but for the second. */
  scenes: Record<'account' | 'info' | 'confirm' | 'slip', SceneKey>;
  /** The second, which shows what there is to choose from or to pay. */
  next: SceneKey;
  /** The operator's name. */
  title: LocaleKey;
  logo: PictureName;
  /**
   * One of the rows of the numbers table above. The summary takes its caption from it, and the
   * slip the type under which the number is kept as a favorite.
   */
  number: (typeof numbers)[keyof typeof numbers];
  /** Asks what the second scene shows. */
  look: (phone_no: string) => Action;
  /**
   * The reference is the one that the inquiry left in the state, so this can't be built before the
   * purchase is priced.
   */
  pay: (reference: string, pin_code: string) => Action;
  /** What the summary calls it. */
  texts: Record<'service' | 'operator' | 'button', LocaleKey>;
  /** The summary has the operator's remarks with the amounts, not at its end. */
  notesFirst?: true;
  /**
   * Becomes the type of the slip that is shown after the payment.
   */
  receipt: SlipType;
}

/**
 * The amount is chosen from a list, so the price is asked for with the number and that amount.
 */
export interface Topup extends Product {
  price: (phone_no: string, amount: string) => Action;
}

/**
 * The summary tells a package sale from the other products by the presence of the unit, and only
 * then lists the names of the packages. A unit on another kind of product would make that list
 * appear there too.
 */
export interface PackageSale extends Product {
  /**
   * The order of the arguments matters, as the creators are used directly as values. The last one
   * is called a fee but has the type of the package's vat.
   */
  price: (
    phone_no: string,
    amount: InternetPackage['total_pay'],
    package_id: InternetPackage['package_id'],
    trans_fee: InternetPackage['vat'],
  ) => Action;
  /** What the days of a package's life are called. */
  unit: LocaleKey;
}

/** Money for prepaid numbers. */
export const topups = {
  ais: {
    scenes: ais.topup,
    next: ais.topup.select,
    title: texts.ais.label.title,
    logo: 'icAis123',
    number: numbers.mobile,
    // The operators share one request for prices. The type given here is what makes the worker
    // choose the path, so a wrong one would fetch another operator's amounts.
    look: phone_no => BillpaymentActions.billpaymentGetPriceRequest(phone_no, MobileBillTypeMaster.AIS),
    price: BillpaymentActions.billpaymentAisTopupInquiryRequest,
    pay: BillpaymentActions.billpaymentAisTopupConfirmRequest,
    texts: {service: texts.ais.label.title_topup, operator: texts.ais.label.title_ais_123, button: confirm_topup},
    receipt: TransactionSubTypeId.TOP_UP_BILLPAY_AIS,
  },
  dtac: {
    scenes: dtac.topup,
    next: dtac.topup.select,
    title: texts.dtac.label.title,
    logo: 'icDtac',
    number: numbers.mobile,
    // This type is one of the two that the worker tests for by name.
    look: phone_no => BillpaymentActions.billpaymentGetPriceRequest(phone_no, MobileBillTypeMaster.DTAC),
    price: BillpaymentActions.billpaymentDtacTopupInquiryRequest,
    pay: BillpaymentActions.billpaymentDtacTopupConfirmRequest,
    texts: {service: texts.dtac.label.title_topup, operator: texts.dtac.label.title_dtac, button: confirm_topup},
    notesFirst: true,
    receipt: TransactionSubTypeId.TOP_UP_BILLPAY_DTAC,
  },
  trueMove: {
    scenes: trueMove.topup,
    next: trueMove.topup.select,
    title: texts.true.label.title,
    logo: 'icTrue',
    number: numbers.mobile,
    // Tested for by name in the worker as well; without that it would fall through to the AIS
    // prices.
    look: phone_no => BillpaymentActions.billpaymentGetPriceRequest(phone_no, MobileBillTypeMaster.TRUE_MOVE),
    price: BillpaymentActions.billpaymentTrueMoveTopupInquiryRequest,
    pay: BillpaymentActions.billpaymentTrueMoveTopupConfirmRequest,
    texts: {service: texts.true.label.title_topup, operator: texts.true.label.title_truemove_h, button: confirm_topup},
    notesFirst: true,
    receipt: TransactionSubTypeId.TOP_UP_BILLPAY_TRUEMOVE,
  },
} satisfies Record<string, Topup>;

/**
 * Internet packages. Unlike the top-ups, the two operators have separate requests for their lists,
 * so the creators stand here without a wrapper that adds a type.
 */
export const packages = {
  ais: {
    scenes: ais.packageInternet,
    next: ais.packageInternet.select,
    title: texts.ais.label.title,
    logo: 'icAis',
    number: numbers.mobile,
    look: BillpaymentActions.billpaymentAisGetPackageRequest,
    price: BillpaymentActions.billpaymentAisPackageInquiryRequest,
    pay: BillpaymentActions.billpaymentAisPackageConfirmRequest,
    texts: {service: texts.ais.label.title_package, operator: texts.ais.label.title, button: confirm_buy_package},
    unit: LocaleKeys.label.often.days,
    receipt: TransactionSubTypeId.PAYMENT_PACKAGE_AIS,
  },
  trueMove: {
    scenes: trueMove.packageInternet,
    next: trueMove.packageInternet.select,
    title: texts.true.label.title,
    logo: 'icTrue',
    number: numbers.mobile,
    look: BillpaymentActions.billpaymentTrueMoveGetPackageRequest,
    price: BillpaymentActions.billpaymentTrueMovePackageInquiryRequest,
    pay: BillpaymentActions.billpaymentTrueMovePackageConfirmRequest,
    texts: {service: texts.true.label.title_package, operator: texts.true.label.title, button: confirm_buy_package},
    unit: LocaleKeys.label.often.day,
    receipt: TransactionSubTypeId.PAYMENT_PACKAGE_TRUEMOVE,
  },
} satisfies Record<string, PackageSale>;

/**
 * Bills, where the operator tells the amount and the user chooses none. The look-up is therefore
 * the inquiry that fills in the bill, its total and its reference, and there is no price step.
 * Both rows belong to AIS, and differ in the kind of number they take: a mobile phone or a fibre
 * account of ten digits.
 */
export const bills = {
  mobile: {
    scenes: ais.bill,
    next: ais.bill.inquiry,
    title: texts.ais.label.title,
    logo: 'icAis',
    number: numbers.mobile,
    look: BillpaymentActions.billpaymentAisBillerInquiryRequest,
    pay: BillpaymentActions.billpaymentAisBillerConfirmRequest,
    texts: {service: mobile_bill.label.payment, operator: texts.ais.label.title_ais_bill, button: confirm_payment},
    receipt: TransactionSubTypeId.PAYMENT_BILLPAYMENT_AIS,
  },
  fibre: {
    scenes: ais.fiber,
    next: ais.fiber.inquiry,
    title: texts.ais.label.title,
    logo: 'icAisFibre',
    number: numbers.fibre,
    look: BillpaymentActions.billpaymentAisIntenetInquiryRequest,
    pay: BillpaymentActions.billpaymentAisIntenetConfirmRequest,
    texts: {service: mobile_bill.label.payment, operator: texts.ais.label.title_ais_fiber, button: confirm_payment},
    receipt: TransactionSubTypeId.PAYMENT_FIBER_AIS,
  },
} satisfies Record<string, Product>;

/** How the money moves; the summary takes the place of the sheet. */
export const movementOf = ({scenes, number, pay, receipt}: Product): Movement => ({
  pin: {scene: scenes.confirm, texts: 'bill'},
  pay: {
    // The reference is read from the state when the request is built, not when the movement is
    // made, so it is that of the last inquiry stored.
    request: (pin, {billpayment}) => pay(billpayment.reference, pin),
    clear: BillpaymentActions.BillpaymentClearSuccess,
    refusals: [{alert: 'only'}],
  },
  slip: {
    scene: scenes.slip,
    // Builds the slip from the state as it stands after the payment. The fields written after the
    // spread win over those of the same name in the slip's head. The net is the amount without the
    // fee: with an amount of 100 and a fee of 10.5 the slip has net 100, next to the total that
    // the inquiry stored. The number paid for is also what is offered as a favorite. The usual
    // clearing drops the bill and the tax invoice, the one for going back only the tax invoice.
    show: ({billpayment, authen}) => ({
      slip: {
        type: receipt,
        ...slipHead(billpayment),
        customer_id: billpayment.customer_id,
        net: billpayment.amount,
        fee: billpayment.fee,
        total: billpayment.total,
        details: billpayment.details,
        notes: billpayment.notes,
        taxInvoice: billpayment.tax_invoice,
      },
      favorite: {
        favorite_wallet: billpayment.customer_id,
        favorite_name: billpayment.payee_name,
        wallet_id: authen.wallet_id,
        favorite_type: number.favorite,
      },
      clear: [BillpaymentActions.BillpaymentClear(), BillpaymentActions.billpaymentTaxInvoiceClear()],
      clearOnBack: [BillpaymentActions.billpaymentTaxInvoiceClear()],
    }),
  },
});
