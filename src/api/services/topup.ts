/*
 * Sends the requests that put money into a wallet: a debit top-up, the one-time password that goes
 * with it, and a top-up reported with terminal and merchant fields. The password calls answer with
 * an OtpToken, and checking or resending needs its user, token and reference handed back.
 */
import {pick} from '@/state/pick';
import {post} from '../client';
import {Paths} from '../paths';
import type {Fields, OtpToken, Text, Value} from './fields';

type TerminalTopup = {
  payer_name: string;
  payer_wallet: string;
  topup_by: string;
  fee: string;
  total: string;
  transaction_datetime: string;
  balance: string | number;
  reference: string;
  approval_code: string;
  note: string;
  transaction_id: string;
  tax: string;
};

/**
 * Types the order of topupRequest and also selects what is sent, so the two cannot drift apart.
 */
const paidIn = [
  'terminal_id',
  'wallet_id',
  'amount',
  'transaction_id',
  'local_transaction_date_time',
  'currency_code',
  'merchant_id',
] as const;

export const topupApi = {
  // A missing or empty description goes out as one blank, so the field is present in the body.
  topup: (amount: Value, description: Text) =>
    post<{trans_date: string; ref_no: string; response_code: string; response_msg: string}>(Paths.topup.debitTopup, {
      amount,
      description: description || ' ',
    }),

  // Posts to the same path as topup; only the body and the expected reply differ, so a change of
  // that path moves both.
  topupVerify: (pin_atm: Text, amount: Value, key: Text) =>
    post<{
      amount: string;
      approval_code: string;
      balance: string | number;
      reference: string;
      total: string;
      transaction_datetime: string;
      vat: string;
    }>(Paths.topup.debitTopup, {pin_atm, amount, key}),

  otp: (phone_no: Text) => post<OtpToken>(Paths.topup.otp, {phone_no}),

  otpVerify: (otp: Text, user_id: Text, verify_token: Text, reference: Text) =>
    post<OtpToken>(Paths.topup.verify, {otp, user_id, verify_token, reference}),

  resendOTP: (user_id: Text, verify_token: Text, reference: Text) =>
    post<OtpToken>(Paths.users.AuthenResendOTP, {user_id, verify_token, reference}),

  topupRequest: (order: Fields<typeof paidIn>) => post<TerminalTopup>(Paths.users.topup, pick(order, ...paidIn)),
};
