import type {BillLine, BillpayChannel, PackageCategory, TopupPriceList} from '@/state/billpayment';
import {pick} from '@/state/pick';
import type {TaxInvoice} from '@/state/records';
import {post} from '../client';
import {Paths} from '../paths';
import type {Fields, Parties, Text, Value} from './fields';

type Bill = Parties & {
  amount: string | number;
  biller_id: string;
  ref_no1: string;
  ref_no2: string;
  fee: string;
  reference: string;
};

type OperatorBill = Parties & {
  reference: string;
  fee: string;
  amount: string | number;
  total: string;
  /** Encrypted. */
  customer_id: string;
  bill_status: string;
  details: BillLine[];
  notes: string[];
};

type ElectricityBill = OperatorBill & {customer_name: string; customer_address: string};

type Warning = {warning_message_th: string; warning_message_en: string};

type Paid = {transaction_datetime: string; balance: string | number; tax_invoice: TaxInvoice};

type Prices = {list_prices: TopupPriceList};

type Packages = {list_package: PackageCategory[]};

const bankBill = ['biller_id', 'ref_no1', 'ref_no2', 'amount', 'note', 'currency_code', 'bill_type', 'key'] as const;

export const BillpaymentApi = {
  Billpayment: (bill: Fields<typeof bankBill>) => post<Bill>(Paths.billpayment.paymentInfo, pick(bill, ...bankBill)),

  BillpaymentPin: (pin_code: Text, reference: Text, key: Text) =>
    post<Bill & {total: string; transaction_datetime: string; balance: string | number}>(Paths.billpayment.paymentPin, {
      pin_code,
      reference,
      key,
    }),

  BillpaymentGetBiller: (bill_type: Text) => post<{biller_id: string}>(Paths.billpayment.paymentGetBiller, {bill_type}),

  billpaymentGetChannel: () => post<{list_billpay: BillpayChannel[]; message: string}>(Paths.billpayment.channel),

  billpaymentInquiryPEA: (customer_id: Text, key: Text) =>
    post<ElectricityBill & Warning>(Paths.billpayment.pea.inquiry, {customer_id, key}),

  billpaymentConfirmPEA: (reference: Text, pin_code: Text, key: Text) =>
    post<ElectricityBill & Paid>(Paths.billpayment.pea.confirm, {reference, pin_code, key}),

  billpaymentInquiryMEA: (customer_id: Text, key: Text) =>
    post<ElectricityBill & Warning>(Paths.billpayment.mea.inquiry, {customer_id, key}),

  billpaymentConfirmMEA: (reference: Text, pin_code: Text, key: Text) =>
    post<ElectricityBill & Paid>(Paths.billpayment.mea.confirm, {reference, pin_code, key}),

  billpaymentGetPricesAIS: (phone_no: Text) => post<Prices>(Paths.billpayment.ais.topup.getPrices, {phone_no}),

  billpaymentInquiryTopupAIS: (phone_no: Text, amount: Value) =>
    post<OperatorBill>(Paths.billpayment.ais.topup.inquiry, {phone_no, amount}),

  billpaymentConfirmTopupAIS: (pin_code: Text, reference: Text, key: Text) =>
    post<OperatorBill & Paid>(Paths.billpayment.ais.topup.confirm, {pin_code, reference, key}),

  billpaymentGetPackageAIS: (phone_no: Text) => post<Packages>(Paths.billpayment.ais.package.get, {phone_no}),

  billpaymentInquiryPackageAIS: (phone_no: Text, amount: Value, package_id: Value, trans_fee: Value) =>
    post<OperatorBill>(Paths.billpayment.ais.package.inquiry, {phone_no, amount, package_id, trans_fee}),

  billpaymentConfirmPackageAIS: (pin_code: Text, reference: Text, key: Text) =>
    post<OperatorBill & Paid>(Paths.billpayment.ais.package.confirm, {pin_code, reference, key}),

  billpaymentInquiryBillerAIS: (phone_no: Text) => post<OperatorBill>(Paths.billpayment.ais.biller.inquiry, {phone_no}),

  billpaymentConfirmBillerAIS: (pin_code: Text, reference: Text, key: Text) =>
    post<OperatorBill & Paid>(Paths.billpayment.ais.biller.confirm, {pin_code, reference, key}),

  billpaymentInquiryIntenetAIS: (phone_no: Text) =>
    post<OperatorBill>(Paths.billpayment.ais.internet.inquiry, {phone_no}),

  billpaymentConfirmIntenetAIS: (pin_code: Text, reference: Text, key: Text) =>
    post<OperatorBill & Paid>(Paths.billpayment.ais.internet.confirm, {pin_code, reference, key}),

  billpaymentGetPricesTrueMove: (phone_no: Text) =>
    post<Prices>(Paths.billpayment.trueMove.topup.getPrices, {phone_no}),

  billpaymentInquiryTopupTrueMove: (phone_no: Text, amount: Value) =>
    post<OperatorBill>(Paths.billpayment.trueMove.topup.inquiry, {phone_no, amount}),

  billpaymentConfirmTopupTrueMove: (pin_code: Text, reference: Text, key: Text) =>
    post<OperatorBill & Paid>(Paths.billpayment.trueMove.topup.confirm, {pin_code, reference, key}),

  billpaymentGetPackageTrueMove: (phone_no: Text) => post<Packages>(Paths.billpayment.trueMove.package.get, {phone_no}),

  billpaymentInquiryPackageTrueMove: (phone_no: Text, amount: Value, package_id: Value, trans_fee: Value) =>
    post<OperatorBill>(Paths.billpayment.trueMove.package.inquiry, {phone_no, amount, package_id, trans_fee}),

  billpaymentConfirmPackageTrueMove: (pin_code: Text, reference: Text, key: Text) =>
    post<OperatorBill & Paid>(Paths.billpayment.trueMove.package.confirm, {pin_code, reference, key}),

  billpaymentGetPricesDtac: (phone_no: Text) => post<Prices>(Paths.billpayment.dtac.topup.getPrices, {phone_no}),

  billpaymentInquiryTopupDtac: (phone_no: Text, amount: Value) =>
    post<OperatorBill>(Paths.billpayment.dtac.topup.inquiry, {phone_no, amount}),

  billpaymentConfirmTopupDtac: (pin_code: Text, reference: Text, key: Text) =>
    post<OperatorBill & Paid>(Paths.billpayment.dtac.topup.confirm, {pin_code, reference, key}),
};
