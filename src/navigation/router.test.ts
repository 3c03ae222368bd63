/*
 * Checks the router through its public functions against a small table of scenes: each test starts
 * from a stack that holds only the tutorial, makes some moves and compares what is open
 * afterwards. The table of cases covers the ways of opening, inside groups and out. The tests
 * after it cover unknown names, refreshing, holds and late answers.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {backKeyFake} from '@/platform/backKey.fake';
import {barOf, openScene, openScenes, router, setScenes, unlessGoneOn} from './router';
import type {SceneKey} from './sceneKeys';
import type {Attributes, Opening} from './sceneTable';

const bar = {style: 'navbar', left: 'backButtonWhite'} as const;

// This renews the table and the stack, but the count of holds lives in the router's module and
// outlasts a test. Each test that holds must therefore release, or `back` stays blocked in the
// next one.
beforeEach(() =>
  setScenes({
    rows: {
      tutorial: {type: 'reset'},
      loginPin: {type: 'reset', bar},
      main: {},
      home: {},
      registerPhone: {group: 'register'},
      registerInfo: {group: 'register'},
      historyTransaction: {group: 'history'},
    },
    groups: {register: 'registerPhone', history: 'historyTransaction'},
    screens: {},
    first: 'tutorial',
  }),
);

type Step = 'back' | [SceneKey, Opening?];

/**
 * Gives the open scenes from the bottom up. A step without an opening passes undefined, so the
 * type of the row decides, or else 'push'. With no steps it only reads the stack.
 */
const walk = (steps: Step[]) => {
  for (const step of steps) {
    if (step === 'back') router.back();
    else openScene(step[0], step[1] && {type: step[1]});
  }
  return openScenes().map(scene => scene.sceneKey);
};

// Groups are told apart by their shared record, not by name. In the case with two openings of
// "register", registerInfo joins the second one, so replacing it by main drops that registerPhone
// and registerInfo, while the registerPhone of the first opening stays.
test.each<[string, Step[], SceneKey[]]>([
  ['a scene goes on top', [['main'], ['home']], ['tutorial', 'main', 'home']],
  ['a row decides how it is opened', [['main'], ['loginPin']], ['loginPin']],
  ['the caller decides before the row', [['loginPin', 'push']], ['tutorial', 'loginPin']],
  ['replace leaves the scenes below', [['main'], ['home', 'replace']], ['tutorial', 'home']],
  ['back leaves one scene', [['main'], ['home'], 'back'], ['tutorial', 'main']],
  ['the last scene stays', ['back', 'back'], ['tutorial']],
  [
    'push-or-pop returns to an open scene',
    [['main'], ['home'], ['registerPhone'], ['main', 'push-or-pop']],
    ['tutorial', 'main'],
  ],
  ['push-or-pop opens a missing scene', [['main', 'push-or-pop']], ['tutorial', 'main']],
  ['a group opens at its first scene', [['register']], ['tutorial', 'registerPhone']],
  ['back from the first scene closes the group', [['register'], ['registerInfo'], 'back', 'back'], ['tutorial']],
  [
    'replace in a group keeps the rest of it',
    [['register'], ['registerInfo'], ['registerPhone', 'replace']],
    ['tutorial', 'registerPhone', 'registerPhone'],
  ],
  [
    'replace by a scene outside takes the whole group away',
    [['register'], ['registerInfo'], ['main', 'replace']],
    ['tutorial', 'main'],
  ],
  [
    'replace takes only the opening of the group that is shown',
    [['register'], ['register'], ['registerInfo'], ['main', 'replace']],
    ['tutorial', 'registerPhone', 'main'],
  ],
  [
    'push-or-pop returns to a group as it was left',
    [['register'], ['registerInfo'], ['history'], ['register', 'push-or-pop']],
    ['tutorial', 'registerPhone', 'registerInfo'],
  ],
])('%s', (_, steps, open) => {
  expect(walk(steps)).toEqual(open);
});

// The row of the tutorial says 'reset', so opening it while it is shown still builds a new scene.
// Its key ends in a running number, as in "tutorial-1" and then "tutorial-2", which is what tells
// the two apart.
test('a reset to the shown scene starts it afresh', () => {
  const before = router.focused()?.key;
  router.open('tutorial');
  expect(openScenes()).toHaveLength(1);
  expect(router.focused()?.key).not.toBe(before);
});

// Plain objects inherit the last three names, so a lookup in an ordinary table would find
// something. The router copies its rows and groups onto objects without a prototype, where these
// names give undefined.
test.each(['LinkAccountWeb', 'toString', 'constructor', '__proto__'])('no scene is opened as "%s"', name => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  expect(openScene(name as SceneKey)).toBe(false);
  expect(warn).toHaveBeenLastCalledWith(`No scene is registered as "${name}"`);
  expect(walk([])).toEqual(['tutorial']);
});

// The scene keeps its key and its earlier attributes, and new ones are merged over them. Without a
// scene key the topmost scene is meant, here main.
test('a refresh adds properties to the shown scene, or to the one named, without moving', () => {
  openScene('loginPin', {type: 'push', reload: true});
  router.open('main');
  const key = openScenes()[1]?.key;
  router.refresh({hideNavBar: true}, 'loginPin');
  router.refresh({toggle: true});
  const [, loginPin, main] = openScenes();
  expect(loginPin).toMatchObject({key, type: 'refresh', attributes: {reload: true, hideNavBar: true}});
  expect(loginPin && barOf(loginPin)).toBeUndefined();
  expect(main).toMatchObject({type: 'refresh', attributes: {toggle: true} satisfies Attributes});
});

// Holds are counted. Releasing the first one twice must lower the count only once, from 2 to 1;
// otherwise the next `back` would already leave home. Opening scenes is not blocked meanwhile, so
// main and home still go on top.
test('a held scene is left by the client alone, until the last hold has ended', () => {
  const [first, second] = [router.hold(), router.hold()];
  expect(walk([['main'], ['home'], 'back'])).toEqual(['tutorial', 'main', 'home']);
  expect(backKeyFake.press()).toBe(true);
  first();
  first();
  expect(walk(['back'])).toHaveLength(3);
  second();
  expect(walk(['back'])).toEqual(['tutorial', 'main']);
  expect(backKeyFake.press()).toBe(false);
});

// While paying, the shown scene is the same as before, so only the check for a hold stops the
// move.
test.each<[string, number, () => unknown]>([
  ['is still there', 1, () => {}],
  ['has gone on to another page', 0, () => openScene('home')],
  ['is paying', 0, () => router.hold()],
])('a late answer that finds a user who %s makes %i moves', (_, moves, goOn) => {
  const move = vi.fn();
  const moveLate = unlessGoneOn(move);
  const release = goOn();
  moveLate();
  expect(move).toHaveBeenCalledTimes(moves);
  // `openScene` gives a boolean and `hold` a function, so only a hold is released here.
  if (typeof release === 'function') release();
});
