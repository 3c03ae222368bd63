/*
 * Holds the service functions against the list in operations.txt, then checks single rules for
 * notes, currencies and path segments. A stubbed fetch records each request in `sent` and answers
 * with an empty record, so the services run through the real client. The tests read the latest
 * entry from there.
 */
import {readdirSync, readFileSync} from 'node:fs';
import {beforeEach, expect, test, vi} from 'vitest';
import {settings} from '@/platform/settings';
import {payToMerchantApi} from './services/payToMerchant';
import {termandconditionAPI} from './services/termandcondition';
import {topupApi} from './services/topup';
import {transferApi} from './services/transfer';

type Service = Record<string, (...args: unknown[]) => Promise<unknown>>;

const sent: {request: string; body: unknown}[] = [];

// The array is emptied in place, as the stub and the tests share it. A body can be read only once,
// so each call gets a new Response.
beforeEach(() => {
  sent.length = 0;
  vi.stubGlobal('fetch', async (address: string, {method, body}: RequestInit) => {
    sent.push({request: `${method} ${address.replace(settings.serverUrl, '')}`, body});
    return new Response('{}');
  });
});

const sentBody = () => JSON.parse(String(sent.at(-1)?.body));

test('every service function sends its operation and nothing else', async () => {
  const services: Record<string, Service> = {};
  for (const file of readdirSync(`${import.meta.dirname}/services`)) {
    Object.assign(services, await import(`./services/${file.replace('.ts', '')}.ts`));
  }
  // The first line of the list is no operation and is skipped.
  const lines = readFileSync(`${import.meta.dirname}/operations.txt`, 'utf8')
    .trim()
    .split('\n')
    .slice(1);

  for (const line of lines) {
    // A brace tells that the function takes one record instead of separate arguments. Without a
    // part after " | " the body has the same fields as the argument list.
    const [, service = '', operation = '', brace, list = '', request = '', body = list] =
      /^(\w+)\.(\w+)\((\{)?(.*?)\}?\) (\S+ \S+)(?: \| (.+))?$/.exec(line) ?? [];
    const names = list ? list.split(', ') : [];
    // Each argument's value is its own name, which shows where it ends up. The additional pin
    // would show in the body of a function that passes its whole record on.
    const record = {...Object.fromEntries(names.map(name => [name, name])), pin: 'a secret of the caller'};
    await services[service]?.[operation]?.(...(brace ? [record] : names));
    // "a, b=c" gives {"a":"a","b":"c"}: a field without "=" carries its own name.
    const fields = body.split(', ').map(field => field.split('='));
    const expected =
      body === '{}' ? body : JSON.stringify(Object.fromEntries(fields.map(([name, value = name]) => [name, value])));
    // Bodies are compared as text, so the order of the fields counts. The line is on both sides
    // only to show in a failure which operation it was.
    expect({line, ...sent.pop()}).toEqual({
      line,
      request,
      body: body && !request.startsWith('GET') ? expected : undefined,
    });
  }

  // Sorted lists are compared, not sets: a function without a line, a line without a function and
  // a line given twice all fail.
  const operations = Object.entries(services).flatMap(([name, service]) =>
    Object.keys(service).map(operation => `${name}.${operation}`),
  );
  expect(operations.sort()).toEqual(lines.map(line => line.slice(0, line.indexOf('('))).sort());
});

test('an empty note goes out as a blank and a missing currency as baht', async () => {
  const parties = {payer_wallet: 'payer', payee_wallet: 'payee', amount: '1.00', key: 'k'};
  const wallet = {...parties, note: '', currency_code: undefined, sub_type: '0201'};
  await transferApi.transferTest(wallet);
  expect(sentBody()).toMatchObject({note: ' ', currency_code: 'thb'});
  const promptPay = {...wallet, note: undefined, currency_code: '', payee_type: '', channel: '99', sender_type: 'S'};
  await transferApi.transferInfoPromptPay(promptPay);
  expect(sentBody()).toMatchObject({note: ' ', currency_code: 'thb'});
  await transferApi.transferInfoPromptPayBillPayment({...promptPay, ref1: '1', ref2: '2', terminal_id: 't'});
  expect(sentBody()).toMatchObject({note: ' ', currency_code: 'thb'});
  await transferApi.transfer('0812345678', '1.00', '');
  expect(sentBody()).toMatchObject({note: ' '});
  await payToMerchantApi.paymented(wallet);
  expect(sentBody()).toMatchObject({note: ' '});
  const prepared = {...parties, note: undefined, pin_code: '123456', transaction_id: 't', reference: 'r'};
  await payToMerchantApi.payToMerchantVerify(prepared);
  expect(sentBody()).toMatchObject({note: ' '});
  await topupApi.topup('1.00', '');
  expect(sentBody()).toMatchObject({description: ' '});
  // Here the empty note goes out empty, unlike in the calls above.
  await transferApi.transferBulkPaymenInfo({...wallet, wallet_id: 'w', bank_code: 'b', payee_name: 'name'});
  expect(sentBody()).toMatchObject({note: ''});
});

test('the name of a consent group stays one segment of the path', async () => {
  const update = (group: string | undefined) =>
    termandconditionAPI.updateTermandconOrDataconsent(group, '1', true, 'pin', 'key');
  // The percent sign is escaped as well, so "%2E" becomes "%252E" and can't be read as a dot.
  await update('A/B?c#d %2E');
  expect(sent.pop()?.request).toBe('PATCH /mobile/dataconsent/A%2FB%3Fc%23d%20%252E');
  // Dot segments would vanish when the address is resolved, and a lone surrogate has no UTF-8
  // form. Such names must fail before anything is fetched.
  for (const group of ['', '.', '..', undefined, '\ud800']) expect(await update(group)).toMatchObject({ok: false});
  expect(sent).toEqual([]);
});
