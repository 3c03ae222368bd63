/*
 * Maps scene keys to loaders for the transfer pages. Form pages are imported directly, while PIN
 * and receipt scenes are built by `pinScene` and `slipScene` from a movement. Those two get a
 * function and not the movement itself, so that `movements` is imported only when such a function
 * is called.
 */
import type {Screens} from '@/navigation/sceneTable';
import {pinScene, slipScene} from '@/shared/payment/movementScenes';

const load = async () => (await import('./movements')).movements;
const wallet = async () => (await load()).wallet;
const promptPay = async () => (await load()).promptPay;
/**
 * Loaded from the shared module, where `movements.promptPay` also takes its payment and, for a
 * payee of type "BILLERID", its receipt.
 */
const promptPayBill = async () => (await import('@/shared/payment/promptPay')).promptPayBill;
const bank = async () => (await load()).bank;
const scannedWallet = async () => (await load()).scannedWallet;
const scannedPromptPay = async () => (await load()).scannedPromptPay;

/**
 * Two scene keys share this page, `TransferScanMain` and `TransferScanInfo`; a change to it shows
 * under both.
 */
const scannedWalletPage = async () => (await import('./TransferScanMain')).TransferScanMain;
const scannedPromptPayPage = async () => (await import('./TransferScanPromptPayMain')).TransferScanPromptPayMain;

export const screens = {
  transferInfos: async () => (await import('./TransferInfos')).TransferInfos,
  transferEwalletPin: pinScene(wallet),
  transferEwalletSlip: slipScene(wallet),
  transferPromptpayPin: pinScene(promptPay),
  transferPromptpaySlip: slipScene(promptPay),
  transferPromptPayBillPaySlip: slipScene(promptPayBill),
  TransferBulkPaymentSelectBank: async () =>
    (await import('./TransferBulkPaymentSelectBank')).TransferBulkPaymentSelectBank,
  TransferBulkPaymentPin: pinScene(bank),
  TransferBulkPaymentSlip: slipScene(bank),

  TransferScan: async () => (await import('./TransferScan')).TransferScan,
  TransferScanMain: scannedWalletPage,
  TransferScanInfo: scannedWalletPage,
  // Has a page of its own, because there the amount is fixed and the sheet is of type PAYMENT. PIN
  // and receipt are still those of `scannedWallet`.
  TransferScanInfoDynamic: async () => (await import('./TransferScanInfoDynamic')).TransferScanInfoDynamic,
  TransferScanPin: pinScene(scannedWallet),
  TransferScanSlip: slipScene(scannedWallet),
  TransferScanPromptPayMain: scannedPromptPayPage,
  TransferScanPromptPayInfo: scannedPromptPayPage,
  TransferScanPromptPayPin: pinScene(scannedPromptPay),
  TransferScanPromptPaySlip: slipScene(scannedPromptPay),

  payeWallet: async () => (await import('./TransferEwalletPage')).TransferEwalletPage,
} satisfies Screens;
