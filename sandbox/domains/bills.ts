/*
 * Builds the table of bill, top-up and package operations, keyed by method and path. Each priced
 * page hands `payment` a path and a callback that turns the member's call into one payment record;
 * apart from the general bill payment, these records come from `bill`. `electricity` and
 * `operator` produce the entries of similar billers, which are spread into `bills` beside the
 * fixed ones. Amounts are whole satang inside a record, while the texts and package prices shown
 * to the client are in baht.
 */
import {satang} from '../money';
import {payment} from '../payments';
import {party} from '../people';
import type {Party} from '../records';
import {Refusal} from '../reply';
import {secret} from '../secrets';
import {type MemberCall, member, type Operations, ok} from '../service';

/** A bill as one of the billers with their own pages prices it. */
const bill = (
  {user, language}: MemberCall,
  payee: Party,
  subType: string,
  customer: string,
  amount: number,
  {
    fee = 0,
    details = [],
    notes = [],
    ...fields
  }: {fee?: number; details?: object[]; notes?: string[]; [field: string]: unknown} = {},
) => ({
  payer: party(user, language),
  payee,
  amount,
  fee,
  note: '',
  subType,
  payeeSubType: '',
  ref_no1: customer,
  // The history has no other place for them.
  ref_no2: String(fields.customer_name ?? ''),
  ref_no3: String(fields.customer_address ?? ''),
  details,
  notes,
  fields: {customer_id: secret(customer), bill_status: 'NEW', details, notes, ...fields},
});

/**
 * Gives the entries in the order of the keys asked for, so the caller decides how they are listed.
 */
const services = (...keys: ('topups' | 'packages' | 'bills' | 'internets')[]) => {
  const names = {
    topups: ['เติมเงิน', 'Top up'],
    packages: ['แพ็กเกจอินเทอร์เน็ต', 'Internet packages'],
    bills: ['ชำระบิล', 'Pay bills'],
    internets: ['ชำระบิลไฟเบอร์', 'Pay fibre bills'],
  };
  // The pairs above are read by position: Thai first, then English.
  return keys.map(key => ({key, nameTH: names[key][0], nameEN: names[key][1], status: true}));
};

/**
 * Each key is sent as the `code` of a biller. An empty list still shows the biller, only without
 * services of its own, as for PEA and MEA.
 */
const channels = {
  PEA: [],
  MEA: [],
  AIS: services('topups', 'packages', 'bills', 'internets'),
  DTAC: services('topups'),
  TRUE: services('topups', 'packages'),
};

/**
 * The base of both rows of an electricity bill. What is spread after it wins, so the second row
 * turns 'FA' into 'FC' and keeps the period.
 */
const month = {debt_type: 'FA', bill_period: '256808'};

/** `owed` is what the month has cost, with a fine where the authority tells it. */
const electricity = (path: string, payee: Party, subType: string, owed: object) =>
  payment(
    `/mobile/transaction/billpay/${path}`,
    call => {
      const customer = call.text('customer_id');
      // A number made up of zeros alone plays the unknown customer: '0000' is refused, '0001' gets
      // a bill.
      if (/^0+$/.test(customer)) throw new Refusal('9100', 'No customer has this number', 'ไม่มีลูกค้าหมายเลขนี้');
      // The total has to agree with the rows below: 84325 satang are 843.25 baht, which is 734.25
      // + 109.00 for PEA and 730.00 + 4.25 + 109.00 for MEA. Whoever changes one of these figures
      // must change the others. The fee of 10.00 baht comes on top.
      return bill(call, payee, subType, customer, 84325, {
        fee: 1000,
        customer_name: 'สมชาย ใจดี',
        customer_address: '99/12 ถนนสุขุมวิท กรุงเทพมหานคร 10110',
        details: [
          {...month, ...owed},
          {...month, debt_type: 'FC', total_pay: '109.00'},
        ],
        notes: ['โปรดชำระก่อนวันครบกำหนด'],
        warning_message_th: '',
        warning_message_en: '',
      });
    },
    ['customer_id'],
  );

/**
 * The order matters: `operator` cuts this list by position into daily, weekly and monthly groups,
 * so a package added in the middle shifts the groups. `vat` is 7% of `total_pay`, as 6.93 for 99.
 */
