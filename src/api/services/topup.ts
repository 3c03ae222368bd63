import {post} from '../client';
import {Paths} from '../paths';
import type {OtpToken, Text, Value} from './fields';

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

export const topupApi = {
  topup: (amount: Value, description: Text) =>
    post<{trans_date: string; ref_no: string; response_code: string; response_msg: string}>(Paths.topup.debitTopup, {
      amount,
      description: description || ' ',
    }),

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

  topupRequest: (
    terminal_id: Text,
    wallet_id: Text,
    amount: Value,
    transaction_id: Text,
    local_transaction_date_time: Text,
    currency_code: Text,
    merchant_id: Text,
  ) =>
    post<TerminalTopup>(Paths.users.topup, {
      terminal_id,
      wallet_id,
      amount,
      transaction_id,
      local_transaction_date_time,
      currency_code,
      merchant_id,
    }),
};
