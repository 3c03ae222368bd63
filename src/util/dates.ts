import {getCurrentLocale} from '@/i18n/locale';
import {longMonths, shortMonths} from '@/i18n/months';
import {DatetimeFormats} from './constants';
import {isEmpty} from './objectUtils';

const {EN: english, TH: thai} = longMonths;

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
/** How far the years of the Thai calendar are ahead. */
export const BUDDHIST_ERA = 543;

/** A point in time and the zone that it is shown in. An unreadable one has the time NaN. */
interface DateValue {
  readonly time: number;
  /** Milliseconds ahead of UTC. */
  readonly offset: number;
}

/** As the server sends it: ISO 8601, or milliseconds. */
export type ServerTime = string | number | null | undefined;

const {format: formats} = DatetimeFormats;
const UNREADABLE = 'Invalid date';

// The zones are worked out here because not every phone's engine knows them by name.
const inBangkok = (time: number): DateValue => ({time, offset: 7 * HOUR});

const lastSunday = (year: number, month: number) => {
  const end = Date.UTC(year, month + 1, 0);
  return end - new Date(end).getUTCDay() * DAY;
};

/** The instant of a wall-clock time in London. Of an hour that comes twice, the first counts. */
const fromLondon = (wall: number) => {
  const year = new Date(wall).getUTCFullYear();
  const ifSummer = wall - HOUR;
  const isSummer = ifSummer >= lastSunday(year, 2) + HOUR && ifSummer < lastSunday(year, 9) + HOUR;
  return isSummer ? ifSummer : wall;
};

const isoTime =
  /^(\d{4})-(\d\d)-(\d\d)(?:[T ]([01]\d|2[0-3]):([0-5]\d)(?::([0-5]\d)(?:[.,]\d+)?)?\s?(?:(Z)|([+-])(\d\d):?(\d\d)?)?)?$/i;

/** The wall-clock time to the second as if it were UTC, and how far it is ahead of UTC if the text says so. */
const readIso = (text: string): {wall: number; offset?: number} => {
  const [, year, month, day, hour = 0, minute = 0, second = 0, zulu, sign, hours, minutes = 0] =
    isoTime.exec(text.trim()) ?? [];
  const date = Date.UTC(Number(year), Number(month) - 1, Number(day));
  // A 31st of February would become a day of March.
  if (new Date(date).getUTCDate() !== Number(day)) return {wall: Number.NaN};
  const wall = date + (Number(hour) * 3600 + Number(minute) * 60 + Number(second)) * 1000;
  if (zulu) return {wall, offset: 0};
  if (!sign) return {wall};
  return {wall, offset: Number(`${sign}1`) * (Number(hours) + Number(minutes) / 60) * HOUR};
};

/** The server's time as it is shown in Thailand. A text without an offset is London's wall clock. */
export const mapTimezone = (time: ServerTime): DateValue => {
  if (typeof time === 'number') return inBangkok(time);
  const {wall, offset} = readIso(String(time ?? ''));
  return inBangkok(offset === undefined ? fromLondon(wall) : wall - offset);
};

/** Midnight in London of a day written DD/MM/YYYY. */
export const mapTimezoneWeeklyDueDate = (day: string) =>
  mapTimezone(day.replace(/^(\d\d)\/(\d\d)\/(\d{4})$/, '$3-$2-$1'));

const pad = (number: number, width = 2) => String(number).padStart(width, '0');

const write = ({time, offset}: DateValue, format: string) => {
  const date = new Date(time + offset);
  if (Number.isNaN(date.getTime())) return UNREADABLE;
  const year = pad(date.getUTCFullYear(), 4);
  const month = date.getUTCMonth();
  const isThai = getCurrentLocale() === 'TH';
  const parts: Record<string, string | undefined> = {
    YYYY: year,
    YY: year.slice(-2),
    MMMM: (isThai ? thai : english)[month],
    MMM: isThai ? shortMonths.TH[month] : english[month]?.slice(0, 3),
    MM: pad(month + 1),
    DD: pad(date.getUTCDate()),
    HH: pad(date.getUTCHours()),
    mm: pad(date.getUTCMinutes()),
    ss: pad(date.getUTCSeconds()),
  };
  return format.replace(/YYYY|YY|MMMM|MMM|MM|DD|HH|mm|ss/g, token => parts[token] ?? token);
};

export const formatFromMoment = (value = inBangkok(Date.now()), format: string = formats.datetime) =>
  write(value, format);

export const formatFromDatetime = (time: ServerTime, format: string = formats.datetime) =>
  isEmpty(time) || time === 0 ? '' : write(mapTimezone(time), format);

