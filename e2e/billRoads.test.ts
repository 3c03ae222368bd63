/*
 * Describes three ways to pay a bill as data for `testRoads`. In each entry `enter` leads from the
 * home page to a filled form; beside it stand the button that submits, the paths of inquiry and
 * confirmation, the lines of the receipt and the balance that must remain of 5,000.00.
 */
import {choosePicture, codePicture} from './codes';
import {openScene} from './hooks';
import {testRoads} from './roads';
import {button, MOBILE_NO} from './steps';

/** A biller with one reference and no amount. */
const biller =
  '00020101021130530016A00000067701011201150999999999999010210MERCHANT-153037645802TH5909TEST SHOP63042EA3';

testRoads({
  'a bill of the bank': {
    // The amount is typed with one decimal and must come out with two: 5,000.00 less 1,250.50
    // leaves 3749.50.
    enter: async page => {
      await button(page, 'Payment/ Mobile Top-up').click();
      await button(page, 'Bravik bills').click();
      await page.getByLabel('Reference Number 1').fill('1234567890122');
      await page.getByLabel('Amount (THB)').fill('1250.5');
      await page.getByLabel('Note').fill('December');
    },
    submit: 'Confirm',
    inquiry: '/mobile/transaction/billpay/inquiry',
    confirm: '/mobile/transaction/billpay/confirm',
    receipt: {
      Payment: 'Bravik Bank 099-40-0-01654500-0',
      'Ref. No. 1': '1234567890122',
      'Ref. No. 2': '00',
      Fee: '0.00 Baht',
      Total: '1,250.50 Baht',
      Note: 'December',
    },
    balances: {[MOBILE_NO]: '3749.50'},
  },
  'a scanned PromptPay bill': {
    // The camera is allowed before "Scan" opens the scanner, though the code then comes from a
    // chosen picture. The code has no amount, so 99 is typed, and must be sent as '99.00'.
    enter: async page => {
      await page.context().grantPermissions(['camera']);
      await button(page, 'Scan').click();
      await choosePicture(page, await codePicture(biller, 'QRCode'));
      await page.getByLabel('Amount (THB)').fill('99');
    },
    submit: 'Payment',
    inquiry: '/mobile/transaction/withdraw/billpay/inquiry',
    sent: {amount: '99.00'},
    confirm: '/mobile/transaction/withdraw/billpay/confirm',
    receipt: {Merchant: 'TEST SHOP', 'Merchant ID': 'MERCHANT-1', 'Transaction ID': '-', Total: '99.00 Baht'},
    balances: {[MOBILE_NO]: '4901.00'},
  },
  'a typed PromptPay bill': {
    // Opens the form directly, without a code. The comma in the amount must not disturb its value:
    // 0.01 is left of the balance.
    enter: async page => {
      await openScene(page, 'billPaymentInfo');
      await page.getByLabel('Biller ID').fill('099999999999999');
      await page.getByLabel('Merchant ID').fill('HOUSE7');
      await page.getByLabel('Transaction ID').fill('202612');
      await page.getByLabel('Amount (THB)').fill('4,999.99');
    },
    submit: 'Payment',
    inquiry: '/mobile/transaction/withdraw/billpay/inquiry',
    confirm: '/mobile/transaction/withdraw/billpay/confirm',
    receipt: {Merchant: 'TEST SHOP', 'Merchant ID': 'HOUSE7', 'Transaction ID': '202612', Total: '4,999.99 Baht'},
    balances: {[MOBILE_NO]: '0.01'},
  },
});
