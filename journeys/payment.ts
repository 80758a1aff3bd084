import type { Page } from 'playwright-core';
import { button, fill } from './account.ts';
import { settle } from './flights.ts';
import { picture } from './picture.ts';

/** The title of a payment that was made. Screen readers are told the same words, which then stand in the page twice. */
export const paid = (page: Page) => page.getByRole('heading', { name: 'Your payment is complete' });

/** Fills in the card form and sends it. */
export async function payByCard(page: Page, cardNumber = '4111111111111111'): Promise<void> {
  await page.locator('input:focus').waitFor(); // the form has come to rest
  await fill(page, { 'Card number': cardNumber, 'Name on the card': 'MALI SUKSAN' });
  await page.getByRole('textbox', { name: 'Expiry date' }).pressSequentially('1230');
  await fill(page, { CVV: '123' });
  await picture(page, 'payment');
  await button(page, 'Pay now').click();
}

/** Pays the QR code in another app, while this one has no connection and asks in vain. */
export async function payUnheard(page: Page, number: string): Promise<void> {
  const context = page.context();
  const failure = page.waitForEvent('requestfailed', (request) => request.url().includes('payment-channel'));
  await context.setOffline(true);
  try {
    await settle(number, 'Paid by QR');
    await failure;
  } finally {
    await context.setOffline(false);
  }
}
