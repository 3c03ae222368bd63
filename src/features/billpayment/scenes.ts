/*
 * Maps the scene names of bill payment to loaders, so that a page's code is fetched when its scene
 * is first needed. PIN and slip scenes are built by the shared `pinScene` and `slipScene` from a
 * loader of the movement; the others load their component.
 */
import type {Screens} from '@/navigation/sceneTable';
import {pinScene, slipScene} from '@/shared/payment/movementScenes';

/**
 * Imported inside a function to keep the movements out of the code that loads with this table.
 * Repeated calls get the same module, so the three loaders below share one copy.
 */
const movements = () => import('./movements');
const bankBill = async () => (await movements()).bankBill;
const peaBill = async () => (await movements()).electricityBills.PEA;
const meaBill = async () => (await movements()).electricityBills.MEA;
const electricity = () => import('./electricityPages');

/**
 * One page serves several scene names, so a change to it shows under each of them.
 */
const bankBillPage = async () => (await import('./BankBill')).BankBill;
const scannedBankBillPage = async () => (await import('./BankBill')).ScannedBankBill;
const promptPayBillPage = async () => (await import('./PromptPayBill')).PromptPayBill;

/**
 * The keys are the names that scenes are opened by, odd spelling included; renaming one here alone
 * would break the way to it.
 */
export const screens = {
  billPayMain: async () => (await import('./BillPayMain')).BillPayMain,
  BillPayType: async () => (await import('./BillPayType')).BillPayType,
  BillSelectType: async () => (await import('./BillSelectType')).BillSelectType,

  billPaymentyMain: promptPayBillPage,
  billPaymentInfo: promptPayBillPage,

  BillPayBravikMain: bankBillPage,
  BillPayBravikInfo: bankBillPage,
  BillPayBravikMainScan: scannedBankBillPage,
  BillPayBravikScanInfo: scannedBankBillPage,
  BillPayBravikScan: async () => (await import('./BankBillScan')).BankBillScan,
  billPayMentScan: async () => (await import('./BillPaymentScan')).BillPaymentScan,
  billPaymentPin: pinScene(bankBill),
  billPaymentSlip: slipScene(bankBill),

  // The six electricity pages come from one module: opening the first brings the code of the
  // others along.
  BillPaymentPEAMain: async () => (await electricity()).BillPaymentPEAMain,
  BillPaymentPEAScan: async () => (await electricity()).BillPaymentPEAScan,
  BillPaymentPEAInfos: async () => (await electricity()).BillPaymentPEAInfos,
  BillPaymentPEAConfirm: pinScene(peaBill),
  BillPaymentPEASlip: slipScene(peaBill),
  BillPaymentMEAMain: async () => (await electricity()).BillPaymentMEAMain,
  BillPaymentMEAScan: async () => (await electricity()).BillPaymentMEAScan,
  BillPaymentMEAInfos: async () => (await electricity()).BillPaymentMEAInfos,
  BillPaymentMEAConfirm: pinScene(meaBill),
  BillPaymentMEASlip: slipScene(meaBill),
} satisfies Screens;
