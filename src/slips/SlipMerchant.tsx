/*
 * Builds a shop's receipt for a payment straight from the payment record, without the layouts by
 * kind that the other receipts use. Every field of the payment may be absent, so the rows are made
 * in a fixed order whatever is filled in. Where a fee was charged, feeInvoice completes the
 * record's invoice with a title, one item and the tax figures, and TaxInvoice draws it inside the
 * same card.
 */
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import type {MerchantPaymentDetail} from '@/state/merchant';
import type {TaxInvoice as Invoice} from '@/state/records';
import {displayText} from '@/util/displayText';
import {compareAmounts, showAmount} from '@/util/money';
import {ReceiptCard} from './ReceiptCard';
import {dateAndTime} from './receiptRows';
import {baht, field, type Row} from './rows';
import {slipTime} from './slipDetail';
import {TaxInvoice} from './TaxInvoice';

const texts = LocaleKeys.containers.merchant.slip;

/** The invoice names no items: there is one, and its words are Thai by law. */
const feeInvoice = (invoice: Invoice): Invoice => ({
  ...invoice,
  tax_invoice_title: 'ใบเสร็จรับเงิน/ใบกำกับภาษีอย่างย่อ',
  tax_invoice_detail: [{desc: 'ค่าธรรมเนียมร้านค้า (MDR)', unit_price: invoice.quantity, amount: invoice.total}],
  tax_invoice_vat: '7',
  tax_invoice_total_vat: invoice.fee,
});

/** What a shop sees of a payment that it received, with the invoice for the fee where there was one. */
export function SlipMerchant({payment}: {payment: Partial<MerchantPaymentDetail>}) {
  const {createAt, referenceNo, payeeName, ref_no1, ref_no2, payer, payerName, net, fee, total} = payment;
  const {tax_invoice: invoice = {}} = payment;
  const rows: readonly Row[] = [
    dateAndTime(slipTime(createAt)),
    {row: 'party', caption: translate(texts.merchant_name), name: displayText(payeeName)},
    {row: 'pair', start: field(texts.mid, ref_no1), end: field(texts.tid, ref_no2)},
    {row: 'lines', lines: [{text: translate(texts.receive_payment_from)}]},
    {row: 'field', field: field(texts.phone_no1, payer)},
    {row: 'field', field: field(texts.account_name, displayText(payerName))},
    {
      row: 'amounts',
      above: baht(texts.merchant_fee_mdr, showAmount(fee)),
      start: baht(texts.amount, showAmount(net)),
      total: baht(texts.total, showAmount(total)),
    },
  ];
  // Both tests are needed. An absent invoice has become an empty object by now, and feeInvoice
  // would give even that an item list, which is all that TaxInvoice asks for before it draws. A
  // fee of 0 fails the first test, an empty invoice the second.
  const isCharged = compareAmounts(fee, 0) === 1 && Object.keys(invoice).length > 0;
  return (
    <ReceiptCard
      title={translate(texts.received_payment_success)}
      referenceNo={referenceNo}
      rows={rows}
      remark={translate(texts.warning1)}
      isTorn
    >
      {isCharged && <TaxInvoice invoice={feeInvoice(invoice)} />}
    </ReceiptCard>
  );
}
