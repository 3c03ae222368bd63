import type {Locator, Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {openScene} from './hooks';
import {button, closeAlert, enterDigits, logIn, MOBILE_NO, PIN, pressBack} from './steps';

/**
 * One way to pay, from the home page to its receipt. Each feature hands its own to `testRoads`, in a test file of its
 * own; a road more is a row more:
 *
 *     testRoads({
 *       'a PEA bill': {
 *         enter: async page => {
 *           await button(page, 'Bill').click();
 *           ...
 *         },
 *         inquiry: '/mobile/transaction/billpay/pea/inquiry',
 *         confirm: '/mobile/transaction/billpay/pea/confirm',
 *         receipt: {'Pay Bill': 'PEA', Total: '1,200.00 Baht'},
 *         balances: {'0812345678': '3800.00'},
 *       },
 *     });
 */
interface Road {
  /** From the home page to the form, filled in: one press of `submit` asks the server. */
  enter: (page: Page) => Promise<void>;
  /** "Transfer" when missing. */
  submit?: string;
  /** The button that leads to the PIN, where a page with a summary takes the place of the sheet; none where `submit` does. */
  agree?: string | null;
  inquiry: string;
  /** What the inquiry sends, where the client writes it otherwise than the user. */
  sent?: Record<string, unknown>;
  confirm: string;
  /** The wallet's when missing. */
  pin?: string;
  /**
   * What the inquiry or the form told and the receipt shows, also when the payment's answer tells nothing: by caption,
   * with a blank between a name and the number under it.
   */
  receipt: Record<string, string>;
  /** What is left in the end, by mobile number. */
  balances: Record<string, string>;
  /** The mobile number of whoever pays; Somchai's when missing. */
  payer?: string;
}

const asOnHome = (balance: string) => `${Number(balance).toLocaleString('en-US', {minimumFractionDigits: 2})} THB`;

const SILENCE = 46_000;
const TOTAL = 'Total';
const GENERAL = 'System is not ready for this service. Please try again';

const under = (place: Page | Locator, caption: string) => place.getByText(caption, {exact: true}).first().locator('..');

/** What no form may take for an agreement, and what it says then. */
const refusedInquiries = [
  [{res_code: '9100', res_desc: 'Closed for today'}, 'Closed for today'],
  [{fields: {reference: null, reference_no: null}}, GENERAL],
] as const;

const withoutAddress = {body: {res_code: '0241', res_desc: 'We need your address'}, times: 1};

/** What is no payment, and what the page of the PIN says then. */
const refusedPayments = [
  [{res_code: '1042', res_desc: 'The PIN is incorrect'}, 'The PIN is incorrect'],
  [{raw: '{"res_code":"0000","amou'}, GENERAL],
] as const;

/** Tries every refusal on each road, and then pays. */
export const testRoads = (roads: Record<string, Road>) => {
  for (const [name, road] of Object.entries(roads)) {
    const {enter, submit = 'Transfer', agree, inquiry, sent = {}, confirm, pin = PIN, receipt, balances} = road;
    const {payer = MOBILE_NO} = road;
    /** Gives the sum on the sheet, where there is one. */
    const goOn = async (page: Page) => {
      await button(page, submit).click();
      const sheet = page.getByRole('dialog');
      const agreed = agree === undefined ? (await under(sheet, TOTAL).innerText()).split('\n').at(-1) : undefined;
      if (agree !== null) await (agree ? button(page, agree) : sheet.getByRole('button').last()).click();
      await expect(button(page, '1')).toBeVisible();
      return agreed;
    };

    test(`${name}: what is refused moves nothing, and one PIN pays once`, async ({page, sandbox}) => {
      const sheet = page.getByRole('dialog');
      const alert = page.getByRole('alertdialog');
      const payments = async () => (await sandbox.requests(confirm)).length;
      const enterPin = async () => {
        const before = await payments();
        await enterDigits(page, pin);
        await expect.poll(payments).toBe(before + 1);
      };
      const visitProfile = async () => {
        await alert.getByRole('button', {name: 'Accept'}).click();
        await expect(page.getByText('Citizen ID')).toBeVisible();
        await pressBack(page);
      };
      await logIn(page, {mobileNo: payer});
      const before = await sandbox.balance(payer);
      await enter(page);
      for (const [answer, message] of refusedInquiries) {
        await sandbox.answer(inquiry, 'res_code' in answer ? {body: answer, times: 1} : {...answer, times: 1});
        await button(page, submit).click();
        await closeAlert(page, message);
        await expect(sheet).toBeHidden();
      }
      await sandbox.answer(inquiry, withoutAddress);
      await button(page, submit).click();
      await visitProfile();
      await goOn(page);
      await sandbox.answer(confirm, withoutAddress);
      await enterPin();
      await visitProfile();
      for (const [answer, message] of refusedPayments) {
        await sandbox.answer(confirm, 'res_code' in answer ? {body: answer, times: 1} : {...answer, times: 1});
        await enterPin();
        await expect(page.getByRole('alert')).toHaveText(message);
      }
      await sandbox.answer(confirm, {silence: true, times: 1});
      await enterPin();
      await page.clock.fastForward(SILENCE);
      await expect(page.getByText('Please try again').last()).toBeVisible();
      for (const ok of await alert.getByRole('button').all()) await ok.click();
      expect([await payments(), await sandbox.balance(payer)]).toEqual([refusedPayments.length + 2, before]);

      await openScene(page, 'main', {type: 'reset'});
      await enter(page);
      const agreed = await goOn(page);
      expect((await sandbox.requests(inquiry)).at(-1)?.body).toMatchObject(sent);
      await sandbox.answer(confirm, {books: true, body: {res_code: '0000', res_desc: ''}});
      await enterPin();
      for (const [caption, value] of Object.entries(receipt))
        await expect(under(page, caption)).toHaveText(`${caption} ${value}`, {useInnerText: true});
      for (const [mobileNo, left] of Object.entries(balances)) expect(await sandbox.balance(mobileNo)).toBe(left);
      // The sheet, the receipt and the wallet speak of the same sum.
      const spent = Number(before) - Number(balances[payer]);
      const sum = `${spent.toLocaleString('en', {minimumFractionDigits: 2, maximumFractionDigits: 2})} Baht`;
      if (agreed) expect([agreed, receipt[TOTAL]]).toEqual([sum, sum]);
      // The answer has told no balance either.
      await button(page, 'Go to Main').click();
      await expect(page.getByText(asOnHome(await sandbox.balance(payer)))).toBeVisible();
    });

    test(`${name}: after a payment that nobody has confirmed, home shows what the server holds`, async ({
      page,
      sandbox,
    }) => {
      const onHome = async () => page.getByText(asOnHome(await sandbox.balance(payer)));
      let isAway = false;
      await page.route('**/service/**', async route => {
        if (route.request().url().endsWith(confirm)) {
          await route.fetch();
          isAway = true;
        }
        await (isAway ? route.abort() : route.continue());
      });
      await logIn(page, {mobileNo: payer});
      const before = await onHome();
      await expect(before).toBeVisible();
      await enter(page);
      await goOn(page);
      await enterDigits(page, pin);
      await expect(page.getByRole('alert').or(page.getByRole('alertdialog')).first()).toBeVisible();
      await openScene(page, 'main', {type: 'reset'});
      await expect(page.getByText('Loading…')).toBeVisible();
      await expect(before).toBeHidden();
      isAway = false;
      await page.clock.fastForward(5000);
      await expect(await onHome()).toBeVisible();
    });
  }
};
