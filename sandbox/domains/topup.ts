/*
 * Books money into the wallet of the logged-in user, from the card of a linked bank account or
 * from a terminal, and sends and accepts the one-time codes of a top-up. Both sources meet in
 * receive, which books and builds the receipt. A direct debit without a PIN is only acknowledged;
 * the booking comes with the PIN.
 */
import {randomInt} from 'node:crypto';
import {serverTime} from '../clock';
import {baht, satang} from '../money';
import {party} from '../people';
import type {Party} from '../records';
import {Refusal} from '../reply';
import {type MemberCall, member, type Operations, ok} from '../service';

/** The card of the linked bank account has a PIN of its own. */
const ATM_PIN = '123456';

/** Money from outside into the wallet. */
const receive = ({world, user, text, language}: MemberCall, payer: Party) => {
  const amount = satang(text('amount'));
  // satang lets no minus sign through, so this catches zero.
  if (amount <= 0) throw new Refusal('9100', 'The amount must be more than 0', 'จำนวนเงินต้องมากกว่า 0');
  const payee = party(user, language);
  // Booked before the reply is built, because the reply needs the time and reference of the
  // booking and reads the balance after it.
  const {at, reference} = world.book({payer, payee, amount, fee: 0, note: '', subType: '', payeeSubType: '0312'});
  return ok({
    payer_name: payer.name,
    payer_wallet: payer.wallet,
    topup_by: payer.name,
    fee: '0.00',
    amount: baht(amount),
    total: baht(amount),
    vat: '0.00',
    tax: '',
    transaction_datetime: serverTime(at),
    balance: baht(user.balance),
    reference,
    approval_code: String(randomInt(100000, 1000000)),
    note: '',
    transaction_id: `T${reference}`,
  });
};

const sendCode = member(({world, user}) => ok({user_id: user.user_id, ...world.sendCode(user.phone)}));

export const topup: Operations = {
  'POST /mobile/transaction/topup/direct-debit': member(
    call => {
      const pin = call.text('pin_atm');
      // An empty PIN is no mistake: it passes here and gets the plain acknowledgement at the end.
      if (pin && pin !== ATM_PIN) throw new Refusal('1042', 'The ATM PIN is incorrect', 'รหัส ATM ไม่ถูกต้อง');
      const key = call.text('key');
      if (pin) {
        // A key seen before gets its kept reply, so a repeated request does not book again. If
        // receive refuses, it throws before anything is kept, and the same key can be tried again.
        const reply = call.world.topups.get(key) ?? receive(call, {name: 'Bravik Bank', wallet: call.user.card_atm});
        call.world.topups.set(key, reply);
        return reply;
      }
      return ok({trans_date: serverTime(), ref_no: '000001', response_code: '00', response_msg: 'Success'});
    },
    ['pin_atm'],
  ),
  'POST /api/v1/wallet/topup': member(call => receive(call, {name: 'Terminal', wallet: call.text('terminal_id')})),
  'POST /api/v1/wallet/topup/otp': sendCode,
  'POST /api/v1/wallet/profiles/resendOTP': sendCode,
  'POST /api/v1/wallet/topup/verify': member(({world, user, text}) => {
    const token = {verify_token: text('verify_token'), reference: text('reference')};
    // Comes before the reply, which hands the same token and reference back to the client.
    world.acceptCode(token.verify_token, token.reference, text('otp'));
    return ok({user_id: user.user_id, ...token});
  }),
};
