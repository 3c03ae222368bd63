import {pick} from '@/state/pick';
import {post} from '../client';
import {Paths} from '../paths';
import type {Fields, Text} from './fields';

const newCard = [
  'verify_token',
  'reference',
  'otp',
  'cashcard_number',
  'reference_number',
  'activate_code',
  'exp_date',
] as const;

export const cashcardApi = {
  cashcareNew: (card: Fields<typeof newCard>) => post(Paths.cashcard.new, pick(card, ...newCard)),

  cashcardOTP: () => post<{phone_no: string; verify_token: string; reference: string}>(Paths.cashcard.otp),

  cashcardResendOTP: (phone_no: Text, verify_token: Text, reference: Text) =>
    post<{phone_no: string; verify_token: string; reference: string}>(Paths.cashcard.resendOTP, {
      phone_no,
      verify_token,
      reference,
    }),

  cashcardInitialPin: (initial_pin: Text) => post(Paths.cashcard.initialpin, {initial_pin}),

  cashcardActivat: (verify_token: Text, reference: Text, otp: Text) =>
    post(Paths.cashcard.activateCard, {verify_token, reference, otp}),

  cashcardSuspend: (verify_token: Text, reference: Text, otp: Text) =>
    post(Paths.cashcard.suspend, {verify_token, reference, otp}),

  cashcardChangepin: (pin_new: Text) => post(Paths.cashcard.changepin, {pin_new}),

  cashcardVerifypin: (pin_code: Text) => post(Paths.cashcard.verifypin, {pin_code}),

  cashcardLost: (lost_date: Text, lost_phone: Text, pin_code: Text) =>
    post(Paths.cashcard.lost, {lost_date, lost_phone, pin_code}),
};
