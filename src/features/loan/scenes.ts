/*
 * Maps the scene keys of the loans to functions that load their screens. Each import runs when its
 * function is called, so a screen's code is not loaded with this table. The paying, PIN and slip
 * scenes come from shared builders, which get a loader of the page or of the movement.
 */
import type {Screens} from '@/navigation/sceneTable';
import {payingScene, pinScene, slipScene} from '@/shared/payment/movementScenes';

/**
 * Awaits the module and hands over one movement, so this table does not load the movements up
 * front either.
 */
const draw = async () => (await import('./movements')).draw;
const repay = async () => (await import('./movements')).repay;

export const screens = {
  LoanMain: async () => (await import('./LoanMain')).LoanMain,
  LoanNotRegister: async () => (await import('./LoanNotRegister')).LoanNotRegister,
  loanCloseActivity: async () => (await import('./LoanCloseActivity')).LoanCloseActivity,

  LoanPermision: async () => (await import('./LoanPermision')).LoanPermision,
  LoanSelectBank: async () => (await import('./LoanSelectBank')).LoanSelectBank,
  LoanTermAndCondition: async () => (await import('./LoanTermAndCondition')).LoanTermAndCondition,
  LoanVerifyOTPBinding: async () => (await import('./LoanVerifyOTPBinding')).LoanVerifyOTPBinding,
  LoanSuccess: async () => (await import('./LoanSuccess')).LoanSuccess,
  // Key and module differ in name here, so renaming one does not call for renaming the other.
  loanForceUpdate: async () => (await import('./LoanForceUpdateView')).LoanForceUpdateView,

  use_credit: payingScene(async () => (await import('./LoanUseCredit')).LoanUseCredit),
  otp_verify: async () => (await import('./LoanOTPVerify')).LoanOTPVerify,
  use_credit_slip: slipScene(draw),

  loanRepayment: async () => (await import('./LoanRepayment')).LoanRepayment,
  loanRepaymentConfirm: pinScene(repay),
  loanRepaymentSlip: slipScene(repay),

  loanHistory: async () => (await import('./LoanHistoryMain')).LoanHistoryMain,
} satisfies Screens;
