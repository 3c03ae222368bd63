import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';

const {pin_new} = LocaleKeys.containers.login.pin;
const bill = LocaleKeys.containers.bill_pay.pin.label;
const points = LocaleKeys.containers.point.confirm.label;
const atm = LocaleKeys.containers.topup.top_up_pin;

/** What the PIN pages say: title of the bar, heading, and the line under it. */
export const pinTexts = {
  wallet: () => [translate(pin_new.title), translate(pin_new.title), translate(pin_new.detail)],
  bill: () => [translate(bill.title), translate(bill.sub_title), translate(bill.require)],
  /** Of the bank's card. */
  atm: () => [translate(atm.title), translate(atm.label.sub_title), translate(atm.label.require)],
  points: () => [translate(points.title), translate(points.sub_title), translate(points.require)],
  /** The same in every language. */
  merchant: () => ['', 'รหัสผ่าน', 'กรุณาใส่รหัสผ่าน'],
} satisfies Record<string, () => readonly [title: string, heading: string, hint: string]>;
