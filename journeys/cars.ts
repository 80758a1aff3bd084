import { format } from 'date-fns/format';
import type { Page } from 'playwright-core';
import { fill, shown } from './account.ts';

/** Screens beneath the one in front have buttons of the same names. */
export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();
export const rows = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true });

export function inDays(days: number): Date {
  const today = new Date();
  return new Date(today.getFullYear(), today.getMonth(), today.getDate() + days, 12);
}

/** "05 March 2027" */
export const dayText = (days: number) =>
  inDays(days).toLocaleDateString('en-GB', { day: '2-digit', month: 'long', year: 'numeric' });

/** "5 Mar 2027" */
export const shortDayText = (days: number) => format(inDays(days), 'd MMM yyyy');

/** Goes from the search form to the calendar and back. */
export async function chooseDays(page: Page, from: number, to: number): Promise<void> {
  await press(page, /^Pick-up \d/);
  await page.getByTestId('backdrop').waitFor({ state: 'detached' }); // the backdrop of the form over a list
  for (const days of [from, to]) {
    const name = new RegExp(`^\\w+ ${dayText(days).replace(/^0/, '')}`);
    await page.getByLabel(name).first().click();
    // Each day asks for its time.
    await page.getByTestId('backdrop').waitFor();
    await press(page, 'Confirm');
    await page.getByTestId('backdrop').waitFor({ state: 'detached' });
  }
  await press(page, 'Confirm');
}

export async function searchAt(page: Page, typed: string, place: RegExp): Promise<void> {
  await press(page, /City, airport or place$/);
  await page.getByRole('textbox', { name: 'Type a place or a name' }).fill(typed);
  await press(page, place);
}

/** Goes from home to the list of cars at Chiang Mai's airport, for three days. */
export async function openList(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Cars', exact: true }).first().click();
  await searchAt(page, 'cnx', /^Chiang Mai Airport/);
  await chooseDays(page, 4, 7);
  await press(page, 'Search');
  await rows(page, 'car').first().waitFor();
}

/** The Kaiyo Lumen of Tarnway costs a member 1,050 a day, and a guest 1,110. */
export async function chooseLumen(page: Page): Promise<void> {
  await page.mouse.move(190, 500);
  await page.mouse.wheel(0, 1200);
  await shown(page, 'Kaiyo Lumen').click();
  await rows(page, 'company').first().click();
}

/** Names the contact, who also drives, on the first step. */
export async function namePeople(page: Page): Promise<void> {
  await press(page, /contact/i);
  await shown(page, 'MS').click();
  await fill(page, { 'First name': 'Mali', 'Last name': 'Suksan' });
  await fill(page, { 'Mobile number': '0891112222', 'E-mail address': 'mali@example.com' });
  await press(page, 'Save');
  await press(page, /^Who drives/);
  await page.getByRole('checkbox', { name: 'Same as the contact', checked: true }).waitFor();
  await press(page, 'Save');
  await shown(page, 'MS MALI SUKSAN').nth(1).waitFor();
}

/** Goes from the confirmation to the ways to pay. */
export async function acceptTerms(page: Page): Promise<void> {
  await page.getByRole('checkbox', { name: 'I accept the' }).click();
  await press(page, 'Book');
  await rows(page, 'PAY_NOW').waitFor();
}
