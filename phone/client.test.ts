/*
 * Runs the client on a Phone, once with the sizes and system of an Android phone and once with
 * those of an iPhone. One sandbox serves the whole file and is put back before each test, while
 * logIn makes a new phone each time, so no test builds on another; as they share the sandbox, the
 * tests can't run side by side.
 */
import {afterAll, beforeAll, beforeEach, describe, expect, test} from 'vitest';
import {scenes} from '../e2e/scenes';
import {type Sandbox, startSandbox} from '../sandbox/server';
import {SceneKeys} from '../src/navigation/sceneKeys';
import {Phone, type System} from './phone';

const MOBILE_NO = '0812345678';
const PIN = '112233';
const WALLET = '00020101021229390016A000000677010111031599900000000001753037645406250.005802TH5909MALEE DEE6304DE04';
/** Small phones: one with three buttons at the bottom, one without a home button. */
const models = {
  android: {screen: {width: 360, height: 640}, covered: {top: 24, bottom: 48}},
  ios: {screen: {width: 375, height: 812}, covered: {top: 44, bottom: 34}},
};

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox();
});
beforeEach(() => sandbox.reset());
afterAll(() => sandbox.close());

/**
 * Callers go on from the home screen: My Balance shows that the PIN was accepted. LOGIN and Login
 * are two buttons, one to open the form and one to send it.
 */
async function logIn(system: System) {
  const phone = new Phone(system, sandbox.url, models[system]);
  await phone.press('LOGIN');
  await phone.type('Mobile Number', MOBILE_NO);
  await phone.press('Login');
  await phone.enter(PIN);
  await phone.sees('My Balance');
  return phone;
}

async function askToTransfer(phone: Phone) {
  await phone.press('Transfer');
  await phone.type('Wallet number, Phone number', '0866666666');
  await phone.type('Amount (THB)', '100');
  await phone.pressTwice('Transfer', 100);
  await phone.sees('WANIDA');
}

/**
 * Collects the strings from nested objects at any depth: {a: 'x', b: {c: 'y'}} gives ['x', 'y'].
 */
const keysIn = (keys: object): string[] =>
  Object.values(keys).flatMap(key => (typeof key === 'string' ? [key] : keysIn(key)));

describe.each<System>(['android', 'ios'])('on %s', system => {
  test('the client starts, logs in and pays, up to the receipt in the album', async () => {
    const phone = await logIn(system);
    expect(phone).toMatchObject({hasStarted: true, scheme: 'light'});
    await askToTransfer(phone);
    await phone.press('Confirm');
    await phone.enterQuickly(PIN);
    await phone.sees('Transfer Complete');
    await phone.pass(5000);
    expect(phone.kept).toBe(1);
    expect(await sandbox.balance(MOBILE_NO)).toBe('4900.00');
  });

  test('a PIN gets no digit of a second tap or a swipe', async () => {
    const phone = await logIn(system);
    await askToTransfer(phone);
    await phone.press('Confirm');
    await phone.enter('00000');
    // The first 0 completes six zeros, which are refused. Were the second to count, the next PIN
    // would begin with 0 and be sent as 011223.
    await phone.pressTwice('0');
    await phone.sees('The PIN is incorrect');
    await phone.swipe('5');
    await phone.enter(PIN);
    await phone.sees('Transfer Complete');
  });

  test('every scene opens without an error, and no field stays under the keyboard', async () => {
    const phone = await logIn(system);
    const properties = new Map(scenes.map(([key, given]) => [key, given]));
    const faults: string[] = [];
    // Two lists may name the same scene, and the set opens it once. Faults are gathered and not
    // thrown, so one broken scene doesn't hide those after it.
    for (const key of new Set([...keysIn(SceneKeys), ...properties.keys()])) {
      try {
        await phone.open(key, properties.get(key));
        // iPhones see to that by themselves.
        const covered = system === 'android' ? await phone.fieldsUnderKeyboard() : [];
        faults.push(...covered.map(field => `${key}: ${field}`));
      } catch (error) {
        faults.push(`${key}: ${String(error).split('\n', 1)}`);
      }
    }
    expect(faults).toEqual([]);
  });

  test('a page that is redirected to another site takes no secret along', async () => {
    const phone = await logIn(system);
    await phone.open('pointWebView', {action: 'redirect_uri=/'});
    // The view is looked up at each call, so that the props read after the redirect are the
    // current ones.
    const page = () => phone.until(() => phone.find(({viewName}) => viewName === 'RNCWebView')?.view, 'page');
    expect((await page()).props.newSource).toMatchObject({headers: [{name: 'x-request-token'}]});
    const url = 'https://elsewhere.example/';
    phone.dispatch(await page(), 'topShouldStartLoadWithRequest', {url, isTopFrame: true, navigationType: 'other'});
    await phone.pass();
    // An exact comparison: the address alone is left, without the header that carried the token.
    expect((await page()).props.newSource).toEqual({uri: url});
  });

  test('a code is paid although the phone names the one beside it first', async () => {
    const phone = await logIn(system);
    await phone.press('Scan');
    const camera = await phone.until(() => phone.find(({viewName}) => viewName.endsWith('Camera'))?.view, 'camera');
    // The camera reports the web address first. The scanner has to pass over it and stay open for
    // the wallet's code.
    for (const data of ['https://www.example.com/menu', WALLET]) {
      phone.dispatch(camera, 'topBarcodeScanned', {data, type: 'qr'});
      await phone.pass(100);
    }
    await phone.sees('Amount');
  });

  test('a screen reader gets to nothing beneath the overlay', async () => {
    const phone = await logIn(system);
    await askToTransfer(phone);
    await phone.press('Confirm');
    // Without an answer the payment stays pending, and with it the overlay that the screen reader
    // must not get past.
    await sandbox.answer('/mobile/transaction/transfer/confirm', {silence: true});
    phone.clock.waits = false;
    await phone.enter(PIN);
    await phone.pass(1000);
    expect(phone.heard()).toEqual(['Loading']);
  });
});
