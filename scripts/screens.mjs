// Takes the picture of the README from the running client: node --import tsx scripts/screens.mjs
import {writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {chromium} from '@playwright/test';
import {startSandbox} from '../sandbox/server.ts';
import {ensureBuilt, ensureChromium, ensureInstalled, root} from './setup.mjs';

const phone = {width: 390, height: 844};
const gap = 40;

await ensureInstalled();
const {CHROMIUM_SHELL} = await ensureChromium();
const [webRoot] = await ensureBuilt('web');
const sandbox = await startSandbox({port: 0, webRoot});
const browser = await chromium.launch({executablePath: CHROMIUM_SHELL});

const page = await browser.newPage({viewport: phone, hasTouch: true, timezoneId: 'Asia/Bangkok'});
const screens = [];
const take = async () => {
  // What has just opened is still on its way.
  await page.waitForTimeout(1000);
  screens.push((await page.screenshot()).toString('base64'));
};
const press = name => page.getByRole('button', {name, exact: true}).click();
const enter = async digits => {
  for (const digit of digits) await press(digit);
};

await page.goto(sandbox.url);
await press('LOGIN');
await page.getByRole('textbox').fill('0812345678');
await press('Login');
await enter('112233');
await page.getByRole('tab', {name: 'Home'}).waitFor();
await take();
await press('Transfer');
await page.getByLabel('Wallet number, Phone number').fill('0898765432');
await page.getByLabel('Amount (THB)').fill('1250.50');
await press('Transfer');
await page.getByRole('dialog').waitFor();
await take();
await press('Confirm');
await enter('112233');
await page.getByText('Go to Main').waitFor();
await take();
await press('Go to Main');
await page.getByRole('tab', {name: 'History'}).click();
await page.getByRole('tab', {name: /^Fund out/}).click();
await page.getByRole('listitem').first().waitFor();
await take();

const row = await browser.newPage({
  viewport: {width: screens.length * (phone.width + gap) - gap, height: phone.height},
  deviceScaleFactor: 0.6,
});
await row.setContent(`
  <style>
    body {display: flex; gap: ${gap}px; margin: 0}
    img {box-sizing: border-box; width: ${phone.width}px; border: 1px solid #c8d0dc; border-radius: 28px}
  </style>
  ${screens.map(screen => `<img src="data:image/png;base64,${screen}">`).join('')}
`);
writeFileSync(join(root, 'docs/screens.png'), await row.screenshot({omitBackground: true}));
await browser.close();
await sandbox.close();
