/*
 * Describes PromptPay payments as data that the hooks of this folder carry out. The `pay` part
 * holds the request, its clearing action and the refusals, of which the first row whose code fits
 * decides; the bill takes that part over and adds its sheet, PIN scene, preparation and receipt.
 * Amounts and names come from the slice `transfer`, references from `billpayment`, so both must
 * stay filled until the receipt has been built.
 */
import {isCheckTransactionDuplicate, isCheckTransactionPromptPayConfirmTimeOut} from '@/api/responseCodes';
import {TransactionTypes} from '@/api/transactionKinds';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {slipHead} from '@/slips/slipDetail';
import {BillpaymentActions} from '@/state/billpayment';
import {pick} from '@/state/pick';
import {TransferActions} from '@/state/transfer';
import {formatNoComma} from '@/util/formatter';
import {showAmount} from '@/util/money';
import type {Movement} from './movement';
import {isUnclear, tryAgain} from './tryAgain';

/** How money moves through PromptPay, whoever it is for. */
export const payByPromptPay = {
  // `usePayment` calls this after it has dispatched what `prepare` gives, with the state read
  // anew, so the amount is the one in the slice when the PIN is sent.
  request: (pin, {transfer}) => TransferActions.transferPromptPayPin(pin, formatNoComma(transfer.amount)),
  clear: TransferActions.transferClearSuccess,
  refusals: [
    {codes: isCheckTransactionDuplicate, leave: router.back},
    {codes: isCheckTransactionPromptPayConfirmTimeOut, leave: router.back},
    {codes: isUnclear, text: tryAgain, leave: router.back},
  ],
} satisfies Movement['pay'];

/**
 * A bill that is paid through PromptPay. Its form asks with `transferInfoPromptpay` and the payee type "BILLERID",
 * after it has put the references into the slice `billpayment`.
 */
export const promptPayBill = {
  sheet: ({transfer, billpayment}) => ({
    type: 'PROMPTPAY_TAG30',
    ...pick(transfer, 'payer_name', 'payer_wallet', 'payee_name', 'payee_wallet'),
    ref_no1: billpayment.ref_no1,
    ref_no2: billpayment.ref_no2 || '-',
    fee: showAmount(transfer.fee),
    total: showAmount(transfer.amount),
  }),
  pin: {scene: SceneKeys.transfer.promptpaypin},
  pay: {...payByPromptPay, prepare: () => [TransferActions.transferPromptPaySetSenderType('E')]},
  slip: {
    scene: SceneKeys.transfer.promptPayBillPaySlip,
    // Fee and total go on as the slice has them, without the `showAmount` of the sheet. `clear`
    // names two slices because the slip draws on both.
    show: ({transfer, billpayment}) => ({
      slip: {
        type: TransactionTypes.PROMPTPAY_TAG30,
        ...slipHead(transfer),
        ref_no1: billpayment.ref_no1,
        ref_no2: billpayment.ref_no2 || '-',
        fee: transfer.fee,
        total: transfer.amount,
        note: transfer.note,
      },
      clear: [BillpaymentActions.BillpaymentClear(), TransferActions.transferClear()],
      clearOnBack: [],
    }),
  },
} satisfies Movement;
