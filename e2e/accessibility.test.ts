/*
 * Checks that the client can be used with a screen reader, by keyboard, in larger letters, without
 * motion and in a small window. One family of tests goes through the shared list of scenes and
 * collects barriers on each page; the others follow a single path and measure boxes, text or
 * screenshots. Larger letters come from a style added to the open page, so it has to follow the
 * opening and would be lost on a reload. Answers of the sandbox are set before the step that asks
 * for them.
 */
import type {Page} from '@playwright/test';
import {source} from 'axe-core';
import {expect, test} from './fixtures';
import {openPinLogin, openScene} from './hooks';
import {scenes} from './scenes';
import {
  button,
  enterDigits,
  enterMobileNo,
  expectIdle,
  logIn,
  MOBILE_NO,
  openClient,
  PIN,
  pressBack,
  tab,
} from './steps';

/**
 * Exists only inside the page, once `source` has been run there. The declaration gives types to
 * the callbacks of `evaluate` and nothing to this process.
 */
declare const axe: typeof import('axe-core');

/** The side of a square that a finger hits. */
const FINGER = 44;

/** What would keep somebody from using the page in front. The colours are the brand's and stay out of it. */
const barriers = async (page: Page) => {
  // Takes what the Tab key reaches and all fields, leaves out those without a width, and compares
  // the shorter side: 200 by 40 is reported, 44 by 44 is not.
  const small = await page.evaluate(
    finger =>
      [...document.querySelectorAll<HTMLElement>('[tabindex="0"], input, textarea')]
        .filter(({offsetWidth, offsetHeight}) => offsetWidth > 0 && Math.min(offsetWidth, offsetHeight) < finger)
        .map(({outerHTML}) => `small: ${outerHTML}`),
    FINGER,
  );
  // Defines `axe` in the page, which the next call needs.
  await page.evaluate(source);
  // The overlay may come at any time, as when the picture of a receipt is saved.
  const {violations} = await page.evaluate(() =>
    axe.run({exclude: ['[role="progressbar"]']}, {rules: {'color-contrast': {enabled: false}}}),
  );
  // One line for each element, so that a failed comparison with the empty list prints the very
  // elements at fault.
  return [...small, ...violations.flatMap(({id, nodes}) => nodes.map(({html}) => `${id}: ${html}`))];
};

/** So many at a time take half a minute. */
const AT_A_TIME = 30;
// Splits the list into tests of 30 scenes, 0 to 29, 30 to 59 and so on; the last may be shorter.
// The title carries the key of its first scene and so changes when the list is reordered.
for (let first = 0; first < scenes.length; first += AT_A_TIME) {
  const some = scenes.slice(first, first + AT_A_TIME);
  test(`pages can be used with a screen reader, from ${some[0]?.[0]}`, async ({page, context}) => {
    await context.grantPermissions(['camera']);
    await logIn(page);
    for (const [sceneKey, properties] of some) {
      // Alone, or each page would take longer than the one before.
      await openScene(page, sceneKey, {...properties, type: 'reset'});
      // The new page must stand and its loading be over, or the barriers of a page left behind or
      // half filled would be counted under this key.
      await expect(page.locator(`main[id^="${sceneKey}-"]`).last()).toBeVisible();
      await expect(page.getByRole('progressbar', {name: 'Loading'})).toHaveCount(0);
      // Soft, so that one scene with barriers does not hide those of the scenes after it.
      expect.soft(await barriers(page), sceneKey).toEqual([]);
    }
  });
}

