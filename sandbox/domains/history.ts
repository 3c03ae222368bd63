/*
 * Derives the history and the monthly statement from `world.movements`, which it reads but never
 * changes. `sides` splits movements into money in and money out for one user, `entry` shapes a
 * single one, and `sum` adds satang before turning the total into baht. `day` serves both the
 * wallet and, on movements filtered by `isLoan`, the loans. Each movement carries one kind per
 * side, `subType` for the payer and `payeeSubType` for the payee, and every step must read the one
 * of its side.
 */
import {serverTime, thaiDay, thaiMonth} from '../clock';
import {baht} from '../money';
import type {BookedMovement, Movement, User} from '../records';
import {Refusal} from '../reply';
import {member, type Operations, ok} from '../service';
import {taxInvoice} from '../taxInvoice';

/** What moved on one side of a movement: the fee is the payer's. */
const paid = ({amount, fee}: Movement) => amount + fee;
const received = ({amount}: Movement) => amount;

/** A movement as the history shows it to the side on which it is of this kind. */
const entry = (movement: BookedMovement, subType: string, fee: number) => {
  // `fee` is the share of the side looking, not always that of the movement. With 84325 and a fee
  // of 1000 the payer sees a total of 853.25 and a net of 843.25; a payee is given 0 and sees
  // 843.25 for both. The type is the start of the kind: '0414' gives '04'.
  const {at, reference, payer, payee, amount, note, ref_no1, ref_no2, ref_no3, details = [], notes = []} = movement;
  return {
    createAt: serverTime(at),
    transactionTypeId: subType.slice(0, 2),
    transactionSubTypeId: subType,
    total: baht(amount + fee),
    net: baht(amount),
    fee: baht(fee),
    payerId: payer.wallet,
    payerName: payer.name,
    PayerwalletId: payer.wallet,
    payeeName: payee.name,
    PayeewalletId: payee.wallet,
    referenceNo: reference,
    TransactionStatus: 'APPROVE',
    status: 'APPROVE',
    note,
    notes,
    // Packages come as text, debts as a list.
    detail: details.some(item => 'package' in item) ? JSON.stringify(details) : details,
    ref_no1: ref_no1 ?? '',
    ref_no2: ref_no2 ?? '',
    ref_no3: ref_no3 ?? '',
    tax_invoice: taxInvoice({...movement, fee}, reference, at),
  };
};

const sum = (movements: BookedMovement[], moved: typeof paid) =>
  baht(movements.reduce((total, movement) => total + moved(movement), 0));

/**
 * Users are compared as objects, so a movement must hold the very user of the world; a copy would
 * match nothing. A payment to oneself appears on both sides.
 */
const sides = (movements: BookedMovement[], user: User) => ({
  cashIn: movements.filter(({payee}) => payee.user === user),
  cashOut: movements.filter(({payer}) => payer.user === user),
});

/** One day's movements, newest first, as the history of the wallet and that of the loans send them. */
const day = (movements: BookedMovement[], user: User, date: string) => {
  // `filter` makes a new array, so `reverse` leaves the world's own order alone. The day is the
  // Thai one: a movement at 18:30 UTC on 4 January belongs to 5 January, though its `createAt` in
  // London time still says the 4th.
  const {cashIn, cashOut} = sides(movements.filter(({at}) => thaiDay(at) === date).reverse(), user);
  return ok({
    cashInDetail: cashIn.map(movement => entry(movement, movement.payeeSubType, 0)),
    cashOutDetail: cashOut.map(movement => entry(movement, movement.subType, movement.fee)),
    sumCashIn: sum(cashIn, received),
    sumCashOut: sum(cashOut, paid),
    balance: baht(user.balance),
  });
};

/**
 * Either side can mark a loan: a repayment is '0207' for its payer, a draw is '0307' for its
 * payee, and each leaves the other kind empty.
 */
const isLoan = ({subType, payeeSubType}: BookedMovement) =>
  ['0207', '0222', '0229'].includes(subType) || ['0307', '0310'].includes(payeeSubType);

/** The channels that the statement names: what is of neither kind went through the wallet itself. */
const PROMPTPAY = ['0106', '0117', '0206', '0221', '0225', '0306', '0406'];
const ADJUSTMENT = ['0115', '0124', '0215'];
/**
 * A kind belongs to exactly one channel, so the three sums add up to the month's total. A kind put
 * in both lists would be counted twice. The names become the start of the field names, as in
 * `promptpay_cash_in`.
 */
const channels = {
  promptpay: (kind: string) => PROMPTPAY.includes(kind),
  wallet: (kind: string) => ![...PROMPTPAY, ...ADJUSTMENT].includes(kind),
  adjust: (kind: string) => ADJUSTMENT.includes(kind),
};

/** The months in which the user's money moved, newest first. */
const statement = (movements: BookedMovement[], user: User) => {
  const all = sides(movements, user);
  // A set keeps the order of first insertion, so sorting the movements newest first also puts the
  // months newest first, each once.
  const months = new Set([...all.cashIn, ...all.cashOut].sort((a, b) => +b.at - +a.at).map(({at}) => thaiMonth(at)));
  return [...months].map(month => {
    const cashIn = all.cashIn.filter(({at}) => thaiMonth(at) === month);
    const cashOut = all.cashOut.filter(({at}) => thaiMonth(at) === month);
    // Makes six pairs of name and sum, in and out for each channel; a channel without movements
    // still gets its zero.
    const sums = Object.entries(channels).flatMap(([name, isOfChannel]) => [
      [
        `${name}_cash_in`,
        sum(
          cashIn.filter(({payeeSubType}) => isOfChannel(payeeSubType)),
          received,
        ),
      ],
      [
        `${name}_cash_out`,
        sum(
          cashOut.filter(({subType}) => isOfChannel(subType)),
          paid,
        ),
      ],
    ]);
    return {
      month,
      ...Object.fromEntries(sums),
      sum_cash_in: sum(cashIn, received),
      sum_cash_out: sum(cashOut, paid),
    };
  });
};

export const history: Operations = {
  'POST /mobile/transaction/history': member(({world, user, text}) => {
    // Only the member's own wallet can be asked for; the movements are picked by user, not by this
    // id.
    if (text('wallet_id') !== user.wallet_id) throw new Refusal('9100', 'This is not your wallet', 'นี่ไม่ใช่วอลเล็ทของคุณ');
    return day(world.movements, user, text('date_select_transaction'));
  }),
  'POST /api/v1/wallet/historys_loan': member(({world, user, text}) =>
    day(world.movements.filter(isLoan), user, text('date_select_transaction')),
  ),
  'GET /mobile/transaction/summary': member(({world, user}) => ok({sumStatement: statement(world.movements, user)})),
  'POST /mobile/transaction/history/inquiry/merchant_detail': member(() =>
    ok({merchant_detail: {taxId: '0105500000001'}}),
  ),
  'POST /mobile/transaction/history/redeem': member(() => ok({cashInDetail: [], cashOutDetail: []})),
};
