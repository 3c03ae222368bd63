/*
 * Draws a tax invoice as a slip of white paper with a torn upper edge, or nothing when there is no
 * list of items. Callers can therefore pass whatever invoice their record holds without testing
 * it. Line lays out the item table, its heading and the sums in matching columns, and Rule
 * separates the blocks. Amounts go through showAmount and most other fields through toText.
 */
import {StyleSheet, View} from 'react-native';
import {Text} from '@/components/Text';
import type {TaxInvoice as Invoice} from '@/state/records';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {toText} from '@/util/formatter';
import {showAmount} from '@/util/money';
import {listed} from '@/util/objectUtils';
import {slipTime} from './slipDetail';
import {TornEdge} from './TornEdge';

interface LineProps {
  label: string;
  /**
   * Left out for the sums, which then have no middle column. An empty string still draws the
   * column, so an item without a count keeps its place in the table.
   */
  count?: string;
  amount: string;
  bold?: boolean;
}

function Line({label, count, amount, bold = false}: LineProps) {
  const look = [s.f6, bold && s.b];
  return (
    <View style={s.flx_row}>
      <Text style={[look, s.flx_i]}>{label}</Text>
      {count !== undefined && <Text style={[look, s.tr, {width: '20%'}]}>{count}</Text>}
      <Text style={[look, s.tr, {width: '25%'}]}>{amount}</Text>
    </View>
  );
}

const Rule = () => <View style={styles.rule} />;

/** The tax invoice for a fee, torn off the receipt above it. Its words are Thai by law, whatever the language. */
export function TaxInvoice({invoice}: {invoice?: Invoice}) {
  // Covers a missing invoice as well as one whose items are absent or not an array. An empty array
  // passes: the paper is then drawn with its heading and sums but no items.
  if (!Array.isArray(invoice?.tax_invoice_detail)) return null;
  // The invoice is dated by its own updateAt. The time comes with seconds, which the slice below
  // cuts off: "23:30:00" becomes "23:30".
  const {transactionDate, transactionTime} = slipTime(invoice.updateAt);
  return (
    <View style={styles.paper}>
      <TornEdge side="top" />
      <Text style={[s.f5, s.b, s.tc]}>{toText(invoice.tax_invoice_header)}</Text>
      <Text style={[s.f6, s.tc]}>{toText(invoice.tax_invoice_address)}</Text>
      <Text style={[s.f6, s.tc]}>{`เลขประจำตัวผู้เสียภาษี : ${toText(invoice.tax_invoice_taxpayer)}`}</Text>
      <Text style={[s.f5, s.b, s.tc, s.mv1]}>{toText(invoice.tax_invoice_title)}</Text>
      <Text style={s.f6}>{`เลขที่เอกสาร : ${toText(invoice.taxInvoiceId)}`}</Text>
      <Text style={s.f6}>{`วันที่ทำรายการ : ${transactionDate} ${transactionTime.slice(0, 5)}`}</Text>
      <Rule />
      <Line label="รายละเอียด" count="จำนวน" amount="รวมเงิน" bold />
      <Rule />
      {listed(invoice.tax_invoice_detail).map(({desc, unit_price, amount}, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: items may repeat and are never reordered
        <Line key={index} label={toText(desc)} count={toText(unit_price)} amount={showAmount(amount)} />
      ))}
      <Rule />
      <Line label="รวมทั้งสิ้น" amount={showAmount(invoice.total)} bold />
      <Rule />
      <Line
        label={`ภาษีมูลค่าเพิ่ม (${toText(invoice.tax_invoice_vat) || '0'}%)`}
        amount={showAmount(invoice.tax_invoice_total_vat)}
      />
      <Line label="ค่าบริการไม่รวมภาษีมูลค่าเพิ่ม" amount={showAmount(invoice.unitPrice)} />
      <Rule />
      <Text style={[s.f6, s.tc]}>{toText(invoice.tax_invoice_note)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  paper: {backgroundColor: Colors.white, borderRadius: 20, padding: 20, gap: 2},
  rule: {height: 1, backgroundColor: 'rgba(0, 0, 0, 0.2)', marginVertical: 6},
});
