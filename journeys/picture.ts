import type { Page } from 'playwright-core';

const folder = process.env.PICTURES;

/** Takes a picture for the README when the journeys run for that (`npm run pictures`), as a traveller would see it. */
export async function picture(page: Page, name: string): Promise<void> {
  if (!folder) return;
  await page.waitForTimeout(1500); // pictures and movements come to rest
  await page.screenshot({ path: `${folder}/${name}.jpg`, type: 'jpeg', quality: 82 });
}
