import fc from 'fast-check';
import {expect, it} from 'vitest';
import {formatComma} from '@/util/formatter';
import {compareAmounts} from '@/util/money';
import {amountField} from './amountField';

const grouped = (whole: string, mark: string) => formatComma(whole).replaceAll(',', mark);
/** The ways in which people write an amount. */
const writings: ((whole: string, satang: string) => string)[] = [
  (whole, satang) => `${whole}.${satang}`,
  (whole, satang) => `${grouped(whole, ',')}.${satang}`,
  (whole, satang) => `${whole},${satang}`,
  (whole, satang) => `${grouped(whole, '.')},${satang}`,
  (whole, satang) => `${grouped(whole, ',')}${satang === '00' ? '' : `,${satang}`}`,
  (whole, satang) => `${whole},${satang.replace(/0$/, '')}`,
  (whole, satang) => `${whole === '0' ? '' : whole},${satang}`,
];
const written = fc
  .record({satang: fc.integer({min: 0, max: 999_999_999}), write: fc.constantFrom(...writings)})
  .map(({satang, write}) => {
    const digits = String(satang).padStart(3, '0');
    const [whole, rest] = [digits.slice(0, -2), digits.slice(-2)];
    return {text: write(whole, rest), meant: `${whole}.${rest}`};
  });

it('takes each way to write an amount for what is meant, typed and pasted over any other', () => {
  fc.assert(
    fc.property(written, written, (first, second) => {
      const enter = amountField();
      const typed = [...first.text].reduce((shown, key) => enter(shown + key, shown, key), '');
      expect(compareAmounts(typed, first.meant), `${first.text} typed gives ${typed}`).toBe(0);
      const pasted = enter(second.text, typed, second.text);
      expect(compareAmounts(pasted, second.meant), `${second.text} pasted gives ${pasted}`).toBe(0);
    }),
    {numRuns: 1000},
  );
});

it.each<[before: string, typed: string, inserted: string | undefined, shown: string]>([
  // The field's own commas mean nothing, wherever a change leaves them.
  ['1,250', '1,25', '', '125'],
  ['1,250', '1250', '', '1,250'],
  ['1,250', '1,5', '5', '15'],
  ['1,250.50', ',250.50', '', '250.50'],
  ['1,250', '1,250,', ',', '1,250.'],
  ['1,250', '1,2,50', ',', '12.50'],
  ['12,500', '1,2,500', ',', '12,500'],
  ['12.50', '12.50,', ',', '12.50'],
  ['300', '312,5000', '12,50', '300'],
  ['', '1,25,0', '1,25,0', ''],
  ['', '1.250', '1.250', ''],
  // Where nobody tells what was put in, most of it being new stands for all of it.
  ['1,250', '1,25', undefined, '125'],
  ['1,250', '1,5', undefined, '1.5'],
  ['1,250', '12,50', undefined, '12.50'],
])('over %j, %j with %j put in shows %j', (before, typed, inserted, shown) => {
  expect(amountField()(typed, before, inserted)).toBe(shown);
});
