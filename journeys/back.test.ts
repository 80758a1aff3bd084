import type { Page } from 'playwright-core';
import { beforeEach, expect, onTestFinished, test } from 'vitest';
import { button } from './account.ts';
import { openHome } from './flights.ts';
import { openApp, phonePage } from './phone.ts';

/** Notes when the page adds an entry to the history while nothing has been pressed since the start or the last step. */
const WATCH = `{
  let isPressed = false;
  for (const type of ['click', 'keypress', 'popstate'])
    addEventListener(type, () => { isPressed = type !== 'popstate'; }, true);
  const { pushState } = history;
  history.pushState = (...entry) => {
    window.isPassedOver ||= !isPressed;
    pushState.apply(history, entry);
  };
}`;

/**
 * Goes back as the browser's button does, which passes over all entries of such a page; a script's step would not. A step
 * inside the page loads nothing that could be waited for.
 */
const goBack = (page: Page) => page.evaluate("window.isPassedOver ? location.assign('about:blank') : history.back()");

beforeEach(async () => {
  const watch = await (await phonePage()).addInitScript(WATCH);
  onTestFinished(() => watch.dispose());
});

test("the browser's back button closes what is open, and leaves the app only from its first screen", async () => {
  const page = await openApp();
  await page.getByText('English', { exact: true }).click();
  await page.getByText('Next', { exact: true }).click();
  await page.getByText('Accept all', { exact: true }).click();
  await button(page, 'Maybe later').waitFor();
  await goBack(page);
  await button(page, 'Maybe later').waitFor({ state: 'detached' });

  await button(page, 'Flights').first().press('Enter');
  await button(page, 'Search flights').waitFor();
  await goBack(page);
  await page.getByText('Where to next?', { exact: true }).waitFor();
  await page.getByText('Flights', { exact: true }).first().click();
  await button(page, 'Sign in to save').click();
  await page.getByRole('heading', { name: 'Sign in', exact: true }).waitFor();
  await goBack(page);
  await button(page, 'Search flights').waitFor();
  await button(page, 'Back').click();
  await button(page, 'Account').click();
  await goBack(page);
  await page.getByText('Where to next?', { exact: true }).waitFor();
  expect(page.url()).not.toBe('about:blank');
  await goBack(page);
  await page.waitForURL('about:blank');
  await openApp(); // the storage of this page is cleared after the test
});

test('the link that opened the app leaves the address bar once it is followed', async () => {
  await openHome();
  const page = await openApp('/flight?token=secret');
  await button(page, 'Search flights').waitFor();
  await expect.poll(() => page.url()).not.toContain('secret');
  // Its title has the focus by itself, which nobody must see.
  const title = page.getByRole('heading', { name: 'Search flights' });
  await expect.poll(() => title.evaluate((each) => each === document.activeElement)).toBe(true);
  expect(await title.evaluate((each) => getComputedStyle(each).outlineStyle)).toBe('none');
  await title.click();
  await goBack(page);
  await page.getByText('Where to next?', { exact: true }).waitFor();
  expect(page.url()).not.toContain('secret');
});
