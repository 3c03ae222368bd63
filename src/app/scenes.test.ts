import {expect, test} from 'vitest';
import {SceneKeys} from '@/navigation/sceneKeys';
import {scenes} from './scenes';

const rows = Object.entries(scenes.rows);

test('every scene has its row', () => {
  expect(rows).toHaveLength(245);
  expect(rows.filter(([, row]) => row.type === 'reset')).toHaveLength(29);
  expect(rows.filter(([, row]) => row.bar)).toHaveLength(118);
  expect(rows.filter(([, row]) => row.group)).toHaveLength(42);
});

test('the keys without a scene are the known ones', () => {
  const leaves = (branch: object): string[] =>
    Object.values(branch).flatMap(value => (typeof value === 'string' ? value : leaves(value)));
  const keys = leaves(SceneKeys);
  expect([keys.length, new Set(keys).size]).toEqual([302, 297]);
  expect(keys.filter(key => !(key in scenes.rows || key in scenes.groups))).toHaveLength(43);
});

test('groups open at one of their scenes', () => {
  for (const [group, first] of Object.entries(scenes.groups)) {
    expect(scenes.rows[first]?.group).toBe(group);
  }
});

test('every scene has a screen, and every screen a scene', () => {
  expect(Object.keys(scenes.screens).sort()).toEqual(rows.map(([key]) => key).sort());
});
