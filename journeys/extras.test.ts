/*
 * Buys extras for a flight (bags, meals, seats, an infant and more) and checks that the cards, the
 * bar, the payment and the booking agree on their price. A test opens the list of kinds, reads the
 * bare fares from the bar, enters a kind through its card, chooses per passenger and returns with
 * Done. Choices are charged on that return, so sums are compared after it and written as the fares
 * plus each price. Seats have a Save of their own before Done.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { expectAccessible } from './accessibility.ts';
import { button, fill } from './account.ts';
import { amountIn, barTotal, kindCard, openExtras, openTravellers, settled } from './extras.ts';
import { reserve } from './flights.ts';
import { findBooking, openSearch } from './myBookings.ts';
import { url } from './sandbox.ts';

/**
 * The call that stores the chosen extras, which a test below holds back and breaks off.
 */
const WRITES = '**/reservation/updateSSRs';

/**
 * Gives a locator and does not wait; callers wait for it themselves.
 */
const shown = (page: Page, text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true });
/** A passenger on the tab in front. */
const passenger = (page: Page, name: string) =>
  page.locator('[data-testid=passenger]:not([inert] *)').filter({ visible: true, hasText: name });
const expectTotal = (page: Page, amount: number) => expect.poll(() => barTotal(page)).toBe(amount);
const expectCard = (page: Page, title: string, text: string) =>
  expect.poll(() => kindCard(page, title).innerText()).toContain(text);

/**
 * Back on the list the price is still being written, so this waits for the cards and then for the
 * page to settle. A total read earlier could be the old one.
 */
async function done(page: Page): Promise<void> {
  await button(page, 'Done').click();
  await kindCard(page, 'Seats').waitFor();
  await settled(page);
}
/**
 * An offer is given by the start of its name, so "Chicken green curry" finds the dish "with rice".
 * Choosing an offer that is already taken drops it again.
 */
async function pick(page: Page, name: string, offer: string): Promise<void> {
  await passenger(page, name).click();
  const dialog = page.getByRole('dialog', { name: new RegExp(name, 'i') });
  await dialog.getByRole('button', { name: new RegExp(`^${offer}`) }).click();
  await dialog.getByRole('button', { name: 'Done' }).click();
  await dialog.waitFor({ state: 'detached' });
}
async function buy(page: Page, kind: string, name: string, offer: string): Promise<void> {
  await kindCard(page, kind).click();
  await pick(page, name, offer);
  await done(page);
}
/** Takes a free seat at the back, where they cost 150, and gives its number. */
async function takeSeat(page: Page): Promise<string> {
  const seat = page.getByRole('button', { name: /^1[3-8][A-F]$/, pressed: false }).first();
  // Read before the click: the locator asks for a seat that is not pressed, so afterwards it would
  // find the next free one.
  const number = await seat.innerText();
  await seat.click();
  return number;
}
const flights = (page: Page) => page.getByRole('button', { name: /^Flight \d/, disabled: false });

/**
 * What the sandbox expects to be paid for a booking, or undefined when it has no such payment
 * open.
 */
async function amountDue(number: string): Promise<number | undefined> {
  const open: { bookingNumber: string; amount: number }[] = await (await fetch(`${url}/_sandbox/payments`)).json();
  return open.find(({ bookingNumber }) => bookingNumber === number)?.amount;
}

test('what two adults add is what they pay and find in their booking; their infant buys nothing', async () => {
  const page = await openExtras({ to: 'HKT', adults: 2, infants: 1 });
  // The fares alone; the expected totals below are built on this.
  const fares = await barTotal(page);
  await expectCard(page, 'Checked baggage', 'From 400 THB');
  await expectAccessible(page);

  await kindCard(page, 'Checked baggage').click();
  await passenger(page, 'FASAI').getByText('Not available').waitFor();
  await expectAccessible(page);
  await pick(page, 'MALI', '20 kg');
  await passenger(page, 'MALI').getByText('Up to 20 kg | 490 THB').waitFor();
  await done(page);
  await buy(page, 'Meals', 'ANAN', 'Chicken green curry');
  await kindCard(page, 'Priority boarding').click();
  await passenger(page, 'FASAI').getByText('Not available').waitFor();
  // Three travellers but two offers, as the infant gets none.
  expect(await page.getByRole('button', { name: /^Buy, / }).count()).toBe(2);
  for (const name of ['MALI', 'ANAN']) await passenger(page, name).getByRole('button', { name: 'Buy' }).click();
  // Two at 120 each.
  await shown(page, '( x2 Add ons = 240 THB)').waitFor();
  await expectAccessible(page);
  await done(page);
  // The bag, the meal and the two boardings.
  await expectTotal(page, fares + 490 + 180 + 240);
  await expectCard(page, 'Priority boarding', 'Added for 240 THB');

  // The same bag a second time takes it away, which leaves 180 + 240 = 420.
  await buy(page, 'Checked baggage', 'MALI', '20 kg');
  await expectTotal(page, fares + 420);
  await expectCard(page, 'Checked baggage', 'From 400 THB');

  // A coupon stays for as long as it fits the total.
  await button(page, 'Continue').click();
  await button(page, 'Add a coupon').click();
  await page.getByRole('textbox', { name: 'Coupon code' }).fill('WEEKEND150');
  await button(page, 'Apply').click();
  await button(page, 'Remove WEEKEND150').waitFor();
  // Goes back to the extras with the coupon applied, which the total there must still include.
  await button(page, 'Back').click();
  await expectTotal(page, fares + 420 - 150);
  await buy(page, 'Special baggage', 'ANAN', '25 kg');
  // 420 and 1,150 for the special baggage, less 150, make the 1,420 that is paid below.
  await expectTotal(page, fares + 420 + 1150 - 150);

  await button(page, 'Continue').click();
  const { total, number } = await reserve(page);
  // The sum shown to the guest and the one asked by the payment are checked side by side.
  expect([amountIn(total), await amountDue(number)]).toEqual([fares + 1420, fares + 1420]);
  await page.reload();
  await openSearch(page);
  await findBooking(page, number, 'suksan');
  await shown(page, 'Meal: Chicken green curry with rice').waitFor();
  await shown(page, 'Special baggage, 25 kg').waitFor();
  // The bag that was dropped must not turn up in the booking.
  expect(await page.getByText('Checked bag, 20 kg').count()).toBe(0);
});

