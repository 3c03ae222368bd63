/*
 * Tests the controls one by one in the gallery, without the rest of the client: PIN pad, amount
 * pad, fields, buttons, lists, pager and wheels. A test opens a control by its name, works it with
 * mouse or keyboard, and checks what the page shows. What the control passed on is read from the
 * gallery's record and compared as a whole list, so a message too many or in the wrong order fails
 * as well.
 */
import {gallery, openControl, told} from './controls';
import {expect, test} from './fixtures';
import {button, tab} from './steps';

test.use(gallery);

test('the PIN pad takes taps and typing, and keeps the digits out of the page', async ({page}) => {
  await openControl(page, 'pin');
  const expectEntered = (count: number) => expect(page.getByRole('img', {name: `${count} / 6`})).toBeVisible();
  // The tap and the typing give 7, 3, 5 and 9, as the x is ignored. Backspace and Delete each take
  // one away, and 046 then makes 73046.
  await button(page, '7').click();
  await page.keyboard.type('35x9');
  await expectEntered(4);
  await page.keyboard.press('Backspace');
  await button(page, 'Delete').click();
  await expectEntered(2);
  await page.keyboard.type('046');

  // The page with 73046 entered must equal the page with 12589 entered, character by character.
  // Any digit that found its way into the markup would make them differ.
  const page73046 = await page.content();
  for (const _ of '73046') await page.keyboard.press('Backspace');
  await page.keyboard.type('12589');
  await expectEntered(5);
  expect(await page.content()).toBe(page73046);

  // The sixth digit sends the PIN by itself. It is refused, and the pad starts again from nothing.
  await page.keyboard.type('0');
  await expect(page.getByRole('alert')).toHaveText('The PIN is incorrect');
  await expectEntered(0);
  // Faster than the page can be drawn.
  await page.evaluate(() => {
    // All six clicks fall into one task, with no time to draw in between. The pad must add each
    // digit to the latest entry and not to the one last drawn, or 123456 would not come out whole.
    for (const key of document.querySelectorAll<HTMLElement>('[role=button]')) {
      if (/^[1-6]$/.test(key.textContent)) key.click();
    }
  });
  await expectEntered(0);
  expect(await told(page)).toEqual([
    ['pin', '125890'],
    ['pin', '123456'],
  ]);
});

test('an amount is entered key by key, and confirmed once there is one', async ({page}) => {
  await openControl(page, 'amount');
  const amount = page.getByRole('status');
  const confirm = button(page, 'Generate QR Code');
  // A point with nothing before it becomes "0.", and the comma adds nothing, so ",00" leads to
  // 0.00. That is still no amount, and the button stays away.
  await button(page, 'Decimal point').click();
  await page.keyboard.type(',00');
  await expect(amount).toHaveText('0.00 baht');
  await expect(confirm).toBeHidden();

  // Four characters, thus four presses of Delete, which leave the entry empty.
  for (const _ of '0.00') await button(page, 'Delete').click();
  // The second point is ignored and so is the third decimal: 1234567.8, then 9, and the last 1 is
  // dropped. Commas are for display, and the amount is told without them.
  await page.keyboard.type('1234567.8.91');
  await expect(amount).toHaveText('1,234,567.89 baht');
  await confirm.click();
  expect(await told(page)).toEqual([['amount', '1234567.89']]);
});

/**
 * For each kind, a wrong entry with its message, then a right one with the form it takes in the
 * field. Hyphens may be added, as in 081-234-5678, or taken out, as for the wallet number. The two
 * citizen IDs differ only in their check digit: the weighted sum of the first twelve digits is
 * 352, a multiple of 11, which makes it 1.
 */
