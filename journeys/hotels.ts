import type { Page } from 'playwright-core';
import { button, shown } from './account.ts';

/** The cards of the result list that are drawn. */
export const hotelCards = (page: Page) => page.getByTestId('hotel').filter({ visible: true });

export const staySummary = (page: Page) => page.getByTestId('stay-summary').filter({ visible: true });

/** Chooses a place in the search form on show: `field` is what its place field says. */
export async function choosePlace(page: Page, place: string, field = /^Type a place/): Promise<void> {
  await page.getByRole('button', { name: field }).click();
  await page.getByRole('textbox').fill(place);
  await shown(page, / Airport$/).waitFor();
  await page
    .getByRole('button', { name: new RegExp(`^${place}`) })
    .first()
    .click();
}

/** Goes from the home tab to the hotels of a town that has an airport. */
export async function searchHotels(page: Page, town: string): Promise<void> {
  await button(page, 'Hotels').first().click();
  await choosePlace(page, town);
  await button(page, 'Search').click();
  await hotelCards(page).first().waitFor();
}

/** Chooses a stay of the month after next in the form on show. */
export async function chooseDays(page: Page, first: number, last: number): Promise<void> {
  const now = new Date();
  const month = new Date(now.getFullYear(), now.getMonth() + 2).toLocaleString('en-GB', {
    month: 'long',
    year: 'numeric',
  });
  await page.getByRole('button', { name: /Check-in/ }).click();
  for (const day of [first, last]) await page.getByRole('button', { name: new RegExp(` ${day} ${month}`) }).click();
  await button(page, 'Confirm').click();
}
