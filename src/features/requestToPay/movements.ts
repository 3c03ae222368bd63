/*
 * Describes the two flows of a money request, asking and paying, as data: what the sheet shows,
 * which scene takes the PIN, which action is sent and what the slip tells. Both read
 * `state.requestToPay`, so the lookup or the inquiry must have filled it before a sheet is built,
 * and the final reply before a slip. `creation` also needs the wish that was entered, while
 * `settlement` gets by with the store.
 */
import {TransactionSubTypeId} from '@/api/transactionKinds';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {SceneProps} from '@/navigation/sceneProps';
import {ownName} from '@/shared/account/ownName';
import type {Movement} from '@/shared/payment/movement';
import {checkFirst} from '@/shared/payment/tryAgain';
import {slipHead} from '@/slips/slipDetail';
import {pick} from '@/state/pick';
import {RequestToPayActions} from '@/state/requestToPay';
import type {RootState} from '@/state/root';
import {TransferActions} from '@/state/transfer';
import {formatDatefromLanguage} from '@/util/dates';
import {showAmount} from '@/util/money';

const {requestToPay: scenes} = SceneKeys;
/**
 * Both flows keep their result in the same part of the store, so one action clears either.
 */
const clearResult = RequestToPayActions.requestToPayClearSuccess;

/**
 * The part that both slips share. The store's `reference_no` is handed to `slipHead` under the
 * name `reference`, and an empty note is shown as '-'.
 */
const receipt = ({requestToPay}: RootState) => ({
  ...slipHead({...requestToPay, reference: requestToPay.reference_no}),
  total: requestToPay.amount,
  note: requestToPay.note || '-',
});

/** The list of what the user has asked for, with no filled form beneath it. */
const toRequests = () => {
  // The reset has to come first, as it takes the filled form away; the list then opens on top of
  // the main scene. `tab: 'made'` makes `RequestToPayMain` start at index 1, the history.
  router.open(SceneKeys.main, {type: 'reset'});
  router.open(scenes.root, {tab: 'made'});
};

const clear = [TransferActions.transferClear()];

/** What the user asks for, as it was when the payer was looked up: the form may have changed since. */
export type Wish = SceneProps['createRequestToPayPin'];

/** The user asks somebody for money. None moves yet, but the road is the same. */
export const creation = {
  // The sides are swapped against the store: there `payer_name` and `payer_wallet` belong to
  // whoever was looked up, and here they fill the payee's rows, while the user stands as payer.
  sheet: (state, {amount, due_date, editable}) => ({
    type: 'REQUEST_TO_PAY',
    payer_name: ownName(state),
    payer_wallet: state.authen.wallet_id,
    payee_name: state.requestToPay.payer_name,
    payee_wallet: state.requestToPay.payer_wallet,
    total: showAmount(amount),
    editAmount: editable,
    due_date: formatDatefromLanguage(due_date),
  }),
  pin: {scene: scenes.createRequestToPayPin},
  pay: {
    // The third argument is the wish, not the form's present content. The action carries the
    // amount as text, so 1250 goes out as '1250'.
    request: (pin, _, {payer_wallet, amount, due_date, note, editable}) =>
      RequestToPayActions.requestToPayCreate(payer_wallet, String(amount), due_date, note, editable, pin),
    clear: clearResult,
    refusals: [checkFirst('checkRequests', toRequests)],
  },
  slip: {
    scene: scenes.createRequestToPaySlip,
    show: state => ({
      slip: {
        type: TransactionSubTypeId.CREATE_REQUEST_TO_PAY,
        ...receipt(state),
        dueDate: formatDatefromLanguage(state.requestToPay.due_date),
        editAmount: state.requestToPay.editable,
      },
      clear,
    }),
  },
} satisfies Movement<Wish>;

/** The user pays what somebody has asked for. */
export const settlement = {
  sheet: ({requestToPay}) => ({
    type: 'REQUEST_TO_PAY_TRANSACTION',
    ...pick(requestToPay, 'payer_name', 'payer_wallet', 'payee_name', 'payee_wallet', 'note'),
    ref_no1: requestToPay.ref1,
    ref_no2: requestToPay.ref2 || '-',
    fee: showAmount(requestToPay.fee),
    total: showAmount(requestToPay.amount),
  }),
  pin: {scene: scenes.confirm},
  pay: {
    // Only the PIN and the reference go out, without the amount. The store must therefore still
    // hold the very inquiry that the sheet has shown.
    request: (pin, {requestToPay}) =>
      RequestToPayActions.requestToPayTransactionConfirm(pin, requestToPay.reference_no),
    clear: clearResult,
  },
  slip: {
    scene: scenes.slip,
    show: state => {
      const {ref1: ref_no1, ref2: ref_no2, fee} = state.requestToPay;
      return {
        slip: {type: TransactionSubTypeId.CASH_OUT_REQUEST_TO_PAY, ...receipt(state), ref_no1, ref_no2, fee},
        clear,
      };
    },
  },
} satisfies Movement;
