/** A day of the Gregorian calendar; January is month 1. */
export interface Day {
  year: number;
  month: number;
  day: number;
}

const YOUNGEST = 18;
const OLDEST = 70;

const lengthOf = ({year, month}: Day) => new Date(Date.UTC(year, month, 0)).getUTCDate();
const between = (from: number, to: number) => Array.from({length: to - from + 1}, (_, place) => from + place);

/** The day, or the month's last where the month is shorter. */
const inMonth = (date: Day): Day => ({...date, day: Math.min(date.day, lengthOf(date))});

/** As "2006-02-28", which also tells which of two days comes first. */
export const toIso = ({year, month, day}: Day) => new Date(Date.UTC(year, month - 1, day)).toISOString().slice(0, 10);

const fromIso = (text: string): Day => {
  const [year = 0, month = 0, day = 0] = text.split('-').map(Number);
  return {year, month, day};
};

/** What can be chosen as the birthday of a customer, who is between 18 and 70 years old on the day `today`. */
export const birthdaysOn = (today: string) => {
  const now = fromIso(today);
  const last = inMonth({...now, year: now.year - YOUNGEST});
  const tooOld = inMonth({...now, year: now.year - OLDEST - 1});
  const first = fromIso(toIso({...tooOld, day: tooOld.day + 1}));

  const isIn = (date: Day, end: Day) => date.year === end.year && date.month === end.month;
  return {
    last,
    years: between(first.year, last.year).reverse(),
    monthsOf: (year: number) => between(year === first.year ? first.month : 1, year === last.year ? last.month : 12),
    daysOf: (date: Day) => between(isIn(date, first) ? first.day : 1, isIn(date, last) ? last.day : lengthOf(date)),
    /** The choice as far as it can be kept, once its year or its month has changed. */
    fit: (chosen: Day): Day => {
      const from = chosen.year === tooOld.year ? tooOld.month : 1;
      const to = chosen.year === last.year ? last.month : 12;
      const date = inMonth({...chosen, month: Math.max(from, Math.min(chosen.month, to))});
      if (toIso(date) < toIso(first)) return first;
      return toIso(date) > toIso(last) ? last : date;
    },
  };
};
