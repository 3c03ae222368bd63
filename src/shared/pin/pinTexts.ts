import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';

const {pin_new} = LocaleKeys.containers.login.pin;
const bill = LocaleKeys.containers.bill_pay.pin.label;
const points = LocaleKeys.containers.point.confirm.label;
const atm = LocaleKeys.containers.topup.top_up_pin;

const texts = (title: string, textTitle: string, textRequire: string) => ({title, textTitle, textRequire});

/** What the PIN pages say, for their `PINLayout`: title of the bar, heading, and the line under it. */
export const pinTexts = {
  wallet: () => texts(translate(pin_new.title), translate(pin_new.title), translate(pin_new.detail)),
  bill: () => texts(translate(bill.title), translate(bill.sub_title), translate(bill.require)),
  /** Of the bank's card. */
  atm: () => texts(translate(atm.title), translate(atm.label.sub_title), translate(atm.label.require)),
  points: () => texts(translate(points.title), translate(points.sub_title), translate(points.require)),
  /** The same in every language. */
  merchant: () => texts('', 'รหัสผ่าน', 'กรุณาใส่รหัสผ่าน'),
};
