/*
 * Tests payment codes in both directions: finished texts are read into payee and amount, and
 * payloads are written as codes and mostly read back. Codes made up here get their checksum from a
 * separate reckoning, so that a mistake in the module's own one would show instead of cancelling
 * out. Fixed examples pin the exact format, while random input from fast-check looks for texts
 * that make the reader throw and for payments that change on the way through.
 */
import fc from 'fast-check';
import {describe, expect, it} from 'vitest';
import {BAHT, decode, encode, type ThaiQrPayload} from './qrCode';
import {readPayment, ValidateDataQrcode} from './qrPayment';

/**
 * The texts that a code may lack. Payee and bill are not among them, because readPayment leaves
 * those keys out instead of filling them with blanks.
 */
const nothing = {merchantName: '', amount: '', terminalId: ''};
/**
 * A transfer of 100.50 to the phone 0812345678. Its last eight characters are the checksum object,
 * 6304 and four digits, which is what slice(0, -8) takes off below before a body is sealed anew.
 */
const mobile100 = '00020101021229370016A0000006770101110113006681234567853037645406100.505802TH6304FFE3';

/** The content with its checksum, reckoned apart from the code under test. */
const sealed = (content: string, letters: 'utf8' | 'latin1' = 'utf8') => {
  let crc = 0xffff;
  // The tag and length of the checksum object are counted too, only its four digits are not. For
  // Thai letters latin1 keeps the low byte of the letter's number, the same byte that asLetters
  // yields.
  for (const byte of Buffer.from(`${content}6304`, letters)) {
    for (let bit = 7; bit >= 0; bit -= 1) {
      // Each bit, highest first, is held against the top bit of the register. The module mixes in
      // a whole byte before shifting instead; both ways end in the same checksum.
      const isOdd = ((crc >> 15) ^ (byte >> bit)) & 1;
      crc = ((crc << 1) & 0xffff) ^ (isOdd ? 0x1021 : 0);
    }
  }
  // decode wants exactly four digits, so a small checksum such as 2C6 has to become 02C6.
  return `${content}6304${crc.toString(16).toUpperCase().padStart(4, '0')}`;
};

