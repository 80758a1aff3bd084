/*
 * Books activities from the choice of a package to the payment or the cart, as a guest and as a
 * member, and opens bookings again from their links. A journey chooses a time and the people,
 * fills in a form for each person, confirms, and reads the booking's number off the screen. That
 * number is the thread to the later steps: settle uses it to pay or expire the booking, and
 * openBooking needs it together with the holder's surname. Totals are compared from screen to
 * screen, so that a price can't change on the way unnoticed.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { expectAccessible } from './accessibility.ts';
import { button, expectRefused, fill } from './account.ts';
import {
  bookingNumber,
  confirmBooking,
  copyContact,
  count,
  more,
  openPackage,
  row,
  saveForm,
  writePerson,
} from './activityBooking.ts';
import { openHome, settle } from './flights.ts';
import { paid } from './payment.ts';
import { url } from './sandbox.ts';

const FAILED = 'We could not make your booking. Please try again or choose another time.';

/**
 * A string has to match the whole text, so that 270 THB is not found inside a longer line; a
 * pattern sets its own bounds. Of several visible matches the last is awaited.
 */
const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last().waitFor();
const goOn = (page: Page) => button(page, 'Continue').last().click();
/**
 * The surname is half of the key to a booking: the right number with another name finds nothing.
 * Small letters will do, though the screens draw it in capitals.
 */
const openBooking = (page: Page, number: string, surname: string) =>
  page.goto(`${url}/activities/retrieve?bookingId=${number}&holderLastName=${surname}`);

async function writeInto(page: Page, slot: string, title: string, name: string): Promise<void> {
  await row(page, slot).click();
  await writePerson(page, title, name);
  await saveForm(page);
}

/** Chooses the 15th of next month; gives it as the cards write it. */
async function chooseNextMonth(page: Page): Promise<string> {
  // Month 12 rolls over into January of the next year, so this holds in December too. Day 15
  // exists in every month, whereas today's date, say the 31st, could spill into the month after.
  const now = new Date();
  const day = new Date(now.getFullYear(), now.getMonth() + 1, 15);
  // The calendar writes the month in full and the cards shorten it: 15 January against 15 Jan,
  // both with the year.
  const written = (month: 'long' | 'short') => `15 ${day.toLocaleString('en-US', { month })} ${day.getFullYear()}`;
  await row(page, 'Day').click();
  await page.getByRole('button', { name: new RegExp(`${written('long')}, .*\\d`) }).click();
  await button(page, 'Confirm').click();
  await shown(page, written('short'));
  return written('short');
}

test('a guest books a walk for three in the next month, and pays by QR code', async () => {
  const page = await openHome();
  await openPackage(page, 'old-town-walk', 'Guided group');
  await button(page, '13:00').click();
  expect(await more(page, 'Child').isDisabled()).toBe(true);
  await count(page, { Adult: 1 });
  const day = await chooseNextMonth(page);
  // The new day drops the time chosen before, so going on is barred until a time is picked again.
  expect(await button(page, 'Continue').isDisabled()).toBe(true);
  await button(page, '09:00').click();
  await button(page, 'TH').click();
  await count(page, { Adult: 2, Child: 1 });
  // Four or more digits or commas in a row are taken, so a total like 1,200 is found and a count
  // like 3 is passed over. The later screens must show the same figure.
  const [total = ''] = /[\d,]{4,}/.exec(await page.getByRole('button', { name: /Total/ }).innerText()) ?? [];
  await expectAccessible(page);
  await goOn(page);

  await writeInto(page, 'Contact', 'Ms', 'Mali');
  await copyContact(page, 'Adult 1');
  await writeInto(page, 'Adult 2', 'Mr', 'Anan');
  await writeInto(page, 'Child 1', 'Miss', 'Fah');
  await row(page, 'About this activity').click();
  await shown(page, 'Your package');
  await button(page, 'Back').last().click();
  // The forms were filled in before the visit to the activity, and the names must still be there
  // after it.
  await shown(page, 'FAH SUKSAN');
  await expectAccessible(page);
  await goOn(page);
  await shown(page, 'Miss. FAH SUKSAN');
  await shown(page, total);
  await expectAccessible(page);
  await confirmBooking(page);

  const number = await bookingNumber(page);
  await shown(page, total);
  await page.getByText('Thai QR', { exact: true }).first().click();
  // The code comes into view, and is still there after a look at the activity.
  const place = async () => (await page.getByText('Scan to pay').boundingBox())?.y;
  await expect.poll(place).toBeLessThan(300);
  // A real click would first scroll the row into view and so spoil the position under test; a
  // dispatched event leaves the page where it is.
  await row(page, 'About this activity').dispatchEvent('click');
  await shown(page, 'Your package');
  await button(page, 'Back').last().click();
  await expect.poll(place).toBeLessThan(300);
  // Nothing is pressed in the app after this: the open page has to notice the payment by itself.
  await settle(number, 'Paid by QR');
  await paid(page).waitFor();
  await openBooking(page, number, 'suksan');
  for (const text of [day, '(09:00 TH)', /^V-\w+$/, 'Mr. ANAN SUKSAN', `${total} THB`]) await shown(page, text);
  await expectAccessible(page);
});

