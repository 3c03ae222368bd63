import {randomInt} from 'node:crypto';
import {serverTime, thaiDay} from './clock';
import {baht} from './money';
import type {Movement} from './records';
import {Refusal} from './reply';
import {secret} from './secrets';
import {type MemberCall, member, type Operations, ok} from './service';
import {taxInvoice} from './taxInvoice';
import {checkPin} from './world';

/** An order's money, and what the replies carry beyond the fields that all of them have. */
export type Order = Movement & {
  fields?: object;
  /** The inquiry tells amount and fee alone. */
  isTotalLeftOut?: boolean;
  onPaid?: () => void;
};

/** Prices an order and keeps it until the confirmation of the same kind names its reference. */
export const inquire = ({world, user}: MemberCall, kind: string, order: Order) => {
  const {payer, payee, amount, fee} = order;
  if (amount <= 0) throw new Refusal('9100', 'The amount must be more than 0', 'จำนวนเงินต้องมากกว่า 0');
  if (payer.user === payee.user)
    throw new Refusal('9100', 'You cannot pay to your own wallet', 'ไม่สามารถจ่ายเข้าวอลเล็ทของตัวเองได้');
  world.requireBalance(order);
  const reference = thaiDay().replaceAll('-', '') + randomInt(1e7, 1e8);
  const details = {
    payer_name: payer.name,
    payer_wallet: secret(payer.wallet),
    payee_name: payee.name,
    payee_wallet: secret(payee.wallet),
    amount: baht(amount),
    fee: baht(fee),
    net: baht(amount),
    total: baht(amount + fee),
    note: order.note,
    currency_code: 'thb',
    transaction_id: `T${reference}`,
    reference,
    reference_no: reference,
    ...order.fields,
  };
  world.orders.set(reference, {user, kind, order, details});
  const total = order.isTotalLeftOut ? undefined : details.total;
  return ok({...details, total, approval_code: '', transaction_datetime: serverTime()});
};

/** Books an order once. The same request twice, as a browser may send it, gets the same answer twice. */
export const confirm = ({world, user, text}: MemberCall, kind: string) => {
  const reference = text('reference');
  const held = world.orders.get(reference);
  if (held?.user !== user || held.kind !== kind)
    throw new Refusal('9100', 'This transaction does not exist', 'ไม่พบรายการนี้');
  const key = text('key');
  if (held.paid?.key === key) return held.paid.reply;
  if (held.paid) throw new Refusal('1058', 'This transaction has already been made', 'รายการนี้ทำไปแล้ว');
  const {at} = world.book(held.order, reference);
  held.order.onPaid?.();
  const reply = ok({
    ...held.details,
    approval_code: String(randomInt(100000, 1000000)),
    transaction_datetime: serverTime(at),
    balance: baht(user.balance),
    tax_invoice: taxInvoice(held.order, reference, at),
  });
  held.paid = {key, reply};
  return reply;
};

/** A movement of two steps: `path`/inquiry prices it, `path`/confirm pays it with the PIN. */
export const payment = (path: string, order: (call: MemberCall) => Order, secrets: string[] = []): Operations => ({
  [`POST ${path}/inquiry`]: member(call => inquire(call, path, order(call)), secrets),
  [`POST ${path}/confirm`]: member(
    call => {
      checkPin(call.user, call.text('pin_code'));
      return confirm(call, path);
    },
    ['pin_code', 'wallet_id'],
  ),
});
