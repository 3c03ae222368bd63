/*
 * Makes sure that a second tap, meant for what was there before, presses nothing on what has come
 * in its place, and that this guard swallows no honest input. `tapTwiceAt` carries the first half:
 * it stops the page's clock and moves it on by hand, so the gap between the taps does not depend
 * on the speed of the machine. The other half sends raw touches through `fingersOn`, at points
 * measured by `middle`, or a click without a finger: quick thumbs, swipes, a screen reader and
 * early typing must all get through. Balances and counted requests show whether anything happened
 * twice.
 */
import type {Locator, Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {openScene, scene} from './hooks';
import {
  button,
  enterDigits,
  enterMobileNo,
  enterTransfer,
  holdAnswers,
  logIn,
  MOBILE_NO,
  openClient,
  PIN,
  stopClock,
  tab,
} from './steps';

/** How late after the first one a second tap begins, and how long a PIN pad shows the last digit before it goes on. */
const LATEST = 350;
const LAST_DIGIT = 50;

/**
 * A control without a box has no place to touch, so this throws instead of letting a tap go
 * astray.
 */
const middle = async (control: Locator) => {
  const box = await control.boundingBox();
  if (!box) throw new Error(`${control} is not there`);
  return {x: box.x + box.width / 2, y: box.y + box.height / 2};
};

/** Tells the page of all fingers that lie on it. */
async function fingersOn(page: Page) {
  const screen = await page.context().newCDPSession(page);
  // A finger that was down and is missing from the list counts as lifted, which is why 'touchEnd'
  // goes without points.
  return (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: {x: number; y: number; id?: number}[]) =>
    screen.send('Input.dispatchTouchEvent', {type, touchPoints});
}

/**
 * Taps the place of a control twice, with what the first tap brings about in between. Nobody hits the same place again:
 * the second tap lands that far `beside`.
 */
async function tapTwiceAt(page: Page, control: Locator, broughtAbout: () => Promise<void>, beside = 15) {
  await expect(control).toBeVisible();
  await stopClock(page);
  // Measured before the first tap, as the control may be gone by the second.
  const {x, y} = await middle(control);
  await page.touchscreen.tap(x, y);
  await page.clock.runFor(LAST_DIGIT);
  await broughtAbout();
  // 50 ms have passed already, so the remaining 300 bring the second tap to 350 ms after the
  // first, plus whatever `broughtAbout` lets pass.
  await page.clock.runFor(LATEST - LAST_DIGIT);
  // The finger stays until the page can be pressed again.
  const touch = await fingersOn(page);
  await touch('touchStart', {x: x + beside, y});
  await page.clock.runFor(100);
  await touch('touchEnd');
  // Without this the page's timers would stand still for the rest of the test.
  await page.clock.resume();
}

test('the last digit of a PIN, tapped twice, is no part of the next one', async ({page, sandbox}) => {
  const newPin = '258013';
  await logIn(page);
  await openScene(page, 'ChangePIN');
  await enterDigits(page, '00000');
  await tapTwiceAt(page, button(page, '0'), () => expect(page.getByRole('alert')).toHaveText('The PIN is incorrect'));
  // A second tap taken for a digit would show as 1 / 6.
  await expect(page.getByRole('img', {name: '0 / 6'})).toBeVisible();
  await enterDigits(page, PIN.slice(0, 5));
  await tapTwiceAt(page, button(page, PIN.slice(5)), () => expect(page.getByText('Create Pin')).toBeVisible());
  // A refusal of the client's own is quicker than any of the server's.
  await enterDigits(page, '11111');
  await tapTwiceAt(page, button(page, '1'), () => expect(page.getByRole('alert')).toContainText('same digits'));
  await expect(page.getByRole('img', {name: '0 / 6'})).toBeVisible();
  await enterDigits(page, newPin);
  await expect(page.getByText('Confirm Pin')).toBeVisible();
  await enterDigits(page, newPin);
  await expect(tab(page, 'Home')).toBeVisible();
  // A stray digit on any of the pads would have shifted those after it, and another PIN would be
  // stored or none.
  expect((await sandbox.user(MOBILE_NO)).pin).toBe(newPin);
});

test('a PIN typed as soon as its pad is there loses no digit, also by thumbs that overlap', async ({page, sandbox}) => {
  await logIn(page);
  await enterTransfer(page);
  await button(page, 'Confirm').tap();
  await expect(page.getByText('Enter your PIN code here')).toBeVisible();
  // All places are measured beforehand, so no time is lost between the digits. The position serves
  // as the finger's `id`, which stays unique even where a PIN repeats a digit.
  const keys = await Promise.all([...PIN].map(async (digit, id) => ({...(await middle(button(page, digit))), id})));
  const touch = await fingersOn(page);
  for (const [place, key] of keys.entries()) {
    // The former finger is still down when the next one lands: at place 2 the slice (1, 2) names
    // key 1 beside key 2. At place 0 it is empty, and the first finger comes alone.
    await touch('touchStart', ...keys.slice(Math.max(0, place - 1), place), key);
    // A thumb slips a little.
    await touch('touchMove', {...key, x: key.x + 20});
  }
  await touch('touchEnd');
  await expect(page.getByText('Transfer Complete')).toBeVisible();
  expect(await sandbox.balance(MOBILE_NO)).toBe('4900.00');
});

test('second taps press nothing on the way through a payment', async ({page, sandbox}) => {
  await logIn(page);
  await enterTransfer(page);
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  // What a sheet covered comes to light when it goes.
  await tapTwiceAt(page, page.getByRole('button', {name: 'Back', includeHidden: true}), () =>
    expect(sheet).toBeHidden(),
  );
  expect(await scene(page)).toBe('transferInfos');

  // Nothing seems to happen, so people tap again, anywhere on the wide button.
  const release = await holdAnswers(page, '/transfer/inquiry');
  // Adds 600 ms to the usual gap, so the second tap comes 950 ms after the first, but still 300 ms
  // after the sheet. What counts is how long the new thing has been there.
  const waitForSheet = async () => {
    await page.clock.runFor(600);
    release();
    await expect(sheet).toBeVisible();
  };
  await tapTwiceAt(page, button(page, 'Transfer'), waitForSheet, 100);
  await expect(sheet).toBeVisible();
  await tapTwiceAt(page, button(page, 'Confirm'), () =>
    expect(page.getByText('Enter your PIN code here')).toBeVisible(),
  );
  await enterDigits(page, PIN);
  await expect(page.getByText('Transfer Complete')).toBeVisible();
  // 100.00 less than the 5000.00 at the start: paid once.
  expect(await sandbox.balance(MOBILE_NO)).toBe('4900.00');

  await tapTwiceAt(page, button(page, 'Go to Main'), () => expect(tab(page, 'Home')).toBeVisible());
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');
  expect(await scene(page)).toBe('main');
});

test('a second tap has no other one-time password sent', async ({page, sandbox}) => {
  await openClient(page);
  await enterMobileNo(page, '0822222222');
  const reference = page.getByText('(ref. ');
  const former = await reference.innerText();
  // A changed reference shows that the new password is on its way before the second tap lands.
  await tapTwiceAt(page, button(page, 'Resend OTP'), () => expect(reference).not.toHaveText(former));
  await enterDigits(page, '123456');
  await expect(page.getByRole('heading', {name: 'Create PIN'})).toBeVisible();
  expect(await sandbox.requests('/api/v1/wallet/resend_otp/agent')).toHaveLength(1);
});

test('a swipe that begins on a key types nothing', async ({page}) => {
  // Not all keys are in sight.
  await page.setViewportSize({width: 375, height: 553});
  await logIn(page);
  await openScene(page, 'ChangePIN');
  const {x, y} = await middle(button(page, '5'));
  // Whoever swipes has had a look.
  await page.clock.fastForward(1000);
  const touch = await fingersOn(page);
  for (const [right, down] of [
    [80, 0],
    [0, -150],
  ] as const) {
    await touch('touchStart', {x, y});
    // The finger moves in steps, as a real one does: 16, 48 and 80 pixels for the swipe to the
    // right.
    for (const part of [0.2, 0.6, 1]) await touch('touchMove', {x: x + part * right, y: y + part * down});
    await touch('touchEnd');
  }
  // The last key in full view proves that the upward swipe scrolled the page although it began on
  // a key.
  await expect(button(page, '0')).toBeInViewport({ratio: 1});
  await button(page, '5').tap();
  // One digit after two swipes and a tap: the swipes typed none.
  await expect(page.getByRole('img', {name: '1 / 6'})).toBeVisible();
});

test('a screen reader presses what has just come, though some browsers count its click like that of a hand', async ({
  page,
}) => {
  await logIn(page);
  await button(page, 'Transfer').tap();
  const favorites = button(page, 'Favorite');
  await expect(favorites).toBeVisible();
  // Comes without any touch before it, and with the click count 1 that a finger's click has, so
  // the count cannot tell the two apart.
  await favorites.dispatchEvent('click', {detail: 1});
  await expect.poll(() => scene(page)).not.toBe('transferInfos');
});

test('a page that has just opened can be swiped, and typed into', async ({page}) => {
  await logIn(page);
  // The clock stays stopped to the end, so for the page's timers both scenes have only just opened
  // when the input comes.
  await stopClock(page);
  await openScene(page, 'registerAddress');
  const {x, y} = await middle(page.getByText('Please select province').first());
  const finger = await page.context().newCDPSession(page);
  // A negative distance moves the content up, as a finger swiping upwards does.
  await finger.send('Input.synthesizeScrollGesture', {x, y, yDistance: -250});
  await expect(page.getByText('Current Address')).not.toBeInViewport();

  await openScene(page, 'ChangePIN');
  // It has the focus once it listens.
  await expect(page.getByRole('main').filter({hasText: 'Enter your current PIN'})).toBeFocused();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await page.keyboard.type('11');
  await expect(page.getByRole('img', {name: '2 / 6'})).toBeVisible();
});
