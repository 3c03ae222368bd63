/*
 * Takes a client from a phone number to a session: the device is checked, a code proves the
 * number, and a PIN or fingerprint logs in. `user.device` links these steps, since verifying a
 * code binds the device that login then demands. A user's `hurdle` makes certain requests fail on
 * purpose, and `session` ends both ways of login with a token and the account.
 */
import {randomBytes} from 'node:crypto';
import {account} from '../account';
import type {User} from '../records';
import {Refusal} from '../reply';
import {type Call, member, type Operations, ok, open} from '../service';
import {CALL_CENTRE, checkPin, type World} from '../world';

/** What lets a user prove that the phone number is theirs. */
const verification = (world: World, user: User) => ({
  user_id: user.user_id,
  phone_no: user.phone,
  ...world.sendCode(user.phone),
  is_agent: user.isAgent,
  is_register: user.is_register,
});

/** While a client has not told its device, it passes for the bound one. */
const isBound = (user: User, device: string) => !user.device || !device || user.device === device;

/**
 * The refusal carries the result of `verification`, which sends a code. A client on a new device
 * can thus verify at once and log in again.
 */
const requireBound = ({world, device}: Call, user: User) => {
  if (!isBound(user, device)) {
    throw new Refusal(
      '0406',
      'This account is used on another device',
      'บัญชีนี้ถูกใช้งานบนอุปกรณ์อื่น',
      verification(world, user),
    );
  }
};

const requireUnlocked = (user: User) => {
  if (user.hurdle === 'locked')
    throw new Refusal('0223', 'This account is locked. Please contact us', 'บัญชีนี้ถูกล็อก กรุณาติดต่อเรา');
};

/**
 * A client that names no device gets its session on the bound one.
 */
const session = (call: Call, user: User) =>
  ok({token: call.world.logIn(user, call.device || user.device), ...account(user)});

export const login: Operations = {
  'POST /api/v1/wallet/test_decrypt_encrypt': open(() => ok(), ['passport_id']),

  'POST /mobile/device/validate/version': open(() => ok({force: false, force_url: 'https://example.com/store'})),

  'POST /mobile/device/validate/no-otp': open(call => {
    const user = call.world.user(call.text('phone_no'));
    requireBound(call, user);
    return ok(verification(call.world, user));
  }),

  'POST /mobile/device/validate/otp': open(call => {
    const user = call.world.user(call.text('phone_no'));
    // Both hurdles come before the device check, so they show on any device. This one sends no
    // code, the next one does.
    if (user.hurdle === 'too many codes') {
      throw new Refusal(
        '0247',
        'Too many wrong codes. Please call our call centre',
        'ใส่รหัสผิดหลายครั้งเกินไป กรุณาโทรหาศูนย์บริการลูกค้า',
        {tel: CALL_CENTRE},
      );
    }
    if (user.hurdle === 'forgot PIN') {
      throw new Refusal('X30', 'Please set a new PIN', 'กรุณาตั้งรหัสผ่านใหม่', verification(call.world, user));
    }
    requireBound(call, user);
    return ok(verification(call.world, user));
  }),

  'POST /mobile/device/validate/otp/verify': open(({world, text, device}) => {
    // The user comes from the accepted code, not from a phone number in the request.
    const user = world.user(world.acceptCode(text('verify_token'), text('reference'), text('otp')));
    // A new device takes the place of the former one, which from then on is refused with 0406.
    user.device = device;
    return ok();
  }),

  'POST /api/v1/wallet/devices/register': open(({world, text}) =>
    ok(verification(world, world.user(text('phone_no')))),
  ),

  'POST /mobile/device/validate/otp/resend': open(({world, text}) => {
    // `phone` is taken out to find the user and to keep it from the reply.
    const {phone, ...code} = world.resendCode(text('verify_token'));
    const user = world.user(phone);
    return ok({user_id: user.user_id, ...code, is_agent: user.isAgent, is_register: user.is_register});
  }),

  'POST /mobile/authen/login': open(
    call => {
      const user = call.world.user(call.text('phone_no'));
      // The order decides which refusal wins: on a foreign device even a wrong PIN yields 0406,
      // because the PIN is not looked at yet.
      requireUnlocked(user);
      requireBound(call, user);
      checkPin(user, call.text('pin_code'));
      return session(call, user);
    },
    ['pin_code'],
  ),

  'POST /mobile/authen/logout': open(({world, token}) => {
    world.logOut(token);
    return ok();
  }),

  'POST /mobile/fingerprint/authen': member(({user}) => {
    // 24 random bytes give 48 hex digits. A new token overwrites the old one, so a user has one at
    // a time.
    user.fingerprint = randomBytes(24).toString('hex');
    return ok({token_fingerprint: user.fingerprint});
  }),

  'POST /mobile/fingerprint/login': open(call => {
    const given = call.text('token_fingerprint');
    // A blank token is turned away before the comparison, as it could otherwise match a user whose
    // fingerprint login was deleted.
    const user = [...call.world.users.values()].find(({fingerprint}) => given && fingerprint === given);
    if (!user)
      throw new Refusal(
        '0302',
        'Fingerprint login has expired. Please log in with your PIN',
        'การเข้าสู่ระบบด้วยลายนิ้วมือหมดอายุแล้ว กรุณาเข้าสู่ระบบด้วยรหัสผ่าน',
      );
    // The token replaces the PIN only; lock and device are checked as in the other login.
    requireUnlocked(user);
    requireBound(call, user);
    return session(call, user);
  }),

  'POST /mobile/fingerprint/delete': member(({user}) => {
    user.fingerprint = '';
    return ok();
  }),
};
