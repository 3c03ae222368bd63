/*
 * Checks `birthdaysOn` from two sides: the first table collects each day that the wheels could
 * offer and compares both ends, the second sends single choices through `fit` and expects the day
 * they are moved to.
 */
import {expect, test} from 'vitest';
import {birthdaysOn, toIso} from './birthday';

test.each([
  ['a plain day', '2026-12-30', '1955-12-31', '2008-12-30'],
  ['a leap day', '2028-02-29', '1957-03-01', '2010-02-28'],
  ['the last day of a month', '2026-04-30', '1955-05-01', '2008-04-30'],
  ['the last day of a year', '2026-12-31', '1956-01-01', '2008-12-31'],
])('customers are from 18 to 70 years old on %s', (_, today, first, last) => {
  const {years, monthsOf, daysOf} = birthdaysOn(today);
  const offered = years.flatMap(year =>
    monthsOf(year).flatMap(month => daysOf({year, month, day: 1}).map(day => toIso({year, month, day}))),
  );
  // The years come youngest first, so the list has to be sorted; ISO text sorts in the order of
  // the days.
  offered.sort();
  expect([offered[0], offered.at(-1)]).toEqual([first, last]);
  expect(new Set(offered).size).toBe(offered.length);
});

test.each([
  ['a shorter month', '2026-12-30', '2000-02-31', '2000-02-29'],
  ['no leap year', '2026-12-30', '2001-02-29', '2001-02-28'],
  ['the youngest year', '2026-03-10', '2008-07-20', '2008-03-10'],
  ['the oldest year', '2026-03-10', '1955-01-20', '1955-03-20'],
  ['the oldest year, too early', '2026-03-10', '1955-03-10', '1955-03-11'],
  ['the oldest year, of which this month is over', '2026-04-30', '1955-04-12', '1955-05-01'],
])('a choice is kept as far as it can be in %s', (_, today, chosen, kept) => {
  // A choice such as 2000-02-31 is no real day, so its parts are read as plain numbers and reach
  // `fit` unchanged.
  const [year = 0, month = 0, day = 0] = chosen.split('-').map(Number);
  expect(toIso(birthdaysOn(today).fit({year, month, day}))).toBe(kept);
});
