import type { Page } from 'playwright-core';
import { button } from './account.ts';
import { openHome } from './flights.ts';
import { url } from './sandbox.ts';

/** A first start up to the tour home. */
export async function openTours(): Promise<Page> {
  const page = await openHome();
  await button(page, 'Tours').first().click();
  await page.getByText('Popular destinations').waitFor();
  return page;
}

/** Opens a tour by its link, in an app that has been started before. */
export async function openTour(page: Page, id: number): Promise<void> {
  await page.goto(`${url}/tour/detail?tourId=${id}`);
  await page.getByRole('tablist').waitFor();
}

/** Presses the first departure whose day shows this text ("24,900", "Full"), in the first month that has one, or the last. */
export async function chooseDay(page: Page, text: string, { isFar = false } = {}): Promise<void> {
  const day = page.getByRole('button', { name: new RegExp(`\\d{4}, (.*, )?${text}$`) });
  const months = await page.getByRole('button', { name: /^\S+ \(\d+\)$/ }).all();
  for (const month of isFar ? months.reverse() : months) {
    await month.click();
    if (await day.count()) break;
  }
  await day.first().click();
}
