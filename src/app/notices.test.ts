/*
 * Fails when a dependency in package.json has no notice in notices.txt, and the list in the
 * failure holds the names that lack one.
 */
import {readFileSync} from 'node:fs';
import {expect, test} from 'vitest';

test('the notices name every library that the client is built with', () => {
  const read = (file: string) => readFileSync(`${import.meta.dirname}/${file}`, 'utf8');
  const notices = read('notices.txt');
  // Notices are parted by a line of 80 hyphens and an empty line. The first line of each holds its
  // names, so "a, b" covers two libraries with one text.
  const named = notices.split(`\n${'-'.repeat(80)}\n\n`).flatMap(notice => notice.split('\n', 1)[0]?.split(', '));
  const {dependencies} = JSON.parse(read('../../package.json'));
  // If not: npm run notices
  expect([...Object.keys(dependencies), 'ZXing-C++ (in zxing-wasm)'].filter(name => !named.includes(name))).toEqual([]);
});
