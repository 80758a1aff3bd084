/*
 * Checks the gates of a first start: language, then consent, then home. A reload must skip them,
 * and an inner address must not get round them.
 */
import { expect, test } from 'vitest';
import { openApp } from './phone.ts';

test.each([
  ['English', 'Accept all', ['Home', 'Account']],
  ['ไทย', 'ยอมรับทั้งหมด', ['หน้าแรก', 'บัญชี']],
])('a first start in %s asks for consent, the second goes straight home', async (language, accept, tabs) => {
  const page = await openApp();
  await page.getByText(language, { exact: true }).click();
  await page.getByText('Next', { exact: true }).click();
  await page.getByText(accept, { exact: true }).click();
  for (const name of tabs) await page.getByRole('button', { name, exact: true }).waitFor();
  await page.reload();
  await page.getByRole('button', { name: tabs[0], exact: true }).waitFor();
  // Counted after the tab has appeared; before that, zero could just mean an empty page.
  expect(await page.getByText(accept, { exact: true }).count()).toBe(0);
});

test('no address opens a screen past the gates', async () => {
  const page = await openApp('/HomeNav');
  await page.getByText('Accept all', { exact: true }).waitFor();
});
