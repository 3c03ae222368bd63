/*
 * Runs samples for three fields through their checks in `alphabets` and expects the taken ones
 * back in order, with the refused ones gone.
 */
import {expect, test} from 'vitest';
import {alphabets} from './alphabets';

test.each([
  ['first_name', ['สมชาย', 'ม.ร.ว. สม-ชาย'], ['', 'Somchai', 'สมชาย๒']],
  ['last_nameEN', ['O-Neil Jr.'], ['', 'ใจดี', 'Jaidee2']],
  ['email', ['a_b/c@x.co', 'a@[10.0.0.1]', 'a@b-c.d.example'], ['a+b@x.co', 'a@b.c', 'a@b', 'a@b@x.co', 'ก@x.co']],
] as const)('%s takes its own letters alone', (name, taken, refused) => {
  expect([...taken, ...refused].filter(alphabets[name])).toEqual(taken);
});
