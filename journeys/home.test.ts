/*
 * Follows a new visitor over the home screen, first in English and then, after a switch in the
 * settings, in Thai. On the way it opens a tour and a promotion, and after each larger step it
 * looks for text keys that were shown in place of their text.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { button } from './account.ts';
import { openApp } from './phone.ts';
import { switchToThai } from './settings.ts';

/** Lines of the page that are no text but the key of one, such as "home.content.blog". */
const rawKeys = async (page: Page) =>
  (await page.locator('body').innerText()).split('\n').filter((line) => /^[a-z]\w*(\.\w+)+$/i.test(line.trim()));

test('a new visitor looks round in English, goes on in Thai and follows an offer', async () => {
  const page = await openApp();
  await page.getByText('English', { exact: true }).click();
  await page.getByText('Next', { exact: true }).click();
  await page.getByText('Accept all', { exact: true }).click();
  await button(page, 'Maybe later').click();
  for (const text of ['Where to next?', 'Picked for you', 'Popular places to fly to', 'Can we help?'])
    await page.getByText(text, { exact: true }).waitFor();
  // innerText does not wait, so the check comes after the headings have appeared. Earlier it could
  // pass on a page that is still empty.
  expect(await rawKeys(page)).toEqual([]);
  await button(page, 'Tours').last().click();
  await page.getByRole('button', { name: /^Bali, 4 days/ }).click();
  await page.getByRole('heading', { name: /^Highlights of Bali/ }).waitFor();
  await button(page, 'Back').click();

  await switchToThai(page);
  const home = button(page, 'หน้าแรก');
  const pressAtEdge = () => page.mouse.click(45, 844 - 62); // the upper edge of the tab
  // Each poll presses again and then reads the state, until a press has taken effect. Coordinates
  // are used because a locator would press the middle of the tab and not its edge.
  await expect.poll(() => pressAtEdge().then(() => home.getAttribute('aria-pressed'))).toBe('true');
  for (const text of ['ทริปหน้าไปไหนดี', 'โปรโมชันแนะนำ', 'เส้นทางบินยอดนิยม', 'ให้เราช่วยไหม'])
    await page.getByText(text, { exact: true }).waitFor();
  expect(await rawKeys(page)).toEqual([]);

  await button(page, 'โปรโมชันแนะนำ 1').click();
  // The promotion leads on to a screen with its destination already filled in.
  await page.getByText('KBV', { exact: true }).filter({ visible: true }).first().waitFor();
  expect(await rawKeys(page)).toEqual([]);
});
