/*
 * Ties the action types of the transfer slice to the workers that carry them out, all on the same
 * `transferApi`. Inquiries and PIN payments are separate entries: an inquiry leaves its reference
 * in the store, and the later PIN action makes use of it.
 */
import {transferApi} from '@/api/services/transfer';
import {TransferTypes} from '@/state/transfer';
import {type Watcher, watch} from '@/workflow/watch';
import {
  getPrefixes,
  listBanks,
  transfer,
  transferBulkPaymentConfirmPin,
  transferBulkPaymentInfo,
  transferInfoPromptPayPin,
  transferInfoPromptpay,
  transferInfoTest,
  transferInfoTestPin,
  transferScanPin,
  transferValidateFullname,
  transferVerify,
} from './workers';

/**
 * Names don't always match across a row: TRANSFER_PIN runs `transferInfoTestPin`, and
 * CHECK_SANCTIONS_REQUEST runs `transferValidateFullname`. TRANSFER_SCAN_PIN has its own worker
 * because that one ends with `transferScanSuccess`.
 */
export const watchers: readonly Watcher[] = [
  watch(TransferTypes.TRANSFER_TEST_INFO, transferInfoTest, transferApi),
  watch(TransferTypes.TRANSFER_PIN, transferInfoTestPin, transferApi),
  watch(TransferTypes.TRANSFER_SCAN_PIN, transferScanPin, transferApi),
  watch(TransferTypes.TRANSFER_INFO_PROMPTPAY, transferInfoPromptpay, transferApi),
  watch(TransferTypes.TRANSFER_PROMPT_PAY_PIN, transferInfoPromptPayPin, transferApi),
  watch(TransferTypes.TRANSFER_BULK_PAYMENT_LIST_BANK, listBanks, transferApi),
  watch(TransferTypes.TRANSFER_BULK_PAYMENT_REQUEST, transferBulkPaymentInfo, transferApi),
  watch(TransferTypes.TRANSFER_BULK_PAYMENT_CONFIRM_PIN_REQUEST, transferBulkPaymentConfirmPin, transferApi),
  watch(TransferTypes.CHECK_SANCTIONS_REQUEST, transferValidateFullname, transferApi),
  watch(TransferTypes.TRANSFER_REQUEST_GET_PREFIXES, getPrefixes, transferApi),
  watch(TransferTypes.TRANSFER_REQUEST, transfer, transferApi),
  watch(TransferTypes.TRANSFER_VERIFY_REQUEST, transferVerify, transferApi),
];
