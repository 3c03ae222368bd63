/*
 * Checks the tie between the parts of the scene table, which are joined by plain names.
 */
import {expect, test} from 'vitest';
import {scenes} from './scenes';

const rows = Object.entries(scenes.rows);

test('groups open at one of their scenes', () => {
  for (const [group, first] of Object.entries(scenes.groups)) {
    // The first scene must name the group in return: registerPhone, for one, has to say
    // 'register'.
    expect(scenes.rows[first]?.group).toBe(group);
  }
});

test('every scene has a screen, and every screen a scene', () => {
  // Both lists are sorted, since rows and screens are written in different orders. A name on one
  // side alone shows up in the difference.
  expect(Object.keys(scenes.screens).sort()).toEqual(rows.map(([key]) => key).sort());
});
