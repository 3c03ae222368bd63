/*
 * Works out the receipt fields for a movement's fee, which is taken as a price that already
 * includes the tax.
 */
import {serverTime} from './clock';
import {baht} from './money';
import type {Movement} from './records';

const VAT = 7;

/** The tax invoice for the fee of a movement; an empty record when there was none. */
export const taxInvoice = ({fee}: Movement, reference: string, at = new Date()) => {
  if (fee === 0) return {};
  // Takes the tax out of the gross fee: 1070 * 7 / 107 gives 70, leaving 1000. Only the tax is
  // rounded and the net is subtracted, so both add up to the fee.
  const vat = Math.round((fee * VAT) / (100 + VAT));
  return {
    tax_invoice_header: 'บริษัท เซนดรา จำกัด',
    tax_invoice_address: '1 ถนนตัวอย่าง แขวงคลองเตย เขตคลองเตย กรุงเทพมหานคร 10110',
    tax_invoice_taxpayer: '0105500000001',
    tax_invoice_title: 'ใบเสร็จรับเงิน/ใบกำกับภาษีอย่างย่อ',
    taxInvoiceId: `INV${reference}`,
    updateAt: serverTime(at),
    tax_invoice_detail: [{desc: 'ค่าธรรมเนียมการทำรายการ', unit_price: baht(fee), amount: baht(fee)}],
    quantity: 1,
    total: baht(fee),
    fee: baht(vat),
    unitPrice: baht(fee - vat),
    tax_invoice_vat: String(VAT),
    tax_invoice_total_vat: baht(vat),
    tax_invoice_note: 'ราคานี้รวมภาษีมูลค่าเพิ่มแล้ว',
  };
};
