/*
 * Walks through the app's screens in a browser page and lets axe judge them as they stand. Because
 * the check sees only what is drawn at that moment, a test as a rule waits for something that
 * belongs to the screen before it calls expectAccessible. The tests share no page: they open their
 * own through openApp, openSignin or openHome. The last two go by keyboard instead, and ask where
 * the focus lands after a key and whether Tab can reach what lies beneath.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { expectAccessible } from './accessibility.ts';
import { button, openSignin } from './account.ts';
import { chooseFlight, fillForms, offers, openHome, reserve } from './flights.ts';
import { searchHotels, staySummary } from './hotels.ts';
import { openApp } from './phone.ts';
import { back, openFromAccountTab } from './profile.ts';

const language = (page: Page) => page.locator('html').getAttribute('lang');

test('the page is in the language that was chosen', async () => {
  const page = await openApp();
  await page.getByText('English', { exact: true }).click();
  await expectAccessible(page);
  await page.getByText('ไทย').first().click();
  // The tap on ไทย may already have changed the button's text, so both wordings are accepted.
  await page.getByText(/^(Next|ถัดไป)$/).click();
  await expect.poll(() => language(page)).toBe('th');
});

test('the sign-in can be read out', async () => {
  const page = await openSignin('email');
  await page.getByRole('textbox', { name: 'E-mail address', exact: true }).waitFor();
  await expectAccessible(page);
});

test('languages, currencies and countries can be read out', async () => {
  const page = await openHome();
  for (const choice of ['Language', 'Currency']) {
    await openFromAccountTab(page, choice);
    await page.getByRole('heading', { name: choice }).waitFor();
    await expectAccessible(page);
    await back(page);
  }
  await button(page, 'Sign in').click();
  await page.getByRole('tab', { name: 'Mobile number' }).click();
  await page.getByRole('button', { name: /^Country code/ }).click();
  await page.getByRole('radio', { name: /Thailand/ }).waitFor();
  await expectAccessible(page);
});

test('home, the search form and its results can be read out, and Back comes before the list', async () => {
  const page = await openHome();
  await button(page, 'Flights').first().waitFor();
  expect([await language(page), await page.getByRole('main').count()]).toEqual(['en', 1]);
  await expectAccessible(page);

  await button(page, 'Flights').first().click();
  await button(page, 'Search flights').waitFor();
  await expectAccessible(page);

  await page.getByRole('button', { name: /^Departure/ }).click();
  await page.getByRole('button', { name: /Today$/ }).waitFor();
  await expectAccessible(page);
  await page.goBack();

  await button(page, 'Search flights').click();
  await offers(page).first().waitFor();
  await expectAccessible(page);
  // The first button in document order is the first that a screen reader meets; were the list
  // placed before the header, an offer's button would be found here.
  expect(await page.getByRole('button').first().getAttribute('aria-label')).toBe('Back');

  const choose = offers(page).first().getByRole('button').first();
  await choose.press('Enter');
  await offers(page).getByRole('button', { pressed: true }).waitFor();
});

test('the forms of a booking and its payment can be read out', async () => {
  const page = await openHome();
  await chooseFlight(page);
  await page.getByRole('button', { name: /Add contact/ }).waitFor();
  await expectAccessible(page);
  await fillForms(page);
  await button(page, 'Pay').waitFor();
  await expectAccessible(page);
  await reserve(page);
  await page.getByText('Credit or debit card', { exact: true }).first().waitFor();
  await expectAccessible(page);
});

test('the focus comes along to a new screen, and back to where it was', async () => {
  const page = await openHome();
  await page.getByRole('dialog').waitFor({ state: 'detached' }); // it has the focus until it is gone
  // An element with a label is known by it, others by their text. The ?? passes over null and
  // undefined alone, so an empty label would be reported as it is.
  const focus = () => page.evaluate(() => document.activeElement?.ariaLabel ?? document.activeElement?.textContent);
  // A key press leaves the focus on this button while the next screen opens, which makes it the
  // place to return to at the end.
  await button(page, 'Flights').first().press('Enter');
  await expect.poll(focus).toBe('Search flights');
  await expect.poll(() => page.title()).toBe('Search flights | Wendora');
  await page.getByRole('button', { name: /traveller/ }).press('Enter');
  await expect.poll(focus).toBe('Travellers and cabin');
  await button(page, 'Done').press('Enter');
  await expect.poll(focus).toMatch(/^1 traveller/);
  await button(page, 'Back').press('Enter');
  await expect.poll(focus).toBe('Flights');
});

test('a keyboard passes over the tabs beneath the one in front, and the results beneath a new search', async () => {
  const page = await openHome();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  // Presses Tab twenty times and notes the text of the focused element whenever it also matches
  // the selector. evaluateAll does not wait and gives an empty list where nothing matches, so an
  // empty result means that none of the twenty stops lay in the part the selector describes.
  const stops = async (where: string) => {
    const found: (string | null)[] = [];
    for (let n = 0; n < 20; n++) {
      await page.keyboard.press('Tab');
      found.push(...(await page.locator(`:focus${where}`).evaluateAll((all) => all.map((each) => each.textContent))));
    }
    return found;
  };
  await button(page, 'Bookings').press('Enter');
  await button(page, 'Find another booking').waitFor();
  expect(await stops(':is([aria-hidden="true"] *)')).toEqual([]);

  await button(page, 'Home').press('Enter');
  await searchHotels(page, 'Bangkok');
  await staySummary(page).press('Enter');
  // The dialog must hold the focus before the first Tab, or the stops would be counted from the
  // summary beneath it.
  await page.locator('[role="dialog"]:focus-within').waitFor();
  expect(await stops(':not([role="dialog"] *)')).toEqual([]);
  await page.keyboard.press('Escape');
  await page.locator(':focus').and(staySummary(page)).waitFor();
});
