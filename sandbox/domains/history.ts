import {serverTime, thaiDay, thaiMonth} from '../clock';
import {baht} from '../money';
import {member, type Operations, ok} from '../service';
import {taxInvoice} from '../taxInvoice';
import type {BookedMovement, User} from '../world';

/** A movement as the history shows it to one of its two sides. */
const entry = (movement: BookedMovement, subType: string) => {
  const {at, reference, payer, payee, amount, fee, note, ref_no1, ref_no2} = movement;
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
    notes: '',
    detail: '',
    ref_no1: ref_no1 ?? '',
    ref_no2: ref_no2 ?? '',
    ref_no3: '',
    tax_invoice: taxInvoice(movement, reference, at),
  };
};

const total = (movements: BookedMovement[]) => movements.reduce((sum, {amount, fee}) => sum + amount + fee, 0);

const sides = (movements: BookedMovement[], user: User) => ({
  cashIn: movements.filter(({payee}) => payee.user === user),
  cashOut: movements.filter(({payer}) => payer.user === user),
});

/** One day's movements, newest first, as the history of the wallet and that of the loans send them. */
const day = (movements: BookedMovement[], user: User, date: string) => {
  const {cashIn, cashOut} = sides(movements.filter(({at}) => thaiDay(at) === date).reverse(), user);
  return ok({
    cashInDetail: cashIn.map(movement => entry(movement, movement.payeeSubType)),
    cashOutDetail: cashOut.map(movement => entry(movement, movement.subType)),
    sumCashIn: baht(total(cashIn)),
    sumCashOut: baht(total(cashOut)),
    balance: baht(user.balance),
  });
};

const isLoan = ({subType, payeeSubType}: BookedMovement) => subType === '0207' || payeeSubType === '0307';

const kinds = [
  ['promptpay', ['0106', '0206']],
  ['wallet', ['0105', '0205']],
  ['adjust', ['0115', '0215']],
] as const;

/** The months of a year's movements, newest first. */
const statement = (movements: BookedMovement[], user: User) => {
  const months = new Set(movements.map(({at}) => thaiMonth(at)).reverse());
  return [...months].map(month => {
    const {cashIn, cashOut} = sides(
      movements.filter(({at}) => thaiMonth(at) === month),
      user,
    );
    const sums = kinds.flatMap(([kind, subTypes]) => {
      const isKind = (subType: string) => subTypes.some(known => known === subType);
      return [
        [`${kind}_cash_in`, baht(total(cashIn.filter(({payeeSubType}) => isKind(payeeSubType))))],
        [`${kind}_cash_out`, baht(total(cashOut.filter(({subType}) => isKind(subType))))],
      ];
    });
    return {
      month,
      ...Object.fromEntries(sums),
      sum_cash_in: baht(total(cashIn)),
      sum_cash_out: baht(total(cashOut)),
    };
  });
};

export const history: Operations = {
  'POST /mobile/transaction/history': member(({world, user, text}) =>
    day(world.movements, user, text('date_select_transaction')),
  ),
  'POST /api/v1/wallet/historys_loan': member(({world, user, text}) =>
    day(world.movements.filter(isLoan), user, text('date_select_transaction')),
  ),
  'GET /mobile/transaction/summary': member(({world, user}) => ok({sumStatement: statement(world.movements, user)})),
  'POST /mobile/transaction/history/inquiry/merchant_detail': member(() =>
    ok({merchant_detail: {taxId: '0105500000001'}}),
  ),
  'POST /mobile/transaction/history/redeem': member(() => ok({cashInDetail: [], cashOutDetail: []})),
};
