import type {SagaGenerator} from 'typed-redux-saga';
import {select} from 'typed-redux-saga';
import {
  isCheckTransactionDuplicate,
  isCheckTransactionPromptPayConfirmTimeOut,
  isServerError,
  isThirdPartyBillPaymentTransactionAlreadyApproved,
  PROBLEM,
} from '@/api/responseCodes';
import type {Action} from '@/state/defineSlice';
import {ProfileActions} from '@/state/profile';
import type {RootState} from '@/state/root';
import {isAmount} from '@/util/money';
import type {Outcome} from './outcomes';
import {type Operation, worker} from './worker';

// Money moves in two requests, each a `worker` with the care that money needs. What is on the sheet between them is
// what moves.

type Amount = string | number;
type Inquiry = Partial<{reference: string; reference_no: string; amount: Amount; total: Amount}>;
type Paid = Partial<{reference: string; reference_no: string; balance: Amount}>;

/** The encrypted fields of an inquiry about a payee who may be a company: those need no wallet, and so have no number. */
export const parties = {open: ['payer_wallet'], openIfAny: ['payee_wallet']} as const;

/** The inquiry whose answer the sheet will show. */
let latest: Action | undefined;

/**
 * Asks what would move, for the sheet. `store` gets what the user has entered, and over it what the reply tells. No
 * sheet can open on an answer without reference or amount, nor on one that a later inquiry has overtaken: its PIN would
 * move other money than the user sees.
 */
export function* inquiry<T>(
  action: Action,
  operation: Operation<T> & {
    /** There may be nothing to pay: the page that follows then says so, and leads to no PIN. */
    mayFindNothing?: boolean;
  },
): SagaGenerator<Outcome> {
  latest = action;
  return yield* worker(action, {
    ...operation,
    store: (reply, state) => {
      const {reference, reference_no} = reply as Inquiry;
      const known = {...action, ...reply};
      const {amount, total} = known as Inquiry;
      const isPayable = (reference || reference_no) && (amount || total);
      if (!isPayable && !operation.mayFindNothing) throw new Error('Nothing to confirm');
      if (latest !== action) throw new Error('Answered too late');
      return operation.store?.(known, state) ?? [];
    },
  });
}

const {profileSetBalance, profileDoubtBalance} = ProfileActions;

const problems: readonly string[] = Object.values(PROBLEM);

/** It has moved before: this may be the copy of a request whose first answer was lost on the way. */
const isMadeAlready = (code: string) =>
  isCheckTransactionDuplicate(code) || isThirdPartyBillPaymentTransactionAlreadyApproved(code);

/** Nobody has said that the money stayed where it was. */
export const mayHaveMoved = (code = '') =>
  code === '' ||
  problems.includes(code) ||
  isServerError(code) ||
  isCheckTransactionPromptPayConfirmTimeOut(code) ||
  isMadeAlready(code);

/**
 * Sets the money going, by the PIN that the action carries. Once the server has agreed, nothing can report the payment
 * as failed: `store` gets what is `known` from the inquiry, and over it what the reply tells. The new balance is kept;
 * where none is told, or nothing clear at all, the one that is held is in doubt.
 */
export function* payment<T>(
  action: Action,
  operation: Operation<T> & {known: (state: RootState) => NoInfer<Partial<T>>},
): SagaGenerator<Outcome> {
  const known = operation.known(yield* select((state: RootState) => state));
  return yield* worker(action, {
    ...operation,
    open: undefined,
    openIfAny: operation.open,
    store: (reply, state) => {
      const {balance} = reply as Paid;
      const told = isAmount(balance) ? profileSetBalance(balance) : profileDoubtBalance();
      return [operation.store?.({...known, ...reply}, state) ?? [], told].flat();
    },
    error: (message, code) => [operation.error(message, code), mayHaveMoved(code) ? profileDoubtBalance() : []].flat(),
  });
}