const packages = [
  {package_id: 'P1', name: 'เน็ต 1 GB นาน 1 วัน', short_desc: '1 GB', validity: 1, total_pay: 20, vat: 1.4},
  {package_id: 'P7', name: 'เน็ต 10 GB นาน 7 วัน', short_desc: '10 GB', validity: 7, total_pay: 99, vat: 6.93},
  {package_id: 'P30', name: 'เน็ตไม่จำกัด นาน 30 วัน', short_desc: 'Unlimited', validity: 30, total_pay: 349, vat: 24.43},
];

/**
 * Without `kinds.package` the conditional spread adds nothing, so dtac gets prices and top-ups but
 * no package paths.
 */
const operator = (path: string, payee: Party, kinds: {topup: string; package?: string}): Operations => {
  const base = `/mobile/transaction/billpay/${path}`;
  return {
    [`POST ${base}/list/prices`]: member(() =>
      ok({list_prices: {hotkeys: [10, 20, 50, 100, 200], prices: [10, 20, 30, 50, 100, 150, 200, 300, 500, 800]}}),
    ),
    ...payment(`${base}/topup`, call =>
      bill(call, payee, kinds.topup, call.text('phone_no'), satang(call.text('amount'))),
    ),
    ...(kinds.package && {
      [`POST /mobile/transaction/billpay/list/${path}/packages`]: member(() =>
        ok({
          list_package: [
            {name: 'รายวัน', packages: packages.slice(0, 1)},
            {name: 'รายสัปดาห์', packages: packages.slice(1, 2)},
            {name: 'รายเดือน', packages: packages.slice(2)},
          ],
        }),
      ),
      ...payment(`${base}/package`, call => {
        // The id is looked up in the same list that the packages page shows, so an id from
        // elsewhere ends in the refusal below before any bill is made.
        const chosen = packages.find(({package_id}) => package_id === call.text('package_id'));
        if (!chosen) throw new Refusal('9100', 'This package is no longer offered', 'แพ็กเกจนี้ไม่มีให้บริการแล้ว');
        // The `package` key inside `details` is what the history looks for when it decides to send
        // the details as text. The fallback for `kinds.package` only satisfies the compiler, which
        // forgets inside the callback that it is set.
        return bill(call, payee, kinds.package ?? '', call.text('phone_no'), satang(call.text('amount')), {
          details: [{package: {package_name: chosen.name}}],
        });
      }),
    }),
  };
};

/**
 * Shared by the top-ups, packages, bills and fibre bills of AIS, so that all of them pay into one
 * wallet.
 */
const ais: Party = {name: 'AIS', wallet: '010000000000003'};

/**
 * Handlers are found by key, and a later spread would replace an earlier entry with the same key.
 * The last two entries have fixed prices, 599.00 and 699.00 baht, and read no amount from the
 * call.
 */
export const bills: Operations = {
  'POST /mobile/transaction/billpay': member(() =>
    ok({
      list_billpay: Object.entries(channels).map(([code, service]) => ({
        code,
        isActive: true,
        reasonTH: '',
        reasonEN: '',
        service,
      })),
      message: '',
    }),
  ),
  'POST /mobile/transaction/biller': member(() => ok({biller_id: '099400016545000'})),

  ...payment('/mobile/transaction/billpay', call => {
    // The biller is whoever the request names: its id becomes the payee's wallet, under a fixed
    // name.
    const {user, text, language} = call;
    // Used twice below: on the record, where the history reads them, and among the `fields`.
    const references = {ref_no1: text('ref_no1'), ref_no2: text('ref_no2')};
    return {
      payer: party(user, language),
      payee: {name: 'Bravik Bank', wallet: text('biller_id')},
      amount: satang(text('amount')),
      fee: 0,
      note: text('note'),
      subType: '0405',
      payeeSubType: '',
      ...references,
      fields: {biller_id: text('biller_id'), ...references},
    };
  }),

  ...electricity('pea', {name: 'PEA', wallet: '010000000000001'}, '0414', {total_pay: '734.25'}),
  ...electricity('mea', {name: 'MEA', wallet: '010000000000002'}, '0415', {
    total_pay: '730.00',
    total_interest_amount: '4.25',
  }),
  ...operator('ais', ais, {topup: '0317', package: '0418'}),
  ...operator('truemove', {name: 'TrueMove H', wallet: '010000000000004'}, {topup: '0319', package: '0421'}),
  ...operator('dtac', {name: 'dtac', wallet: '010000000000005'}, {topup: '0318'}),
  ...payment('/mobile/transaction/billpay/ais/bill', call => bill(call, ais, '0419', call.text('phone_no'), 59900)),
  ...payment('/mobile/transaction/billpay/ais/internet', call => bill(call, ais, '0420', call.text('phone_no'), 69900)),
};
