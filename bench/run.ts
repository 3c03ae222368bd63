/*
 * Measures how quickly a client starts and answers, and prints a row for each figure beside its
 * aim; a missed aim fails nothing. Two sandboxes serve the client and a bare stack, whose roots
 * come from the command line. Pages get marks.js before their own scripts, so times are read from
 * the page's clock and leave out the delays of this process. Cold starts take a new page each;
 * after them a single logged-in page goes through login, scenes, transfer and history, each step
 * starting where the one before it ended.
 */
import {join} from 'node:path';
import {type Browser, chromium, type Page} from '@playwright/test';
import {startSandbox} from '../sandbox/server';

/** How long the client shows its first picture before LOGIN can come. */
const SPLASH = 1000;
/**
 * Both counts of runs are odd, so that the median is a time that was really measured.
 */
const RUNS = 9;
const SLOW_RUNS = 3;
const SCENES = ['transferInfos', 'loginPinPay', 'fotgotPINMain', 'ChangePIN', 'profile', 'favorite', 'contact', 'MyQR'];

type Marks = {at: Record<string, number>; wanted: Set<string>; longestFrame: number};
type Globals = {marks: Marks; velune: {open(key: string): void; back(): void}};

/**
 * Polls until the mark is there and then gives its time. A mark left by an earlier step is
 * returned at once, so a name must not have been noted before the act that is measured.
 */
const markOf = async (page: Page, name: string) => {
  const mark = await page.waitForFunction(key => (globalThis as unknown as Globals).marks.at[key], name);
  return Number(await mark.jsonValue());
};

/** Milliseconds from the last press to what it brings about. */
const after = async (page: Page, act: () => Promise<void>, result: string) => {
  // Wanted before the act, or the page would not be looking for the text when it appears. A path
  // needs no such entry: the wrapped `fetch` notes it by itself.
  await page.evaluate(text => (globalThis as unknown as Globals).marks.wanted.add(text), result);
  await act();
  // Each press overwrites the one before, so of six PIN digits the last one counts. It is read
  // after the result has come: a press at 5,000 and a result at 5,032 give 32.
  return (await markOf(page, result)) - (await markOf(page, 'press'));
};

const open = async (browser: Browser, url: string, prepare?: (page: Page) => Promise<void>) => {
  // `browser.newPage` brings a context of its own, so neither cache nor storage is left from an
  // earlier run.
  const page = await browser.newPage({viewport: {width: 360, height: 640}});
  await page.addInitScript({path: join(__dirname, 'marks.js')});
  // Before `goto`, so that a slowed line also holds for the first request.
  await prepare?.(page);
  await page.goto(url);
  return page;
};

/** A phone at the cheap end, on a poor line. */
const slowDown = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', {rate: 4});
  // The protocol wants bytes: 1.6 million bits make 200,000 bytes a second.
  const bytesPerSecond = 1_600_000 / 8;
  await session.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 150,
    downloadThroughput: bytesPerSecond,
    uploadThroughput: bytesPerSecond,
  });
};

/** Milliseconds until LOGIN can be pressed; nothing is in the browser's store. */
const coldStart = async (browser: Browser, url: string, prepare?: (page: Page) => Promise<void>) => {
  const page = await open(browser, url, prepare);
  // The page's clock starts with its navigation, so the mark is already the duration and nothing
  // has to be subtracted.
  const time = await markOf(page, 'LOGIN');
  await page.close();
  return time;
};

const press = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).click();
const enterPin = async (page: Page) => {
  for (const digit of '112233') await press(page, digit);
};

const usedMemory = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.enable');
  // Without this, garbage that happens not to be collected yet would count as memory in use.
  await session.send('HeapProfiler.collectGarbage');
  const {usedSize} = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize / 1024 / 1024;
};

/**
 * Runs inside the page, so the keys are handed over as an argument. They are taken in turn: 100
 * rounds over 8 scenes open the first four 13 times and the others 12 times. Each round goes back
 * again, so the scenes do not pile up.
 */
const walkScenes = (page: Page, count: number) =>
  page.evaluate(
    async ([keys, times]) => {
      const {velune} = globalThis as unknown as Globals;
      for (let i = 0; i < times; i++) {
        velune.open(keys[i % keys.length] ?? '');
        await new Promise(resolve => setTimeout(resolve, 60));
        velune.back();
        await new Promise(resolve => setTimeout(resolve, 60));
      }
    },
    [SCENES, count] as const,
  );

const HISTORY = '/mobile/transaction/history';

/** A day of so many movements; the amount of the first one tells that they are there. */
const dayOf = (count: number) => ({
  fields: {
    cashInDetail: Array.from({length: count}, (_, place) => ({
      createAt: '2024-01-05T10:00:00',
      transactionTypeId: '01',
      transactionSubTypeId: '0105',
      total: `${count - place}.00`,
      payerName: 'SOMCHAI JAIDEE',
      PayerwalletId: '999000123456789',
      payeeName: 'MALEE DEE',
      PayeewalletId: '999000000000017',
      referenceNo: `20240105${place}`,
    })),
  },
});