export const extractDateAndTime = (
  time: ServerTime,
  dateFormat: string = formats.date,
  timeFormat: string = formats.time,
) => {
  if (isEmpty(time)) return {date: '', time: ''};
  const value = mapTimezone(time);
  return {date: write(value, dateFormat), time: write(value, timeFormat)};
};

export const convertDateRegister = (time: ServerTime, format: string = formats.date) => ({
  date: extractDateAndTime(time, format).date,
});

export const convertMomentToDate = ({time}: DateValue) => new Date(time);

/** The time in Thailand now, whatever the zone of the device. */
export const getCurrentDatetime = (format: string = formats.file) => formatFromMoment(undefined, format);

/** The day so many days later, or earlier. */
export const moveDay = (day: string, days: number, format: string = formats.dates) =>
  write({time: readIso(day).wall + days * DAY, offset: 0}, format);

export const getNextDate = (day: string, format: string = formats.dates) => moveDay(day, 1, format);
export const getYesterday = (day: string, format: string = formats.dates) => moveDay(day, -1, format);

/** The day in Thailand now, "2024-02-29". Days in this form compare as texts. */
export const today = () => getCurrentDatetime(formats.dates);

/** The weeks of a month, from Sunday to Saturday; days of other months are left out. */
export const weeksOf = (month: string) => {
  const first = `${month}-01`;
  const weekday = new Date(readIso(first).wall).getUTCDay();
  return [0, 1, 2, 3, 4, 5]
    .map(week => [0, 1, 2, 3, 4, 5, 6].map(day => moveDay(first, 7 * week + day - weekday)))
    .map(week => week.map(day => (day.startsWith(month) ? day : undefined)))
    .filter(week => week.some(Boolean));
};

/** The month so many months later, or earlier, both written "2024-02". */
export const moveMonth = (month: string, months: number) => {
  const date = new Date(readIso(`${month}-01`).wall);
  date.setUTCMonth(date.getUTCMonth() + months);
  return write({time: date.getTime(), offset: 0}, 'YYYY-MM');
};

const writeFor = (locale: string, value: DateValue, yearsAhead: number) => {
  if (locale !== 'TH') return write(value, formats.date);
  if (Number.isNaN(value.time)) return '';
  const month = thai[Number(write(value, formats.month)) - 1];
  return `${write(value, formats.day)} ${month} ${Number(write(value, formats.year)) + yearsAhead}`;
};

/** The day in the language: "05 January 2023", "05 มกราคม 2566". */
export const convertLanguageDate = (locale: string, time: ServerTime) =>
  isEmpty(time) ? '' : writeFor(locale, mapTimezone(time), BUDDHIST_ERA);

/** As `convertLanguageDate`, of a day written DD/MM/YYYY. Due dates keep the Gregorian year in Thai too. */
export const convertLanguageDateWeeklyDueDate = (locale: string, day: string) =>
  isEmpty(day) ? '' : writeFor(locale, mapTimezoneWeeklyDueDate(day), 0);

export const convertLanguageMonth = (locale: string, month: string) =>
  (locale === 'TH' && thai[english.indexOf(month)]) || month;

/** "March" or "มีนาคม" to "03". */
export const convertMonthToNumber = (month: string) => {
  const index = Math.max(english.indexOf(month), thai.indexOf(month));
  return index < 0 ? month : pad(index + 1);
};

/** The day as it stands in the text, or as the device's own clock shows the instant. */
const readForDevice = (date: string | Date): DateValue => {
  const {wall, offset} = typeof date === 'string' ? readIso(date) : {wall: date.getTime(), offset: 0};
  if (offset === undefined) return {time: wall, offset: 0};
  const time = wall - offset;
  return {time, offset: -new Date(time).getTimezoneOffset() * 60_000};
};

/** A day in the current language, without a change of the zone. */
export const formatDatefromLanguage = (date: string | Date | null | undefined) => {
  if (isEmpty(date)) return '';
  const value = readForDevice(date);
  return Number.isNaN(value.time) ? UNREADABLE : writeFor(getCurrentLocale(), value, BUDDHIST_ERA);
};

/** The same in figures: "05/01/2023", in Thai "05/01/2566". */
export const formatDayInFigures = (date: string | undefined) => {
  const value = readForDevice(date ?? '');
  if (Number.isNaN(value.time)) return '';
  const yearsAhead = getCurrentLocale() === 'TH' ? BUDDHIST_ERA : 0;
  return `${write(value, 'DD/MM')}/${Number(write(value, formats.year)) + yearsAhead}`;
};
