/*
 * Runs the profile workers against a store with prepared replies and compares what was sent and
 * what the state holds afterwards. Each test takes a fresh bench from `start`, hands `run` a
 * worker, an action and a reply, then reads the store. The replies are deliberately uneven, with
 * gaps, an unreadable number or a change that happens under way, to pin down which parts of the
 * state may move.
 */
import {beforeEach, expect, test} from 'vitest';
import type {ApiResponse} from '@/api/client';
import {setLocale} from '@/i18n/locale';
import {AuthenActions} from '@/state/authen';
import {pick} from '@/state/pick';
import {ProfileActions} from '@/state/profile';
import {reply, sealed, workerBench} from '@/workflow/runWorker.fake';
import {balance, profile, profileEditAddress} from './profileWorkers';

/**
 * All four documents are present here; the second test takes one away to make the whole reply
 * fail.
 */
const documents = {
  term_app: {title: 'App', label: 'The application', urlTermApp: '/app', versionTermApp: '2', forceTermApp: true},
  term_user: {title: 'User', versionTermProfileUser: '1'},
  term_promptpay: {title: 'PromptPay'},
  term_cashcard: {title: 'Card'},
};
/**
 * Holds the uneven values that the first test expects to be evened out: the empty `point` becomes
 * '0', the null in `banner` is dropped, and the absent `isMerchant` is held as false.
 */
const account = {
  res_code: '0000',
  ...sealed({citizen_id: '1101700203450'}),
  first_name: 'สมชาย',
  last_name: 'ใจดี',
  balance: '750.25',
  point: '',
  account: [{id: 1}],
  banner: [null, {bannerId: '1'}],
  isAgent: true,
  province: 'กรุงเทพมหานคร',
  term_con: documents,
};

/**
 * The wallet id set here is the one expected in `sent`, and 500.00 is the balance from which the
 * doubt test starts.
 */
const start = () => {
  const bench = workerBench();
  bench.store.dispatch(AuthenActions.authenStoreWalletId('999000123456789'));
  bench.store.dispatch(ProfileActions.profileSetBalance('500.00'));
  return bench;
};

// The failure test compares an English message, so the language must not depend on what ran
// before.
beforeEach(() => setLocale('EN'));

test('a refreshed profile brings the account, the address, the terms and whose device it is up to date', async () => {
  const {store, run} = start();
  expect(await run(profile, ProfileActions.profileRequest(), account)).toEqual({
    outcome: {kind: 'done'},
    sent: ['999000123456789'],
  });
  const state = store.getState();
  expect(state.profile).toMatchObject({
    citizen_id: '1101700203450',
    balance: '750.25',
    point: '0',
    accounts: [{id: 1}],
    banner: [{bannerId: '1'}],
    isAgent: true,
    isMerchant: false,
    address: {province: 'กรุงเทพมหานคร'},
    success: true,
  });
  expect(state.termandcondition).toMatchObject({
    titleTermApp: 'App',
    labelTermApp: 'The application',
    versionTermApp: '2',
    versionTermProfileUser: '1',
    forceTermApp: true,
    titleTermCashCard: 'Card',
  });
  expect(state.authen.fullName).toBe('สมชาย ใจดี');
});

test('a profile without a document changes nothing', async () => {
  const {store, run} = start();
  // Taken after `start`, so the comparison covers the wallet id and balance that were already
  // held.
  const before = store.getState();
  const reply = {...account, term_con: {...documents, term_promptpay: undefined}};
  expect((await run(profile, ProfileActions.profileRequest(), reply)).outcome.kind).toBe('failed');
  const {profile: after, termandcondition, progress} = store.getState();
  const error_message = 'System is not ready for this service. Please try again';
  // The message is the one difference allowed in the profile. `toEqual` treats an undefined
  // `error_code` like an absent one.
  expect(after).toEqual({...before.profile, error_message, error_code: undefined});
  expect(termandcondition).toEqual(before.termandcondition);
  expect(progress.fetching).toBe(false);
});

test('an identity number that cannot be opened leaves the one that is held, and the rest counts', async () => {
  const {store, run} = start();
  await run(profile, ProfileActions.profileRequest(), account);
  // The worker lays the reply over the held `citizen_id`, so a number that could not be opened
  // leaves 1101700203450 in place while the balance still moves from 750.25 to 1.00.
  await run(profile, ProfileActions.profileRequest(), {...account, citizen_id: 'nonsense', balance: '1.00'});
  expect(store.getState().profile).toMatchObject({citizen_id: '1101700203450', balance: '1.00'});
});

test('the postal code travels under another name than it is held', async () => {
  const {store, run} = start();
  const address = {addressDetail: '1', street: 'S', subdistrict: 'T', district: 'D', alley: 'A', province: 'P'};
  const action = ProfileActions.profileEditAddressRequest({...address, postal_code: '10110'});
  // The server answers with another postal code than was sent, 10120 for 10110, to show that its
  // word wins. `updated_at` is no part of an address and must not reach the state.
  const told = {res_code: '0000', ...address, postalCode: '10120', updated_at: '2026-01-05'};
  const {sent} = await run(profileEditAddress, action, told);
  expect(sent).toMatchObject([{...address, postalCode: '10110'}]);
  expect(store.getState().profile.address).toEqual({...address, postal_code: '10120'});
  // What it does not repeat was accepted all the same.
  await run(profileEditAddress, action, {res_code: '0000', street: 'Road'});
  // Only the street was repeated, so the other parts come from the action, and the postal code
  // goes back from 10120 to the 10110 that was sent.
  expect(store.getState().profile.address).toEqual({...address, street: 'Road', postal_code: '10110'});
});

test('the balance is in doubt until a question that was asked since then is answered', async () => {
  const {store, run} = start();
  const ask = (answer: object | (() => Promise<ApiResponse>)) => run(balance, ProfileActions.balanceRequest(), answer);
  const held = () => pick(store.getState().profile, 'balance', 'doubts', 'badge');
  store.dispatch(ProfileActions.profileUpdateBadge('2'));
  store.dispatch(ProfileActions.profileDoubtBalance());
  await ask(async () => {
    // This runs while the question is under way: the worker noted one doubt when it asked and
    // finds two when the answer comes. The balance is therefore passed over, while the badge still
    // moves from 2 to 3.
    store.dispatch(ProfileActions.profileDoubtBalance());
    return reply({res_code: '0000', balance: '500.00', badge_count: '3'});
  });
  expect(held()).toEqual({balance: '500.00', doubts: 2, badge: '3'});
  // An amount that is no number settles nothing: both doubts stay, and so does the balance.
  await ask({res_code: '0000', balance: 'soon'});
  expect(held()).toEqual({balance: '500.00', doubts: 2, badge: '3'});
  // Nothing has changed since this question was asked, so its answer counts and clears both doubts
  // at once.
  await ask({res_code: '0000', balance: '400.00'});
  expect(held()).toEqual({balance: '400.00', doubts: 0, badge: '3'});
});
