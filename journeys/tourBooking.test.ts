/*
 * Books tours in a real page against the sandbox, from the choice of a day to the paid or refused
 * booking. A booking passes through a fixed row of sheets: day, rooms, contact, extras, then the
 * review with its terms. The small helpers press the way through these sheets, while `operator`
 * and `settle` act on a booking from outside the page. The amounts expected in the tests follow
 * from one another, so a changed price in the sandbox has to be carried through all of them.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { expectAccessible } from './accessibility.ts';
import { button, fill, openAsMember } from './account.ts';
import { openHome, settle } from './flights.ts';
import { paid, payByCard } from './payment.ts';
import { url } from './sandbox.ts';
import { chooseDay, openTour } from './tours.ts';

const [TOKYO, SINGAPORE] = [1001, 1051];

/**
 * Takes the last visible match, since a text can be in the page more than once. It gives back a
 * locator and waits for nothing by itself: callers click it or add `waitFor`.
 */
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).last();
const goOn = (page: Page) => button(page, 'Continue').last().click();
const more = (page: Page, room: string) => button(page, `More: ${room}`).click();
const back = (page: Page) => button(page, 'Back').last().click();

/**
 * Waits until the button has left the page, so that the next step cannot press something on a
 * sheet that is still closing.
 */
async function save(page: Page): Promise<void> {
  await button(page, 'Save').click();
  await button(page, 'Save').waitFor({ state: 'detached' });
}

/**
 * The Thai name typed here becomes the label of the contact button, which the test with the
 * sign-in on the way looks for afterwards.
 */
async function fillContact(page: Page): Promise<void> {
  await button(page, 'Add contact details').click();
  await page.getByText('Ms', { exact: true }).click();
  await fill(page, { 'First name': 'มะลิ', 'Last name': 'สุขสันต์' });
  await fill(page, { 'Mobile number': '0891112222', 'E-mail': 'mali.s@example.com' });
  await save(page);
}

/** Opens the last sheet, and accepts the terms unless that was done before. */
async function review(page: Page): Promise<void> {
  await goOn(page);
  const terms = page.getByRole('checkbox', { name: 'I accept the' });
  // After a refused booking the box may still be ticked, and a second click would take the consent
  // back.
  if (!(await terms.isChecked())) await terms.click();
}

/**
 * Reading the text waits for the element, so this also proves that a booking was made. The pattern
 * covers the whole text: TR and digits, nothing else.
 */
const bookingNumber = async (page: Page) => (await page.getByText(/^TR\d+$/).innerText()).trim();

/**
 * Plays the tour operator: the answer goes straight to the sandbox and not through the page.
 */
async function operator(code: string, way: string): Promise<void> {
  const headers = { 'content-type': 'application/json' };
  await fetch(`${url}/_sandbox/tours/${code}`, { method: 'POST', headers, body: JSON.stringify({ way }) });
}

