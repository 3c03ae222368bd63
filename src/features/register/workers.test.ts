/*
 * Runs one worker at a time against a made-up reply and checks its outcome, what it sent and what
 * the store holds afterwards. Each test builds its own bench, puts into the store what the worker
 * will read, and then calls `run` with the worker, its action and the reply. Fields that a worker
 * has to open are wrapped with `sealed`, so the opening is tested as well. The locale is set anew
 * before each test.
 */
import {beforeEach, expect, test} from 'vitest';
import {setLocale} from '@/i18n/locale';
import {RegisterActions} from '@/state/register';
import {sealed, workerBench} from '@/workflow/runWorker.fake';
import {registerAddress} from './addressWorkers';
import {register, registerCreatePin, registerProfile, registerVerify, registerVerifyMobileRequest} from './workers';

const documents = {
  term_app: {title: 'A', urlTermApp: '/a', versionTermApp: '1'},
  term_user: {title: 'U', urlTermProfile: '/u', versionTermProfile: '2'},
  term_promptpay: {title: 'P', urlTermPromptpay: '/p', versionTermPromptpay: '3'},
  term_cashcard: {title: 'C', urlTermCashCard: '/c', versionTermCashCard: '4'},
  term_product_development: {title: 'D', urlTermProductDevelopment: '/d', groupName: 'G', groupType: 'TERM_CON'},
};
/**
 * A reply that `registerProfile` accepts once a sealed `user_id` is added. The tests spread it and
 * replace the part they are about.
 */
const accepted = {res_code: '0000', verify_token: 'V2', reference: 'R2', addressId: '7', term_con: documents};

beforeEach(() => setLocale('EN'));

test('a version that is too old is told with the way to a newer one', async () => {
  const {store, run} = workerBench();
  const reply = {res_code: '0004', res_desc: 'There is a newer one', force: true, force_url: 'https://store.example'};
  const {outcome} = await run(registerVerifyMobileRequest, RegisterActions.registerVerifyMobileRequest(), reply);
  expect(outcome).toEqual({kind: 'failed', message: 'There is a newer one', code: '0004'});
  // The outcome is a failure, yet the two fields are stored: this reply is handled by the entry in
  // `answers`, not by `store`.
  expect(store.getState().device).toMatchObject({force: true, force_url: 'https://store.example'});
});

test('somebody who is no member yet can choose an occupation as well', async () => {
  const {store, run} = workerBench();
  const verify = RegisterActions.registerVerifyRequest('123456');
  const occupation = [{occupationId: '1', occupationName: 'Baker'}];
  await run(registerVerify, verify, {res_code: '400', res_desc: 'No member', list_occupation: occupation});
  // This reply has no list, so the worker stores nothing for it and the occupations of the first
  // reply have to stay.
  await run(registerVerify, verify, {res_code: '400', res_desc: 'No member'});
  expect(store.getState().register.occupation).toEqual(occupation);
});

test('the server’s name for the customer and the documents are kept for the next steps', async () => {
  const {store, run} = workerBench();
  const reply = {...accepted, ...sealed({user_id: 'U1'})};
  const {outcome} = await run(registerProfile, RegisterActions.registerProfile(), reply);
  expect(outcome.kind).toBe('done');
  // The title 'A' fills both the title and the label, and `groupType` of the product document ends
  // up as `typeProductDevelopment`.
  expect(store.getState()).toMatchObject({
    register: {user_id: 'U1', addressId: '7', verify_token: 'V2', reference: 'R2'},
    termandcondition: {
      titleTermApp: 'A',
      labelTermApp: 'A',
      urlTermPromptpay: '/p',
      typeProductDevelopment: 'TERM_CON',
    },
  });
});

test('what no page of the sign-up shows may be missing', async () => {
  const {store, run} = workerBench();
  const {term_app, term_user, term_promptpay} = documents;
  // Leaves out the cash card and the product development documents, the two that `storeTermCon`
  // does not insist on.
  const reply = {...accepted, ...sealed({user_id: 'U1'}), term_con: {term_app, term_user, term_promptpay}};
  const profile = await run(registerProfile, RegisterActions.registerProfile(), reply);
  // There is no `citizen_id` here: the worker names it under `openIfAny`, so its absence must not
  // fail the reply.
  const wallet = {res_code: '0000', ...sealed({wallet_id: 'W1'})};
  const account = await run(registerCreatePin, RegisterActions.registerSetPin(), wallet);
  expect([profile.outcome.kind, account.outcome.kind]).toEqual(['done', 'done']);
  expect(store.getState().authen).toMatchObject({isActivated: true, wallet_id: 'W1'});
});

test.each([
  ['a name that cannot be opened', {...accepted, user_id: 'nonsense'}],
  ['a document missing', {...accepted, ...sealed({user_id: 'U1'}), term_con: {...documents, term_user: undefined}}],
])('a reply with %s is a failure, and nothing of it is kept', async (_, reply) => {
  const {store, run} = workerBench();
  // Puts earlier values in place, so that the test can tell an untouched store from one that was
  // overwritten with the reply's V2.
  store.dispatch(RegisterActions.registerStoreRegisterToken('U0', 'V1', 'R1'));
  const {outcome} = await run(registerProfile, RegisterActions.registerProfile(), reply);
  expect(outcome.kind).toBe('failed');
  expect(store.getState().register).toMatchObject({user_id: 'U0', verify_token: 'V1', addressId: ''});
  // In the first case the documents are complete, so an empty value here shows that nothing is
  // stored when the name cannot be opened.
  expect(store.getState().termandcondition.urlTermApp).toBe('');
});

test('a registration with a single request encrypts who the customer is, and nothing else', async () => {
  const {store, run} = workerBench();
  store.dispatch(RegisterActions.registerStorePin('112233'));
  const reply = {res_code: '0000', wallet_id: 'W1', ...sealed({user_id: 'U1'})};
  const {outcome, sent} = await run(register, RegisterActions.registerRequest(), reply);
  expect(outcome.kind).toBe('done');
  // An array has to match in length too, so this also shows that a single request went out.
  expect(sent).toMatchObject([{pin_code: '112233', citizen_id: expect.stringMatching(/^\.[0-9a-f]{32}$/)}]);
  expect(store.getState()).toMatchObject({register: {user_id: 'U1'}, authen: {wallet_id: 'W1'}});
});

test('a choice that was never made goes out as none, whatever the language of its prompt', async () => {
  const {store, run} = workerBench();
  // One prompt is in Thai and one in English while the locale is EN, so comparing with the current
  // translation would not be enough. 'D' is a real choice and must pass unchanged.
  const address = {workplaceDistrict: 'กรุณาเลือกเขต/อำเภอ', workplaceProvince: 'Please select province', district: 'D'};
  const choices = ['Please select objective', 'เงินเดือน', 'Please select other bank account'] as const;
  store.dispatch(RegisterActions.registerAddressStore(address, ...choices));
  const {sent} = await run(registerAddress, RegisterActions.registerAddress(), {res_code: '0000'});
  // Prompts in the text fields turn into a single space, but the bank code turns into null. The
  // income, a real choice in Thai, stays as it is.
  expect(sent).toMatchObject([
    {
      workplaceDistrict: ' ',
      workplaceProvince: ' ',
      district: 'D',
      objective: ' ',
      sourceOfIncome: 'เงินเดือน',
      bankCode: null,
    },
  ]);
});
