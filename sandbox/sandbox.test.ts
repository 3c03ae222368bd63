/*
 * Tests the sandbox from outside, over HTTP, with `Phone` as the client and the control functions
 * of `Sandbox` to look behind the replies. One server runs for the whole suite and is reset before
 * each test, so the balances named here are opening balances plus what the test itself has moved.
 * Most payments go in two steps: an inquiry gives a `reference`, and a confirmation sends it back
 * with the encrypted PIN. Amounts travel as text in baht and are compared as whole satang where
 * they are added up.
 */
import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest';
import {secret} from './control';
import {operations} from './operations';
import {Phone} from './phone';
import {type Sandbox, startSandbox} from './server';

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox();
});
// Tests book payments, change PINs and script answers on the one shared server; without the reset
// their outcome would depend on the order they run in.
beforeEach(() => sandbox.reset());
afterAll(() => sandbox.close());

const SOMCHAI = '0812345678';
const MALEE = '0898765432';
const PIN = '112233';

const newPhone = async () => {
  const phone = new Phone(sandbox.url);
  await phone.exchange();
  return phone;
};
/**
 * The login is checked here, so a broken one shows up as such and not as a puzzling refusal later
 * in the test.
 */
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
  // The first entry is the attempt with the wrong PIN, so it is skipped. The log shows the PIN
  // decrypted, which proves that the server could read it.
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
  // The second exchange replaces the phone's secret and is filed under no device. The login then
  // gives the real id, so the server has to look among the keys without a device as well.
  phone.id = '';
  await phone.exchange();
  phone.id = id;
  expect(phone.open(await phone.logIn(SOMCHAI, PIN), 'wallet_id')).toBe('999000123456789');

  const stranger = new Phone(sandbox.url);
  stranger.id = '';
  await stranger.exchange();
  // The stranger's key is newer and also has no device, which makes it a candidate for this phone
  // too. The reply must still be encrypted for the key that the phone used.
  expect(phone.open(await phone.logIn(SOMCHAI, PIN), 'wallet_id')).toBe('999000123456789');
});

test('a login ends by logout, and by a login on another device that has proved itself', async () => {
  const first = await loggedIn(SOMCHAI);
  const second = await newPhone();
  const {res_code, verify_token, reference} = await second.send('/mobile/device/validate/otp', {phone_no: SOMCHAI});
  expect(res_code).toBe('0406');
  // Asking for a code does not end the first phone's session; only the login further down does.
  expect(await first.send('/mobile/user', {})).toMatchObject({res_code: '0000'});

  const verify = (otp: string) => second.send('/mobile/device/validate/otp/verify', {verify_token, reference, otp});
  // A wrong code does not use up the token and reference: the right code is accepted with the same
  // two afterwards.
  expect(await verify('000000')).toMatchObject({res_code: '0208'});
  expect(await verify('123456')).toMatchObject({res_code: '0000'});
  expect(await second.logIn(SOMCHAI, PIN)).toMatchObject({res_code: '0000'});
  expect(await first.send('/mobile/user', {})).toMatchObject({res_code: '0240'});

  await second.send('/mobile/authen/logout');
  // `send` keeps the old token when a reply brings none, so this request still carries the one
  // that the logout has ended.
  expect(await second.send('/mobile/user', {})).toMatchObject({res_code: '0301'});
});

test('answers can be scripted, encrypted fields included', async () => {
  const phone = await loggedIn(SOMCHAI);
  await sandbox.answer('/mobile/user', {res_code: '0000', res_desc: '', citizen_id: secret('123')});
  // The answer scripted last goes first. With `times: 1` it serves one call, after which the one
  // scripted before it takes over.
  await sandbox.answer('/mobile/user', {status: 500, times: 1});
  // `fields` changes single fields of the real reply, so `badge_count` still comes from the
  // service.
  await sandbox.answer('/api/v1/wallet/inquiry/balance', {fields: {balance: 'x'}, delay: 20});
  // `send` does not look at the HTTP status, so the 500 is seen only by its body, which has these
  // two fields and no user.
  expect(await phone.send('/mobile/user')).toEqual({res_code: '0000', res_desc: 'Success'});
  expect(phone.open(await phone.send('/mobile/user'), 'citizen_id')).toBe('123');
  expect(await phone.send('/api/v1/wallet/inquiry/balance')).toMatchObject({balance: 'x', badge_count: '0'});
  await sandbox.clearAnswers();
  expect(await phone.send('/mobile/user')).toMatchObject({first_name: 'สมชาย'});
});

const TRANSFER = '/mobile/transaction/transfer';

