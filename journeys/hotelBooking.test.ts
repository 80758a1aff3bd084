/*
 * Books hotel rooms in the browser and compares what the page shows with what the sandbox holds.
 * The shared steps reserve a rate, write contact and guest, and pay; they hand back the price on
 * the card, the reservation id and the total agreed to, which the tests then look for in the
 * summary, in the open payments and on the finished booking. The tests cover a plain booking, one
 * with member price, coupon and points, one that survives failures, and bookings that have ended.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { expectAccessible } from './accessibility.ts';
import { button, expectRefused, fill, shown } from './account.ts';
import { openHome, settle } from './flights.ts';
import { passADay } from './passADay.ts';
import { paid, payByCard } from './payment.ts';
import { memberWithPoints, signInHere } from './points.ts';
import { url } from './sandbox.ts';

// These journeys go from a rate to the voucher.

const go = (page: Page, path: string) => page.goto(`${url}/hotel/${path}`);
const row = (page: Page, name: RegExp) => page.getByRole('button', { name });
/**
 * Reads the number at the very end of the text: "Total THB 3,450" gives 3450. Text after the
 * number, or no text at all, gives NaN, which equals no price.
 */
const amountIn = (text = '') => Number(/([\d,.]+)\s*$/.exec(text)?.[1]?.replaceAll(',', ''));
const bar = (page: Page) => row(page, /^Total THB/);
const total = async (page: Page) => amountIn(await bar(page).innerText());
const expectTotal = (page: Page, amount: number) => expect.poll(() => total(page)).toBe(amount);
/**
 * A sheet and the page beneath may both show a total; the last visible one is taken.
 */
const stayTotal = async (page: Page) =>
  amountIn(await page.getByTestId('stay-total').filter({ visible: true }).last().innerText());

/**
 * Gives every open amount of the booking, not just the first. Comparing with a list of one
 * therefore also shows that a double press has not created a second payment.
 */
async function openPayments(number: string): Promise<number[]> {
  const open: { bookingNumber: string; amount: number }[] = await (await fetch(`${url}/_sandbox/payments`)).json();
  return open.filter(({ bookingNumber }) => bookingNumber === number).map(({ amount }) => amount);
}

/** Reserves the rate with breakfast of the first room. Gives the price on its card and the id of the prebooking. */
async function reserve(page: Page) {
  await go(page, 'detail/h100002');
  await button(page, 'Select room').click();
  const rate = page.getByTestId('rate').filter({ hasText: 'Bed and breakfast' }).first();
  await rate.getByRole('button', { name: 'Reserve' }).waitFor();
  // The card carries other numbers too, so the amount is picked by the words "Whole stay" after it
  // and passed on without them.
  const price = amountIn(/฿([\d,]+)\s+Whole stay/.exec(await rate.innerText())?.[1]);
  // The wait starts before the press and is awaited after it; begun later, it could miss a quick
  // reply.
  const reply = page.waitForResponse('**/savePreBooking');
  await rate.getByRole('button', { name: 'Reserve' }).click();
  const { reservationId } = (await (await reply).json()).data;
  await bar(page).waitFor();
  return { price, reservationId };
}

async function save(page: Page): Promise<void> {
  await button(page, 'Save').click();
  // A form that refuses to save stays open, so the step fails here and not somewhere later.
  await button(page, 'Save').waitFor({ state: 'detached' });
}

async function writeContact(page: Page): Promise<void> {
  await row(page, /Add contact details/).click();
  await expectRefused(page, 'Save', 'MR');
  await shown(page, 'MS').click();
  await fill(page, { 'First name': 'Mali', 'Last name': 'Suksan' });
  await fill(page, { 'Mobile number': '0891112222', 'E-mail': 'mali@example.com' });
  await save(page);
}

async function writeBoth(page: Page): Promise<void> {
  await writeContact(page);
  await row(page, /Add guest details/).click();
  // The box is ticked from the start, and so the guest can be saved without typing anything.
  await page.getByRole('checkbox', { name: 'Same as the contact', checked: true }).waitFor();
  await save(page);
}

async function addCode(page: Page, code: string): Promise<void> {
  await button(page, 'Add a coupon').click();
  await page.getByRole('textbox', { name: 'Coupon code' }).fill(code);
  await button(page, 'Apply').click();
  // The button to remove the code appears once it has been accepted.
  await button(page, `Remove ${code}`).waitFor();
}

/** Accepts the terms and pays with an impatient finger. Gives the total of the summary. */
async function pay(page: Page): Promise<number> {
  await button(page, 'Continue').click();
  const terms = page.getByRole('checkbox', { name: 'I accept the' });
  // On a second attempt the terms may still be accepted, and another press would take that back.
  if (!(await terms.isChecked())) await terms.click();
  // Read before the press, because paying leaves this screen.
  const agreed = await stayTotal(page);
  await button(page, 'Pay').dblclick();
  return agreed;
}

const bookingNumber = async (page: Page) => (await page.getByText(/WH\d+/).last().innerText()).trim();

