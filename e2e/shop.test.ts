/*
 * Drives the branch search, with the position given by the browser and the branches by the
 * sandbox. Permission, position and any special answer are set before the branch scene is opened,
 * since opening it is what asks for the branches. The tests then hold cards, map, list and search
 * against each other and against the recorded requests.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {openScene, scene} from './hooks';
import {button, logIn, pressBack} from './steps';

/** Which markers stand in the middle of the map. */
const inTheMiddle = (page: Page) =>
  page.getByRole('region', {name: 'Branch'}).evaluate(map => {
    const {left, top, width, height} = map.getBoundingClientRect();
    // Gives the indexes of the markers in document order, so [1] means that the second marker
    // alone is in the middle.
    return [...map.querySelectorAll('.leaflet-marker-icon')].flatMap((marker, place) => {
      const pin = marker.getBoundingClientRect();
      // A pin points with the middle of its lower edge, so that point is measured. On a map 300 by
      // 200 at the corner 0, 0, a pin 24 wide and 40 high with left 138 and top 60 has its tip at
      // 150, 100: away is 0, and it counts.
      const away = Math.hypot(pin.left + pin.width / 2 - left - width / 2, pin.bottom - top - height / 2);
      return away < 5 ? [place] : [];
    });
  });

test('the map follows the cards of the branches around the user, and nothing is fetched from outside', async ({
  page,
  context,
  sandbox,
  sandboxUrl,
}) => {
  const outside: string[] = [];
  page.on('request', request => {
    if (/^https?:/.test(request.url()) && new URL(request.url()).origin !== sandboxUrl) outside.push(request.url());
  });
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({latitude: 13.7, longitude: 100.5});
  await logIn(page);
  await openScene(page, 'branch');
  const card = (name: string) => page.getByRole('button', {name: new RegExp(`^${name}`)});
  await expect(card('สาขาสีลม')).toBeVisible();
  const [request] = await sandbox.requests('/mobile/support/branch');
  expect(request?.headers).toMatchObject({'x-latitude': '13.7', 'x-longitude': '100.5'});

  const expectMiddle = (place: number) =>
    expect(async () => {
      // Moves the client's time on with each try, so a map still on its way gets nearer before it
      // is measured again.
      await page.clock.runFor(100);
      expect(await inTheMiddle(page)).toEqual([place]);
    }).toPass();
  await expectMiddle(0);
  await button(page, 'Next page').click();
  await expectMiddle(1);
  await expect(card('สาขาอโศก')).toBeVisible();
  expect(outside).toEqual([]);

  // A card opens a moment after the tap; whoever has gone back by then stays there.
  await button(page, 'List of shops').click();
  await expect(card('สาขาสีลม').last()).toBeVisible();
  // Stops the clock an hour ahead of the test's own time. The client's clock has already been
  // moved forward and can not be paused at a moment that it has passed.
  await page.clock.pauseAt(Date.now() + 3_600_000);
  await card('สาขาสีลม').last().click();
  await pressBack(page);
  await expect.poll(() => scene(page)).toBe('branchDetail');
  // Gives the delayed opening its time; only now could it have pulled the scene away.
  await page.clock.runFor(1000);
  expect(await scene(page)).toBe('branchDetail');
});

test('cards that are too many for dots are turned by the keyboard too', async ({page, context, sandbox}) => {
  const location = Array.from({length: 16}, (_, place) => ({brachName: `Branch ${place + 1}`}));
  await sandbox.answer('/mobile/support/branch', {fields: {location}});
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({latitude: 13.7, longitude: 100.5});
  await logIn(page);
  await openScene(page, 'branch');
  await expect(page.getByText('1 / 16')).toBeVisible();
  await button(page, 'Next page').press('Enter');
  await expect(page.getByText('2 / 16')).toBeVisible();
});

test('branches are found by their names, also one that stands on no map', async ({page, context, sandbox}) => {
  const location = [
    {brachName: 'Silom (Old Town)', address: 'Asok Road'},
    {brachName: 'ASOK', latitude: '13.7', longitude: '100.5'},
  ];
  await sandbox.answer('/mobile/support/branch', {fields: {location}});
  await page.addInitScript(() => {
    const {permissions} = navigator;
    const ask = permissions.query.bind(permissions);
    // Some browsers never say that something has been allowed.
    permissions.query = async asked => ({...(await ask(asked)), state: 'prompt'});
  });
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({latitude: 13.7, longitude: 100.5});
  await logIn(page);
  await openScene(page, 'branch');
  const search = page.getByRole('textbox', {name: 'Search'});
  const silom = button(page, 'Silom (Old Town) Asok Road');
  await search.fill('asok');
  await expect(button(page, 'ASOK')).toBeVisible();
  await expect(silom).toBeHidden();
  // The address has these words but no name does: the search looks at names alone.
  await search.fill('asok road');
  await expect(page.getByText('not found shop')).toBeVisible();
  // As a regular expression this would be a syntax error, so the text has to be matched as it
  // stands.
  await search.fill('(old');
  await silom.click();
  await expect(page.getByRole('heading', {name: 'Silom (Old Town)'})).toBeVisible();
  await expect(page.getByText('Address : Asok Road')).toBeVisible();
});

test('no branch is asked for without the position, and only the server says that there are none', async ({
  page,
  context,
  sandbox,
}) => {
  const none = page.getByText('No branch near you');
  await logIn(page);
  await openScene(page, 'branch');
  await expect(button(page, 'List of shops')).toBeVisible();
  await expect(none).toBeHidden();
  expect(await sandbox.requests('/mobile/support/branch')).toEqual([]);

  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({latitude: 13.7, longitude: 100.5});
  await sandbox.answer('/mobile/support/branch', {fields: {location: []}});
  // Opened anew, now that a position can be had; the empty list from the server is what brings the
  // message.
  await openScene(page, 'branch');
  await expect(none.last()).toBeVisible();
});
