import type {LocaleCode} from './locale';

/** The short names of the months, January first. */
export const shortMonths: Record<LocaleCode, readonly string[]> = {
  EN: ['JAN', 'FEB', 'MAR', 'APR', 'MAY', 'JUN', 'JUL', 'AUG', 'SEP', 'OCT', 'NOV', 'DEC'],
  TH: ['ม.ค.', 'ก.พ.', 'มี.ค.', 'เม.ย.', 'พ.ค.', 'มิ.ย.', 'ก.ค.', 'ส.ค.', 'ก.ย.', 'ต.ค.', 'พ.ย.', 'ธ.ค.'],
};

const namesOf = (year: string) => year.split(' ');

/** Their full names. */
export const longMonths: Record<LocaleCode, readonly string[]> = {
  EN: namesOf('January February March April May June July August September October November December'),
  TH: namesOf('มกราคม กุมภาพันธ์ มีนาคม เมษายน พฤษภาคม มิถุนายน กรกฎาคม สิงหาคม กันยายน ตุลาคม พฤศจิกายน ธันวาคม'),
};

/** The short names of the days of a week, Sunday first. */
export const shortWeekdays: Record<LocaleCode, readonly string[]> = {
  EN: ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'],
  TH: ['อา.', 'จ.', 'อ.', 'พ.', 'พฤ.', 'ศ.', 'ส.'],
};