test('a member signs in on the way, books from the family with coupons and points, and the prices add up', async () => {
  const page = await openHome();
  await openPackage(page, 'skyview-deck', 'Day ticket');
  await button(page, 'All day').click();
  await count(page, { Adult: 3 });
  await goOn(page);
  await button(page, 'Sign in to save').last().click();
  await fill(page, { 'Mobile number': '0812345678', Password: 'Travel123' });
  await button(page, 'Sign in').click();
  // Suda takes two places on purpose: the same person may be chosen from the family more than
  // once.
  for (const [slot, name] of [
    ['Contact', 'SOMCHAI JAIDEE'],
    ['Adult 1', 'SOMCHAI JAIDEE'],
    ['Adult 2', 'SUDA JAIDEE'],
    ['Adult 3', 'SUDA JAIDEE'],
  ] as const) {
    await row(page, slot).click();
    await button(page, 'Choose').click();
    await page.getByRole('dialog').getByText(name).click();
    await fill(page, { 'E-mail': 'demo@example.com' });
    await saveForm(page);
  }
  await goOn(page);

  // The word boundary and the end anchor fix the whole amount: 1,100 is not found in 11,100.
  const total = (amount: string) =>
    page.getByRole('button', { name: new RegExp(`^Total THB.*\\b${amount}$`) }).waitFor();
  const spendPoints = async () => {
    await row(page, 'Pay with points').click();
    await page
      .getByRole('dialog')
      .getByLabel(/^Use [\d,]+ points/)
      .first()
      .click();
    await button(page, 'Close').click();
  };
  const addCoupon = async (code: string) => {
    await button(page, 'Add a coupon').click();
    await fill(page, { 'Coupon code': code });
    await button(page, 'Apply').click();
    await button(page, `Remove ${code}`).waitFor();
  };
  await spendPoints();
  // Three tickets at 500 make 1,500. The member saving takes off 300 and the points 100, which
  // leaves 1,100.
  await total('1,100');
  await addCoupon('FUN15');
  // This coupon doesn't go together with points, so the 100 they saved is lost: 1,200 less 180, or
  // 15 per cent, is 1,020. The next line makes sure that points are no longer offered.
  await total('1,020');
  expect(await page.getByRole('button', { name: /^Use .*points/ }).count()).toBe(0);
  await button(page, 'Remove FUN15').click();
  await addCoupon('FUN100');
  // The points did not come back when the other coupon was removed, so they are spent anew: 1,200
  // less 100 for the coupon and 100 for the points is 1,000.
  await spendPoints();
  await total('1,000');
  await confirmBooking(page);

  const number = await bookingNumber(page);
  const addsUp = async () => {
    const popup = page.getByRole('dialog').filter({ hasText: 'FUN100' });
    await popup.waitFor();
    // The matches come in reading order, with the minus sign kept where there is one. The total
    // has no THB after it, so it is caught by its place at the end of the text.
    expect((await popup.innerText()).match(/(- )?[\d,]+ THB|1,000$/g)).toEqual([
      '1,500 THB',
      '- 300 THB',
      '- 100 THB',
      '- 100 THB',
      '1,000',
    ]);
  };
  await button(page, 'THB 1,000').click();
  await addsUp();
  await openBooking(page, number, 'jaidee');
  await row(page, 'Waiting for payment').click();
  await addsUp();
  // The sample member gets the coupon and the points back.
  await settle(number, 'Expire now');
});