/** Asks for a transfer from Somchai. */
const inquire = (phone: Phone, payee_wallet: string, amount: string, payer_wallet = '999000123456789') =>
  phone.send(`${TRANSFER}/inquiry`, {
    ...phone.sealed({payer_wallet, payee_wallet}),
    amount,
    note: ' ',
    sub_type: '0205',
  });
/**
 * Each call seals the PIN anew, so two confirmations with the same PIN and reference differ in
 * their key and encrypted text.
 */
const confirm = (phone: Phone, reference: string, pin_code = PIN) =>
  phone.send(`${TRANSFER}/confirm`, {...phone.sealed({pin_code}), reference});

test('a transfer moves the money once', async () => {
  const phone = await loggedIn(SOMCHAI);
  const inquiry = await inquire(phone, MALEE, '100.10');
  expect(inquiry).toMatchObject({res_code: '0000', payee_name: 'MALEE DEE', amount: '100.10'});
  // A wrong PIN leaves the order open: the same reference is paid below.
  expect(await confirm(phone, inquiry.reference, '000000')).toMatchObject({res_code: '1042'});
  expect(await sandbox.balance(SOMCHAI)).toBe('5000.00');

  // The body is built once and sent twice, as a client does that repeats a request. The repetition
  // gets the first reply again, with the same approval code, while a newly sealed confirmation of
  // the paid order is refused with 1058.
  const body = {...phone.sealed({pin_code: PIN}), reference: inquiry.reference};
  const paid = await phone.send(`${TRANSFER}/confirm`, body);
  expect(paid).toMatchObject({res_code: '0000', balance: '4899.90'});
  expect(phone.open(paid, 'payee_wallet')).toBe('999000000000017');
  expect(await phone.send(`${TRANSFER}/confirm`, body)).toMatchObject({approval_code: paid.approval_code});
  expect(await confirm(phone, inquiry.reference)).toMatchObject({res_code: '1058'});
  // 5000.00 less 100.10, taken once in spite of three confirmations with the right PIN.
  expect(await sandbox.balance(SOMCHAI)).toBe('4899.90');
  expect(await sandbox.balance(MALEE)).toBe('1350.60');
});

test('two people in two tabs of a browser can pay each other', async () => {
  const [somchai, malee] = [await loggedIn(SOMCHAI), await newPhone()];
  // Both tabs now report one device. The new exchange files Malee's key under that id, and each
  // login ties its own token to its own key.
  malee.id = somchai.id;
  await malee.exchange();
  await malee.logIn(MALEE, PIN);
  expect(await inquire(somchai, MALEE, '1')).toMatchObject({res_code: '0000', payee_name: 'MALEE DEE'});
  expect(await inquire(malee, SOMCHAI, '1', '999000000000017')).toMatchObject({res_code: '0000'});
  // What is asked for without a secret is answered with some all the same.
  await sandbox.answer('/mobile/user', {res_code: '0000', res_desc: '', citizen_id: secret('123')});
  // These requests have no body and so no wrapped key to try. The token alone tells which of the
  // device's two keys the reply has to be encrypted for.
  for (const phone of [somchai, malee]) expect(phone.open(await phone.send('/mobile/user'), 'citizen_id')).toBe('123');
});

test('refusals, names and messages are told in the language that the client began with or has chosen since', async () => {
  const phone = await newPhone();
  // The page goes out as the referer, and its `locale` is the language that the client began with.
  phone.page = `${sandbox.url}/?locale=TH`;
  expect(await phone.logIn(SOMCHAI, '999999')).toMatchObject({res_desc: 'รหัสผ่านไม่ถูกต้อง'});
  await phone.logIn(SOMCHAI, PIN);
  expect(await inquire(phone, MALEE, '1')).toMatchObject({payer_name: 'สมชาย ใจดี', payee_name: 'มาลี ดี'});
  const newest = async () => (await phone.send('/mobile/user/notification')).list_notification[0].title;
  expect(await newest()).toBe('จ่ายค่าไฟได้ที่นี่');
  await phone.send('/mobile/user/change/language', {language: 'EN'});
  // The page still says `TH`, so the language chosen by the operation goes before that of the
  // address.
  expect(await newest()).toBe('Pay your electricity bill here');
  expect(await inquire(phone, MALEE, '1')).toMatchObject({payer_name: 'SOMCHAI JAIDEE'});
  expect(await inquire(phone, MALEE, '9999')).toMatchObject({res_desc: 'Your balance is not enough'});
});

const billpay = '/mobile/transaction/billpay';
const wallets = {payer_wallet: '999000123456789', payee_wallet: MALEE};
/**
 * Rounds because the product can miss the whole number: `4.35` times 100 is 434.99999999999994,
 * which cutting off would turn into 434.
 */
