/*
 * Lists the ways of sending money as a table and hands it to testRoads. An entry fills in a form
 * or scans a code, and stops before anything is sent; beside that stand the two paths of the
 * service, the lines of the receipt and the balances after payment. The balances are worked out
 * from what the wallets start with, 5000.00 for MOBILE_NO and 1250.50 for MALEE, so a change of
 * those or of an amount has to be carried through.
 */
import type {Page} from '@playwright/test';
import {choosePicture, codePicture} from './codes';
import {expect} from './fixtures';
import {readState} from './hooks';
import {testRoads} from './roads';
import {button, MOBILE_NO, tab} from './steps';

const MALEE = '0898765432';
const AGENT = '0811111111';

/** Codes for a wallet of the service with 250 Baht, and for an identity number and a biller without an amount. */
const wallet = '00020101021229390016A000000677010111031599900000000001753037645406250.005802TH5909MALEE DEE6304DE04';
const identity = '00020101021129370016A0000006770101110213123456789012153037645802TH6304C3BF';
const biller = '00020101021129390016A000000677010111041512345678901234553037645802TH630489B9';

const field = (page: Page, name: string) => page.getByRole('textbox', {name, exact: true});

const openTab = async (page: Page, name: string) => {
  await button(page, 'Transfer').click();
  await tab(page, name).click();
};

/**
 * The last parameter names the button that opens the scanner, as the agent's top-up has one of its
 * own. The permission comes first, so that no question about the camera gets in the way.
 */
const scan = async (page: Page, code: string, from = 'Scan') => {
  await page.context().grantPermissions(['camera']);
  await button(page, from).click();
  // Whoever is quicker than the service pays one of its own wallets by PromptPay.
  await expect.poll(async () => JSON.parse(await readState(page)).authen.prefixes).toBe('999000');
  await choosePicture(page, await codePicture(code, 'QRCode'));
};

testRoads({
  'to a wallet': {
    // 5000.00 - 100.25 = 4899.75 and 1250.50 + 100.25 = 1350.75.
    enter: async page => {
      await openTab(page, 'Orvane');
      await field(page, 'Wallet number, Phone number').fill(MALEE);
      await field(page, 'Amount (THB)').fill('100.25');
    },
    inquiry: '/mobile/transaction/transfer/inquiry',
    confirm: '/mobile/transaction/transfer/confirm',
    receipt: {'Transfer to Wallet': 'MALEE DEE 999-00-0-00000001-7', Total: '100.25 Baht'},
    balances: {[MOBILE_NO]: '4899.75', [MALEE]: '1350.75'},
  },
  'to a PromptPay number': {
    // The mobile number belongs to a wallet here too, so the payee's balance rises as in a direct
    // transfer, though other paths are used.
    enter: async page => {
      await openTab(page, 'PromptPay');
      await field(page, 'Mobile Number').fill(MALEE);
      await field(page, 'Amount (THB)').fill('100.25');
    },
    inquiry: '/mobile/transaction/withdraw/promptpay/inquiry',
    confirm: '/mobile/transaction/withdraw/promptpay/confirm',
    receipt: {'Transfer to PromptPay': `MALEE DEE ${MALEE}`, Total: '100.25 Baht'},
    balances: {[MOBILE_NO]: '4899.75', [MALEE]: '1350.75'},
  },
  'to a bank account': {
    enter: async page => {
      await openTab(page, 'Bank Account');
      // The terms come up with the tab and are accepted here, which uncovers the form.
      await button(page, 'Confirm').click();
      await button(page, 'Please Select').click();
      await button(page, 'Lanna Bank').click();
      await field(page, 'Bank Account No').fill('1234567890');
      // With the fee of 10.00 this makes 1244.50, and 5000.00 - 1244.50 = 3755.50.
      await field(page, 'Amount (THB)').fill('1234.5');
      await field(page, 'Bank Account Name').fill('Malee Dee');
    },
    inquiry: '/mobile/transaction/withdraw/casa/inquiry',
    confirm: '/mobile/transaction/withdraw/casa/confirm',
    receipt: {
      'To Bank account': 'Malee Dee 123-456-7890',
      Amount: '1234.50 Baht',
      Fee: '10.00 Baht',
      Total: '1,244.50 Baht',
    },
    balances: {[MOBILE_NO]: '3755.50'},
  },
  'to a scanned wallet': {
    // Payee and amount come from the code, so the note is the one thing to fill in.
    enter: async page => {
      await scan(page, wallet);
      await field(page, 'Note').fill('Lunch');
    },
    inquiry: '/mobile/transaction/transfer/inquiry',
    confirm: '/mobile/transaction/transfer/confirm',
    receipt: {'Transfer to Wallet': 'MALEE DEE 999-00-0-00000001-7', Total: '250.00 Baht', Note: 'Lunch'},
    balances: {[MOBILE_NO]: '4750.00', [MALEE]: '1500.50'},
  },
  'to a scanned PromptPay number': {
    enter: async page => {
      await scan(page, identity);
      // The code has no amount. 99.5 is shown as 99.50, and 5000.00 - 99.50 = 4900.50.
      await field(page, 'Amount (THB)').fill('99.5');
    },
    inquiry: '/mobile/transaction/withdraw/promptpay/inquiry',
    confirm: '/mobile/transaction/withdraw/promptpay/confirm',
    receipt: {'Transfer to PromptPay': 'PROMPTPAY 0121 1234567890121', Total: '99.50 Baht'},
    balances: {[MOBILE_NO]: '4900.50'},
  },
  'to a scanned biller': {
    // A biller goes by the paths for bills, even though the receipt calls it PromptPay.
    enter: async page => {
      await scan(page, biller);
      await field(page, 'Amount (THB)').fill('1');
    },
    inquiry: '/mobile/transaction/withdraw/billpay/inquiry',
    confirm: '/mobile/transaction/withdraw/billpay/confirm',
    receipt: {'Transfer to PromptPay': 'TEST SHOP 123-45-6-78901234-5', Total: '1.00 Baht'},
    balances: {[MOBILE_NO]: '4999.00'},
  },
  "from an agent, as a customer's top-up": {
    payer: AGENT,
    // The code holds all that the form needs. With payer set, the agent pays instead of MOBILE_NO:
    // 50000.00 - 250.00 = 49750.00.
    enter: page => scan(page, wallet, 'Top-up'),
    inquiry: '/mobile/transaction/transfer/inquiry',
    confirm: '/mobile/transaction/transfer/confirm',
    receipt: {'Topup by': 'MALEE DEE 999-00-0-00000001-7', Total: '250.00 Baht'},
    balances: {[AGENT]: '49750.00', [MALEE]: '1500.50'},
  },
});
