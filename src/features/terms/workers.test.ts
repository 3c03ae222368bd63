/*
 * Runs three of the terms workers on a bench that answers each with a prepared reply. The tests
 * look at a different end of the run each time: the arguments sent, the state left in the store,
 * or the outcome.
 */
import {expect, test} from 'vitest';
import {TermandconditionActions} from '@/state/termandcondition';
import {unsealed, workerBench} from '@/workflow/runWorker.fake';
import {
  getDetailTermandconAndDataconsent,
  updateTermandconAndDataconsent,
  updateVersionTermandCondition,
} from './workers';

test('a consent travels with its PIN encrypted', async () => {
  const {run} = workerBench();
  const update = TermandconditionActions.termAndConditionAndDataConsentUpdate('MARKETING', '1.0', false, '112233');
  const {sent} = await run(updateTermandconAndDataconsent, update, {res_code: '0000'});
  // The encrypted PIN and its key are the last two arguments, so the test opens the one with the
  // other and compares the plain digits.
  const [group, version, isAccepted, pin, key] = sent as [string, string, boolean, string, string];
  expect([group, version, isAccepted, unsealed(pin, key)]).toEqual(['MARKETING', '1.0', false, '112233']);
});

test('an agreement brings the documents up to date, and leaves open what must be answered', async () => {
  const {store, run} = workerBench();
  // The second flag is the one that shows up as forceTermProfile. The agreement below covers only
  // its fourth document, so this flag must still be true at the end.
  store.dispatch(TermandconditionActions.termAndConditionForceUpdate(false, true, false, false));
  const agree = TermandconditionActions.updateVersionTermAndCondition(false, false, false, true);
  const term_cashcard = {title: 'Card', versionTermCashCardUser: '2'};
  const term_con = {term_app: {title: 'App'}, term_user: {}, term_promptpay: {}, term_cashcard};
  await run(updateVersionTermandCondition, agree, {res_code: '0000', term_con});
  expect(store.getState().termandcondition).toMatchObject({
    labelTermApp: 'App',
    labelTermCashCard: 'Card',
    versionTermCashCardUser: '2',
    forceTermProfile: true,
  });
});

test('a success without the document that was asked for is a failure', async () => {
  const {run} = workerBench();
  const ask = TermandconditionActions.termAndConditionAndDataConsentGetDetail('PRIVATE_CONSUMER');
  // The code 0000 reports success, but data_consent_detail is absent, and the worker names that
  // field under needs.
  const {outcome} = await run(getDetailTermandconAndDataconsent, ask, {res_code: '0000'});
  expect(outcome.kind).toBe('failed');
});
