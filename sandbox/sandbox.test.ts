import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest';
import {secret} from './control';
import {Phone} from './phone';
import {type Sandbox, startSandbox} from './server';

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox();
});
beforeEach(() => sandbox.reset());
afterAll(() => sandbox.close());

const SOMCHAI = '0812345678';
const PIN = '112233';

const newPhone = async () => {
  const phone = new Phone(sandbox.url);
  await phone.exchange();
  return phone;
};
const loggedIn = async (phone_no: string) => {
  const phone = await newPhone();
  expect(await phone.logIn(phone_no, PIN)).toMatchObject({res_code: '0000'});
  return phone;
};

test('a login sends the PIN encrypted and opens the wallet number of the reply', async () => {
  const phone = await newPhone();
  expect(await phone.logIn(SOMCHAI, '999999')).toMatchObject({res_code: '1042'});
  const reply = await phone.logIn(SOMCHAI, PIN);
  expect(reply).toMatchObject({res_code: '0000', first_name: 'สมชาย', balance: '5000.00'});
  expect(phone.open(reply, 'wallet_id')).toBe('999000123456789');
  const [, logged] = await sandbox.requests('/mobile/authen/login');
  expect(logged?.secrets).toEqual({pin_code: PIN});
});

test('a PIN in clear is no login', async () => {
  const phone = await newPhone();
  expect(await phone.send('/mobile/authen/login', {phone_no: SOMCHAI, pin_code: PIN})).toMatchObject({
    res_code: '9999',
  });
});

test('the key counts that was exchanged before the client told its device', async () => {
  const phone = new Phone(sandbox.url);
  const {id} = phone;
  await phone.exchange();
  phone.id = '';
  await phone.exchange();
  phone.id = id;
  expect(phone.open(await phone.logIn(SOMCHAI, PIN), 'wallet_id')).toBe('999000123456789');
});

test('a login ends by logout, and by a login on another device that has proved itself', async () => {
  const first = await loggedIn(SOMCHAI);
  const second = await newPhone();
  const {res_code, verify_token, reference} = await second.send('/mobile/device/validate/otp', {phone_no: SOMCHAI});
  expect(res_code).toBe('0406');
  expect(await first.send('/mobile/user', {})).toMatchObject({res_code: '0000'});

  const verify = (otp: string) => second.send('/mobile/device/validate/otp/verify', {verify_token, reference, otp});
  expect(await verify('000000')).toMatchObject({res_code: '0208'});
  expect(await verify('123456')).toMatchObject({res_code: '0000'});
  expect(await second.logIn(SOMCHAI, PIN)).toMatchObject({res_code: '0000'});
  expect(await first.send('/mobile/user', {})).toMatchObject({res_code: '0240'});

  await second.send('/mobile/authen/logout');
  expect(await second.send('/mobile/user', {})).toMatchObject({res_code: '0301'});
});

test('answers can be scripted, encrypted fields included', async () => {
  const phone = await loggedIn(SOMCHAI);
  await sandbox.answer('/mobile/user', {res_code: '0000', res_desc: '', citizen_id: secret('123')});
  await sandbox.answer('/mobile/user', {status: 500, times: 1});
  await sandbox.answer('/api/v1/wallet/inquiry/balance', {fields: {balance: 'x'}, delay: 20});
  expect(await phone.send('/mobile/user')).toEqual({res_code: '0000', res_desc: 'Success'});
  expect(phone.open(await phone.send('/mobile/user'), 'citizen_id')).toBe('123');
  expect(await phone.send('/api/v1/wallet/inquiry/balance')).toMatchObject({balance: 'x', badge_count: '0'});
  await sandbox.clearAnswers();
  expect(await phone.send('/mobile/user')).toMatchObject({first_name: 'สมชาย'});
});
