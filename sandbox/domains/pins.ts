import {account} from '../account';
import {Refusal} from '../reply';
import {type MemberCall, member, type Operations, ok, open} from '../service';
import {checkPin, type World} from '../world';

const newPin = (pin: string) => {
  if (!/^\d{6}$/.test(pin)) throw new Refusal('9100', 'A PIN has six digits', 'รหัสผ่านต้องมี 6 หลัก');
  return pin;
};

const resend = (world: World, verify_token: string) => {
  const {phone, ...code} = world.resendCode(verify_token);
  const {user_id, isAgent, is_register} = world.user(phone);
  return ok({user_id, phone_no: phone, ...code, is_agent: isAgent, is_register});
};

const ownPhone = ({user, text}: MemberCall) => {
  if (text('phone_no') !== user.phone)
    throw new Refusal('0401', 'This is not your mobile number', 'นี่ไม่ใช่หมายเลขโทรศัพท์ของคุณ');
};

/** Forgotten PINs, an agent's first PIN and the change of a PIN. */
export const pins: Operations = {
  'POST /api/v1/wallet/verify_otp/forgot_pin': open(({world, text}) => {
    if (!text('otp')) return ok({phone_no: text('phone_no'), ...world.sendCode(world.user(text('phone_no')).phone)});
    world.acceptCode(text('verify_token'), text('reference'), text('otp'));
    return ok();
  }),
  'POST /api/v1/wallet/resend_otp/forgot_pin': open(({world, text}) => resend(world, text('verify_token'))),
  'POST /api/v1/wallet/forgot/change_pin/new': open(
    ({world, text, device}) => {
      const user = world.user(world.provenPhone(text('verify_token')));
      Object.assign(user, {pin: newPin(text('new_pin')), hurdle: '', device});
      return ok();
    },
    ['new_pin'],
  ),

  'POST /api/v1/wallet/verify_otp/agent': open(({world, text}) => {
    world.acceptCode(text('verify_token'), text('reference'), text('otp'));
    return ok();
  }),
  'POST /api/v1/wallet/resend_otp/agent': open(({world, text}) => resend(world, text('verify_token'))),
  'POST /api/v1/wallet/agent/create_pin': open(({world, text, device}) => {
    const user = world.user(text('phone_no'));
    if (!user.isAgent || user.is_register)
      throw new Refusal('0213', 'This agent already has a PIN', 'ตัวแทนนี้มีรหัสผ่านแล้ว');
    if (!world.isProven(user.phone)) throw new Refusal('0208', 'Please enter the OTP first', 'กรุณาใส่รหัส OTP ก่อน');
    Object.assign(user, {pin: newPin(text('pin_code')), is_register: true});
    const {wallet_id, citizen_id} = user;
    return ok({...account(user), wallet_id, citizen_id, token: world.logIn(user, device)});
  }),

  'POST /mobile/user/pin': member(
    call => {
      ownPhone(call);
      checkPin(call.user, call.text('old_pin'));
      return ok();
    },
    ['old_pin'],
  ),
  'PUT /mobile/user/pin': member(
    call => {
      ownPhone(call);
      call.user.pin = newPin(call.text('new_pin'));
      return ok();
    },
    ['new_pin'],
  ),
};