describe('reading', () => {
  // In the first code, object 29 is 37 characters long: 4 + 16 for the identifier of the scheme
  // and 4 + 13 for the payee 0066812345678, which is read as 0812345678.
  it.each([
    [
      '00020101021129370016A0000006770101110113006681234567853037645802TH6304823E',
      {...nothing, payee: {type: 'MSISDN', id: '0812345678'}},
    ],
    [mobile100, {...nothing, payee: {type: 'MSISDN', id: '0812345678'}, amount: '100.50'}],
    [
      '00020101021129370016A0000006770101110213123456789012153037645802TH6304C3BF',
      {...nothing, payee: {type: 'NATID', id: '1234567890121'}},
    ],
    [
      '00020101021229390016A000000677010111031599900000000001753037645406250.005802TH5909MALEE DEE6304DE04',
      {...nothing, payee: {type: 'EWALLETID', id: '999000000000017'}, amount: '250.00', merchantName: 'MALEE DEE'},
    ],
    [
      '00020101021129390016A000000677010111041512345678901234553037645802TH630489B9',
      {...nothing, payee: {type: 'BILLERID', id: '123456789012345'}},
    ],
    [
      '00020101021230660016A00000067701011201150994000123456780211SHOP00000010308T00000015303764540575.005802TH5909TEST SHOP62120708T00000016304E566',
      {
        bill: {billerId: '099400012345678', ref1: 'SHOP0000001', ref2: 'T0000001'},
        merchantName: 'TEST SHOP',
        amount: '75.00',
        terminalId: 'T0000001',
      },
    ],
    [
      '00020101021130530016A00000067701011201150999999999999010210MERCHANT0153037645802TH5909TEST SHOP63042C6B',
      {...nothing, bill: {billerId: '099999999999901', ref1: 'MERCHANT01', ref2: ''}, merchantName: 'TEST SHOP'},
    ],
  ])('knows payee and amount of %s', (code, payment) => {
    expect(readPayment(code)).toEqual(payment);
  });

  it('describes the objects, those inside templates too', () => {
    // The object 0100 has length zero and must be read as an empty text, not refused. With the 20
    // characters before it, it fills the 24 of template 30.
    const code = sealed('00020130240016A0000006770101120100530376462080704T001');
    const entries = decode(code);
    // The comparison narrows the result to a list, and spreading it drops the extra status
    // property. A refused code leaves false here, which fails the match.
    expect(entries.status === 1 && [...entries]).toMatchObject([
      {tag: '00', tagDesc: 'Payload Format Indicator', value: '01'},
      {
        tag: '30',
        tagDesc: 'Merchant Account Information',
        value: [{tagDesc: 'Globally Unique Identifier'}, {tag: '01', tagDesc: 'Merchant Account Information'}],
      },
      {tagDesc: 'Transaction Currency'},
      {tagDesc: 'Additional Data Field Template', value: [{tagDesc: 'Terminal ID', value: 'T001'}]},
      {tagDesc: 'CRC'},
    ]);
  });

  // The name's length, 05, counts letters, though the five take fifteen bytes in UTF-8. The
  // checksum may be reckoned over either form, and decode tries both.
  it.each([
    ['bytes', 'utf8'],
    ['letters', 'latin1'],
  ] as const)('knows a Thai name in a code whose checksum counts %s', (_, letters) => {
    const code = sealed('00020101021129370016A0000006770101110113006681234567853037645905สมชาย', letters);
    expect(readPayment(code)?.merchantName).toBe('สมชาย');
  });

  it('refuses a code that was altered or cut anywhere', () => {
    // The body must be readable when sealed whole; otherwise the refusals below would prove
    // nothing about the damage.
    expect(decode(sealed(mobile100.slice(0, -8))).status).toBe(1);
    for (let index = 0; index < mobile100.length; index += 1) {
      // Puts in a digit that surely differs from the one in place. A CRC-16 notices any change
      // confined to one byte, so no position can slip through.
      const other = mobile100[index] === '1' ? '2' : '1';
      expect(decode(mobile100.slice(0, index) + other + mobile100.slice(index + 1))).toEqual({status: 0});
      expect(decode(mobile100.slice(0, index))).toEqual({status: 0});
    }
  });

  // These bodies are sealed with a right checksum, so it is their content that is refused: the
  // currency 840, a name said to have 99 characters, and a template whose content does not start
  // with four digits.
  it.each([
    ['another currency', mobile100.slice(0, -8).replace('5303764', '5303840')],
    ['a length beyond the end', '00020153037645999'],
    ['a template that is none', '0002012903abc5303764'],
  ])('refuses %s', (_, body) => {
    expect(decode(sealed(body)).status).toBe(0);
  });

  // Object 29 holds the payee alone, so its length is the payee's plus 4: 17 for thirteen digits.
  // Lengths are not padded here, hence the payee needs at least ten characters.
  const transferTo = (tag: string, payee: string, amount = '') =>
    readPayment(sealed(`00020129${payee.length + 4}${tag}${payee.length}${payee}5303764${amount}`));

  // A phone must come as 0066 and nine digits, so the local form fails. Thai and full-width digits
  // fail because \d matches only 0 to 9.
  it.each([
    ['01', '0812345678'],
    ['02', '๑๒๓๔๕๖๗๘๙๐๑๒๑'],
    ['03', '９９９００００００００００１７'],
  ])('refuses the payee %s %s', (tag, payee) => {
    expect(transferTo(tag, payee)).toBeUndefined();
  });

  // An unusable amount does not spoil the code: the payee is still read and the amount stays
  // empty. In the last row object 54 occurs twice, as 12.0 and 9.00, and the first one counts.
  it.each([
    ['540510.5๐', ''],
    ['54051.005', ''],
    ['5403NaN', ''],
    ['54041,00', ''],
    ['540412.054049.00', '12.0'],
  ])('takes from %s the amount "%s"', (amount, read) => {
    expect(transferTo('02', '1234567890121', amount)?.amount).toBe(read);
  });

  it('takes any text without a fault', () => {
    // Plain random text hardly ever has the right start and checksum, so two of the three sources
    // are sealed to get past that test. The last one is built from tags and lengths, to reach
    // nested templates.
    const scanned = fc.oneof(
      fc.string({unit: 'binary'}),
      fc.string({unit: 'binary'}).map(text => sealed(`000201${text}`)),
      fc
        .string({unit: fc.constantFrom('0', '1', '2', '9', '29', '30', '62', '04'), maxLength: 60})
        .map(text => sealed(`000201${text}`)),
    );
    fc.assert(
      fc.property(scanned, text => {
        // Nothing is expected of the result: a throw is what fails the property.
        readPayment(text);
      }),
    );
  });
});

