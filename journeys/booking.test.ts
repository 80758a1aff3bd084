/*
 * Drives the app through flight bookings from the search on: a guest by card, a member by QR code,
 * a booking found again and then expired, a step back after the bank's pages, and one made with
 * the keyboard alone. The tests share no state; those that follow a booking further take its total
 * or number from `reserve` and hand it to later steps. The bank is worked through an iframe,
 * whereas `settle` is given only the booking number and changes the booking from outside the page,
 * which then has to notice. `tabTo` carries the keyboard test and counts presses on the way.
 */
import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { button, fill, rest, shown } from './account.ts';
import { chooseFlight, fillForms, offers, openHome, passExtras, reserve, settle } from './flights.ts';
import { findBooking, openSearch, seeMyBooking } from './myBookings.ts';
import { paid, payByCard } from './payment.ts';
import { picture } from './picture.ts';

// These journeys go from the search to the ticket.

const bank = (page: Page) => page.frameLocator('iframe');

/** Asks for the booking on show until it is ticketed. */
async function awaitTicket(page: Page): Promise<void> {
  const ticket = page.getByText(/^988-\d{10}$/).first();
  // `isVisible` answers at once without waiting, so the polling does the waiting. Refresh is
  // pressed anew in each round, a second apart, because the ticket number is issued after the
  // payment.
  await expect
    .poll(
      async () => {
        await button(page, 'Refresh').click();
        return ticket.isVisible();
      },
      { interval: 1000 },
    )
    .toBe(true);
}

test('a guest books a flight, is refused one card, pays by another and gets the ticket', async () => {
  const page = await openHome();
  await chooseFlight(page);
  await fillForms(page);
  const { total, number } = await reserve(page);
  // `count` does not wait either: the total must already be on show when `reserve` returns. It may
  // stand there more than once.
  expect(await page.getByText(total, { exact: true }).count()).toBeGreaterThan(0);

  await page.getByText('Credit or debit card', { exact: true }).first().click();
  await payByCard(page);
  const amount = bank(page).locator('.amount');
  // Cards cost two per cent.
  const due = Number(total.replace(',', '')) * 1.02;
  // Currency signs and commas are stripped before comparing. A total of 3,000 gives 3000 * 1.02 =
  // 3060, and the bank's amount may differ from that by less than half a hundredth.
  expect(Number((await amount.innerText()).replace(/[^\d.]/g, ''))).toBeCloseTo(due, 2);
  await bank(page).getByRole('button', { name: 'Refuse', exact: true }).click();
  // The refusal must leave the booking payable: the second card is entered for the same booking,
  // without reserving again.
  await button(page, 'Try another card').click();
  await payByCard(page);
  await bank(page).getByRole('button', { name: 'Approve' }).click();
  await paid(page).waitFor();
  await seeMyBooking(page, number);
  await awaitTicket(page);
  await page.getByText('MS MALI SUKSAN').first().waitFor();
  await picture(page, 'ticket');
});

test('a member books for two and pays by QR code', async () => {
  const page = await openHome();
  await button(page, 'Account').click();
  await button(page, 'Sign in').click();
  await page.getByText('Mobile number', { exact: true }).first().click();
  await fill(page, { 'Mobile number': '0812345678', Password: 'Travel123' });
  await button(page, 'Sign in').click();
  await chooseFlight(page, 2);
  for (const [form, name] of [
    [/^Adult 1/, 'SOMCHAI JAIDEE'],
    [/^Adult 2/, 'SUDA JAIDEE'],
    [/Add contact/, 'SOMCHAI JAIDEE'],
  ] as const) {
    await page.getByRole('button', { name: form }).click();
    await button(page, 'Choose').click();
    // The third round looks for SOMCHAI JAIDEE, whom the first round has already chosen, so the
    // name can also stand elsewhere on the page. The last match is the one taken.
    await page.getByText(name).last().click();
    await button(page, 'Save').click();
    await button(page, 'Save').waitFor({ state: 'detached' });
  }
  await button(page, 'Continue').last().click();
  await passExtras(page);
  const { number } = await reserve(page);
  await page.getByText('Thai QR', { exact: true }).first().click();
  const code = page.getByText('Scan to pay');
  // While the code has no box, `y` is undefined, the comparison fails and the poll tries again.
  await expect.poll(async () => (await code.boundingBox())?.y).toBeLessThan(500); // scrolled to
  // Nothing may count as paid before `settle`, or the wait at the end would prove nothing.
  expect(await paid(page).count()).toBe(0);
  await settle(number, 'Paid by QR');
  await paid(page).waitFor();
});

