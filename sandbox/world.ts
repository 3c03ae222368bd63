import {randomBytes, randomInt} from 'node:crypto';
import {baht, writtenBaht} from './money';
import {notify} from './notify';
import {openRequests, past} from './past';
import {people} from './people';
import type {BookedMovement, Draft, Movement, PaymentRequest, PendingOrder, Redemption, User} from './records';
import {Refusal, type Reply} from './reply';

interface Session {
  user: User;
  device: string;
}

/** A one-time code that was sent to a phone number. */
interface SentCode {
  phone: string;
  reference: string;
  wrong: number;
  accepted: boolean;
}

export const ONE_TIME_CODE = '123456';
export const CALL_CENTRE = '021234567';
const CODE_TRIES = 5;

/** All that the service remembers. A new world is the state at start. */
export class World {
  readonly users = new Map(people().map(user => [user.phone, user]));
  /** People who are signing up, by the `user_id` that they were given. */
  readonly drafts = new Map<string, Draft>();
  readonly orders = new Map<string, PendingOrder>();
  readonly paymentRequests: PaymentRequest[] = openRequests([...this.users.values()]);
  readonly redemptions: Redemption[] = [];
  /** Answers to top-ups by the key that came with them: a browser may send the same request twice. */
  readonly topups = new Map<string, Reply>();
  /** Where the points portal goes on after a PIN, by transaction. */
  readonly pinRequests = new Map<string, string>();
  readonly movements: BookedMovement[] = past([...this.users.values()]);
  /** The languages chosen in the settings, by device. */
  readonly languages = new Map<string, string>();
  private readonly sessions = new Map<string, Session>();
  private readonly codes = new Map<string, SentCode>();

  user(phone: string) {
    const user = this.users.get(phone);
    if (!user)
      throw new Refusal(
        '0401',
        'No wallet is registered with this mobile number',
        'ไม่มีวอลเล็ทที่ลงทะเบียนด้วยหมายเลขโทรศัพท์นี้',
      );
    return user;
  }

  /** The owner of a wallet or mobile number. */
  owner(number: string) {
    return this.users.get(number) ?? [...this.users.values()].find(user => user.wallet_id === number);
  }

  /** Gives a token; a login that the user had elsewhere is void from then on. */
  logIn(user: User, device: string) {
    user.device = device;
    for (const [token, session] of this.sessions) {
      if (session.user === user && session.device === device) this.sessions.delete(token);
    }
    const token = randomBytes(24).toString('hex');
    this.sessions.set(token, {user, device});
    return token;
  }

  logOut(token: string) {
    this.sessions.delete(token);
  }

  /** Whose page is shown: Somchai's when it is opened by itself. */
  visitor(token: string) {
    return this.sessions.get(token)?.user ?? this.user('0812345678');
  }

  userOfToken(token: string) {
    const session = this.sessions.get(token);
    if (!session)
      throw new Refusal(
        '0301',
        'Your login has expired. Please log in again',
        'การเข้าสู่ระบบหมดอายุแล้ว กรุณาเข้าสู่ระบบอีกครั้ง',
      );
    if (session.device !== session.user.device) {
      this.sessions.delete(token);
      throw new Refusal('0240', 'This account is now used on another device', 'บัญชีนี้ถูกใช้งานบนอุปกรณ์อื่นแล้ว');
    }
    return session.user;
  }

  sendCode(phone: string) {
    const verify_token = randomBytes(16).toString('hex');
    const reference = String(randomInt(1000, 10000));
    this.codes.set(verify_token, {phone, reference, wrong: 0, accepted: false});
    return {verify_token, reference};
  }

  /** A new code in place of an earlier one. */
  resendCode(verify_token: string) {
    const {phone} = this.sentCode(verify_token);
    this.codes.delete(verify_token);
    return {phone, ...this.sendCode(phone)};
  }

  /** Accepts the code of a text message and gives the phone number it was sent to. */
  acceptCode(verify_token: string, reference: string, otp: string) {
    const code = this.sentCode(verify_token);
    if (code.wrong >= CODE_TRIES) {
      throw new Refusal(
        '0247',
        'Too many wrong codes. Please call our call centre',
        'ใส่รหัสผิดหลายครั้งเกินไป กรุณาโทรหาศูนย์บริการลูกค้า',
        {tel: CALL_CENTRE},
      );
    }
    if (code.reference !== reference || otp !== ONE_TIME_CODE) {
      code.wrong += 1;
      throw new Refusal('0208', 'The OTP is incorrect', 'รหัส OTP ไม่ถูกต้อง');
    }
    code.accepted = true;
    return code.phone;
  }

  /** The phone number that has proved itself with this code. */
  provenPhone(verify_token: string) {
    const code = this.sentCode(verify_token);
    if (!code.accepted) throw new Refusal('0208', 'Please enter the OTP first', 'กรุณาใส่รหัส OTP ก่อน');
    return code.phone;
  }

  isProven(phone: string) {
    return [...this.codes.values()].some(code => code.accepted && code.phone === phone);
  }

  requireBalance({payer, amount, fee}: Movement) {
    if (payer.user && payer.user.balance < amount + fee)
      throw new Refusal('9101', 'Your balance is not enough', 'ยอดเงินคงเหลือไม่เพียงพอ');
  }

  /**
   * Moves the money, and writes it into the book from which both sides' histories are made. Nothing else may change a
   * balance. Gives the entry, whose time and reference belong on the slip.
   */
  book(movement: Movement, reference = String(randomInt(1e11, 1e12))): BookedMovement {
    this.requireBalance(movement);
    const {payer, payee, amount, fee} = movement;
    if (payer.user) payer.user.balance -= amount + fee;
    if (payee.user) {
      payee.user.balance += amount;
      notify(payee.user, {
        title: 'Money received',
        message: `${payer.name} sent you ${writtenBaht(amount)}`,
        thai: {title: 'ได้รับเงิน', message: `${payer.name} โอนเงินให้คุณ ${baht(amount)} บาท`},
        // The history.
        redirectType: 'IN_APP',
        redirectUri: '501',
      });
    }
    const booked = {...movement, reference, at: new Date()};
    this.movements.push(booked);
    return booked;
  }

  private sentCode(verify_token: string) {
    const code = this.codes.get(verify_token);
    if (!code)
      throw new Refusal('0208', 'The OTP has expired. Please ask for a new one', 'รหัส OTP หมดอายุแล้ว กรุณาขอรหัสใหม่');
    return code;
  }
}

export const checkPin = (user: User, pin: string) => {
  if (user.pin !== pin) throw new Refusal('1042', 'The PIN is incorrect', 'รหัสผ่านไม่ถูกต้อง');
};
