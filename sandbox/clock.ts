const londonClock = new Intl.DateTimeFormat('sv-SE', {
  timeZone: 'Europe/London',
  dateStyle: 'short',
  timeStyle: 'medium',
});

/** The service writes its times as London wall-clock time, without an offset. */
export const serverTime = (instant = new Date()) => londonClock.format(instant).replace(' ', 'T');

const bangkokDay = new Intl.DateTimeFormat('sv-SE', {timeZone: 'Asia/Bangkok', dateStyle: 'short'});

/** The calendar day in Thailand, YYYY-MM-DD. */
export const thaiDay = (instant = new Date()) => bangkokDay.format(instant);

const bangkokMonth = new Intl.DateTimeFormat('en', {timeZone: 'Asia/Bangkok', month: 'long'});

/** The month in Thailand, by its English name. */
export const thaiMonth = (instant: Date) => bangkokMonth.format(instant);
