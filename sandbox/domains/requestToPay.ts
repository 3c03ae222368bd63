/*
 * Keeps requests for money between two users and lets the one asked pay. Creating a request puts
 * it into world.paymentRequests and notifies the payer; the list and the payment read the same
 * array and compare users by object identity. Paying goes through the two steps of payment(): the
 * inquiry checks the request and holds an order, and the confirmation books that order and then
 * marks the request as paid.
 */
import {randomInt} from 'node:crypto';
import {serverTime} from '../clock';
import {baht, satang, writtenBaht} from '../money';
import {notify} from '../notify';
import {payment} from '../payments';
import {party} from '../people';
import type {PaymentRequest} from '../records';
import {Refusal} from '../reply';
import {secret} from '../secrets';
import {type Call, member, type Operations, ok} from '../service';
import {checkPin} from '../world';

/**
 * Throws instead of returning undefined, so both callers can use the result as a user without a
 * check of their own.
 */
const findPayer = ({world, text}: Call) => {
  const payer = world.owner(text('payer_wallet'));
  if (!payer) throw new Refusal('0401', 'No wallet has this number', 'ไม่มีวอลเล็ทหมายเลขนี้');
  return payer;
};

/**
 * Turns a stored request into the shape of the list replies, with satang written as baht: 15000
 * becomes "150.00".
 */
const entry = ({requestId, at, expiryDate, amount, status, from, to, note, editable}: PaymentRequest) => ({
  requestId,
  createAt: serverTime(at),
  expiryDate,
  amount: baht(amount),
  status,
  fromName: from.name,
  fromWalletId: from.wallet,
  toName: to.name,
  toWalletId: to.wallet,
  note,
  editable,
  ref1: '',
  ref2: '',
});

export const requestToPay: Operations = {
  'POST /mobile/requesttopay/list': member(({world, user}) =>
    ok({
      rtp_request: world.paymentRequests.filter(({from}) => from.user === user).map(entry),
      rtp_payment: world.paymentRequests.filter(({to}) => to.user === user).map(entry),
    }),
  ),

  'POST /mobile/requesttopay/find/payer': member(call => {
    const {name, wallet} = party(findPayer(call), call.language);
    return ok({payer_name: name, payer_wallet: wallet});
  }),

  'POST /mobile/requesttopay/create': member(
    call => {
      const {world, user, text, language} = call;
      checkPin(user, text('pin_code'));
      const payer = findPayer(call);
      // Compares the user objects themselves, so it also holds when the number given is another
      // one by which world.owner finds the same user.
      if (payer === user) throw new Refusal('9100', 'You cannot ask yourself for money', 'ไม่สามารถขอเงินจากตัวเองได้');
      // The ID is R and ten digits, as randomInt leaves out its upper bound. Both names are fixed
      // here in the asker's language and are not translated when the payer reads them.
      const request: PaymentRequest = {
        requestId: `R${randomInt(1e9, 1e10)}`,
        at: new Date(),
        expiryDate: text('due_date'),
        amount: satang(text('amount')),
        status: 'PENDING',
        from: party(user, language),
        to: party(payer, language),
        note: text('note'),
        editable: text('editable') === 'true',
      };
      // Goes to the front, so both lists show the newest request first.
      world.paymentRequests.unshift(request);
      notify(payer, {
        title: 'Request to pay',
        message: `${request.from.name} asks you for ${writtenBaht(request.amount)}`,
        thai: {title: 'คำขอให้ชำระเงิน', message: `${request.from.name} ขอให้คุณชำระ ${baht(request.amount)} บาท`},
        notificationType: 'REQUEST_TO_PAY',
        redirectType: 'IN_APP',
        redirectUri: '302',
      });
      return ok({
        reference_no: request.requestId,
        payer_name: request.to.name,
        payer_wallet: secret(request.to.wallet),
        payee_name: request.from.name,
        payee_wallet: secret(request.from.wallet),
        amount: baht(request.amount),
        note: request.note,
        transaction_datetime: serverTime(),
        due_date: request.expiryDate,
        editable: request.editable,
      });
    },
    ['payer_wallet', 'pin_code'],
  ),

  ...payment(
    '/mobile/transaction/transfer/requesttopay',
    ({world, user, text, language}) => {
      const request = world.paymentRequests.find(({requestId}) => requestId === text('transaction_id'));
      // A request that was not found has no to.user and is refused here too, which is why the
      // lines below can use it without a check.
      if (request?.to.user !== user || request.status !== 'PENDING') {
        throw new Refusal('9100', 'This request can no longer be paid', 'คำขอนี้จ่ายไม่ได้แล้ว');
      }
      // Compared in whole satang, so "150" and "150.00" count as the same amount.
      const amount = satang(text('amount'));
      if (!request.editable && amount !== request.amount)
        throw new Refusal('9100', 'The amount cannot be changed', 'ไม่สามารถเปลี่ยนจำนวนเงินได้');
      return {
        payer: party(user, language),
        payee: request.from,
        amount,
        fee: 0,
        note: text('note'),
        subType: '0228',
        payeeSubType: '0105',
        fields: {ref1: '', ref2: ''},
        // Called by confirm after the booking. A repeated confirmation with the same key gets the
        // kept reply and does not come here again.
        onPaid: () => {
          request.status = 'PAID';
        },
      };
    },
    ['transaction_id', 'payee_wallet'],
  ),
};
