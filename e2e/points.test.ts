/*
 * Checks the redemption of points for money, the history of points and the list of campaigns. The
 * redemption is a table entry for testRoads, which receives the way in, the server paths and the
 * expected outcome. The other tests replace the sandbox's answer for the points path before the
 * page loads or reloads it, so that each text on the page can be traced to known data.
 */
import {expect, test} from './fixtures';
import {openScene} from './hooks';
import {testRoads} from './roads';
import {button, logIn, MOBILE_NO, pullDown, tab} from './steps';

testRoads({
  'points for money back': {
    enter: async page => {
      await openScene(page, 'pointMain');
      // The wallet starts with 5000.00, so 50 baht for 500 points must leave the 5050.00 expected
      // below.
      await button(page, '50 Baht cash back').click();
    },
    submit: 'Confirm',
    agree: null,
    inquiry: '/mobile/transaction/redeem/point/inquiry',
    confirm: '/mobile/transaction/redeem/point/confirm',
    receipt: {'From Wallet': 'SOMCHAI JAIDEE 999-00-0-12345678-9', Amount: '500 (Point)'},
    balances: {[MOBILE_NO]: '5050.00'},
  },
});

test('the points page shows what the server tells, in words for each kind', async ({page, sandbox}) => {
  const path = '/mobile/point';
  // Points and reference are the same in each entry, so the rows differ by kind and time alone.
  const entry = (transactionSubTypeId: string, updateAt: string) => ({
    transactionSubTypeId,
    updateAt,
    point: 150,
    referenceNoPoint: 'P1',
  });
  await logIn(page);
  await sandbox.answer(path, {body: {res_code: '9999', res_desc: 'Closed'}, times: 1});
  await openScene(page, 'pointMain');
  await expect(page.getByText('Closed')).toBeVisible();
  // Lists that are null must show as empty lists instead of breaking the page.
  await sandbox.answer(path, {fields: {list_campaign: null, history_point: null}});
  await button(page, 'Try again').click();
  await expect(page.getByText('No List')).toBeVisible();

  // Times are shown seven hours later, so 17:30 on 5 January becomes 00:30 on 6 January. The last
  // code is one the page has no words for, and it falls back to Other.
  const history_point = [
    entry('0314', '2026-01-05T17:30:00'),
    entry('0123', '2026-01-05T10:00:00'),
    entry('0232', '2026-01-05T10:00:00'),
    entry('0105', '2026-01-05T10:00:00'),
  ];
  await sandbox.answer(path, {fields: {history_point}});
  await tab(page, 'History').last().click();
  await pullDown(page);
  await expect(page.getByRole('listitem')).toHaveText([
    '06 January 202600:30:00You have redeemed 150 pointsTransaction NO. P1',
    /You have earned point into Orvane 150 points/,
    /You have redeemed point out of Orvane 150 points/,
    /Other/,
  ]);
});

test('campaigns are listed by type until the list is loaded anew', async ({page, sandbox}) => {
  // The Cash campaign has type 1, which is not among the offered types, so it can be seen under
  // All and nowhere else.
  const type = (id: number, titleEN: string) => ({id, titleEN});
  const campaign = (typeId: number, titleEN: string) => ({campaignId: titleEN, typeId, titleEN, image: ''});
  await sandbox.answer('/mobile/point', {
    fields: {
      list_type: [type(0, 'All'), type(2, 'Coffee')],
      list_campaign: [campaign(1, 'Cash'), campaign(2, 'Latte')],
    },
  });
  await logIn(page);
  await openScene(page, 'pointMain');
  const rows = page.getByRole('listitem');
  // The button is named after the present choice, so each call must say what was chosen before.
  const choose = async (now: RegExp, name: string) => {
    await page.getByRole('button', {name: now}).click();
    await page.getByRole('radio', {name}).click();
  };
  await choose(/Please Select Type/, 'Coffee');
  await expect(rows).toHaveText(['Latte']);
  await choose(/Coffee/, 'All');
  await expect(rows).toHaveText(['Cash', 'Latte']);
  await choose(/All/, 'Coffee');
  await expect(rows).toHaveCount(1);
  // Pulls the list down by 220 pixels. The reload drops the chosen type, which brings the second
  // row back.
  await page.mouse.move(180, 300);
  await page.mouse.down();
  await page.mouse.move(180, 520, {steps: 5});
  await page.mouse.up();
  await expect(rows).toHaveCount(2);
});
