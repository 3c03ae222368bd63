/*
 * Checks that server times come out in Thai time and that chosen days stay put, by running the
 * first group once for each of four device zones. The locale, the TZ variable and the clock are
 * shared state, so the hooks restore them after each test. The later tests cover languages, month
 * names and unreadable or missing input.
 */
import {afterEach, beforeEach, describe, expect, it, vi} from 'vitest';
import {defaultLocale, setLocale} from '@/i18n/locale';
import {
  convertLanguageDate,
  convertLanguageDateWeeklyDueDate,
  convertLanguageMonth,
  convertMonthToNumber,
  extractDateAndTime,
  formatDatefromLanguage,
  formatDayInFigures,
  formatFromDatetime,
  getCurrentDatetime,
  getNextDate,
  getYesterday,
  moveMonth,
  weeksOf,
} from './dates';

beforeEach(() => setLocale('EN'));

afterEach(() => {
  vi.unstubAllEnvs();
  vi.useRealTimers();
  setLocale(defaultLocale);
});

// The second column is the day on which 20:00 UTC on 29 February falls there: noon of the 29th in
// Los Angeles, 10:00 on 1 March in Kiritimati.
describe.each([
  ['Asia/Bangkok', '01 March 2024'],
  ['Europe/London', '29 February 2024'],
  ['America/Los_Angeles', '29 February 2024'],
  ['Pacific/Kiritimati', '01 March 2024'],
])('with a phone in %s', (zone, evening) => {
  beforeEach(() => vi.stubEnv('TZ', zone));

  // A text without an offset is London time: 10:00 on 15 July is 09:00 UTC and so 16:00 in
  // Bangkok, while 10:00 in January is also 10:00 UTC and gives 17:00.
  it.each([
    ['2024-01-15T10:00:00', '15/01/2024 17:00:00'],
    ['2024-07-15 10:00', '15/07/2024 16:00:00'],
    ['2023-12-31T23:30:00.250', '01/01/2024 06:30:00'],
    ['2024-07-15', '15/07/2024 06:00:00'],
    ['2024-07-15T10:00:00Z', '15/07/2024 17:00:00'],
    ['2024-07-15T10:00:00+07:00', '15/07/2024 10:00:00'],
    ['2024-07-15T10:00:00-0330', '15/07/2024 20:30:00'],
    // Summer time begins and ends, with the hour that is missing and the one that comes twice.
    ['2024-03-31T00:30:00', '31/03/2024 07:30:00'],
    ['2024-03-31T01:30:00', '31/03/2024 08:30:00'],
    ['2024-03-31T02:30:00', '31/03/2024 08:30:00'],
    ['2024-10-27T00:30:00', '27/10/2024 06:30:00'],
    ['2024-10-27T01:30:00', '27/10/2024 07:30:00'],
    ['2024-10-27T02:30:00', '27/10/2024 09:30:00'],
  ])('shows the server time %s in Thai time', (time, shown) => {
    expect(formatFromDatetime(time, 'DD/MM/YYYY HH:mm:ss')).toBe(shown);
  });

  it('counts in calendar days', () => {
    expect(getNextDate('2024-02-28')).toBe('2024-02-29');
    expect(getNextDate('2023-12-31')).toBe('2024-01-01');
    expect(getNextDate('2024-03-30')).toBe('2024-03-31');
    expect(getYesterday('2024-03-01')).toBe('2024-02-29');
  });

  it('lays a month out in weeks', () => {
    const lengths = (month: string) => weeksOf(month).map(week => week.filter(Boolean).length);
    // February 2026 starts on a Sunday and fills four weeks. August 2026 starts on a Saturday, so
    // its 1 + 28 + 2 days need six, the most that weeksOf tries.
    expect(lengths('2026-02')).toEqual([7, 7, 7, 7]);
    expect(lengths('2026-08')).toEqual([1, 7, 7, 7, 7, 2]);
    expect(weeksOf('2024-02').at(-1)).toEqual([
      '2024-02-25',
      '2024-02-26',
      '2024-02-27',
      '2024-02-28',
      '2024-02-29',
      undefined,
      undefined,
    ]);
    expect([moveMonth('2023-12', 1), moveMonth('2024-01', -1)]).toEqual(['2024-01', '2023-12']);
  });

  it('leaves a chosen day as it is', () => {
    // A plain text is the day it names, a Date is the device's local day, and a text with an
    // offset is an instant read on the device's clock.
    expect(formatDatefromLanguage('2024-02-29')).toBe('29 February 2024');
    expect(formatDatefromLanguage(new Date(2024, 1, 29))).toBe('29 February 2024');
    expect(formatDatefromLanguage('2024-02-29T20:00:00Z')).toBe(evening);
    setLocale('TH');
    expect(formatDatefromLanguage('2024-02-29')).toBe('29 กุมภาพันธ์ 2567');
    expect(formatDayInFigures('2024-02-29')).toBe('29/02/2567');
  });

  it('names files by the clock in Thailand', () => {
    vi.useFakeTimers({now: Date.UTC(2024, 11, 31, 17, 5)});
    expect(getCurrentDatetime()).toBe('01-01-2025-00-05');
  });
});

it('writes days in the language that is asked for', () => {
  expect(convertLanguageDate('TH', '2024-12-31T23:30:00')).toBe('01 มกราคม 2568');
  expect(convertLanguageDate('EN', '2024-12-31T23:30:00')).toBe('01 January 2025');
  // Due dates add 0 years where convertLanguageDate adds 543, hence 2024 and not 2567.
  expect(convertLanguageDateWeeklyDueDate('TH', '15/08/2024')).toBe('15 สิงหาคม 2024');
  expect(convertLanguageDateWeeklyDueDate('EN', '15/08/2024')).toBe('15 August 2024');
  setLocale('TH');
  // Lower-case 'th' does not count as 'TH': the month is Thai because of the current locale, but
  // the year stays Gregorian.
  expect(convertLanguageDate('th', '2024-07-15T10:00:00')).toBe('15 กรกฎาคม 2024');
  expect(formatFromDatetime('2024-01-05', 'DD MMM YY')).toBe('05 ม.ค. 24');
});

it('translates and numbers months', () => {
  expect(convertLanguageMonth('TH', 'March')).toBe('มีนาคม');
  expect(convertLanguageMonth('EN', 'March')).toBe('March');
  expect(['ธันวาคม', 'December', 'Dec'].map(convertMonthToNumber)).toEqual(['12', '12', 'Dec']);
});

it('marks what is no date, and leaves out what is missing', () => {
  // 31 February rolls over to 2 March, so its day no longer matches. The other texts fail the
  // pattern, Thai digits included, since it takes ASCII digits.
  for (const text of ['failed', '2024-02-31', '2024-07-15T25:00', '15/07/2024', '๒๐๒๔-๐๗-๑๕']) {
    expect(extractDateAndTime(text)).toEqual({date: 'Invalid date', time: 'Invalid date'});
    expect(convertLanguageDate('TH', text)).toBe('');
    expect(getNextDate(text)).toBe('Invalid date');
    expect(formatDatefromLanguage(text)).toBe('Invalid date');
  }
  // A reply may hold anything.
  expect(formatFromDatetime(true as unknown as string)).toBe('Invalid date');
  expect(extractDateAndTime(undefined)).toEqual({date: '', time: ''});
  // Zero milliseconds counts as missing here, not as the start of 1970.
  expect(formatFromDatetime(0)).toBe('');
  expect(convertLanguageDate('EN', null)).toBe('');
});
