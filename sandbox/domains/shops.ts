/*
 * Pays merchants by an order of the kind "merchant", or reads a payment code and tells whom it
 * names. The first step quotes an order through inquire; the PIN step confirms it, quoting it
 * first if the client has no reference. Reading a code keeps no order and moves no money.
 */
import {baht, satang} from '../money';
import {confirm, inquire} from '../payments';
import {party} from '../people';
import {Refusal} from '../reply';
import {type MemberCall, member, type Operations, ok} from '../service';
import {checkPin} from '../world';

/** The data objects of a payment code, by their tags. */
const read = (code: string) => {
  // Each object is a tag of two characters, a length of two digits and the value. "5406150.00"
  // gives tag 54, length 6 and value "150.00", and the next object starts at 10. A repeated tag
  // keeps its last value.
  const objects: Record<string, string> = {};
  for (let at = 0, end = 0; at < code.length; at = end) {
    end = at + 4 + Number(code.slice(at + 2, at + 4));
    objects[code.slice(at, at + 2)] = code.slice(at + 4, end);
  }
  return objects;
};

const shop = ({world, language}: MemberCall, wallet: string) => {
  const owner = world.owner(wallet);
  if (!owner) throw new Refusal('0401', 'No merchant has this number', 'ไม่มีร้านค้าหมายเลขนี้');
  return party(owner, language);
};

const order = (call: MemberCall) => {
  const payer = party(call.user, call.language);
  const payee = shop(call, call.text('payee_wallet'));
  return inquire(call, 'merchant', {
    payer,
    payee,
    amount: satang(call.text('amount')),
    fee: 0,
    note: call.text('note'),
    subType: '0405',
    payeeSubType: '0105',
    fields: {payer_wallet: payer.wallet, payee_wallet: payee.wallet},
  });
};

/** An older way to pay merchants, by which everything travels in clear. */
export const shops: Operations = {
  'POST /api/v1/consumers/payment_info': member(order),
  'POST /api/v1/consumers/payment_pin': member(call => {
    checkPin(call.user, call.text('pin_code'));
    // What was quoted from a code has no order yet.
    const reference = call.text('reference') || String(order(call).reference);
    // confirm reads the reference through text, so a new one is slipped in there; the other fields
    // still come from the request.
    return confirm({...call, text: field => (field === 'reference' ? reference : call.text(field))}, 'merchant');
  }),
  'POST /api/v1/consumers/pay': member(call => {
    // Object 29 holds objects of its own, so it is read a second time for the wallet under 03.
    const {29: account = '', 54: amount} = read(call.text('qrcode'));
    const payee = shop(call, read(account)['03'] ?? '');
    const {name, wallet} = party(call.user, call.language);
    return ok({
      payer_name: name,
      payer_wallet: wallet,
      payer_balance: baht(call.user.balance),
      payee_name: payee.name,
      payee_wallet: payee.wallet,
      net: amount ?? '',
      fee: '0.00',
      transaction_id: 'T1',
      approval_code: '',
    });
  }),
};
