import type { Page } from 'playwright-core';
import { button, fill, rest } from './account.ts';
import { openApp } from './phone.ts';
import { picture } from './picture.ts';
import { url } from './sandbox.ts';

/** A first start up to the home screen. */
export async function openHome(): Promise<Page> {
  const page = await openApp();
  await page.getByText('English', { exact: true }).click();
  await page.getByText('Next', { exact: true }).click();
  await page.getByText('Accept all', { exact: true }).click();
  await button(page, 'Maybe later').click();
  await picture(page, 'home');
  return page;
}

/** The cards of the result list in front. */
export const offers = (page: Page) => page.getByTestId('offer').filter({ visible: true });

/** Searches as the form stands, and goes on with the first flight that still has seats. */
export async function chooseFlight(page: Page, adults = 1): Promise<void> {
  await button(page, 'Flights').first().click();
  if (adults > 1) {
    await page.getByRole('button', { name: /traveller/ }).click();
    for (let n = 1; n < adults; n++) await page.getByLabel(/^More/).first().click();
    await button(page, 'Done').click();
  }
  await button(page, 'Search flights').click();
  const flights = offers(page);
  await flights.first().waitFor();
  await picture(page, 'flights');
  const summary = page.getByText('Your flights', { exact: true });
  const gone = page.getByText('This price is gone');
  for (let n = 0; n < 4; n++) {
    await flights.nth(n).click({ position: { x: 60, y: 20 } });
    await button(page, 'Continue').click();
    await summary.or(gone).first().waitFor();
    await rest(page);
    if (!(await gone.isVisible())) break;
    await button(page, 'Close').click();
  }
  await button(page, 'Continue').last().click();
}

const save = async (page: Page) => {
  await button(page, 'Save').click();
  await button(page, 'Save').waitFor({ state: 'detached' });
};

/** Writes the contact and the first traveller by hand, and goes on to the extras. */
export async function fillTravellers(page: Page, { firstname = 'Mali', lastname = 'Suksan' } = {}): Promise<void> {
  await page.getByRole('button', { name: /Add contact/ }).click();
  await page.getByText('Ms', { exact: true }).click();
  await fill(page, { 'First name': firstname, 'Last name': lastname });
  await fill(page, { 'Mobile number': '0891112222', 'E-mail': 'mali@example.com' });
  await save(page);
  await page.getByRole('button', { name: /^Adult 1/ }).click();
  await page.getByText('Ms', { exact: true }).click();
  await fill(page, { 'First and middle names': firstname, 'Last name': lastname });
  await page.getByRole('textbox', { name: 'Date of birth' }).pressSequentially('12051990');
  await save(page);
  await button(page, 'Continue').last().click();
}

/** Goes from the step for extras to the confirm step, without any. */
export async function passExtras(page: Page): Promise<void> {
  await page.getByRole('heading', { name: 'Add ons' }).waitFor();
  await button(page, 'Continue').last().click();
}

/** Goes from the traveller step to the confirm step. */
export async function fillForms(...form: Parameters<typeof fillTravellers>): Promise<void> {
  await fillTravellers(...form);
  await passExtras(form[0]);
}

/** Goes from the confirm step to the payment; gives the total that was agreed to and the number of the booking. */
export async function reserve(page: Page): Promise<{ total: string; number: string }> {
  const pay = button(page, 'Pay');
  await pay.click();
  await page.getByRole('checkbox').last().click();
  const total = (
    await page
      .getByText(/^[\d,.]+$/)
      .last()
      .innerText()
  ).trim();
  await pay.last().dblclick();
  const number = page.getByText(/WF\d+/);
  await number.waitFor();
  return { total, number: (await number.innerText()).trim() };
}

/** Settles the payment of a booking as its bank or counter would. */
export async function settle(number: string, way: 'Paid by QR' | 'Expire now'): Promise<void> {
  const address = `${url}/_sandbox/payments`;
  const open = (await (await fetch(address)).json()) as { reference: string; bookingNumber: string }[];
  const reference = open.find(({ bookingNumber }) => bookingNumber === number)?.reference;
  const headers = { 'content-type': 'application/json' };
  await fetch(`${address}/${reference}`, { method: 'POST', headers, body: JSON.stringify({ way }) });
}