describe('writing', () => {
  const merchant = {merchant_name: ' SomchaiJaidee ', merchant_city: 'Bangkok'};
  const ownCode = (identifier: string, amount: string | number) => {
    const payload = ValidateDataQrcode(identifier, amount, merchant);
    return payload && encode(payload).data;
  };

  // Dashes and commas are dropped before writing, so "1,234.5" becomes 54071234.50, seven
  // characters. An empty amount and a zero give the same code, one without object 54.
  it.each([
    ['123-45-6-78901234-5', '', '53037645802TH5913SomchaiJaidee6007Bangkok6304A1A0'],
    ['123456789012345', '0', '53037645802TH5913SomchaiJaidee6007Bangkok6304A1A0'],
    ['123456789012345', '150', '53037645406150.005802TH5913SomchaiJaidee6007Bangkok6304CFC2'],
    ['123456789012345', '1,234.5', '530376454071234.505802TH5913SomchaiJaidee6007Bangkok6304B38F'],
  ])('writes the own code of %s for "%s"', (identifier, amount, end) => {
    const start = '00020101021129390016A000000677010111031512345678901234552045651';
    expect(ownCode(identifier, amount)).toBe(start + end);
  });

  it('names the payee by the kind of identifier, and makes no code that nobody could pay', () => {
    expect(ownCode('081-234-5678', 1)).toContain('01130066812345678');
    expect(ownCode('1234567890121', 1)).toContain('02131234567890121');
    // Ten digits make a phone, thirteen a person and fifteen or more a wallet; fourteen fit none
    // of them.
    for (const identifier of ['', 'failed', '12345678901234', 'abcdefghij'])
      expect(ownCode(identifier, 1)).toBeUndefined();
    expect(ownCode('0812345678', 'failed')).toBeUndefined();
  });

  // The account for transfers is left empty, so the biller alone names the payee, and an empty
  // biller leaves the code without any.
  const shop = (amount: string, billerId = '099400012345678'): ThaiQrPayload => ({
    pointOfInitiation: '12',
    merchantAccPromptpay: {},
    promptPayBillPayment: {billerId, ref1: 'SHOP0000001', ref2: 'T0000001'},
    merchant: {countryCode: 'TH'},
    mcc: '',
    transaction: {transactionAmount: amount, transactionCurrency: BAHT, tip: ''},
    additionalData: {storeId: '', terminalId: 'T0000001'},
  });

  it.each([
    ['', ''],
    ['0.', ''],
    ['12.', '12'],
    ['05', '5'],
    ['1.23', '1.23'],
  ])('writes a shop code for "%s" with the amount "%s"', (typed, amount) => {
    expect(readPayment(encode(shop(typed)).data)).toMatchObject({
      amount,
      bill: {billerId: '099400012345678', ref1: 'SHOP0000001', ref2: 'T0000001'},
      terminalId: 'T0000001',
    });
  });

  it('throws rather than write a false code', () => {
    // The last biller number would fit its own object with 90 digits, but template 30 then comes
    // to 20 + 94 + 15 + 12 = 141 characters, more than the 99 that a two-digit length can tell.
    for (const payload of [shop('NaN'), shop('-1'), shop('1.005'), shop('1', ''), shop('1', '1'.repeat(90))]) {
      expect(() => encode(payload)).toThrow();
    }
  });

  it('gives back payee, amount and name after reading and writing again', () => {
    const digits = (minLength: number, maxLength = minLength) =>
      fc.string({unit: fc.constantFrom(...'0123456789'), minLength, maxLength});
    // Letters with marks on them and the emoji take several code units, and names run past the
    // limit of 25, so a cut or length counted in UTF-16 units would show.
    const name = fc.string({unit: fc.constantFrom('กิ่', 'ง', 'แ', 'ก้', 'ว', ...' ABCé😀'), maxLength: 40});
    fc.assert(
      fc.property(
        fc.oneof(digits(10), digits(13), digits(15, 20)),
        fc.nat(1e9),
        name,
        (identifier, satang, merchant_name) => {
          const payload = ValidateDataQrcode(identifier, (satang / 100).toFixed(2), {
            merchant_name,
            merchant_city: 'เชียงใหม่',
          });
          if (!payload) throw new Error('no payload');
          const first = readPayment(encode(payload).data);
          // The first digit is not compared: a phone gives it up for 0066 and comes back with a 0,
          // so 5812345678 is read as 0812345678.
          expect(first?.payee?.id.slice(1)).toBe(identifier.slice(1));
          expect(first?.amount).toBe(satang ? (satang / 100).toFixed(2) : '');
          expect(first?.merchantName).toBe(Array.from(merchant_name.trim()).slice(0, 25).join(''));
          const again = ValidateDataQrcode(first?.payee?.id ?? '', first?.amount, {merchant_name: first?.merchantName});
          // The payee now starts in the form that reading gives, so it must match in full. The
          // name is not compared: one cut after a blank would lose that blank to trimming.
          expect(again && readPayment(encode(again).data)).toMatchObject({payee: first?.payee, amount: first?.amount});
        },
      ),
    );
  });
});
