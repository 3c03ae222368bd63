/*
 * Tables of input and expected result pin down which addresses may be opened and which numbers
 * dialled; undefined stands for a refusal.
 */
import {expect, test} from 'vitest';
import {dialable, openable} from './addresses';

// Accepted web addresses come back as the URL parser writes them, so a bare host gains a slash. In
// "tel:*21*0812345678%23" the scheme is allowed, but the "*" left in the number refuses it.
test.each([
  ['https://wallet.example/a?b=1', 'https://wallet.example/a?b=1'],
  ['http://wallet.example', 'http://wallet.example/'],
  ['mailto:care@wallet.example', 'mailto:care@wallet.example'],
  ['market://details?id=com.velune.wallet', 'market://details?id=com.velune.wallet'],
  ['itms-apps://apps.apple.com/app/id1', 'itms-apps://apps.apple.com/app/id1'],
  ['tel:02-645-5555', 'tel:026455555'],
  ['tel:*21*0812345678%23', undefined],
  ['javascript:alert(1)', undefined],
  [' javascript:alert(1)', undefined],
  ['java\nscript:alert(1)', undefined],
  ['JAVASCRIPT:alert(1)', undefined],
  ['data:text/html,<script>', undefined],
  ['file:///etc/passwd', undefined],
  ['intent://scan/#Intent;scheme=zxing;end', undefined],
  ['blob:https://wallet.example/1', undefined],
  ['/relative', undefined],
  ['', undefined],
])('the address %j is opened as %j', (address, opened) => {
  expect(openable(address)).toBe(opened);
});

// Blanks, brackets, dots and hyphens are dropped first: "(02) 645.5555" becomes "026455555". A "+"
// counts only in front of at least one digit, and Thai digits don't count.
test.each([
  ['+66 2 645-5555', '+6626455555'],
  ['(02) 645.5555', '026455555'],
  ['*21*0812345678#', undefined],
  ['0812345678;1', undefined],
  ['0812345678,,9', undefined],
  ['๐๘๑๒๓๔๕๖๗๘', undefined],
  ['081+2345678', undefined],
  ['+', undefined],
  ['', undefined],
])('the number %j is dialled as %j', (number, dialled) => {
  expect(dialable(number)).toBe(dialled);
});