test('a booking is found again to be paid later, which is then too late', async () => {
  const page = await openHome();
  await chooseFlight(page);
  await fillForms(page);
  const { total, number } = await reserve(page);
  // Loading anew drops what the page held in memory, so the booking has to be fetched by its
  // number and last name, here in small letters.
  await page.reload();
  await openSearch(page);
  await findBooking(page, number, 'suksan');
  await page.getByRole('heading', { name: number }).waitFor();
  await page.getByText(total, { exact: true }).waitFor();

  await button(page, 'Pay now').click();
  await page.getByText('Ways to pay').waitFor();
  // The booking expires while the ways to pay are open, and the page has to say so without being
  // loaded again.
  await settle(number, 'Expire now');
  await shown(page, /^Your time to pay has run out/)
    .first()
    .waitFor();
  await button(page, 'Book again').last().click();
  await page.getByText('Results').waitFor();
});

test("after the bank's pages one step back leaves the payment, also where it is heard of late", async () => {
  const page = await openHome();
  await chooseFlight(page);
  await fillForms(page);
  await reserve(page);
  await page.getByText('Credit or debit card', { exact: true }).first().click();
  await payByCard(page, '5555555555554444');
  await bank(page).getByRole('button', { name: 'Approve' }).click();
  await shown(page, /^Your bank's answer has not reached us yet/).waitFor();
  await paid(page).waitFor();
  // Exactly one step is taken. An entry that the bank's pages had left in the history would use it
  // up, and the paid page would stay.
  await page.evaluate('history.back()');
  await paid(page).waitFor({ state: 'detached' });
});

/** The page has nothing left to do. A sheet that has closed gives the focus back only then. */
const idle = (page: Page) => page.evaluate(() => new Promise((done) => requestIdleCallback(done, { timeout: 100 })));

/** Goes on with the Tab key up to a control, and gives how many presses that took. */
async function tabTo(page: Page, control: Locator, most = 40): Promise<number> {
  await control.first().waitFor();
  await rest(page);
  const hasFocus = () => page.locator(':focus').and(control).isVisible();
  // Focus is checked before each press, so a control that already has it gives 0, and one reached
  // after 40 presses still counts.
  for (let presses = 0; presses <= most; presses++) {
    if (await hasFocus()) {
      await idle(page);
      // Focus that was only passing through is gone after the idle moment, and the search then
      // goes on.
      if (await hasFocus()) return presses;
    }
    await page.keyboard.press('Tab');
  }
  throw new Error(`More than ${most} presses to ${control}`);
}

test('a flight is booked by keyboard alone', async () => {
  const page = await openHome();
  const press = async (control: Locator, key = 'Enter') => {
    await tabTo(page, control);
    await page.keyboard.press(key);
  };
  const write = async (name: string, text: string) => {
    await tabTo(page, page.getByRole('textbox', { name, exact: true }));
    await page.keyboard.type(text);
  };
  const save = async () => {
    await press(button(page, 'Save'));
    await button(page, 'Save').waitFor({ state: 'detached' });
  };
  await press(button(page, 'Flights'));
  await press(button(page, 'Search flights'));
  const offer = offers(page).filter({ hasNotText: /seats? left/ });
  await press(offer.getByRole('button', { name: /฿[\d,]+$/ }));
  // The next line counts from wherever the focus is, so it must first have moved to the part that
  // shows the price in THB.
  await page.locator(':focus').filter({ hasText: 'THB' }).waitFor();
  expect(await tabTo(page, button(page, 'Continue'))).toBeLessThanOrEqual(5);
  await page.keyboard.press('Enter');
  await press(page.getByRole('dialog', { name: 'Your flights' }).getByRole('button', { name: 'Continue' }));

  await press(page.getByRole('button', { name: /Add contact/ }));
  await press(button(page, 'Ms'), 'Space');
  await write('First name', 'Mali');
  await write('Last name', 'Suksan');
  await write('Mobile number', '0891112222');
  await write('E-mail', 'mali@example.com');
  await save();
  await press(page.getByRole('button', { name: /^Adult 1/ }));
  await press(button(page, 'Ms'), 'Space');
  // The names are this long on purpose for the check before paying, where scroll height minus
  // client height must be 0, so no line is cut off.
  await write('First and middle names', 'Maximilian Alexander Christopher Bartholomew');
  await write('Last name', 'Wolfeschlegelsteinhausen');
  await write('Date of birth', '12051990');
  await save();
  await press(button(page, 'Continue'));
  await page.getByRole('heading', { name: 'Add ons' }).waitFor();
  await press(button(page, 'Continue'));
  await button(page, 'Pay').waitFor();
  const name = page.getByText(/BARTHOLOMEW WOLFESCHLEGELSTEINHAUSEN$/).last();
  expect(await name.evaluate((text) => text.scrollHeight - text.clientHeight)).toBe(0); // whole, where it is checked
  await press(button(page, 'Pay'));
  await press(page.getByRole('checkbox'), 'Space');
  await press(page.getByRole('dialog').getByRole('button', { name: 'Pay' }));
  await page.getByText(/WF\d+/).waitFor();
});