test('a guest books for a family, is confirmed, and pays the deposit and the balance', async () => {
  const page = await openHome();
  await openTour(page, TOKYO);
  await chooseDay(page, '24,900', { isFar: true }); // a near trip has no deposit
  // With no adult chosen yet, a child cannot have an extra bed. That is why the loop below adds
  // the child last.
  expect(await button(page, 'More: Child, extra bed').isDisabled()).toBe(true);
  for (const room of ['Adult, twin room', 'Adult, single room', 'Child, extra bed']) await more(page, room);
  await expectAccessible(page);
  await shown(page, '103,600').click();
  await shown(page, '- 4,000 THB').waitFor();
  await page.keyboard.press('Escape');
  await goOn(page);

  // The twin room brings two adults and the single room one, which makes the child traveller 4.
  await button(page, 'Child 4').click();
  await page.getByText('Mstr', { exact: true }).click();
  await fill(page, {
    'First and middle names': 'Phupha Noi Lek',
    'Last name': 'Suksan',
    'Passport number': 'AC1234567',
  });
  // This is 15 March seven years back, for example 15032018 in 2025, so the traveller is six or
  // seven years old in whatever year the test runs.
  await page.getByRole('textbox', { name: 'Date of birth' }).pressSequentially(`1503${new Date().getFullYear() - 7}`);
  await page.getByRole('button', { name: /^Nationality/ }).click();
  await shown(page, /^Thailand$/).click();
  await button(page, 'Done').click();
  await expectAccessible(page);
  await save(page);
  await fillContact(page);
  await fill(page, { 'Special requests': 'One of us is vegetarian.' });
  await expectAccessible(page);
  await goOn(page);
  await shown(page, '(+66) 089-111-2222').waitFor();
  await expectAccessible(page);
  await review(page);
  await button(page, 'Confirm booking').click();
  const code = await bookingNumber(page);
  await shown(page, 'Request sent').waitFor();
  await shown(page, '103,600 THB').waitFor();
  await shown(page, 'Mstr. PHUPHA NOI LEK SUKSAN').waitFor();
  await expectAccessible(page);

  // Until now the booking is only a request. The operator's yes has to come before the booking is
  // opened, where the deposit is then offered.
  await operator(code, 'Confirm');
  await button(page, 'See my booking').click();
  await page.getByRole('heading', { name: code }).waitFor();
  await expectAccessible(page);
  await button(page, 'See the tour').click();
  await page.getByRole('tablist').waitFor();
  await back(page);
  // The deposit is 30 % of the total: 103,600 × 0.3 = 31,080. What remains, 103,600 − 31,080 =
  // 72,520, is the balance looked for after the payment.
  await page.getByRole('button', { name: /^Deposit.*31,080 THB/ }).click();
  await page.getByText('Credit or debit card', { exact: true }).first().click();
  await payByCard(page);
  await page.frameLocator('iframe').getByRole('button', { name: 'Approve' }).click();
  await paid(page).waitFor();

  await button(page, 'See my booking').last().click();
  await page.getByRole('button', { name: /^Balance.*72,520 THB/ }).waitFor();
  expect(await page.getByRole('button', { name: /^Deposit/ }).count()).toBe(0);
  // It is paid elsewhere while the payment screen is open: the way back shows it.
  await button(page, 'Pay now').click();
  // Without this wait the payment could arrive before the screen is open, and the way back would
  // prove nothing.
  await page.getByText('Ways to pay').waitFor();
  await settle(code, 'Paid by QR');
  await back(page);
  await shown(page, /Your booking is paid|Your trip is near/).waitFor();
  expect(await button(page, 'Pay now').count()).toBe(0);
});

test('a member uses a coupon, points and a tax invoice, and the next booking starts empty', async () => {
  const page = await openAsMember('mali@example.com');
  // Both bookings of this test take the same steps, so whatever differs in the second was left
  // over from the first.
  const startBooking = async () => {
    await chooseDay(page, '24,900');
    await more(page, 'Adult, twin room');
    await goOn(page);
  };
  await openTour(page, TOKYO);
  await startBooking();
  await button(page, 'Add contact details').click();
  await button(page, 'Choose').click();
  await shown(page, 'MALI SRISUK').click();
  await fill(page, { 'Mobile number': '0898765432', 'E-mail': 'mali@example.com' });
  await save(page);
  // The saved person is listed in Latin letters, but the contact button shows the Thai name.
  await button(page, 'มะลิ ศรีสุข').waitFor();
  await goOn(page);
  await button(page, 'Add a coupon').click();
  await fill(page, { 'Coupon code': 'TOUR1000' });
  await button(page, 'Apply').click();
  // Two adults at 24,900 make 49,800, and the coupon takes off 1,000.
  await shown(page, '48,800').waitFor();
  await button(page, 'Pay with points').click();
  await page.getByRole('radio', { name: 'Use 1,000 points' }).click();
  await button(page, 'Close').click();

  await page.getByRole('checkbox', { name: 'I need a tax invoice' }).click();
  // Once the box is ticked, the invoice fields are required: Continue stays disabled while they
  // are empty.
  expect(await button(page, 'Continue').last().isDisabled()).toBe(true);
  await fill(page, { 'Tax ID': '0105561234567', Name: 'Suksan Trading', Address: '12 Silom Road, Bangkok 10500' });
  await review(page);
  await button(page, 'Confirm booking').click();
  // The 1,000 points take another 1,000 THB off the 48,800.
  await shown(page, '47,800 THB').waitFor();
  await shown(page, 'Suksan Trading').waitFor();

  // The way back goes without a reload, which would empty everything anyway.
  await back(page);
  await button(page, 'Tours').first().click();
  await button(page, 'Search').click();
  await page
    .getByText(/^Highlights of Tokyo/)
    .first()
    .click();
  await page.getByRole('tablist').waitFor();
  await startBooking();
  await fillContact(page);
  await goOn(page);
  await button(page, 'Pay with points').waitFor();
  // The full price for two is back, so neither the coupon nor the points were carried over.
  await shown(page, '49,800').waitFor();
  await page.getByRole('checkbox', { name: 'I need a tax invoice' }).click();
  // The fields come with the tick, so the box has to be ticked again before it can be seen that
  // the old tax number is gone.
  expect(await page.getByRole('textbox', { name: 'Tax ID' }).inputValue()).toBe('');
});

