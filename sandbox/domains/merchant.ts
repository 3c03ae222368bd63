import {serverTime, thaiDay, thaiMonth} from '../clock';
import {baht, writtenBaht} from '../money';
import {billerId, shopName} from '../people';
import {Refusal} from '../reply';
import {secret} from '../secrets';
import {type MemberCall, member, type Operations, ok, open} from '../service';
import {taxInvoice} from '../taxInvoice';
import {merchantConsents, newMerchantConsents, unanswered} from '../terms';

const sales = ({world, user}: MemberCall) =>
  world.movements.filter(({payee, payeeSubType}) => payee.user === user && payeeSubType === '0117').reverse();

const sum = (movements: {amount: number}[]) => baht(movements.reduce((total, {amount}) => total + amount, 0));

const merchantId = ({user}: MemberCall) => `M${user.wallet_id.slice(-8)}`;

const branches = [
  {
    brachName: 'สาขาสีลม',
    latitude: 13.7286,
    longitude: 100.5342,
    tel: '021112222',
    address: '1 ถนนสีลม บางรัก กรุงเทพมหานคร',
  },
  {
    brachName: 'สาขาอโศก',
    latitude: 13.7373,
    longitude: 100.5603,
    tel: '021113333',
    address: '9 ถนนอโศกมนตรี วัฒนา กรุงเทพมหานคร',
  },
  {brachName: 'สาขาเชียงใหม่', latitude: 18.7883, longitude: 98.9853, tel: '053111444', address: '5 ถนนท่าแพ เมืองเชียงใหม่'},
];

export const merchant: Operations = {
  'POST /mobile/dataconsent/merchant': member(({user}) =>
    ok({data_consent: user.isMerchant ? unanswered(merchantConsents, user.consents) : []}),
  ),
  'POST /mobile/dataconsent/registermerchant': member(({user}) =>
    ok({data_consent: unanswered(newMerchantConsents, user.consents)}),
  ),
  'PUT /mobile/user/merchant/terms': member(({user, text}) => {
    user.consents[text('merchant_term_id')] = text('merchant_term_accept') === '1';
    return ok();
  }),

  'POST /mobile/user/notification/merchant': member(call =>
    ok({
      list_merchant_notification: sales(call).map(({at, amount, payer}) => ({
        timeStamp: serverTime(at),
        message: `${payer.name} paid ${writtenBaht(amount)}`,
      })),
    }),
  ),

  'POST /mobile/transaction/merchant': member(call => {
    const {user, text} = call;
    const ofDay = sales(call).filter(({at}) => thaiDay(at) === text('date_select_transaction'));
    return ok({
      cash_in_detail: ofDay.map(({at, payer, amount, reference}) => ({
        createAt: serverTime(at),
        PayerwalletId: payer.wallet,
        net: baht(amount),
        referenceNo: reference,
      })),
      balance: baht(user.balance),
      balance_merchant: sum(ofDay),
      merchant_name_th: secret(shopName(user, 'TH')),
      merchant_name_en: secret(shopName(user, 'EN')),
      merchant_id: secret(merchantId(call)),
      terminal_id: secret('T0000001'),
      biller_id: secret(billerId(user)),
    });
  }),
  'POST /mobile/transaction/merchant/consent/summary/inquiry': member(call => {
    const sold = sales(call);
    const months = new Set(sold.map(({at}) => thaiMonth(at)));
    return ok({
      sumStatement: [...months].map(month => {
        const ofMonth = sold.filter(({at}) => thaiMonth(at) === month);
        return {
          month,
          orvane: sum(ofMonth.filter(({payer}) => payer.user)),
          another_bank: sum(ofMonth.filter(({payer}) => !payer.user)),
          total: sum(ofMonth),
        };
      }),
      balance: baht(call.user.balance),
    });
  }),
  'POST /mobile/transaction/merchant/view': member(
    call => {
      const sale = sales(call).find(({reference}) => reference === call.text('reference_no'));
      if (!sale) throw new Refusal('9100', 'This payment does not exist', 'ไม่พบรายการรับเงินนี้');
      const {at, reference, payee, payer, amount} = sale;
      return ok({
        view: {
          createAt: serverTime(at),
          referenceNo: reference,
          payeeName: payee.name,
          ref_no1: merchantId(call),
          ref_no2: 'T0000001',
          payer: payer.user?.phone ?? payer.wallet,
          payerName: payer.name,
          total: baht(amount),
          net: baht(amount),
          fee: '0.00',
          tax_invoice: taxInvoice({...sale, fee: Math.round(amount / 100)}, reference, at),
        },
      });
    },
    ['reference_no'],
  ),

  'POST /mobile/user/merchant/create': member(({user}) => {
    Object.assign(user, {isMerchant: true, isMerchantStatusMock: true});
    return ok();
  }),
  'PUT /mobile/user/merchant/profile': member(() => ok()),
  'PUT /mobile/user/merchant/status': member(() => ok()),
  'GET /mobile-point-service/api/point/register/merchant/url': member(({origin, token, language}) =>
    ok({url: `${origin}/service/portal/merchant?request_token=${token}&language=${language}`}),
  ),

  'POST /mobile/support/branch': open(() =>
    ok({
      location: branches.map((branch, place) => ({
        ...branch,
        serviceDay: 'จันทร์ - ศุกร์',
        serviceTime: '08:30 - 16:30',
        fax: '',
        image: '',
        distance: `${place + 1}.2 km`,
      })),
    }),
  ),
};
