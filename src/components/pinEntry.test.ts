/*
 * Runs a PIN entry on fake timers, while `shown` and `reported` record each call it makes. Every
 * test gets a new entry, so no digits are carried over.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {createPinEntry} from './pinEntry';

let shown: number[];
let reported: string[];
let entry: ReturnType<typeof createPinEntry>;

beforeEach(() => {
  vi.useFakeTimers();
  shown = [];
  reported = [];
  entry = createPinEntry(
    count => shown.push(count),
    pin => reported.push(pin),
  );
});

const type = (digits: string) => {
  for (const digit of digits) entry.add(Number(digit));
};

test('six digits are reported in their order, then the slots are empty for the next entry', () => {
  type('90871');
  entry.drop();
  type('23');
  expect(reported).toEqual([]);
  // The report waits for a timer, so even a complete PIN is not reported until here.
  vi.runAllTimers();
  expect(reported).toEqual(['908723']);
  expect(shown.at(-1)).toBe(0);
  type('112233');
  vi.runAllTimers();
  expect(reported).toEqual(['908723', '112233']);
});

test('nothing is dropped from an empty entry', () => {
  entry.drop();
  type('1');
  // Dropping from an empty entry still calls `show`, hence the 0 in front.
  expect(shown).toEqual([0, 1]);
});

test('a page that is gone gets no report', () => {
  type('123456');
  entry.stop();
  vi.runAllTimers();
  expect(reported).toEqual([]);
});
