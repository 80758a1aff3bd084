import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { button, fill, shown } from './account.ts';
import { chooseFlight, fillForms, openHome, passExtras, reserve, settle } from './flights.ts';
import { findBooking, openSearch, seeMyBooking } from './myBookings.ts';
import { payByCard } from './payment.ts';
import { picture } from './picture.ts';

// From the search to the ticket.

const SUCCESS = 'Your payment is complete';
const bank = (page: Page) => page.frameLocator('iframe');

/** Asks for the booking on show until it is ticketed. */
async function awaitTicket(page: Page): Promise<void> {
  const ticket = page.getByText(/^988-\d{10}$/).first();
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
  expect(await page.getByText(total, { exact: true }).count()).toBeGreaterThan(0);

  await page.getByText('Credit or debit card', { exact: true }).first().click();
  await payByCard(page);
  const amount = bank(page).locator('.amount');
  // Cards cost two per cent.
  const due = Number(total.replace(',', '')) * 1.02;
  expect(Number((await amount.innerText()).replace(/[^\d.]/g, ''))).toBeCloseTo(due, 2);
  await bank(page).getByRole('button', { name: 'Refuse', exact: true }).click();
  await button(page, 'Try another card').click();
  await payByCard(page);
  await bank(page).getByRole('button', { name: 'Approve' }).click();
  await page.getByText(SUCCESS).waitFor();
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
    await page.getByText(name).last().click();
    await button(page, 'Save').click();
    await button(page, 'Save').waitFor({ state: 'detached' });
  }
  await button(page, 'Continue').last().click();
  await passExtras(page);
  const { number } = await reserve(page);
  await page.getByText('Thai QR', { exact: true }).first().click();
  const code = page.getByText('Scan to pay');
  await expect.poll(async () => (await code.boundingBox())?.y).toBeLessThan(500); // scrolled to
  expect(await page.getByText(SUCCESS).count()).toBe(0);
  await settle(number, 'Paid by QR');
  await page.getByText(SUCCESS).waitFor();
});

test('a booking is found again to be paid later, which is then too late', async () => {
  const page = await openHome();
  await chooseFlight(page);
  await fillForms(page);
  const { total, number } = await reserve(page);
  await page.reload();
  await openSearch(page);
  await findBooking(page, number, 'suksan');
  await page.getByRole('heading', { name: number }).waitFor();
  await page.getByText(total, { exact: true }).waitFor();

  await button(page, 'Pay now').click();
  await page.getByText('Ways to pay').waitFor();
  await settle(number, 'Expire now');
  await shown(page, /^Your time to pay has run out/)
    .first()
    .waitFor();
  await button(page, 'Book again').last().click();
  await page.getByText('Results').waitFor();
});

test("after the bank's pages one step back leaves the payment", async () => {
  const page = await openHome();
  await chooseFlight(page);
  await fillForms(page);
  await reserve(page);
  await page.getByText('Credit or debit card', { exact: true }).first().click();
  await payByCard(page);
  await bank(page).getByRole('button', { name: 'Approve' }).click();
  await page.getByText(SUCCESS).waitFor();
  await page.evaluate('history.back()');
  await page.getByText(SUCCESS).waitFor({ state: 'detached' });
});
