import {readdirSync, readFileSync} from 'node:fs';
import {expect, test} from 'vitest';

test('operators can read about every setting, and about none that is gone', () => {
  const namesIn = (text: string) => new Set(text.match(/(EXPO_PUBLIC|GOOGLE)_[A-Z_]*[A-Z]/g));
  const files = readdirSync(import.meta.dirname).filter(name => !name.includes('.test.') && /\.[jt]sx?$/.test(name));
  const used = files.map(name => readFileSync(`${import.meta.dirname}/${name}`, 'utf8')).join();
  expect(namesIn(readFileSync('docs/settings.md', 'utf8'))).toEqual(namesIn(used));
});