const fields: [kind: string, wrong: string, message: string, right: string, shown: string][] = [
  ['mobile_number', '0712345678', 'Mobile Number is invalid', '0812345678', '081-234-5678'],
  ['citizen_id', '1234567890122', 'Citizen ID is invalid checksum', '1234567890121', '1-2345-67890-12-1'],
  ['wallet_number', '', 'Wallet Number is required', '081-234-5678', '0812345678'],
  ['ref_no_1', 'A 1', 'ref 1 is invalid', 'A-1', 'A1'],
  ['email', '', 'Email is required', 'somchai@example.com', 'somchai@example.com'],
  ['pin', '12345', 'PIN is invalid', '112233', '112233'],
  ['amount', '0', 'Amount is invalid', '1234.5', '1,234.5'],
  ['credit_card_no', '1234', 'ATM Card No. is invalid', '1234567812345678', '1234-5678-1234-5678'],
  ['credit_card_expiration_date', '1325', 'Expired Date is invalid', '1225', '12/25'],
  ['birthday_date', '32121990', 'Birthday Date is invalid', '31121990', '31/12/1990'],
  ['bank_account_no', '123', 'Bank Account No is invalid', '1234567890', '123-4-56789-0'],
  ['laser_code', '', 'Laser Code is required', '123456789012', '123-4567890-12'],
];

test('a field says what is wrong, formats what is right and moves on', async ({page}) => {
  await openControl(page, 'fields');
  for (const [kind, wrong, message, right, shown] of fields) {
    const group = page.getByRole('group', {name: kind, exact: true});
    const field = group.getByRole('textbox');
    const enter = async (text: string) => {
      await field.fill(text);
      await field.press('Enter');
    };
    await test.step(kind, async () => {
      await enter(wrong);
      await expect(group.getByRole('alert')).toHaveText(message);
      // A wrong entry keeps the focus, so the user can correct it on the spot.
      await expect(field).toBeFocused();
      await enter(right);
      await expect(group.getByRole('alert')).toBeHidden();
      await expect(field).toHaveValue(shown);
      // A right entry moves on to the next group in the page, so each kind in the table needs a
      // field after it, even the last.
      await expect(group.locator('xpath=following-sibling::*[1]').getByRole('textbox')).toBeFocused();
    });
  }
});

test('what a field says goes as soon as it is put right, and the caret stays', async ({page}) => {
  await openControl(page, 'fields');
  // One message is expected after each key, so the list must be as long as the keys. For 0.5, both
  // "0" and "0." are still invalid, and only the 5 clears the message; an account number needs its
  // tenth digit.
  for (const [kind, keys, messages] of [
    ['amount', '0.5', ['Amount is invalid', 'Amount is invalid', undefined]],
    ['branch', 'A', [undefined]],
    ['bank_account_no', '1234567890', [...Array(9).fill('Bank Account No is invalid'), undefined]],
  ] as const) {
    const group = page.getByRole('group', {name: kind, exact: true});
    // Enter on the empty field brings the message up first, so that there is something to clear.
    await group.getByRole('textbox').press('Enter');
    await expect(group.getByRole('alert')).toBeVisible();
    for (const [index, message] of messages.entries()) {
      await page.keyboard.press(keys.charAt(index));
      if (message) await expect(group.getByRole('alert')).toHaveText(message);
      else await expect(group.getByRole('alert')).toBeHidden();
    }
    // Only Enter moves on; an entry that has become right while typing keeps the focus.
    await expect(group.getByRole('textbox')).toBeFocused();
  }
});

test('a formatted field is corrected where the caret stands, and takes a number with invisible marks', async ({
  page,
}) => {
  await openControl(page, 'fields');
  const field = (kind: string) => page.getByRole('group', {name: kind, exact: true}).getByRole('textbox');
  await field('amount').pressSequentially('1500');
  // From 1,500 the keys make 500, 2,500 and 23,500. Two steps right pass the comma and the 5,
  // Backspace leaves 2,300, and the 4 lands after the 3. A caret that jumped to the end or
  // miscounted the commas would give another number.
  for (const key of ['Home', 'Delete', '2', '3', 'ArrowRight', 'ArrowRight', 'Backspace', '4'])
    await page.keyboard.press(key);
  await expect(field('amount')).toHaveValue('23,400');
  // Refused: an amount has no second point. The caret stays all the same.
  for (const key of ['End', '.', '5', 'Home', '.', 'Delete']) await page.keyboard.press(key);
  await expect(field('amount')).toHaveValue('3,400.5');

  await field('mobile_number').focus();
  // The text arrives in one piece, as when pasted, between two invisible marks that set its
  // direction. They must not count as characters of the number.
  await page.keyboard.insertText('\u202a081-234-5678\u202c');
  await expect(field('mobile_number')).toHaveValue('081-234-5678');
});

