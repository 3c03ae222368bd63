/*
 * Sends the requests of a cash withdrawal. cashOutInfo and cashOutWithdraw take the same three
 * values, but the second answers with a one-time password token; cashOutSuccess then hands in the
 * password with that token's details to finish.
 */
import {pick} from '@/state/pick';
import {post} from '../client';
import {Paths} from '../paths';
import type {Fields, OtpToken, Text, Value} from './fields';

/**
 * Fixes both the type of the final order and the fields sent with it.
 */
const cashOut = ['otp', 'verify_token', 'reference', 'id', 'reference_no', 'amount', 'note', 'phone_no'] as const;

export const withdrawApi = {
  cashOutInfo: (amount: Value, note: Text, phone_no: Text) => post(Paths.withdraw.info, {amount, note, phone_no}),

  cashOutWithdraw: (amount: Value, note: Text, phone_no: Text) =>
    post<OtpToken & {historyid: string; referenceNo: string}>(Paths.withdraw.confirm, {amount, note, phone_no}),

  cashOutSuccess: (order: Fields<typeof cashOut>) =>
    post<{reference: string; create_date: string; fee: string; balance: string | number}>(
      Paths.withdraw.success,
      pick(order, ...cashOut),
    ),

  resendOTP: (user_id: Text, verify_token: Text, reference: Text) =>
    post<OtpToken>(Paths.users.AuthenResendOTP, {user_id, verify_token, reference}),
};
