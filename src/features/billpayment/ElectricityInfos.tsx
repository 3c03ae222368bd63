/*
 * Shows the bill that `ElectricityMain` has looked up, as groups of summary rows: payer and
 * balance, payee and amounts, customer, debt and notes. The bill comes from `state.billpayment`,
 * and `authority` picks the picture, the payee and the movement that the page hands on for the
 * payment. Two checks work side by side: `warningOf` adds a row that says why paying will fail,
 * while `isPayable` decides whether there is a button at all.
 */
import {useSelector} from 'react-redux';
import {getCurrentLocale, translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {ownName} from '@/shared/account/ownName';
import {useBalance} from '@/shared/account/useBalance';
import {SummaryPage} from '@/shared/payment/SummaryPage';
import {debts} from '@/slips/receiptRows';
import {baht, field, party, type Row} from '@/slips/rows';
import {getWalletId} from '@/state/profile';
import type {RootState} from '@/state/root';
import {displayText} from '@/util/displayText';
import {compareAmounts, showAmount} from '@/util/money';
import {listed} from '@/util/objectUtils';
import {type Authority, authorities} from './authorities';
import {electricityBills} from './movements';

const {label} = LocaleKeys.containers.bill_pay.pea.info;

/** What keeps the bill from being paid, as far as the client can tell. */
const warningOf = ({billpayment, profile}: Pick<RootState, 'billpayment' | 'profile'>): readonly Row[] => {
  const {total, warning_message_th, warning_message_en} = billpayment;
  const isOwed = compareAmounts(total, 0) === 1;
  // A balance equal to the total is enough: with a total of 500, a balance of 500 gives no warning
  // and 499.99 gives one. A missing balance counts as 0.
  if (isOwed && compareAmounts(profile.balance || 0, total) !== -1) return [];
  // A total of 0 gives the text for nothing to pay, and a total of 500 with a balance of 200 the
  // one for too little money.
  const own = translate(isOwed ? label.balance_is_not_enough : label.not_payment);
  const told = getCurrentLocale() === 'TH' ? warning_message_th : warning_message_en;
  // The server's text replaces the client's own when it has come in both languages; with one of
  // them missing, the translated text stands in.
  return [{row: 'warning', text: warning_message_th && warning_message_en ? told : own}];
};

/** What an electricity customer owes, before it is paid. */
export function ElectricityInfos({authority}: {authority: Authority}) {
  const {picture, payee} = authorities[authority];
  const bill = useSelector((state: RootState) => state.billpayment);
  const profile = useSelector((state: RootState) => state.profile);
  const walletId = useSelector(getWalletId);
  const name = useSelector(ownName);
  const balance = useBalance(amount => baht(label.balance, showAmount(amount)).value);
  // Needs a total above zero, a reference, which the PIN request sends to name the bill, and the
  // status NEW in upper or lower case. The balance has no say here: when it is short, the warning
  // row tells so.
  const isPayable = compareAmounts(bill.total, 0) === 1 && bill.reference && bill.bill_status.toUpperCase() === 'NEW';
  // The first debt alone is shown. When there is none, `owed` is undefined and its group stays
  // empty.
  const [owed] = debts(bill);
  const notes = listed(bill.notes).map(note => ({text: displayText(note)}));

  return (
    <SummaryPage
      title={translate(label.title)}
      movement={electricityBills[authority]}
      button={isPayable ? translate(LocaleKeys.button.confirm_billpay) : undefined}
      groups={[
        [
          {
            ...party(label.from_wallet, name, walletId),
            picture: 'logoOrvane',
          },
          {row: 'field', field: field(label.balance, balance)},
        ],
        [
          {row: 'party', caption: translate(label.pay_bill), name: translate(payee), picture, prominent: true},
          {
            row: 'amounts',
            above: baht(label.total_amount, showAmount(bill.amount)),
            start: baht(label.fee, showAmount(bill.fee)),
            total: baht(label.total_pay, showAmount(bill.total)),
          },
          ...warningOf({billpayment: bill, profile}),
        ],
        [
          {row: 'field', field: field(label.ca_ref, bill.customer_id)},
          {
            row: 'party',
            caption: translate(label.user_infomation),
            name: displayText(bill.customer_name),
            address: displayText(bill.customer_address),
          },
        ],
        owed
          ? [
              {
                ...owed,
                lines: [{text: translate(label.month_year), amount: translate(label.total_amount)}, ...owed.lines],
              },
            ]
          : [],
        notes.length > 0 ? [{row: 'lines', caption: translate(label.message), lines: notes}] : [],
      ]}
    />
  );
}