test('every control has a name, and the keyboard reaches and shows it', async ({page}) => {
  for (const name of ['pin', 'amount', 'buttons', 'choices']) {
    await openControl(page, name);
    const roles = (['button', 'checkbox', 'tab', 'textbox'] as const).map(role => page.getByRole(role));
    const controls = roles.reduce((all, each) => all.or(each));
    // The list of controls is taken below without waiting, so at least one has to be there first.
    await expect(controls.first()).toBeVisible();
    // In the snapshot a name follows its role in quotes: - button "Delete" is fine, while a bare -
    // button or - img fails.
    expect(await page.locator('body').ariaSnapshot()).not.toMatch(/- (button|checkbox|tab|textbox|img)\b(?! ")/);
    // The controls come in the order of the page, and Tab has to reach them in just that order,
    // skipping none.
    for (const control of await controls.all()) {
      await page.keyboard.press('Tab');
      await expect(control).toBeFocused();
      await expect(control).not.toHaveCSS('outline-style', 'none');
    }
    // A field has its own line or frame, which no ring may cover.
    for (const field of await page.getByRole('textbox').all()) {
      await field.focus();
      await expect(field).toHaveCSS('box-shadow', 'none');
    }
  }
});

test('the keyboard presses buttons and chooses from lists', async ({page}) => {
  await openControl(page, 'buttons');
  await expect(button(page, 'Text')).toBeVisible();
  const names: string[][] = [];
  // Each button is pressed with Enter and with Space, so its name is expected twice in a row. A
  // key that pressed twice would lengthen the list.
  for (const control of await page.getByRole('button', {name: /^[A-Z]/}).all()) {
    await control.press('Enter');
    await control.press('Space');
    const name = await control.innerText();
    names.push([name], [name]);
  }
  expect(await told(page)).toEqual(names);

  await openControl(page, 'choices');
  await button(page, 'One').press('Enter');
  await expect(page.getByRole('dialog', {name: 'One'})).toBeVisible();
  // The focus enters the list at the option that is chosen now, not at its frame.
  await page.keyboard.press('Tab');
  await expect(page.getByRole('radio', {name: 'One', checked: true})).toBeFocused();
  await expect(page.getByRole('radio', {name: 'Two'})).toBeInViewport({ratio: 1});
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Space');
  // Choosing closes the list and gives the focus back to the button that opened it, which by now
  // bears the new name.
  await expect(button(page, 'Two')).toBeFocused();
  await page.keyboard.press('Enter');
  // Escape closes without choosing, so the button is still called Two.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(button(page, 'Two')).toBeFocused();

  await tab(page, 'First').press('ArrowRight');
  await page.keyboard.press('Space');
  await expect(page.getByRole('tab', {name: 'Second', selected: true})).toBeFocused();
});

test('a pager whose last page goes while it moves can still be swiped', async ({page}) => {
  await openControl(page, 'choices');
  // Those under the dots, which go round.
  await button(page, 'Previous page').last().click();
  await expect(button(page, 'Page 3')).toBeVisible();
  // Both presses come in one task: the pager starts to move back from page 3, and that page is
  // taken away before it gets there. The label is compared before the text, since some buttons
  // have only a label.
  await page.evaluate(() => {
    for (const name of ['Previous page', 'Fewer pages'])
      [...document.querySelectorAll<HTMLElement>('[role=button]')]
        .find(each => name === (each.getAttribute('aria-label') ?? each.textContent))
        ?.click();
  });
  await expect(page.getByRole('img', {name: '3 / 3'})).toBeHidden();
  const {x, y, width} = (await button(page, 'Page 2').boundingBox()) ?? {x: 0, y: 0, width: 0};
  // Dragged from left to right, which brings the page before: from 2 to 1.
  await page.mouse.move(x + 20, y + 10);
  await page.mouse.down();
  await page.mouse.move(x + width - 20, y + 10, {steps: 4});
  await page.mouse.up();
  await expect(button(page, 'Page 1')).toBeInViewport({ratio: 1});
});

test('wheels are turned by tap, touch and keyboard, and what stands in their middle is chosen', async ({page}) => {
  await openControl(page, 'wheels');
  await button(page, '31 January').press('Enter');
  const day = page.getByRole('listbox', {name: 'Day'});
  const month = page.getByRole('listbox', {name: 'Month'});
  const expectChosen = async (...names: string[]) => {
    for (const name of names) {
      const option = page.getByRole('option', {name, exact: true, selected: true});
      await expect(option).toBeVisible();
      // Measured from the top of the day wheel for the month too, so both wheels must stand level,
      // with the chosen row 88 pixels down. It is polled because a wheel takes time to come to
      // rest.
      const aside = async () => ((await option.boundingBox())?.y ?? 0) - ((await day.boundingBox())?.y ?? 0);
      await expect.poll(aside).toBe(88);
    }
  };
  await expectChosen('31', 'January');
  await page.getByRole('option', {name: 'February'}).click();
  // February has no 31st, so the day falls back to 28 by itself.
  await expectChosen('28', 'February');

  await day.focus();
  // The 2 leads on to 20, the next day beginning with it, and not back to the 2nd. Two steps up
  // then make 18.
  for (const key of ['Home', 'ArrowDown', 'PageDown', '2', 'ArrowUp', 'ArrowUp']) await page.keyboard.press(key);
  await expectChosen('18', 'February');
  await page.keyboard.press('Tab');
  // The letter turns the wheel to March, the next month after February that begins with it.
  await page.keyboard.press('m');
  await expect(month).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(button(page, 'SUBMIT')).toBeFocused();

  // Pressed while the wheel still turns.
  await day.evaluate(list => {
    list.addEventListener(
      'scroll',
      () => requestAnimationFrame(() => document.querySelector<HTMLElement>('[role=dialog] [role=button]')?.click()),
      {once: true},
    );
    // The top of the wheel is day 1. One frame after the first scroll event the dialog's button is
    // pressed, and what is told must already be 1 March, not 18 March.
    list.scrollTop = 0;
  });
  await expect(page.getByRole('dialog')).toBeHidden();
  // One message in all: the turns before were not told, only the date that was submitted.
  expect(await told(page)).toEqual([['date', '1', 'March']]);
});

test('a wheel keeps what was pressed while it turned, right before its sheet has closed', async ({page}) => {
  await page.clock.install();
  await openControl(page, 'wheels');
  await button(page, '31 January').click();
  const day = page.getByRole('listbox', {name: 'Day'});
  // The wheel first has to reach the 31st, or the move below would start from the wrong row.
  await expect.poll(() => day.evaluate(list => list.scrollTop)).toBeGreaterThan(0);
  await day.evaluate(async list => {
    // Rows count from 0, so 28 is the 29th.
    const row = [...list.querySelectorAll<HTMLElement>('[role=option]')][28];
    const moved = new Promise((resolve, reject) => {
      list.addEventListener('scroll', resolve, {once: true});
      setTimeout(reject, 20_000, new Error('The wheel does not turn'));
    });
    // Two rows up from the 31st is the 29th, the row that is pressed below. Its scroll event is
    // awaited, so the wheel is known to be turning.
    list.scrollTop -= 2 * (row?.offsetHeight ?? 0);
    await moved;
    // It tells of this move after the press.
    list.scrollTop = list.scrollHeight;
    // The scroll to the end, at the 31st, is reported only after this press. That late event must
    // not undo the choice of the 29th.
    row?.click();
  });
  await button(page, 'SUBMIT').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  // Lets timers that are still pending run out after the sheet has closed; none of them may set
  // the date back to the 31st.
  await page.clock.runFor(1000);
  await expect(button(page, '29 January')).toBeVisible();
});
