import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { button } from './account.ts';
import { openHome } from './flights.ts';

const timeout = 60_000;

const visible = (page: Page, text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true });

/** How the next search of the sandbox runs. */
const plan = (stream: object) =>
  fetch(`${inject('url')}/_sandbox/flight-streams`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(stream),
  });

async function openForm({ from = '', to = '', isReturn = false } = {}): Promise<Page> {
  const page = await openHome();
  await button(page, 'Flights').first().click();
  if (isReturn) await button(page, 'Return').click();
  for (const [field, place] of [
    [/^BKK/, from],
    [/^CNX/, to],
  ] as const) {
    if (!place) continue;
    await page.getByRole('button', { name: field }).click();
    await page.getByRole('textbox').fill(place);
    await visible(page, new RegExp(`^${place}`))
      .first()
      .click();
  }
  return page;
}

/** The offers that can still be bought: the last seats may be gone. */
const cards = (page: Page) =>
  page.getByRole('button', { name: /Details/ }).filter({ visible: true, hasNotText: /^Details$|seats? left/ });
const choose = (page: Page) =>
  cards(page)
    .first()
    .click({ position: { x: 60, y: 20 } });

/** Has the chosen flights priced, and gives what the summary says. */
async function priced(page: Page): Promise<{ journeys: number; banners: number }> {
  await button(page, 'Continue').filter({ visible: true }).click();
  const summary = page.getByRole('dialog').filter({ hasText: 'Your flights' });
  await summary.getByText('Total for 1 traveller').waitFor();
  await summary
    .getByText(/^[\d,.]+ THB$/)
    .first()
    .waitFor();
  return {
    journeys: await summary.getByText(/^[A-Z]{3} \d\d:\d\d$/).count(),
    banners: await summary.getByText('1 traveller', { exact: true }).count(),
  };
}

test('a one-way flight is found, narrowed down and priced', { timeout }, async () => {
  const page = await openForm();
  await button(page, 'Search flights').click();
  const count = page.getByText(/^\(\d+\)$/).filter({ visible: true });
  const all = await count.innerText();
  await visible(page, 'Stops').click();
  await button(page, 'Direct').click();
  await button(page, 'Done').click();
  await expect.poll(() => count.innerText()).not.toBe(all);
  await choose(page);
  expect(await priced(page)).toEqual({ journeys: 2, banners: 1 });
  await button(page, 'Continue').last().click();
  await visible(page, 'My booking').waitFor();
});

test.each([
  ['a domestic return trip is two fares', '', { journeys: 4, banners: 2 }],
  ['an international one is one fare for both ways', 'Tokyo', { journeys: 4, banners: 1 }],
])('%s', { timeout }, async (_name, to, expected) => {
  const page = await openForm({ to, isReturn: true });
  await button(page, 'Search flights').click();
  await choose(page);
  await visible(page, 'Choose your return flight').waitFor();
  await choose(page);
  expect(await priced(page)).toEqual(expected);
});

test('where nobody flies the list says so', { timeout }, async () => {
  const page = await openForm({ from: 'Phuket', to: 'Krabi' });
  await button(page, 'Search flights').click();
  await visible(page, 'No flights found').waitFor();
});

test('a search whose connection is lost goes on by itself', { timeout }, async () => {
  const page = await openForm();
  await plan({ cutAfter: 1 });
  await button(page, 'Search flights').click();
  await cards(page).first().waitFor();
  await page
    .getByText(/^\(\d{2,}\)$/)
    .filter({ visible: true })
    .waitFor();
});

test('while offers pour in, the list stands still for who reads it, and a press opens what it touched', {
  timeout,
}, async () => {
  const page = await openForm();
  await plan({ offers: 2000, ms: 4000, messages: 20 });
  await button(page, 'Search flights').click();
  await cards(page).first().waitFor();
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 700);
  /** The cards in view: where they are, and the times on them. */
  const seen = () =>
    cards(page).evaluateAll((all) =>
      all
        .map((card) => ({ y: card.getBoundingClientRect().y, times: card.textContent?.match(/\d\d:\d\d/g)?.join() }))
        .filter(({ y }) => y > 0 && y < innerHeight - 200)
        .sort((a, b) => a.y - b.y),
    );
  await page.waitForTimeout(300);
  const before = await seen();
  const [, read] = before;
  await page.mouse.move(330, (read?.y ?? 0) + 110); // "Details"
  await page.mouse.down();
  await visible(page, '(2000)').waitFor();
  expect(await seen()).toEqual(before);
  await page.mouse.up();
  await visible(page, 'Flight details').waitFor();
  for (const time of read?.times?.split(',') ?? ['no card'])
    await visible(page, new RegExp(`^${time}`))
      .first()
      .waitFor();
});
