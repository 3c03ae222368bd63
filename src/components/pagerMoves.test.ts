/*
 * Checks when a swipe turns the page and where a step then leads.
 */
import {expect, it} from 'vitest';
import {pageAfter, swipeStep} from './pagerMoves';

it.each([
  [-0.3, -0.5, 1],
  [-0.3, 0, 0],
  [-0.6, 0, 1],
  [-0.3, 0.5, 0],
  [0.3, 0.5, -1],
  [0, 0.5, 0],
])('a swipe over %d of the window at the speed %d moves %d pages', (travel, velocity, step) => {
  expect(swipeStep(travel, velocity) + 0).toBe(step);
});

// In a loop, one step back from page 0 of 3 gives (-1 + 3) % 3 = 2. Without pages the answer is 0.
it.each([
  [1, {current: 2, count: 3, isLoop: false}, 2],
  [-1, {current: 0, count: 3, isLoop: false}, 0],
  [1, {current: 2, count: 3, isLoop: true}, 0],
  [-1, {current: 0, count: 3, isLoop: true}, 2],
  [1, {current: 0, count: 0, isLoop: true}, 0],
])('%d step from %o leads to page %d', (step, position, page) => {
  expect(pageAfter(step, position)).toBe(page);
});
