/*
 * Connects the request actions of this feature to the workers that carry them out. A screen
 * dispatches an action made by a product's look, price or pay, and the watcher for its type starts
 * the worker with the action and the API. The list falls into three parts that follow the order of
 * a purchase: looking up what is on offer, pricing it, and paying for it.
 */
import {BillpaymentApi} from '@/api/services/billpayment';
import {BillpaymentTypes} from '@/state/billpayment';
import {type Watcher, watch} from '@/workflow/watch';
import {
  billpaymentConfirmBillerAis,
  billpaymentConfirmIntenetAis,
  billpaymentConfirmPackageAis,
  billpaymentConfirmPackageTrueMove,
  billpaymentConfirmTopupAis,
  billpaymentConfirmTopupTrueDtac,
  billpaymentConfirmTopupTrueMove,
  billpaymentGetPackageAis,
  billpaymentGetPackageTrueMove,
  billpaymentGetPrices,
  billpaymentInquiryBillerAis,
  billpaymentInquiryIntenetAis,
  billpaymentInquiryPackageAis,
  billpaymentInquiryPackageTrueMove,
  billpaymentInquiryTopupAis,
  billpaymentInquiryTopupDtac,
  billpaymentInquiryTopupTrueMove,
} from './workers';

/**
 * The price request has one watcher for the three operators, because its worker picks the path by
 * the type in the action. The package lists, inquiries and confirmations have an action type and a
 * worker for each product. A new product therefore needs a line here for each request type of its
 * own, or its actions start nothing from this list. Type and worker must be of the same product,
 * since the worker decides which path is called and which action stores the reply.
 */
export const watchers: readonly Watcher[] = [
  watch(BillpaymentTypes.BILLPAYMENT_GET_PRICE_REQUEST, billpaymentGetPrices, BillpaymentApi),
  watch(BillpaymentTypes.BILLPAYMENT_AIS_GET_PACKAGE_REQUEST, billpaymentGetPackageAis, BillpaymentApi),
  watch(BillpaymentTypes.BILLPAYMENT_TRUE_MOVE_GET_PACKAGE_REQUEST, billpaymentGetPackageTrueMove, BillpaymentApi),
  watch(BillpaymentTypes.BILLPAYMENT_AIS_TOPUP_INQUIRY_REQUEST, billpaymentInquiryTopupAis, BillpaymentApi),
  watch(BillpaymentTypes.BILLPAYMENT_AIS_PACKAGE_INQUIRY_REQUEST, billpaymentInquiryPackageAis, BillpaymentApi),
  watch(BillpaymentTypes.BILLPAYMENT_AIS_BILLER_INQUIRY_REQUEST, billpaymentInquiryBillerAis, BillpaymentApi),
  watch(BillpaymentTypes.BILLPAYMENT_AIS_INTENET_INQUIRY_REQUEST, billpaymentInquiryIntenetAis, BillpaymentApi),
  watch(BillpaymentTypes.BILLPAYMENT_TRUE_MOVE_TOPUP_INQUIRY_REQUEST, billpaymentInquiryTopupTrueMove, BillpaymentApi),
  watch(
    BillpaymentTypes.BILLPAYMENT_TRUE_MOVE_PACKAGE_INQUIRY_REQUEST,
    billpaymentInquiryPackageTrueMove,
    BillpaymentApi,
  ),
  watch(BillpaymentTypes.BILLPAYMENT_DTAC_TOPUP_INQUIRY_REQUEST, billpaymentInquiryTopupDtac, BillpaymentApi),
  watch(BillpaymentTypes.BILLPAYMENT_AIS_TOPUP_CONFIRM_REQUEST, billpaymentConfirmTopupAis, BillpaymentApi),
  watch(BillpaymentTypes.BILLPAYMENT_AIS_PACKAGE_CONFIRM_REQUEST, billpaymentConfirmPackageAis, BillpaymentApi),
  watch(BillpaymentTypes.BILLPAYMENT_AIS_BILLER_CONFIRM_REQUEST, billpaymentConfirmBillerAis, BillpaymentApi),
  watch(BillpaymentTypes.BILLPAYMENT_AIS_INTENET_CONFIRM_REQUEST, billpaymentConfirmIntenetAis, BillpaymentApi),
  watch(BillpaymentTypes.BILLPAYMENT_TRUE_MOVE_TOPUP_CONFIRM_REQUEST, billpaymentConfirmTopupTrueMove, BillpaymentApi),
  watch(
    BillpaymentTypes.BILLPAYMENT_TRUE_MOVE_PACKAGE_CONFIRM_REQUEST,
    billpaymentConfirmPackageTrueMove,
    BillpaymentApi,
  ),
  watch(BillpaymentTypes.BILLPAYMENT_DTAC_TOPUP_CONFIRM_REQUEST, billpaymentConfirmTopupTrueDtac, BillpaymentApi),
];
