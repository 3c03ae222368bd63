import fc from 'fast-check';
import {expect, it} from 'vitest';
import {cleanComma, formatAmount, formatComma} from '@/util/formatter';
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

it.each([
  // Three quick delete keys leave a comma of the field's own; the next one is the user's.
  [['1,000', '1,00', '1,0', '1,', '1,', '1.5'], '1.5'],
  // Both are pasted: nobody types a 0 that quickly after a paste.
  [['12,50', '12,500'], '12,500'],
])('a phone that tells of the texts %j ends up with %j', (texts, shown) => {
  const enter = amountField();
  expect(texts.reduce((before, typed) => enter(typed, before), '')).toBe(shown);
});

/** The plain amount after one more key, "<" for the delete key. Absent where the field takes no such key. */
const afterKey = (plain: string, key: string) => {
  if (key === '<') return plain.slice(0, -1);
  const next = (plain + key).replace(',', '.').replace(/^0(?=[1-9])/, '');
  return /^(0\.|[1-9]\d{0,6}(\.|$))\d{0,2}$/.test(next) ? next : undefined;
};

it('makes of quick keys what was meant, whether or not the phone has got its text for the key before', () => {
  const key = fc.oneof({weight: 3, arbitrary: fc.constantFrom(...'0123456789,.')}, fc.constant('<'));
  const keys = fc.array(fc.record({key, isQuick: fc.boolean()}));
  fc.assert(
    fc.property(fc.constantFrom<string[]>('', '0'), keys, (first, given) => {
      const enter = amountField();
      let [plain, shown, field] = [first, first, first];
      for (const {key, isQuick} of given) {
        if (!isQuick) field = shown;
        const isOwnComma = key === '<' && field.endsWith(',') && !plain.endsWith('.');
        const meant = isOwnComma ? plain : afterKey(plain, key);
        if (meant === undefined) continue;
        plain = meant;
        field = key === '<' ? field.slice(0, -1) : field + key;
        shown = enter(field, shown);
        expect(formatAmount(cleanComma(shown)), `after ${field}`).toBe(formatAmount(plain));
      }
    }),
    {numRuns: 1000},
  );
});