test('residents have prices of their own, for which no foreigner is taken', async () => {
  const page = await openHome();
  await openPackage(page, 'royal-heritage-museum', 'Day ticket');
  await button(page, 'All day').click();
  for (const market of ['Thai nationals', 'Visitors from abroad']) {
    await button(page, 'Add a nationality').click();
    await button(page, market).click();
    await button(page, 'Done').click();
    await count(page, { [`Adult (${market})`]: 1 });
  }
  // One resident at 270 and one visitor at 540 make 810. The last is a pattern because more text
  // may follow the sum.
  for (const text of ['270 THB', '540 THB', /^810/]) await shown(page, text);
  await goOn(page);
  await row(page, 'Contact').click();
  await writePerson(page, 'Ms', 'Mali');
  await row(page, 'Nationality').click();
  await page.getByRole('radio', { name: 'Albania' }).click();
  await button(page, 'Done').click();
  await expectAccessible(page);
  await saveForm(page);
  // The contact is Albanian by now, which fits the visitor's place but not the resident's.
  await copyContact(page, '(Visitors from abroad) Adult 1');

  await row(page, '(Thai nationals) Adult 1').click();
  await page.getByRole('checkbox', { name: 'Same as the contact' }).click();
  // The copied nationality doesn't fit this price, so the form must refuse to be saved and point
  // at that field.
  await expectRefused(page, 'Save', /^Nationality/);
  await row(page, 'Nationality').click();
  await page.getByRole('radio', { name: 'Thailand' }).waitFor();
  // Counting doesn't wait, so the one choice is awaited first; otherwise an empty list could be
  // counted.
  expect(await page.getByRole('radio').count()).toBe(1);
});

test('failed calls keep what was typed, and the booking is paid later from its link', async () => {
  const page = await openHome();
  await openPackage(page, 'thai-cooking-class', 'Two-hour session');
  await page
    .getByRole('button', { name: /^\d\d:\d\d$/ })
    .first()
    .click();
  await count(page, { Adult: 1 });
  await goOn(page);
  await row(page, 'Contact').click();
  await writePerson(page, 'Ms', 'Mali');
  await fill(page, { 'Hotel name': 'Riverside Inn' });
  await saveForm(page);
  await copyContact(page, 'Adult 1');

  // The route answers once and then steps aside, so the second attempt gets through with what was
  // typed before.
  await page.route('**/order-ref', (route) => route.fulfill({ status: 500, json: {} }), { times: 1 });
  await goOn(page);
  await page.getByText(FAILED).waitFor();
  // The first message must have gone before going on, or it could be mistaken for a new failure.
  await page.getByText(FAILED).waitFor({ state: 'hidden' });
  await goOn(page);
  await shown(page, 'Ms. MALI SUKSAN');
  let preconfirms = 0;
  // The first call is cut off and later ones pass. The count of 2 further down shows that one more
  // tap sent exactly one more call.
  await page.route('**/preconfirm', (route) => (++preconfirms === 1 ? route.abort() : route.continue()));
  await confirmBooking(page);
  await page.getByText(FAILED).waitFor();
  await confirmBooking(page);
  const number = await bookingNumber(page);
  expect(preconfirms).toBe(2);

  await openBooking(page, number, 'other');
  await shown(page, 'We could not find this booking');
  await openBooking(page, number, 'suksan');
  await button(page, 'Pay now').click();
  await page.getByText('Ways to pay').waitFor();
  await settle(number, 'Paid by QR');
  await paid(page).waitFor();
  await openBooking(page, number, 'suksan');
  await shown(page, /^V-\w+$/);
  // The voucher is awaited first because count() looks at once: on a page still loading, 0 would
  // prove nothing.
  expect(await button(page, 'Pay now').count()).toBe(0);

  await openBooking(page, 'DEMOA5', 'jaidee');
  await shown(page, 'Expired');
  await button(page, 'Book again').click();
  await button(page, 'Book now').waitFor();
});

test('a package tells its terms, and its last places go into the cart', async () => {
  const page = await openHome();
  await page.goto(`${url}/activities/detail?id=longtail-sunrise`);
  await row(page, 'Details').first().click();
  await shown(page, 'In this package');
  await expectAccessible(page);

  await openPackage(page, 'longtail-sunrise', 'Guided group', 'Add to cart');
  await button(page, '09:00').click();
  // Three adults take the last places, so a child can't be added although none has been chosen.
  await count(page, { Adult: 3 });
  expect(await more(page, 'Child').isDisabled()).toBe(true);
  await button(page, 'Add to cart').last().click();
  await page.getByText('Added to your cart').waitFor();
  await button(page, 'Back').last().click();
  // The cart counts entries and not people: three adults in one package make 1.
  await button(page, 'Cart 1').waitFor();
});
