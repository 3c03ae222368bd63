/*
 * Runs `savePicture` against fakes of the platform and looks at what was saved, what the user was
 * asked or told, and which actions were dispatched. The tests go from a save without questions,
 * through a failure at each step, to an older Android that has to ask. Throughout, the user must
 * be free to leave the page.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {setLocale} from '@/i18n/locale';
import {albumFake} from '@/platform/album.fake';
import {alertFake} from '@/platform/alert.fake';
import {captureFake} from '@/platform/capture.fake';
import {permissionsFake} from '@/platform/permissions.fake';
import {system} from '@/platform/system.fake';
import {SlipActions} from '@/state/slip';
import {savePicture} from './savePicture';

const dispatch = vi.fn();
const save = () => savePicture({current: null}, dispatch);
/**
 * Compares action types alone and looks at all calls since the last clearing, so it stays true
 * once leaving was allowed.
 */
const mayLeave = () => dispatch.mock.calls.some(([action]) => action.type === SlipActions.saveSlipSuccess(true).type);

beforeEach(() => {
  setLocale('EN');
  dispatch.mockClear();
  alertFake.reset();
  permissionsFake.reset();
  // The fakes are shared objects: a failure or a version set by one test would otherwise carry
  // over to the next. Version 34 needs no question.
  Object.assign(albumFake, {fails: undefined, saved: []});
  captureFake.picture = 'iVBORw0KGgo=';
  Object.assign(system, {os: 'android', version: 34});
});

test('the picture goes into the album without a question', async () => {
  await save();
  expect(albumFake.saved).toMatchObject([
    {base64: 'iVBORw0KGgo=', fileName: expect.stringMatching(/^Orvane-(\d\d-){2}\d{4}-\d\d-\d\d\.png$/)},
  ]);
  expect(alertFake.shown).toEqual([]);
  expect(mayLeave()).toBe(true);
});

// The message tells which step failed, as `savePicture` changes it on the way.
test.each([
  ['the capture', () => (captureFake.picture = undefined), "Can't save slip transaction"],
  ['the album', () => (albumFake.fails = 'prepare'), "Can't create album for save image slip transaction"],
  ['the saving', () => (albumFake.fails = 'save'), "Can't save slip transaction"],
])('when %s fails, the user is told and may leave', async (_, breakIt, message) => {
  breakIt();
  await save();
  expect(alertFake.shown).toMatchObject([{message}]);
  expect(mayLeave()).toBe(true);
  // The last progress action has to be a stop, or the indicator would stay after a failure.
  expect(dispatch.mock.calls.filter(([{type}]) => /^PROGRESS/.test(type)).at(-1)).toMatchObject([
    {type: 'PROGRESS_STOP'},
  ]);
});

test('an older Android asks first, and nobody has to answer to leave', async () => {
  system.version = 31;
  // Not awaited here: the promise settles only after a button is pressed, so awaiting it would
  // hang.
  const saving = save();
  await expect.poll(() => alertFake.shown).toHaveLength(1);
  expect(mayLeave()).toBe(true);
  alertFake.press('No way');
  await saving;
  // A refusal ends the run before the picture is taken.
  expect(albumFake.saved).toEqual([]);

  const second = save();
  await expect.poll(() => alertFake.shown).toHaveLength(1);
  alertFake.press('OK');
  await second;
  expect(albumFake.saved).toHaveLength(1);

  // A blocked permission can no longer be asked for, so the second button leads to the settings
  // instead.
  permissionsFake.statuses.set('android.permission.WRITE_EXTERNAL_STORAGE', 'blocked');
  const third = save();
  await expect.poll(() => alertFake.shown).toHaveLength(1);
  alertFake.press('Open Settings');
  await third;
  expect(permissionsFake.settingsOpened).toBe(1);
});