const toSatang = (amount: string) => Math.round(Number(amount) * 100);
const total = (entries: {total: string}[]) => entries.reduce((sum, entry) => sum + toSatang(entry.total), 0);
/**
 * The history is asked for by the day in Thailand, seven hours ahead of UTC. At 18:30 UTC on the
 * 1st the sum is 01:30 on the 2nd, and the 2nd is sent.
 */
const today = (phone: Phone, wallet_id = wallets.payer_wallet) =>
  phone.send('/mobile/transaction/history', {
    wallet_id,
    date_select_transaction: new Date(Date.now() + 7 * 3600000).toISOString().slice(0, 10),
  });

// Each row has a name, a path, the fields to encrypt, what the payer pays and what Malee receives,
// both in satang. A row without the last number expects her to receive nothing. The bank transfer
// costs 110.00 for the 100 asked for, and the electricity bill costs 853.25 whatever amount the
// request names.
test.each([
  ['a transfer', TRANSFER, wallets, 10000, 10000],
  ['money to a bank', '/mobile/transaction/withdraw/casa', {wallet_id: wallets.payer_wallet}, 11000],
  ['a payment to a shop', '/mobile/transaction/withdraw/billpay', wallets, 10000],
  ['a bill', `${billpay}/pea`, {customer_id: '020012345678'}, 85325],
  ['a top-up of a phone', `${billpay}/ais/topup`, {}, 10000],
])('%s stands in the history as on its slip', async (_, path, secrets, paid, received = 0) => {
  const phone = await loggedIn(SOMCHAI);
  const {reference} = await phone.send(`${path}/inquiry`, {...phone.sealed(secrets), amount: '100', sub_type: '0205'});
  const slip = await phone.send(`${path}/confirm`, {...phone.sealed({pin_code: PIN}), reference});
  // 500000 is the opening balance of 5000.00 in satang.
  expect([toSatang(slip.total), toSatang(slip.balance)]).toEqual([paid, 500000 - paid]);

  const {cashOutDetail, sumCashOut, balance} = await today(phone);
  // The newest entry comes first, so the payment just made is entry 0.
  expect(cashOutDetail[0]).toMatchObject({
    referenceNo: reference,
    total: slip.total,
    createAt: slip.transaction_datetime,
  });
  // The listed entries have to add up to the day's sum, whatever else the day holds, and the
  // history has to end on the balance that the slip shows.
  expect([total(cashOutDetail), balance]).toEqual([toSatang(sumCashOut), slip.balance]);

  // Malee may have other income on that day, so only entries with this reference count.
  const {cashInDetail} = await today(await loggedIn(MALEE), '999000000000017');
  expect(total(cashInDetail.filter((entry: {referenceNo: string}) => entry.referenceNo === reference))).toBe(received);
});

test('money that comes from outside stands there too', async () => {
  const phone = await loggedIn(SOMCHAI);
  const bankCard = {...phone.sealed({pin_atm: '123456'}), amount: '100'};
  const topUp = await phone.send('/mobile/transaction/topup/direct-debit', bankCard);
  const redeem = '/mobile/transaction/redeem/point';
  const {reference} = await phone.send(`${redeem}/inquiry`, phone.sealed({campaign_id: 'C1'}));
  await phone.send(`${redeem}/confirm`, {...phone.sealed({pin_code: PIN}), reference});
  const {cashInDetail, sumCashIn, balance} = await today(phone);
  // The redemption came last and so stands first. Together the two make 5000.00 + 100.00 + 50.00 =
  // 5150.00.
  expect(cashInDetail.slice(0, 2)).toMatchObject([
    {referenceNo: reference, total: '50.00'},
    {referenceNo: topUp.reference, total: '100.00', createAt: topUp.transaction_datetime},
  ]);
  expect([toSatang(sumCashIn), balance]).toEqual([total(cashInDetail), '5150.00']);
});

test('the lines of a statement make up its sums', async () => {
  const phone = await loggedIn(SOMCHAI);
  // `fetch` refuses a GET with a body, hence the `undefined`.
  const {sumStatement} = await phone.send('/mobile/transaction/summary', undefined, 'GET');
  // Without this check an empty statement would pass, as the loops below would compare nothing.
  expect(sumStatement).not.toEqual([]);
  for (const month of sumStatement)
    for (const side of ['cash_in', 'cash_out']) {
      const lines = ['promptpay', 'wallet', 'adjust'].map(channel => toSatang(month[`${channel}_${side}`]));
      expect(lines.reduce((sum, line) => sum + line)).toBe(toSatang(month[`sum_${side}`]));
    }
});

