import {BAHT, encode} from '@/util/qrCode';

interface Shop {
  biller_id: string;
  merchant_id: string;
  terminal_id: string;
  /** Empty for a code whose payer types the amount. */
  amount: string;
}

/** What the shop's QR code says. Absent while the server has not told whom it pays. Not every shop has a terminal. */
export const merchantCode = ({biller_id, merchant_id, terminal_id, amount}: Shop) => {
  if (!biller_id || !merchant_id) return undefined;
  try {
    return encode({
      pointOfInitiation: '12',
      merchantAccPromptpay: {},
      promptPayBillPayment: {billerId: biller_id, ref1: merchant_id, ref2: terminal_id},
      merchant: {countryCode: 'TH'},
      transaction: {transactionAmount: amount, transactionCurrency: BAHT},
      additionalData: {terminalId: terminal_id},
    }).data;
  } catch {
    return undefined;
  }
};
