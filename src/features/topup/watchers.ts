/*
 * Routes the actions for top-ups, withdrawals and debit registration to their workers. Each row
 * pairs an action type with a generator and the API object it is to call. Top-up and withdrawal
 * workers come from separate modules, and each group has its own API.
 */
import {debitUserAPI} from '@/api/services/debitUser';
import {topupApi} from '@/api/services/topup';
import {withdrawApi} from '@/api/services/withdraw';
import {DebitUserTypes} from '@/state/debitUser';
import {TopupTypes} from '@/state/topup';
import {WithdrawTypes} from '@/state/withdraw';
import {type Watcher, watch} from '@/workflow/watch';
import {withdrawConfirm, withdrawInfo, withdrawSuccessRequest, withdtawResendOTP} from './withdrawWorkers';
import {
  registerDebitUser,
  topup,
  topupRequest,
  topupRequestOTP,
  topupResendOTP,
  topupVerify,
  topupVerifyOTP,
} from './workers';

/**
 * Keep the withdrawal rows apart: withdrawConfirm only has the one-time password sent, while
 * withdrawSuccessRequest pays out, so swapping them would change the step at which money moves.
 */
export const watchers: readonly Watcher[] = [
  watch(TopupTypes.TOPUP_VERIFY_REQUEST, topupVerify, topupApi),
  watch(TopupTypes.TOPUP_REQUEST, topup, topupApi),
  watch(TopupTypes.TOPUP_OTP_REQUEST, topupRequestOTP, topupApi),
  watch(TopupTypes.TOPUP_OTP_VERIFY, topupVerifyOTP, topupApi),
  watch(TopupTypes.TOPUP_OTP_RESEND, topupResendOTP, topupApi),
  watch(TopupTypes.TOPUP_REQUESTED, topupRequest, topupApi),
  watch(WithdrawTypes.WITHDRAW_REQUEST, withdrawInfo, withdrawApi),
  watch(WithdrawTypes.WITHDRAW_CONFIRM, withdrawConfirm, withdrawApi),
  watch(WithdrawTypes.WITHDRAW_SUCCESS_REQUEST, withdrawSuccessRequest, withdrawApi),
  watch(WithdrawTypes.WITHDRAW_OTP_REQUEST, withdtawResendOTP, withdrawApi),
  watch(DebitUserTypes.DEBIT_USER_REGISTER_REQUEST, registerDebitUser, debitUserAPI),
];