// 5000.01 is one satang more than the balance. `1e3` would be read as 1000 by `Number`, an amount
// that Somchai could pay, so it has to be refused for its form. His own wallet is named by his
// mobile number here, which must be recognised as his.
test.each([
  ['more than the balance', MALEE, '5000.01', '9101'],
  ['nothing', MALEE, '0', '9100'],
  ['an amount that is no number', MALEE, '1e3', '9100'],
  ['to an unknown wallet', '999000999999999', '1', '0401'],
  ['to the own wallet', SOMCHAI, '1', '9100'],
])('a transfer of %s is refused', async (_, payee, amount, res_code) => {
  expect(await inquire(await loggedIn(SOMCHAI), payee, amount)).toMatchObject({res_code});
});

test('nobody confirms the transfer of another, or in the name of another', async () => {
  const somchai = await loggedIn(SOMCHAI);
  const malee = await loggedIn(MALEE);
  const {reference} = await inquire(somchai, MALEE, '1');
  // The PIN is right for Malee, so what is refused is the reference that belongs to Somchai's
  // order.
  expect(await confirm(malee, reference)).toMatchObject({res_code: '9100'});
  // `inquire` names Somchai's wallet as the payer unless told otherwise, while the token here is
  // Malee's.
  expect(await inquire(malee, '0866666666', '1')).toMatchObject({res_code: '9100'});
});

test('a payment can be booked while its answer is lost', async () => {
  const phone = await loggedIn(SOMCHAI);
  const {reference} = await inquire(phone, MALEE, '1');
  await sandbox.answer(`${TRANSFER}/confirm`, {silence: true, books: true});
  // Not awaited, because no answer comes and the test would hang.
  const answer = confirm(phone, reference);
  // The booking happens at a moment the client cannot see, so the balance is polled until it has
  // changed.
  await expect.poll(() => sandbox.balance(SOMCHAI)).toBe('4999.00');
  expect(await Promise.race([answer, new Promise(resolve => setTimeout(resolve, 50, 'nothing'))])).toBe('nothing');
  // The request fails when its connection is cut at the end. Without a handler that rejection
  // would count as an unhandled error and fail the run.
  answer.catch(() => {});
});

test('whoever signs up has a wallet', async () => {
  const phone = await newPhone();
  const phone_no = '0891230000';
  // The steps build on one another: this reply gives the `user_id`, `verify_token` and `reference`
  // that the later ones send back.
  const started = await phone.send('/api/v1/wallet/register/verify_mobile', {phone_no});
  const {user_id, verify_token, reference} = started;
  await phone.send('/api/v1/wallet/register/verify_otp', {phone_no, verify_token, reference, otp: '123456'});
  const told = {first_name: 'ใหม่', last_name: 'มาก', first_nameEN: 'MAI', last_nameEN: 'MAK', user_id};
  const profile = await phone.send('/api/v1/wallet/register/profile/new', {
    ...phone.sealed({citizen_id: '1'}),
    ...told,
  });
  expect(phone.open(profile, 'user_id')).toBe(user_id);
  const body = {...phone.sealed({pin_code: '258014'}), user_id, verify_token};
  expect(await phone.send('/api/v1/wallet/register/create_pin/new', body)).toMatchObject({first_name: 'ใหม่'});
  // The new user is answered before the first `logIn`, and the wallet starts empty.
  expect(await phone.send('/mobile/user')).toMatchObject({res_code: '0000', balance: '0.00'});
  expect(await phone.logIn(phone_no, '258014')).toMatchObject({res_code: '0000'});
});

test('a forgotten PIN is replaced after its one-time code', async () => {
  const phone = await newPhone();
  const phone_no = '0855555555';
  const {res_code, ...code} = await phone.send('/mobile/device/validate/otp', {phone_no});
  expect(res_code).toBe('X30');
  // A function, because the same change is tried twice: it is refused before the code is verified
  // and accepted after.
  const setPin = () =>
    phone.send('/api/v1/wallet/forgot/change_pin/new', {...code, ...phone.sealed({new_pin: '258014'})});
  expect(await setPin()).toMatchObject({res_code: '0208'});
  await phone.send('/api/v1/wallet/verify_otp/forgot_pin', {...code, otp: '123456'});
  expect(await setPin()).toMatchObject({res_code: '0000'});
  expect(await phone.logIn(phone_no, '258014')).toMatchObject({res_code: '0000'});
});

