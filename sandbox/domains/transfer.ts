/*
 * Describes the ways money leaves a wallet: to another wallet, by PromptPay, to a biller and to a
 * bank account. Each gives payment() a function that makes an order from the request, and
 * payment() turns it into an inquiry and a confirmation under that path. The order is made at the
 * inquiry only; the confirmation books what was held. The rest are fixed replies, among them the
 * list of banks.
 */
import {satang} from '../money';
import {type Order, payment} from '../payments';
import {billerId, party} from '../people';
import {Refusal} from '../reply';
import {type MemberCall, member, type Operations, ok} from '../service';

/**
 * The fields that payment() passes to member as the secrets of an inquiry.
 */
const WALLETS = ['payer_wallet', 'payee_wallet'];
/**
 * In satang, so 10.00 baht. For a transfer of 100.00 the inquiry tells the fee but no total, while
 * the confirmation carries a total of 110.00.
 */
const BANK_FEE = 1000;

export const banks = [
  {bankCode: '101', bankNameTH: 'ธนาคารบราวิค', bankNameEN: 'Bravik Bank'},
  {bankCode: '102', bankNameTH: 'ธนาคารเจ้าพระยา', bankNameEN: 'Chao Phraya Bank'},
  {bankCode: '103', bankNameTH: 'ธนาคารล้านนา', bankNameEN: 'Lanna Bank'},
  {bankCode: '104', bankNameTH: 'ธนาคารอันดามัน', bankNameEN: 'Andaman Bank'},
].map(bank => ({...bank, url: `/mobile/views/img/bank/${bank.bankCode}`}));

/** The payer is always the one who is logged in; a client that names another wallet is mistaken. */
const order = (call: MemberCall, payerField: string): Pick<Order, 'payer' | 'amount' | 'note'> => {
  // payerField differs by path: the bank transfer names the wallet in wallet_id, the others in
  // payer_wallet.
  const {user, text, language} = call;
  if (text(payerField) !== user.wallet_id) throw new Refusal('9100', 'This is not your wallet', 'นี่ไม่ใช่วอลเล็ทของคุณ');
  return {payer: party(user, language), amount: satang(text('amount')), note: text('note')};
};

/** PromptPay knows everybody; people outside this service have a name made of their number. */
const promptPayee = ({world, text, language}: MemberCall) => {
  const number = text('payee_wallet');
  const owner = world.owner(number);
  // Keeps the number that was typed instead of the wallet ID of its owner. The party of a known
  // owner still carries the user, by which inquire refuses a payment to oneself. Somebody unknown
  // with 0891112233 is called "PROMPTPAY 2233".
  return owner ? {...party(owner, language), wallet: number} : {name: `PROMPTPAY ${number.slice(-4)}`, wallet: number};
};

export const transfer: Operations = {
  ...payment(
    '/mobile/transaction/transfer',
    call => {
      const payee = call.world.owner(call.text('payee_wallet'));
      // Unlike PromptPay, this path has no payee outside the service, so an unknown number ends
      // here.
      if (!payee) throw new Refusal('0401', 'No wallet has this number', 'ไม่มีวอลเล็ทหมายเลขนี้');
      return {
        ...order(call, 'payer_wallet'),
        payee: party(payee, call.language),
        fee: 0,
        subType: call.text('sub_type'),
        // An agent puts cash into the wallet.
        payeeSubType: call.text('sub_type') === '0305' ? '0305' : '0105',
        fields: {sub_type: call.text('sub_type')},
      };
    },
    WALLETS,
  ),

  ...payment(
    '/mobile/transaction/withdraw/promptpay',
    call => ({
      ...order(call, 'payer_wallet'),
      payee: promptPayee(call),
      fee: 0,
      subType: '0206',
      payeeSubType: '0106',
      fields: {sub_type: '0206'},
    }),
    WALLETS,
  ),

  ...payment(
    '/mobile/transaction/withdraw/billpay',
    call => {
      // The biller number is worked out from each merchant's wallet: 999000666666666 gives
      // 099400066666666. With no match the order still goes on, to a payee without a user.
      const shop = [...call.world.users.values()].find(
        user => user.isMerchant && billerId(user) === call.text('payee_wallet'),
      );
      // The references stand twice: on the order, which is what gets booked, and in fields, which
      // go into the replies.
      return {
        ...order(call, 'payer_wallet'),
        payee: shop ? party(shop, call.language) : {name: 'TEST SHOP', wallet: call.text('payee_wallet')},
        fee: 0,
        subType: '0221',
        payeeSubType: '0117',
        ref_no1: call.text('ref1'),
        ref_no2: call.text('ref2'),
        fields: {ref_no1: call.text('ref1'), ref_no2: call.text('ref2')},
      };
    },
    WALLETS,
  ),

  ...payment(
    '/mobile/transaction/withdraw/casa',
    call => ({
      ...order(call, 'wallet_id'),
      payee: {name: call.text('payee_name'), wallet: call.text('payee_wallet')},
      fee: BANK_FEE,
      isTotalLeftOut: true,
      subType: '0219',
      payeeSubType: '',
    }),
    ['wallet_id', 'payee_wallet'],
  ),

  'POST /mobile/transaction/bank': member(() => ok({listbank: banks})),

  'GET /mobile/transaction/prefix': member(() => ok({prefixes: '999000'})),

  'POST /mobile-point-service/api/point/sanctions/check': member(() =>
    ok({is_sanction: false, allow_to_process: true}),
  ),
};
