import type {Page} from '@playwright/test';
import {source} from 'axe-core';
import {expect, test} from './fixtures';
import {openScene} from './hooks';
import {button, logIn, tab} from './steps';

declare const axe: typeof import('axe-core');

/** Scenes that open from the home page, each with its properties where it needs some. */
const scenes: [sceneKey: string, properties?: object][] = [
  ['main'],
  ['transferInfos'],
  ['transferEwalletPin'],
  ['ChangePINCurrent'],
  ['fotgotPINMain'],
  ['profileSettingsLanguage'],
  ['profileSettingsProfile'],
];

/** The side of a square that a finger hits. */
const FINGER = 44;

/** What would keep somebody from using the page in front. The colours are the brand's and stay out of it. */
const barriers = async (page: Page) => {
  const small = await page.evaluate(
    finger =>
      [...document.querySelectorAll<HTMLElement>('[tabindex="0"], input, textarea')]
        .filter(({offsetWidth, offsetHeight}) => offsetWidth > 0 && Math.min(offsetWidth, offsetHeight) < finger)
        .map(({outerHTML}) => `small: ${outerHTML}`),
    FINGER,
  );
  await page.evaluate(source);
  const {violations} = await page.evaluate(() => axe.run(document, {rules: {'color-contrast': {enabled: false}}}));
  return [...small, ...violations.flatMap(({id, nodes}) => nodes.map(({html}) => `${id}: ${html}`))];
};

test('every scene can be used with a screen reader', async ({page}) => {
  await logIn(page);
  for (const [sceneKey, properties] of scenes) {
    await openScene(page, sceneKey, properties);
    await expect(page.locator(`main[id^="${sceneKey}-"]`).last()).toBeVisible();
    expect.soft(await barriers(page), sceneKey).toEqual([]);
  }
});

test('the focus goes to a new page, and on the way back to where it was', async ({page}) => {
  await logIn(page);
  await button(page, 'Transfer').press('Enter');
  await expect(tab(page, 'Orvane')).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(button(page, 'Back')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(button(page, 'Transfer')).toBeFocused();
});