/** The longest time that the page stood still while a finger went through the list and back. */
const longestFrame = async (page: Page) => {
  // Forgets the frames of the steps before, among them the one that built the list.
  await page.evaluate(() => {
    (globalThis as unknown as Globals).marks.longestFrame = 0;
  });
  await page.mouse.move(180, 400);
  for (let turn = 0; turn < 60; turn++) {
    // Of 20 turns, 15 go down and 5 up, 4,000 pixels further down on balance while the list lasts.
    await page.mouse.wheel(0, turn % 20 < 15 ? 400 : -400);
    await page.waitForTimeout(30);
  }
  return page.evaluate(() => (globalThis as unknown as Globals).marks.longestFrame);
};

/**
 * Sorts the array that it is given. [30, 10, 20] gives 20, and an empty one NaN.
 */
const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

async function measure() {
  const [webRoot, stackRoot] = process.argv.slice(2);
  const client = await startSandbox({port: 0, webRoot});
  const stack = await startSandbox({port: 0, webRoot: stackRoot});
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM,
    args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
  });

  const starts: number[] = [];
  const stackStarts: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    // Only the client has a splash, so it is taken off here and left in the slow starts below. The
    // two pages take turns, so that a machine growing slower burdens both alike.
    starts.push((await coldStart(browser, client.url)) - SPLASH);
    stackStarts.push(await coldStart(browser, stack.url));
  }
  const slowStarts: number[] = [];
  for (let run = 0; run < SLOW_RUNS; run++) slowStarts.push(await coldStart(browser, client.url, slowDown));

  const page = await open(browser, client.url);
  await press(page, 'LOGIN');
  await page.getByRole('textbox').fill('0812345678');
  await press(page, 'Login');
  const login = await after(page, () => enterPin(page), '/service/mobile/authen/login');

  await page.getByRole('tab', {name: 'Home', exact: true}).waitFor();
  // Opens every scene once before the first reading, so that what is loaded only once does not
  // look like growth.
  await walkScenes(page, SCENES.length);
  const before = await usedMemory(page);
  await walkScenes(page, 100);
  const memory = await usedMemory(page);

  await press(page, 'Transfer');
  await page.getByLabel('Wallet number, Phone number').fill('0898765432');
  await page.getByLabel('Amount (THB)').fill('100');
  await press(page, 'Transfer');
  const pad = await after(page, () => press(page, 'Confirm'), 'Enter your PIN code here');
  const slip = await after(page, () => enterPin(page), 'Transfer Complete');

  await press(page, 'Go to Main');
  // The answers below are for other days than today.
  const today = page.waitForResponse(`**${HISTORY}`);
  // The wait above begins before this click, or a quick response could be missed. It has to end
  // before the sandbox's answer is replaced below.
  await page.getByRole('tab', {name: 'History', exact: true}).click();
  await today;
  const days: {opened: number; frame: number}[] = [];
  for (const count of [20, 2000]) {
    await client.answer(HISTORY, dayOf(count));
    // The first amount equals the count, so the two days wait for different texts, "+ 20.00" and
    // "+ 2,000.00".
    const opened = await after(page, () => press(page, 'Previous day'), `+ ${count.toLocaleString('en')}.00`);
    days.push({opened, frame: await longestFrame(page)});
  }

  await browser.close();
  await Promise.all([client.close(), stack.close()]);

  const own = median(starts);
  const bare = median(stackStarts);
  // From 50 to 55 MB is a change of 10.
  const change = (memory / before - 1) * 100;
  const row = (what: string, value: string, aim: string) => console.log(`${what.padEnd(58)}${value.padEnd(34)}${aim}`);
  row(
    'Start until LOGIN can be pressed, against the libraries',
    `${(own / bare).toFixed(2)} (${own.toFixed(0)} / ${bare.toFixed(0)} ms)`,
    '<= 1.1',
  );
  row('The same on a slow phone, splash included', `${(median(slowStarts) / 1000).toFixed(1)} s`, '< 5 s');
  row('Last PIN digit to the login request', `${login.toFixed(0)} ms`, '<= 50 ms');
  row(
    'Memory after 100 scenes',
    `${change.toFixed(0)}% (${before.toFixed(1)} to ${memory.toFixed(1)} MB)`,
    'within 20%',
  );
  row('"Confirm" to the PIN pad', `${pad.toFixed(0)} ms`, '< 100 ms');
  row('Last PIN digit to the slip', `${slip.toFixed(0)} ms`, '< 100 ms');
  const compare = (what: 'opened' | 'frame') => days.map(day => day[what].toFixed(0)).join(' / ');
  row('First row of a day of 20 and of 2,000 movements', `${compare('opened')} ms`, 'within 50 ms');
  row('Longest frame while it is scrolled', `${compare('frame')} ms`, 'within 50 ms');
}

void measure();