test('every operation answers, whatever is missing in the request', async () => {
  const phone = await loggedIn(SOMCHAI);
  for (const name of Object.keys(operations)) {
    // The names are a method and a path with a space between them; `x` fills the place of a
    // wildcard.
    const [method, path = ''] = name.replace('*', 'x').split(' ');
    const response = await fetch(`${sandbox.url}/service${path}`, {
      method,
      headers: {'x-mobile-unique-id': phone.id, 'x-access-token': phone.token},
    });
    // The name is compared along with the status so that a failure tells which operation it was.
    expect([name, response.status]).toEqual([name, 200]);
    // A logout ends the session, so the operations after it would otherwise be asked without a
    // login. The next round reads the new token from the phone.
    if (path.endsWith('/logout')) await phone.logIn(SOMCHAI, PIN);
  }
});

test('a page of the service shows whose it is in their language, and a shop gets the name that was typed there', async () => {
  const phone = await loggedIn(MALEE);
  phone.page = `${sandbox.url}/?locale=TH`;
  const {url} = await phone.send('/mobile-point-service/api/point/register/merchant/url', undefined, 'GET');
  // Whatever the address, the token is the one from the merchant link, so the callback page is
  // opened as the same shop.
  const read = async (address: string) => {
    const token = new URL(url).searchParams.get('request_token') ?? '';
    return (await fetch(address, {headers: {'x-request-token': token}})).text();
  };
  expect(await read(url)).toContain('value="ร้านมาลี"');

  const callback_url = `${sandbox.url}/service/portal/registered?shop=%3Cb%3EA%26B`;
  await phone.send('/mobile-point-service/api/point/pin/request', {transaction_id: 'T1', callback_url});
  const verified = {transaction_id: 'T1', ...phone.sealed({pin_code: PIN})};
  expect(await phone.send('/mobile-point-service/api/point/pin/verify', verified)).toMatchObject({callback_url});
  // The name in the address decodes to `<b>A&B`. The page must show it escaped, while the service
  // keeps it as typed. Opening the page is what registers the shop, so this has to come before the
  // question for the merchant.
  expect(await read(callback_url)).not.toContain('<b>A');
  expect(phone.open(await phone.send('/mobile/transaction/merchant'), 'merchant_name_th')).toBe('<b>A&B');
});

test('files are served from the folder of the build alone', async () => {
  const site = await startSandbox({webRoot: 'sandbox'});
  // The slash is encoded because `fetch` would resolve a plain `/../` itself, and the server would
  // never see the step out of the folder.
  const statuses = ['/README.md', '/..%2Fpackage.json', '/'].map(async path => (await fetch(site.url + path)).status);
  expect(await Promise.all(statuses)).toEqual([200, 404, 404]);
  await site.close();
});

test('what shrinks is sent compressed, to whoever unpacks it', async () => {
  const site = await startSandbox({webRoot: 'public'});
  const ask = async (encoding: string) => {
    const response = await fetch(site.url, {headers: {'Accept-Encoding': encoding}});
    // `fetch` unpacks the body but leaves the header, so the text is readable either way and the
    // header tells whether it came compressed.
    return [response.headers.get('content-encoding'), (await response.text()).includes('<title>Velune')];
  };
  expect(await ask('gzip')).toEqual(['gzip', true]);
  expect(await ask('identity')).toEqual([null, true]);
  await site.close();
});

test('no web page steers the sandbox', async () => {
  // Browsers add an `Origin` to a POST from another site; the calls that the tests make through
  // `sandbox` carry none.
  const headers = {Origin: 'https://evil.example'};
  expect(await fetch(`${sandbox.url}/sandbox/reset`, {method: 'POST', headers})).toMatchObject({status: 403});
});

test('a frame gets pages of this host alone, and nobody gets them by a link', async () => {
  const ask = async (address: string, destination: string, name = 'localhost') => {
    const query = new URLSearchParams({url: address, script: 'steal()'});
    // The same server under another host name is another origin to a browser. By default the frame
    // is asked for on `localhost`, apart from the client's 127.0.0.1.
    const host = sandbox.url.replace('127.0.0.1', name);
    const {status} = await fetch(`${host}/frame?${query}`, {headers: {'Sec-Fetch-Dest': destination}});
    return status;
  };
  const page = `${sandbox.url}/service/portal/points`;
  expect(await ask(page, 'iframe')).toBe(200);
  // `document` is what a browser sends when the address is opened as a page of its own.
  expect(await ask(page, 'document')).toBe(403);
  // Its script would run as the client's own.
  expect(await ask(page, 'iframe', '127.0.0.1')).toBe(403);
  expect(await ask('https://evil.example/', 'iframe')).toBe(403);
  expect(await ask('file:///etc/passwd', 'iframe')).toBe(403);
});