test('the focus goes to a new page, and on the way back to where it was', async ({page}) => {
  await logIn(page);
  // By key and not by click, so that the whole way is one without a pointer.
  await button(page, 'Transfer').press('Enter');
  await expect(tab(page, 'Orvane')).toBeVisible();
  // A single Tab reaches "Back" only if the focus has moved into the new page; from the old button
  // it would go elsewhere.
  await page.keyboard.press('Tab');
  await expect(button(page, 'Back')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(button(page, 'Transfer')).toBeFocused();
});

test('amounts are read whole in larger letters, on a long and narrow screen too', async ({page, sandbox}) => {
  await page.setViewportSize({width: 360, height: 800});
  const name = {first_name_en: 'PHATCHARAPORN', last_name_en: 'WONGSAWANGCHAI NA AYUTTHAYA'};
  // Set before the client logs in. Both sides of the transfer get a long name, to crowd the
  // amounts on the pages that show them.
  await sandbox.change(MOBILE_NO, {balance: '9234567.89', ...name});
  await sandbox.change('0898765432', name);
  await openClient(page);
  // As whoever has chosen a font size of 21 in the browser's settings.
  await page.addStyleTag({content: 'html {font-size: 130%}'});
  await enterMobileNo(page);
  await enterDigits(page, PIN);
  const expectWhole = async (amount: string) => {
    const line = page.getByText(amount).last();
    await expect(line).toBeInViewport({ratio: 1});
    // A range around the text has one rectangle for each line, so a wrapped amount gives 2 where 1
    // is expected. An amount wider than its element shows in `scrollWidth`.
    const shown = await line.evaluate(element => {
      const text = document.createRange();
      text.selectNodeContents(element.firstChild ?? element);
      return {isCut: element.scrollWidth > element.clientWidth, lines: text.getClientRects().length};
    });
    expect(shown, amount).toEqual({isCut: false, lines: 1});
  };
  await expectWhole('9,234,567.89');
  await button(page, 'Transfer').click();
  await expectWhole('THB 9,234,567.89');
  await page.getByLabel('Wallet number, Phone number').fill('0898765432');
  await page.getByLabel('Amount (THB)').fill('1234567.89');
  // The lower window leaves the question before the payment as little room as a small phone would.
  // It is made high again before the PIN is typed.
  await page.setViewportSize({width: 360, height: 568});
  await button(page, 'Transfer').click();
  await expectWhole('1,234,567.89 Baht');
  await page.setViewportSize({width: 360, height: 800});
  await button(page, 'Confirm').click();
  await enterDigits(page, PIN);
  // The button comes last, and takes some of the room.
  await expect(button(page, 'Go to Main')).toBeVisible();
  await page.getByText('1,234,567.89 Baht').last().scrollIntoViewIfNeeded();
  await expectWhole('1,234,567.89 Baht');
  await button(page, 'Go to Main').click();
  await button(page, 'Payment/ Mobile Top-up').click();
  await button(page, 'PEA').click();
  await page.getByLabel('CA/Ref. No.1').fill('020000000001');
  await page.setViewportSize({width: 360, height: 568});
  await button(page, 'Next').click();
  await expectWhole('853.25 Baht');
});

test('the words of tabs stay whole in larger letters, and those of the main ones of one size', async ({page}) => {
  await openClient(page);
  await page.addStyleTag({content: 'html {font-size: 130%}'});
  await openPinLogin(page, '0866666666');
  await enterDigits(page, PIN);
  await expect(tab(page, 'Merchant')).toBeVisible();
  // Measures the letters through a range and not the boxes of the tabs, which may stand apart
  // while their words overlap.
  const words = await page.getByRole('tab').evaluateAll(tabs =>
    tabs.map(({lastElementChild: word}) => {
      const text = document.createRange();
      if (word) text.selectNodeContents(word);
      const {left, right} = text.getBoundingClientRect();
      return {left, right, size: word && getComputedStyle(word).fontSize};
    }),
  );
  // Without a fixed number, the two checks below would also pass with tabs absent.
  expect(words).toHaveLength(5);
  expect(new Set(words.map(({size}) => size)).size).toBe(1);
  // Each word has to begin to the right of where the one before it ends. The first has none before
  // it and is held against 0, the window's edge.
  for (const [place, {left}] of words.entries()) expect(left).toBeGreaterThan(words[place - 1]?.right ?? 0);

  await openScene(page, 'BillPayAisPackageInternetAccount', {menu_title: 'AIS'});
  await page.getByRole('textbox').last().fill(MOBILE_NO);
  await button(page, 'Next').click();
  const week = page.getByText('รายสัปดาห์', {exact: true});
  await expect(week).toBeVisible();
  // Zero means that the word is no wider than its element, so nothing of it is cut off.
  expect(await week.evaluate(({scrollWidth, clientWidth}) => scrollWidth - clientWidth)).toBe(0);
});

/** With the place of an empty margin, which looks the same wherever the page stands. */
for (const [name, x, open] of [
  ['the home of a loan', 20, (page: Page) => button(page, 'Bravik Loan').click()],
  [
    'the list of all amounts of a top-up',
    4,
    async (page: Page) => {
      await openScene(page, 'BillPayAisTopupAccount', {menu_title: 'AIS'});
      await page.getByRole('textbox').last().fill(MOBILE_NO);
      await button(page, 'Next').click();
      await button(page, 'More').click();
    },
  ],
] as const)
  test(`${name} is shaded where larger letters have left no room for its end`, async ({page}) => {
    await logIn(page);
    await page.addStyleTag({content: 'html {font-size: 130%}'});
    await open(page);
    // Matches the last entry of either page, so both cases can share the steps below.
    const last = page.getByText(/^(Loan repayment|800)$/);
    await expect(last).toBeAttached();
    // The pictures below are compared byte by byte, so nothing may still be moving.
    await expectIdle(page);
    await page.mouse.move(180, 400);
    const edge = () => page.screenshot({clip: {x, y: 320, width: 2, height: 320}});
    // Takes the same strip at the top and at the end of the page. As the margin itself is empty, a
    // difference can only be the shade, there at one end and gone at the other. The whole round is
    // repeated by the poll, since a shade may take a moment to change.
    const differs = async () => {
      await page.mouse.wheel(0, -2000);
      const begin = await edge();
      await page.mouse.wheel(0, 2000);
      await expect(last).toBeInViewport({ratio: 1});
      return !begin.equals(await edge());
    };
    await expect.poll(differs).toBe(true);
  });

test('Thai vowels stand clear of the line to write on, in larger letters too', async ({page}) => {
  await logIn(page);
  await page.addStyleTag({content: 'html {font-size: 130%}'});
  await openScene(page, 'profileEdit');
  const field = page.getByRole('textbox', {name: 'Road'});
  // Waits for the stored address, so that the page is filled before it is measured.
  await expect(field).toHaveValue('สุขุมวิท');
  const room = await field.evaluate(input => {
    const {top, bottom, height} = input.getBoundingClientRect();
    const edges = [...document.querySelectorAll('main:last-of-type div')].map(each => each.getBoundingClientRect());
    // The line is looked for by its shape: at most 2 pixels high, with its top inside the field.
    const line = edges.find(edge => edge.height > 0 && edge.height <= 2 && edge.top > top && edge.top < bottom);
    // The text is centred in the field, so its lower edge is at half of both heights together. A
    // field from 100 with a height of 44 and letters of 30 gives 137, and a line at 140 leaves 3.
    // Without a line the result is far below zero and the test fails.
    return (line?.top ?? 0) - (top + (height + Number.parseFloat(getComputedStyle(input).lineHeight)) / 2);
  });
  // Half a pixel is allowed for rounding.
  expect(room).toBeGreaterThan(-0.5);
});

test('the note of a request can be read before it is paid, in larger letters too', async ({page, sandbox}) => {
  await sandbox.answer('/mobile/transaction/transfer/requesttopay/inquiry', {fields: {note: 'ค่าที่พัก'}});
  await logIn(page);
  await button(page, 'Payment/ Mobile Top-up').click();
  await tab(page, 'Pending request').click();
  await page.getByRole('button', {name: 'PENDING'}).click();
  const note = page.getByRole('dialog').getByText('ค่าที่พัก');
  for (const [letters, hasRoom] of [
    [130, true],
    [150, false],
  ] as const) {
    // Each round adds a further style, and of equal rules the later one wins, so 150 replaces 130.
    await page.addStyleTag({content: `html {font-size: ${letters}%}`});
    await button(page, 'Payment').click();
    // At 130% the note must be in sight at once; at 150% it is enough that it can be scrolled to.
    if (!hasRoom) await note.scrollIntoViewIfNeeded();
    // All but the free room around its letters.
    await expect(note).toBeInViewport({ratio: 0.85});
    // Closes the question, so that the next round opens it anew in its own size of letters.
    await pressBack(page);
  }
});

test('a long refusal in larger letters can be read, and leaves the keys of the PIN where they are', async ({
  page,
  sandbox,
}) => {
  await openClient(page);
  await page.addStyleTag({content: 'html {font-size: 130%}'});
  await enterMobileNo(page);
  const key = button(page, '0');
  await expect(key).toBeVisible();
  // Taken before the refusal, to be compared in position and size once the long text stands above
  // or beside the keys.
  const place = await key.boundingBox();
  const res_desc = 'รหัสผ่านไม่ถูกต้อง กรุณาตรวจสอบและลองใหม่อีกครั้ง หรือติดต่อศูนย์บริการลูกค้าเพื่อขอความช่วยเหลือเพิ่มเติม';
  await sandbox.answer('/mobile/authen/login', {res_code: '1042', res_desc});
  await enterDigits(page, '000000');
  await expect(page.getByRole('alert')).toBeInViewport({ratio: 1});
  expect(await key.boundingBox()).toEqual(place);
});

test('banners rest under the pointer, with the focus inside, and for whoever wants no motion', async ({
  page,
  sandbox,
}) => {
  const entry = (bannerId: string) => ({bannerId, image: null, url: ''});
  await sandbox.answer('/mobile/authen/login', {fields: {banner: ['a', 'b', 'c'].map(entry)}});
  await logIn(page);
  const at = (place: number) => expect(page.getByRole('img', {name: `${place} / 3`})).toBeAttached();
  // Moves the page's clock on by four seconds, so that its timers run without the test waiting.
  const wait = () => page.clock.runFor(4000);
  const next = button(page, 'Next page');

  await next.hover();
  await wait();
  await at(1);
  await page.mouse.move(0, 0);
  await wait();
  await at(2);

  // Makes the keyboard the last thing used, so that the browser treats the focus given next as one
  // that came by key.
  await page.keyboard.press('Tab');
  await next.focus();
  await wait();
  await at(2);
  // "Enter" itself turns from 2 to 3, and the wait after it shows that the focus still holds the
  // banner there. Once the focus has gone, 3 is followed by 1.
  await page.keyboard.press('Enter');
  await wait();
  await at(3);
  await next.blur();
  await wait();
  await at(1);

  await page.emulateMedia({reducedMotion: 'reduce'});
  await wait();
  await at(1);
});

test('a low window, or one that is zoomed in, scrolls and keeps the size of letters', async ({page}) => {
  await openClient(page);
  const letters = page.getByText('LOGIN', {exact: true});
  const usual = await letters.evaluate(element => getComputedStyle(element).fontSize);
  await page.setViewportSize({width: 640, height: 300});
  await expect(button(page, 'LOGIN')).not.toBeInViewport();
  // The wheel acts on what lies under the pointer, so that has to be over the page first.
  await page.mouse.move(320, 150);
  await page.mouse.wheel(0, 500);
  await expect(button(page, 'LOGIN')).toBeInViewport({ratio: 1});
  // The same size as in the high window: the page must scroll instead of shrinking its letters.
  await expect(letters).toHaveCSS('font-size', usual);

  // The next page is shown from its top, as far as its field stays in sight.
  await button(page, 'LOGIN').click();
  await expect(page.getByRole('textbox')).toBeFocused();
  await expect(button(page, 'Back')).toBeInViewport();
  await expect(page.getByRole('textbox')).toBeInViewport({ratio: 1});
  await pressBack(page);

  // The PIN can be typed though most of its keys are out of sight.
  await enterMobileNo(page);
  await expect(page.getByText('Enter your PIN code here')).toBeVisible();
  // The hidden field has no focus, so the digits below must be taken from the page's key presses.
  await expect(page.getByRole('textbox', {includeHidden: true})).not.toBeFocused();
  await page.keyboard.type(PIN);
  await expect(tab(page, 'Home')).toBeVisible();

  // Nothing lies to the left of where the page can be scrolled to.
  await page.setViewportSize({width: 180, height: 320});
  // A page can't be scrolled to a negative place. A frame 360 wide, centred in this window of 180,
  // would begin at -90 and lose its left part.
  await expect.poll(async () => (await page.locator('#phone-frame').boundingBox())?.x).toBe(0);
});
