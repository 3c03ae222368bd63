import {isAnotherDevice, isWrongOTP} from '@/api/responseCodes';

// What the server says to these is not written for the user. The texts are the same in every language.
export const wrongOTP = {codes: isWrongOTP, text: 'OTP ไม่ถูกต้อง'};
export const usedElsewhere = {
  codes: isAnotherDevice,
  text: 'This account is used on other device. Please verify account again',
};