test('a guest books a quiet room at one total, from the rate to the paid booking', async () => {
  const page = await openHome();
  const { price } = await reserve(page);
  expect(await total(page)).toBe(price);
  await expectAccessible(page);

  await writeContact(page);
  // The contact alone is not enough: the guest is still missing.
  expect(await button(page, 'Continue').isDisabled()).toBe(true);
  await row(page, /Add guest details/).click();
  const same = page.getByRole('checkbox', { name: 'Same as the contact' });
  await expect.poll(() => same.isChecked()).toBe(true);
  // Another name unticks the box. Ticking it again makes the guest the contact once more, so "Dao"
  // must not reach the booking.
  await fill(page, { 'First name': 'Dao' });
  await expect.poll(() => same.isChecked()).toBe(false);
  await same.click();
  await expectAccessible(page);
  await save(page);

  // A corrected address is saved although its field was never left.
  await row(page, /MALI SUKSAN/)
    .first()
    .click();
  // The guest was saved as the same person, so the correction has to reach both: the finished
  // booking must show the new address twice.
  await fill(page, { 'E-mail': 'mali.s@example.com' });
  await save(page);

  await row(page, /^Special requests/).click();
  // The two requests exclude each other. The one pressed last stays, so the booking must show
  // "Quiet room" and not "High floor"; the order of the names matters.
  for (const name of ['High floor', 'Quiet room']) await page.getByRole('checkbox', { name }).click();
  await expectAccessible(page);
  await save(page);
  await bar(page).click();
  expect(await stayTotal(page)).toBe(price);
  // A tap in the corner, outside the sheet, closes the price details.
  await page.touchscreen.tap(5, 5);
  await shown(page, 'Price details').waitFor({ state: 'detached' });

  expect(await pay(page)).toBe(price);
  const number = await bookingNumber(page);
  expect(await openPayments(number)).toEqual([price]);
  await shown(page, 'Riverleaf Bangkok').waitFor();
  await shown(page, 'Credit or debit card').first().click();
  await payByCard(page);
  await page.frameLocator('iframe').getByRole('button', { name: 'Approve' }).click();
  await paid(page).waitFor();
  await button(page, 'See my booking').click();

  await page.getByRole('heading', { name: number }).waitFor();
  for (const text of ['Paid', 'Payment fee']) await shown(page, text).waitFor();
  // Of the contact, and of the guest who is the same person.
  await expect.poll(() => shown(page, 'mali.s@example.com').count()).toBe(2);
  // The card adds a fee of 2 percent: a stay of 3,000 is shown as 3,060. The amount agreed to
  // before the choice of card was still without it.
  expect(await stayTotal(page)).toBeCloseTo(price * 1.02, 2);
  await expectAccessible(page);
  await page.getByTestId('booked-room').click();
  await shown(page, 'Quiet room').waitFor();
  expect(await shown(page, 'High floor').count()).toBe(0);
  await expectAccessible(page);
});

test('a guest signs in for the member price, and books from the profile with a coupon and points', async () => {
  const member = await memberWithPoints(1000);
  const page = await openHome();
  const { price: guestPrice } = await reserve(page);
  // The currency has to go, as the amount must stand at the end. The minus is not part of the
  // pattern: "-300 THB" gives 300.
  const saving = amountIn((await shown(page, /^-[\d,]+ THB$/).innerText()).replace('THB', ''));
  await writeContact(page);
  await page.getByRole('switch', { name: 'Get the member price' }).click();
  await signInHere(page, member.username);
  await shown(page, 'Pay with points').waitFor();
  // With 3,450 for a guest and a saving of 300, the member pays 3,150.
  const price = guestPrice - saving;
  await expectTotal(page, price);

  await row(page, /MALI SUKSAN/).waitFor(); // the name is as it was written before
  await row(page, /Add guest details/).click();
  await button(page, 'Choose').click();
  await page.getByText('Pim Rattana').last().click();
  await shown(page, 'MRS').click();
  await fill(page, { 'Mobile number': '0893334444', 'E-mail': member.username });
  await save(page);
  await addCode(page, 'HELLO500');
  await row(page, /Pay with points/).click();
  await page.getByRole('radio', { name: 'Use 300 points' }).click();
  await button(page, 'Close').click();
  // The coupon and the 300 points take off 800 together, so 3,150 becomes 2,350.
  await expectTotal(page, price - 800);
  expect(await pay(page)).toBe(price - 800);
  const number = await bookingNumber(page);
  expect(await openPayments(number)).toEqual([price - 800]);
  // The points are gone as soon as the room is booked, though nothing has been paid yet: 1000 -
  // 300.
  expect(await member.balance()).toBe(700);

  // The last name is in small letters here, and the booking must still be found.
  await go(page, `retrieve?orderIdRef=${number}&contactLastName=suksan`);
  for (const text of ['Member discount', '300 points', 'Coupon HELLO500', /^Pim Rattana$/i])
    await shown(page, text).waitFor();
  expect(await stayTotal(page)).toBe(price - 800);
  // This happens at the sandbox and not in the page, which is why the page is refreshed below. The
  // 300 points come back when the payment expires.
  await settle(number, 'Expire now');
  expect(await member.balance()).toBe(1000);
  await button(page, 'Refresh').click();
  await button(page, 'Pay now').waitFor({ state: 'detached' });
  expect(await page.getByTestId('booked-room').isDisabled()).toBe(true);
});

