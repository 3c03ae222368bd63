/*
 * Describes how bills are paid, for the shared payment pages: which PIN scene to open, what
 * request the PIN goes into, and what the slip shows and clears afterwards. The functions read the
 * bill from the state they are given and keep nothing themselves. `bankBill` is a single movement,
 * while `electricityBill` builds one for each authority out of its scenes and action names.
 */
import {isCountWrongPin, isWrongPin} from '@/api/responseCodes';
import {FavoriteTypeMaster, TransactionSubTypeId, TransactionTypes} from '@/api/transactionKinds';
import {openScene} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {Movement} from '@/shared/payment/movement';
import {slipHead} from '@/slips/slipDetail';
import {BillpaymentActions} from '@/state/billpayment';
import {pick} from '@/state/pick';
import type {RootState} from '@/state/root';
import {showAmount} from '@/util/money';
import {type Authority, authorities} from './authorities';

const {billPayment} = SceneKeys;

/**
 * The part that the slips of both kinds share; `fee` is spread in last and so wins over one from
 * `slipHead`.
 */
const receipt = ({billpayment}: RootState) => ({...slipHead(billpayment), fee: billpayment.fee});

/** A bill of the bank, such as the instalment of a loan. */
export const bankBill = {
  // For a bank bill the total is `amount`; the electricity slip below takes `amount` as the net
  // sum and has a `total` of its own.
  sheet: ({authen, billpayment}) => ({
    type: 'PAYMENT',
    ...pick(billpayment, 'payer_name', 'payee_name', 'payee_wallet', 'ref_no1', 'ref_no2'),
    payer_wallet: authen.wallet_id,
    fee: showAmount(billpayment.fee),
    total: showAmount(billpayment.amount),
  }),
  pin: {scene: billPayment.billpaymentpin, texts: 'bill'},
  pay: {
    // The PIN goes out with the reference alone, so the bill that was looked up must still be in
    // the store at this point.
    request: (pin, {billpayment}) => BillpaymentActions.BillpaymentPin(pin, billpayment.reference),
    clear: BillpaymentActions.BillpaymentClearSuccess,
  },
  slip: {
    scene: billPayment.billpaymentslip,
    // Reads the payer's wallet from the bill, whereas the sheet above takes it from the signed-in
    // session.
    show: state => {
      const {ref_no1, ref_no2, amount, note, payee_name, payer_wallet, biller_id, loan_biller_id} = state.billpayment;
      const favorite = {
        favorite_wallet: ref_no1,
        favorite_name: payee_name,
        wallet_id: payer_wallet,
        favorite_type: FavoriteTypeMaster.BILL_PAYMENT,
      };
      return {
        slip: {type: TransactionTypes.PAYMENT, ...receipt(state), ref_no1, ref_no2, total: amount, note},
        // A favourite keeps the reference alone, and is paid to the biller of the bank's loans.
        favorite: biller_id === loan_biller_id ? favorite : undefined,
        clear: [BillpaymentActions.BillpaymentClear()],
        clearOnBack: [],
      };
    },
  },
} satisfies Movement;

/**
 * One action object, made when the module loads and used by both authorities for `clear` and
 * `clearOnBack`.
 */
const clearInvoice = BillpaymentActions.billpaymentTaxInvoiceClear();

const electricityBill = (authority: Authority) => {
  const {scenes, alert} = authorities[authority];
  // The bill may have changed: it is asked about anew.
  const startOver = () => openScene(scenes.main, {type: 'push-or-pop'});
  // Refusals fall in two: a wrong PIN, counted or not, has no `leave`, while the entry without
  // `codes` uses the authority's own alert and leads back to the main page through `startOver`.
  return {
    pin: {scene: scenes.confirm, texts: 'bill'},
    pay: {
      request: (pin, {billpayment}) =>
        BillpaymentActions[`billpaymentRequestConfirm${authority}`](billpayment.reference, pin),
      clear: BillpaymentActions.BillpaymentClearSuccess,
      refusals: [{codes: code => isWrongPin(code) || isCountWrongPin(code)}, {alert, leave: startOver}],
    },
    slip: {
      scene: scenes.slip,
      show: state => {
        const {amount: net, total, tax_invoice: taxInvoice} = state.billpayment;
        // The customer, the details and the notes are copied into the slip here, as `clear` lists
        // the action that empties the bill in the store.
        const bill = pick(state.billpayment, 'customer_id', 'customer_name', 'customer_address', 'details', 'notes');
        return {
          slip: {
            type: TransactionSubTypeId[`PAYMENT_${authority}`],
            ...receipt(state),
            net,
            total,
            ...bill,
            taxInvoice,
          },
          clear: [BillpaymentActions.BillpaymentClear(), clearInvoice],
          clearOnBack: [clearInvoice],
        };
      },
    },
  } satisfies Movement;
};

/**
 * `satisfies` makes the compiler ask for a movement here as soon as an authority is added.
 */
export const electricityBills = {
  PEA: electricityBill('PEA'),
  MEA: electricityBill('MEA'),
} satisfies Record<Authority, Movement>;
