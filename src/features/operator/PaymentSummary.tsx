/*
 * Lays out a purchase that has already been priced, so that the user can check it before paying.
 * The figures and the wallet come from the billpayment state, which an inquiry must have filled
 * before this scene opens. The captions, the logo and the place of the remarks come from the
 * product. SummaryPage draws the rows and is handed the movement, which tells it how to go on to
 * the PIN, the payment and the slip.
 */
import {useState} from 'react';
import {useSelector} from 'react-redux';
import {translate} from '@/i18n/locale';
import {type LocaleKey, LocaleKeys} from '@/i18n/localeKeys';
import {useBalance} from '@/shared/account/useBalance';
import {SummaryPage} from '@/shared/payment/SummaryPage';
import {field, party, type Row} from '@/slips/rows';
import type {RootState} from '@/state/root';
import {displayText} from '@/util/displayText';
import {formatComma, type Value} from '@/util/formatter';
import {listed} from '@/util/objectUtils';
import {movementOf, type Product} from './products';

const {amount: amountText, fee: feeText, total: totalText, detail, note, title_confirm} = LocaleKeys.label.often;
const {from_wallet, balance: balanceText} = LocaleKeys.containers.bill_pay.pea.info.label;

const lines = (caption: LocaleKey, texts: readonly Value[]): Row => ({
  row: 'lines',
  caption: translate(caption),
  lines: texts.map(text => ({text: displayText(text)})),
});

/** The last look at a purchase, as the server has priced it, before the PIN. */
export function PaymentSummary({product}: {product: Product}) {
  const {texts, logo, number, notesFirst} = product;
  const balance = useBalance(formatComma);
  const bill = useSelector((state: RootState) => state.billpayment);
  // The function runs on the first render only, so the page keeps one and the same movement object
  // however often the state changes.
  const [movement] = useState(() => movementOf(product));

  // A detail without a package adds nothing here. The names are shown only for products that have
  // a unit, which are the package sales.
  const packages = listed(bill.details).flatMap(({package: bought}) => (bought ? [bought.package_name] : []));
  // An empty array rather than a row without lines, so that the spread below adds nothing to the
  // group when there are no notes.
  const notes = listed(bill.notes).length > 0 ? [lines(note, listed(bill.notes))] : [];
  return (
    <SummaryPage
      title={translate(title_confirm)}
      movement={movement}
      button={translate(texts.button)}
      groups={[
        [
          {...party(from_wallet, bill.payer_name, bill.payer_wallet), picture: 'logoOrvane'},
          {row: 'field', field: field(balanceText, balance)},
        ],
        [
          {row: 'party', picture: logo, caption: translate(texts.service), name: translate(texts.operator)},
          {row: 'field', field: field(number.caption, bill.customer_id)},
          {
            row: 'amounts',
            above: field(amountText, formatComma(bill.amount)),
            start: field(feeText, formatComma(bill.fee)),
            total: field(totalText, formatComma(bill.total)),
          },
          ...(notesFirst ? notes : []),
        ],
        'unit' in product ? [lines(detail, packages)] : [],
      ]}
      remarks={notesFirst ? [] : notes}
    />
  );
}