test('a booking outlives a refused coupon and a lost connection, and is paid later', async () => {
  const page = await openHome();
  const { price, reservationId } = await reserve(page);
  await writeBoth(page);
  await addCode(page, 'LASTROOM');
  expect(await pay(page)).toBeLessThan(price);
  // The coupon was accepted in the form and is refused at payment. Without it, the full price
  // applies again.
  await button(page, 'Remove the coupon').click();
  await expectTotal(page, price);

  // The request does reach the service and creates the booking; just the answer is withheld from
  // the page. With times: 1 the next attempt goes through.
  await page.route('**/saveContactAndCreatePayment', async (route) => route.fetch().then(() => route.abort()), {
    times: 1,
  });
  await pay(page);
  await shown(page, 'We could not open the payment').waitFor();
  await button(page, 'Close').click();

  // What the service has booked counts, and the traveller decides.
  await page.route('**/getPrebooking', async (route) => {
    const reply = await route.fetch();
    const json = await reply.json();
    // Changes what the page is told, not what the service holds. The page must ask about price +
    // 90, while the open payment is still over the old price.
    json.data.bookingHeader.sellingPrice += 90;
    await route.fulfill({ json });
  });
  await pay(page);
  await shown(page, new RegExp(`^You agreed to ฿${price.toLocaleString('en')}, but`)).waitFor();
  await button(page, `Pay ฿${(price + 90).toLocaleString('en')}`).click();
  await page.unroute('**/getPrebooking');
  const number = await bookingNumber(page);
  // One entry, although payment was started several times: the later attempts must find the
  // booking that the lost answer had already created.
  expect(await openPayments(number)).toEqual([price]);

  await go(page, `payment?reservationId=${reservationId}`);
  // The reservation id from the start leads back to the same booking, not to a new one.
  expect(await bookingNumber(page)).toBe(number);
  // The number with another last name must not open the booking.
  await go(page, `retrieve?orderIdRef=${number}&contactLastName=Jaidee`);
  await shown(page, 'We could not find this booking').first().waitFor();
  await go(page, `retrieve?orderIdRef=${number}&contactLastName=Suksan&doNotFetch=true`);
  await button(page, 'Pay now').dblclick();
  await shown(page, 'Thai QR').first().click();
  await page.getByText('Scan to pay').waitFor();
  await settle(number, 'Paid by QR');
  await paid(page).waitFor();
  await button(page, 'See my booking').click();
  await shown(page, `${number}-1`).waitFor();
  // Started before the press, so that the new window is not missed.
  const voucher = page.waitForEvent('popup');
  await row(page, /^Voucher, /).click();
  await (await voucher).getByText('MS MALI SUKSAN').waitFor();
  await (await voucher).close();
});

test('bookings that have run out or were refused lead back to the hotels', async () => {
  const page = await openHome();
  await go(page, 'retrieve?orderIdRef=HOTEL1&contactLastName=JAIDEE');
  await button(page, 'Pay now').waitFor();
  await passADay(page);
  await button(page, 'Pay now').waitFor({ state: 'detached' });
  expect(await button(page, 'About the hotel').isDisabled()).toBe(true);

  await reserve(page);
  await writeBoth(page);
  const json = { error: { message: 'BOOKING_EXPIRED' } };
  // Has no limit, so from here on this request is answered by the test and never reaches the
  // service.
  await page.route('**/saveContactAndCreatePayment', (route) => route.fulfill({ status: 400, json }));
  await pay(page);
  const alert = page.getByRole('alertdialog', { name: 'Your time to book has run out' });
  await alert.getByRole('button').click(); // its only one
  await row(page, /^Type a place/).waitFor();

  // Paid, though the hotel has refused one of its rooms.
  await go(page, 'retrieve?orderIdRef=HOTEL6&contactLastName=JAIDEE');
  await shown(page, 'Only some of your rooms are confirmed').waitFor();
  // Nothing is left to pay, so no time may be running out.
  expect(await page.getByRole('timer').count()).toBe(0);

  // The address names no reservation, so there is nothing to open a payment for.
  await go(page, 'payment');
  await shown(page, 'We could not open the payment').waitFor();
  // Fails once; "Try again" then gets the real answer.
  await page.route('**/getHotelInfo', (route) => route.abort(), { times: 1 });
  await go(page, 'booking/confirmed/failed?bookingOrderId=HOTEL5');
  await button(page, 'Try again').click();
  await shown(page, 'From 14.00').waitFor();
  await expectAccessible(page);
  await button(page, 'Book again').click();
  await shown(page, /^Nights: 2 /).waitFor();
});