test('a tour without flights is refused once, and then booked once however fast the presses', async () => {
  const page = await openHome();
  await openTour(page, SINGAPORE);
  // The text becomes part of a regular expression in `chooseDay`: this one fits a day with any
  // price, but not one marked "Full".
  await chooseDay(page, '[\\d,]+');
  expect(await button(page, 'With flights').isDisabled()).toBe(true);
  await more(page, 'Adult, triple room');
  await goOn(page);
  await fillContact(page);
  // Signing in on the way keeps what was typed.
  await button(page, 'Sign in to save').click();
  await shown(page, /^E-mail$/).click();
  await fill(page, { 'E-mail address': 'mali@example.com', Password: 'Travel123' });
  await button(page, 'Sign in').click();
  await button(page, 'มะลิ สุขสันต์').waitFor();
  await goOn(page);
  await button(page, 'Pay with points').waitFor();

  const references: string[] = [];
  // Notes the reference of each request. The first is answered here with empty data, which the app
  // has to take as a refusal; later ones go on to the sandbox.
  await page.route('**/booking.php', (route) => {
    references.push(route.request().postDataJSON().order_ref);
    return references.length === 1 ? route.fulfill({ json: { data: {} } }) : route.continue();
  });
  await review(page);
  await button(page, 'Confirm booking').click();
  await page.getByText('We could not make this booking').waitFor();
  await review(page);
  // The second press of the double click must not send a request of its own.
  await button(page, 'Confirm booking').dblclick();
  await bookingNumber(page);
  // This checks two things at once: three presses led to exactly two requests, and the second try
  // carried the reference of the first.
  expect(references).toEqual([references[0], references[0]]);
});

test('an overdue booking cannot be paid, and its link offers a call once', async () => {
  const page = await openHome();
  await page.route('**/booking_detail.php*', (route) => route.abort(), { times: 1 });
  await page.goto(`${url}/tour/retrieve?bookingId=TOUR4&lastName=jaidee&action=offline`);
  await page.getByText('Your booking did not load').waitFor();
  await button(page, 'Try again').click();
  await button(page, 'Call me back').waitFor();
  // The wait is set up before the press, as a response that came earlier would be missed. It is
  // awaited further down, so that the buttons are counted on the reloaded booking.
  const reload = page.waitForResponse('**/booking_detail.php*');
  await button(page, 'Call me back').click();
  await page.getByText('We will be in touch').waitFor();
  await reload;
  await page.getByText('Instalment 1 was not paid in time').waitFor();
  expect(await page.getByRole('button', { name: /^(Deposit|Balance|Pay now|Call me back)/ }).count()).toBe(0);

  // The same booking number with another last name must show nothing of the booking.
  await page.goto(`${url}/tour/retrieve?bookingId=TOUR4&lastName=suksan`);
  await page.getByText('Nothing to show here').waitFor();
});
