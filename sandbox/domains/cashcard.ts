/*
 * Answers the requests about the cash card: codes are sent through the world, and the guarded
 * actions check a code or the user's PIN. No state of the card is kept here.
 */
import {type MemberCall, member, type Operations, ok} from '../service';
import {checkPin} from '../world';

/**
 * The result of `acceptCode` is ignored, so only a throw from it can keep the request from
 * succeeding.
 */
const withCode = ({world, text}: MemberCall) => {
  world.acceptCode(text('verify_token'), text('reference'), text('otp'));
  return ok();
};

/**
 * Likewise, `checkPin` must throw to refuse.
 */
const withPin = ({user, text}: MemberCall) => {
  checkPin(user, text('pin_code'));
  return ok();
};

/** The card's PINs travel in clear here. */
export const cashcard: Operations = {
  'POST /api/v1/cashcard/send_otp': member(({world, user}) =>
    ok({phone_no: user.phone, ...world.sendCode(user.phone)}),
  ),
  'POST /api/v1/cashcard/resend_otp': member(({world, user, text}) =>
    ok({...world.resendCode(text('verify_token')), phone_no: user.phone}),
  ),
  'POST /api/v1/cashcard/assign/card/info/verify_otp': member(withCode),
  'POST /api/v1/cashcard/activate_card': member(withCode),
  'POST /api/v1/cashcard/suspend': member(withCode),
  'POST /api/v1/cashcard/initial_pin': member(() => ok()),
  'POST /api/v1/cashcard/change_pin': member(() => ok()),
  'POST /api/v1/cashcard/verify_pin': member(withPin),
  'POST /api/v1/cashcard/lost': member(withPin),
};
