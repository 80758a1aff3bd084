import type { Page } from 'playwright-core';
import { button, fill } from './account.ts';
import { url } from './sandbox.ts';

/** A button whose name begins so. */
export const row = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name.replace(/[()]/g, '\\$&')}`) });

/** Goes from a link to an activity to the choice of day and visitors for one of its packages. */
export async function openPackage(
  page: Page,
  id: string,
  pack: string,
  way: 'Book now' | 'Add to cart' = 'Book now',
): Promise<void> {
  await page.goto(`${url}/activities/detail?id=${id}`);
  await button(page, way).click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: new RegExp(`^${pack}`) })
    .click();
  await page.getByRole('heading', { name: 'Date and visitors' }).waitFor();
}

export const more = (page: Page, visitor: string) => button(page, `More: ${visitor}`);

/** Counts visitors: { Adult: 2, Child: 1 }. */
export async function count(page: Page, visitors: Record<string, number>): Promise<void> {
  for (const [visitor, number] of Object.entries(visitors))
    for (let counted = 0; counted < number; counted++) await more(page, visitor).click();
}

export async function saveForm(page: Page): Promise<void> {
  await button(page, 'Save').click();
  await button(page, 'Save').waitFor({ state: 'detached' });
}

/** Writes somebody of the Suksan family into the open form. */
export async function writePerson(page: Page, title: string, name: string): Promise<void> {
  await page.getByText(title, { exact: true }).click();
  await row(page, 'Nationality').click();
  await page.getByRole('radio', { name: 'Thailand' }).click();
  await button(page, 'Done').click();
  await fill(page, { 'First name': name, 'Last name': 'Suksan' });
  await fill(page, { 'Mobile number': '0891112222', 'E-mail': 'mali@example.com' });
}

/** Fills the form behind a row with the contact. */
export async function copyContact(page: Page, slot: string): Promise<void> {
  await row(page, slot).click();
  await page.getByRole('checkbox', { name: 'Same as the contact' }).click();
  await saveForm(page);
}

/** Accepts the terms on the confirmation step, and books with an impatient finger. */
export async function confirmBooking(page: Page): Promise<void> {
  await button(page, 'Continue').last().click();
  const terms = page.getByRole('dialog').getByRole('checkbox');
  if (!(await terms.isChecked())) await terms.click();
  await button(page, 'Confirm booking').dblclick();
}

/** The number of the booking whose payment is on show. */
export async function bookingNumber(page: Page): Promise<string> {
  const text = await page.getByText(/WA\d+/).last().innerText();
  return /WA\d+/.exec(text)?.[0] ?? '';
}