test('seats stay bought beside a bag; Continue waits for a write, and a refused one is told', async () => {
  const page = await openExtras({ to: 'HKT', adults: 2 });
  const fares = await barTotal(page);
  // Chooses and saves a seat for someone who has none, and stays on the list of flights. The trip
  // may have one flight here, since a click on several matches fails.
  const saveSeat = async (name: string) => {
    await kindCard(page, 'Seats').click();
    await flights(page).click();
    await page.getByRole('button', { name: `${name} SUKSAN No seat yet` }).click();
    const number = await takeSeat(page);
    await button(page, 'Save').click();
    await flights(page).getByText(`${number} | 150 THB`).waitFor();
  };
  const answer = (name: string) => page.getByRole('alertdialog').getByRole('button', { name, exact: true }).click();

  await saveSeat('MALI');
  await expectAccessible(page);
  // Leaving with a saved seat but without Done asks first. "No" throws the seat away, so the same
  // passenger can start again below.
  await button(page, 'Back').click();
  await answer('No');
  await expectCard(page, 'Seats', 'Not selected');
  await saveSeat('MALI');
  // The browser's own way back asks the same question, and "Save" does what Done would.
  await page.goBack();
  await answer('Save');
  await expectCard(page, 'Seats', 'Added for 150 THB');
  await buy(page, 'Checked baggage', 'MALI', '15 kg');
  await saveSeat('ANAN');
  await done(page);
  // Two seats at 150 and the bag of 400: none of the writes has pushed out what an earlier one
  // stored.
  await expectTotal(page, fares + 300 + 400);

  // The promise's callback runs at once, so release is the real one before any request can wait on
  // it.
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  let writes = 0;
  await page.route(WRITES, async (route) => {
    // Counted on arrival, before the wait, so it is the second write that is refused, whichever
    // order they finish in.
    const isRefused = writes++ === 1;
    await held;
    await (isRefused ? route.abort() : route.continue());
  });
  await kindCard(page, 'Flexible ticket').click();
  for (const name of ['MALI', 'ANAN']) await passenger(page, name).getByRole('button', { name: 'Buy' }).click();
  await button(page, 'Done').click();
  await expectCard(page, 'Flexible ticket', 'loading...');
  // While a write is held, the total is not yet known and the way on is shut.
  expect(await button(page, 'Continue').isDisabled()).toBe(true);
  release();
  await answer('Back');
  // One of the two writes, 350, has come through.
  await expectCard(page, 'Flexible ticket', 'Added for 350 THB');
  await expectTotal(page, fares + 700 + 350);
  // Entering again and pressing Done writes the choice that was refused, without a new press of
  // Buy.
  await kindCard(page, 'Flexible ticket').click();
  await done(page);
  await expectTotal(page, fares + 700 + 700);
});

test('two fares have their own bags, and an infant is charged only with Done', async () => {
  const page = await openExtras({ to: 'HKT', back: true });
  const fares = await barTotal(page);
  const wayBack = page.getByRole('tab', { name: /^HKT - BKK/ });
  await kindCard(page, 'Checked baggage').click();
  await pick(page, 'MALI', '15 kg');
  await wayBack.click();
  await pick(page, 'MALI', '30 kg');
  await done(page);
  // 15 kg out for 400 and 30 kg back for 870: the two directions are chosen and charged apart.
  await expectTotal(page, fares + 400 + 870);

  await kindCard(page, 'Infant').click();
  await passenger(page, 'MALI').getByRole('button', { name: 'Add infant' }).click();
  await fill(page, { 'First and middle names': 'nam', 'Last name': 'suksan' });
  await page.getByRole('button', { name: /Nationality/ }).click();
  await page.getByRole('heading', { name: 'Nationality' }).waitFor();
  await page.goBack(); // closes the list, and leaves the form open
  await expectAccessible(page);
  // The first of January of this year, as day, month and year, so the child is under two on
  // whatever day this runs.
  const born = `0101${new Date().getFullYear()}`;
  // Typed key by key, as a person would, and not set in one go.
  await page.getByRole('textbox', { name: 'Date of birth' }).pressSequentially(born);
  await button(page, 'Save').click();
  await button(page, 'Save').waitFor({ state: 'detached' });
  await passenger(page, 'Nam Suksan').waitFor();
  await wayBack.click();
  await passenger(page, 'Nam Suksan').getByText('520 THB').waitFor();
  // Takes the infant off the way back alone; the way out keeps it.
  await passenger(page, 'MALI').getByRole('button', { name: 'Remove' }).click();
  await button(page, 'Back').click();
  // Back without Done has charged nothing.
  await expectCard(page, 'Infant', 'Not selected');
  await kindCard(page, 'Infant').click();
  // The form is not filled again: what was entered is remembered, and Done now charges the 500 of
  // the way out.
  await done(page);
  await expectCard(page, 'Infant', 'Added to the outbound flight for 500 THB');
  await expectCard(page, 'Checked baggage', 'Added for 1,270 THB'); // one on either
  await expectTotal(page, fares + 1270 + 500);
});

test('with one fare, the seats of both ways are in every sum', async () => {
  const page = await openExtras({ from: 'CEI', to: 'NRT', back: true });
  const fares = await barTotal(page);
  await kindCard(page, 'Refund protection').click();
  // One fare covers the round trip, so there is a single tab for both ways.
  await page.getByRole('tab', { name: /^CEI - NRT - CEI/ }).waitFor();
  await button(page, 'Buy, MALI S').click();
  await done(page);

  await kindCard(page, 'Seats').click();
  await flights(page).first().waitFor();
  // count does not wait, hence the wait for the first flight above.
  const count = await flights(page).count();
  for (let n = 0; n < count; n++) {
    await flights(page).nth(n).click();
    await takeSeat(page);
    if (n === 0) await expectAccessible(page);
    // Passes over the remaining flights until there is no next one, then saves; the loop comes
    // back for those flights one at a time.
    while (await button(page, 'Next flight').isVisible()) await button(page, 'Next flight').click();
    await button(page, 'Save').click();
  }
  await done(page);
  // Refund protection at 580 and a seat at 150 on each flight; two flights would make the fares
  // plus 880.
  const due = fares + 580 + 150 * count;
  await expectTotal(page, due);

  await page.getByRole('button', { name: /THB Total for/ }).click();
  // The breakdown has the seats of both ways in one sum.
  await shown(page, `${150 * count} THB`).waitFor();
  await page.keyboard.press('Escape');
  await button(page, 'Continue').click();
  await button(page, 'Pay').click();
  const amount = due.toLocaleString('en');
  await page.getByRole('button', { name: new RegExp(`MALI SUKSAN.* ${amount} THB`) }).waitFor();
  await page
    .getByText(/ total$/)
    .locator('..')
    .getByText(`${amount} THB`)
    .waitFor();
});

test('a flight that offers nothing has three steps', async () => {
  const page = await openTravellers({ from: 'UTP', to: 'USM' });
  // With no extras to offer, their step is left out, and Continue leads straight to the payment.
  expect(await page.getByRole('progressbar').getAttribute('aria-valuemax')).toBe('3');
  await button(page, 'Continue').click();
  await button(page, 'Pay').waitFor();
});

test('every kind speaks Thai', async () => {
  const page = await openExtras({ to: 'HKT', language: 'th' });
  // A missing translation would show its key, such as "flight.title".
  const expectNoKey = async () =>
    expect(await page.locator('body').innerText()).not.toMatch(/\b(add\.on|flight)\.[a-z]/);
  await expectNoKey();
  // Meals are not in this list, because their check goes one level deeper, to the name of a dish.
  const kinds = ['กระเป๋าโหลดใต้เครื่อง', 'สัมภาระพิเศษ', 'ขึ้นเครื่องก่อน', 'ทารก', 'ตั๋วยืดหยุ่น', 'คุ้มครองการคืนเงิน'];
  for (const kind of kinds) {
    await kindCard(page, kind).click();
    await passenger(page, 'MALI').waitFor();
    await expectNoKey();
    // Leaves without choosing anything, so no question comes up and the next card can be opened.
    await page.goBack();
  }
  await kindCard(page, 'อาหารบนเครื่อง').click();
  await passenger(page, 'MALI').click();
  await shown(page, 'ข้าวแกงเขียวหวานไก่').waitFor();
  await expectNoKey();
});
