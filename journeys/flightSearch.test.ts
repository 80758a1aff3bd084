/*
 * Searches for flights against the sandbox and checks the result list, from the form to the priced
 * summary. Tests that need a special result, such as a cut connection or thousands of offers,
 * first post a plan that the next search follows, so the plan has to come before the press on the
 * search button. The scrolling tests share one way of measuring: wait until the cards are at rest,
 * note the position and times of those in view, and compare that with a later measurement.
 */
import type { Page } from 'playwright-core';
import { expect, onTestFinished, test } from 'vitest';
import { button } from './account.ts';
import { offers, openHome } from './flights.ts';
import { url } from './sandbox.ts';

/**
 * Leaves out hidden elements with the same text. Playwright ignores exact for a RegExp, so
 * patterns need their own ^ and $.
 */
const visible = (page: Page, text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true });

/** How the next search of the sandbox runs. */
const plan = (stream: object) =>
  fetch(`${url}/_sandbox/flight-streams`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(stream),
  });

/**
 * An empty place keeps what the form starts with. The fields are found by the codes they show at
 * first, BKK and CNX, so each can be changed once.
 */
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
const cards = (page: Page) => offers(page).filter({ hasNotText: /seats? left/ });
const choose = (page: Page) =>
  cards(page)
    .first()
    .click({ position: { x: 60, y: 20 } });

/** The cards in view: where they are, and the times on them. */
const seen = (page: Page) =>
  offers(page).evaluateAll((all) =>
    all
      .map((card) => ({ y: card.getBoundingClientRect().y, times: card.textContent?.match(/\d\d:\d\d/g)?.join() }))
      .filter(({ y }) => y > 0 && y < innerHeight - 200)
      .sort((a, b) => a.y - b.y),
  );

/** No offer has moved, come or gone for thirty frames: the list and its header are at rest, however slow the machine. */
const rested = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<void>((done) => {
        let before = '';
        let frames = 0;
        const look = () => {
          const cards = [...document.querySelectorAll('[data-testid=offer]')];
          const places = cards.map((card) => card.getBoundingClientRect().y).join();
          // Any change sets the count back to 0, so it takes thirty equal frames in a row, about
          // half a second at 60 frames a second. A page without offers gives '' and equals the
          // starting value, so it counts as at rest too: wait for the offers first.
          frames = places === before ? frames + 1 : 0;
          before = places;
          if (frames < 30) requestAnimationFrame(look);
          else done();
        };
        look();
      }),
  );

/** Has the chosen flights priced, and gives what the summary says. */
async function priced(page: Page): Promise<{ journeys: number; banners: number }> {
  await button(page, 'Continue').filter({ visible: true }).click();
  const summary = page.getByRole('dialog').filter({ hasText: 'Your flights' });
  await summary.getByText('Total for 1 traveller').waitFor();
  // count() does not wait, so the price has to be there before the lines are counted. Each flight
  // has two lines of airport and time, which makes 2 for one way and 4 for a return trip.
  await summary
    .getByText(/^[\d,.]+ THB$/)
    .first()
    .waitFor();
  return {
    journeys: await summary.getByText(/^[A-Z]{3} \d\d:\d\d$/).count(),
    banners: await summary.getByText('1 traveller', { exact: true }).count(),
  };
}

test('a one-way flight is found, narrowed down and priced', async () => {
  const page = await openForm();
  await button(page, 'Search flights').click();
  const count = page.getByText(/^\(\d+\)$/).filter({ visible: true });
  const all = await count.innerText();
  await visible(page, 'Stops').click();
  await button(page, 'Direct').click();
  await button(page, 'Done').click();
  // Polled, because the number may change a moment after the filter is confirmed.
  await expect.poll(() => count.innerText()).not.toBe(all);
  await choose(page);
  expect(await priced(page)).toEqual({ journeys: 2, banners: 1 });
  await button(page, 'Continue').last().click();
  await visible(page, 'Your booking').waitFor();
});

test.each([
  ['a domestic return trip is two fares', '', { journeys: 4, banners: 2 }],
  ['an international one is one fare for both ways', 'Tokyo', { journeys: 4, banners: 1 }],
])('%s', async (_name, to, expected) => {
  const page = await openForm({ to, isReturn: true });
  await button(page, 'Search flights').click();
  await choose(page);
  await visible(page, 'Choose your return flight').waitFor();
  await choose(page);
  expect(await priced(page)).toEqual(expected);
});

test('where nobody flies the list says so', async () => {
  const page = await openForm({ from: 'Phuket', to: 'Krabi' });
  await button(page, 'Search flights').click();
  await visible(page, 'No flights found').waitFor();
});

test('a search whose connection is lost says so, and goes on by itself', async () => {
  const page = await openForm();
  await plan({ cutAfter: 1 });
  await button(page, 'Search flights').waitFor();
  // Registered before the connection is cut, so that the context goes online again even if a step
  // in between fails.
  onTestFinished(() => page.context().setOffline(false));
  await page.context().setOffline(true);
  await button(page, 'Search flights').click();
  await visible(page, 'The flights did not load').waitFor();
  await page.context().setOffline(false);
  await cards(page).first().waitFor();
  // At least two digits: the search must have gone on to ten offers or more after the break.
  await page
    .getByText(/^\(\d{2,}\)$/)
    .filter({ visible: true })
    .waitFor();
});

test('while offers pour in, the list stands still for who reads it, and a press opens what it touched', async () => {
  const page = await openForm();
  await plan({ offers: 2000, ms: 4000, messages: 20 });
  await button(page, 'Search flights').click();
  await offers(page).first().waitFor();
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 700);
  // The top of the highest card. Below 0 means that the list has really been scrolled; without
  // cards Math.min gives Infinity, and the poll goes on.
  const top = () => offers(page).evaluateAll((all) => Math.min(...all.map((card) => card.getBoundingClientRect().y)));
  await expect.poll(top).toBeLessThan(0);
  await rested(page);
  const before = await seen(page);
  // The second card in view is the one to press. If there is none, the loop at the end looks for
  // "no card" and fails.
  const [, read] = before;
  await page.mouse.move(330, (read?.y ?? 0) + 110); // "Details"
  // The button stays down until all 2000 offers have arrived. If the list moved meanwhile, the
  // release would hit something other than what was touched.
  await page.mouse.down();
  await visible(page, '(2000)').waitFor();
  expect(await seen(page)).toEqual(before);
  await page.mouse.up();
  await visible(page, 'Flight details').waitFor();
  // The times were read from the card before the press, so finding them in the details shows that
  // the right flight was opened.
  for (const time of read?.times?.split(',') ?? ['no card'])
    await visible(page, new RegExp(`^${time}`))
      .first()
      .waitFor();
});

/** A whole search, with the mouse over its list. */
async function openList(offers: number): Promise<Page> {
  const page = await openForm();
  await plan({ offers, ms: 200, messages: 2 });
  await button(page, 'Search flights').click();
  // The full count in the header shows that the last message has arrived, so nothing more can
  // shift the list.
  await visible(page, `(${offers})`).waitFor();
  await rested(page);
  await page.mouse.move(100, 500);
  return page;
}

/** Turns the wheel in steps, and waits for the list to come to rest. */
async function scroll(page: Page, points: number): Promise<void> {
  for (let step = 0; step < 6; step++) await page.mouse.wheel(0, points / 6);
  await rested(page);
}

test('a long list is drawn piece by piece down to its last offer, and keeps its place under a detail', async () => {
  const page = await openList(200);
  const first = await seen(page);
  await scroll(page, 6000);
  const read = await seen(page);
  // Two empty lists would be equal as well, so the comparison after going back needs cards here.
  expect(read).not.toEqual([]);
  // Cards outside the window still count as visible for Playwright, so fewer than 25 out of 200
  // means that the rest are not drawn.
  expect(await offers(page).count()).toBeLessThan(25);
  await visible(page, 'Details').first().dispatchEvent('click'); // wherever the contact bubble hovers just now
  await visible(page, 'Flight details').waitFor();
  await page.goBack();
  await expect.poll(() => seen(page)).toEqual(read);

  // Gives the space between the last card and the lower edge of the window. Each poll scrolls
  // again, as the list may grow while its next pieces are drawn.
  const roomBelowLast = async () => {
    await page.mouse.move(100, 500);
    await scroll(page, 30_000);
    return offers(page)
      .last()
      .evaluate((card) => innerHeight - card.getBoundingClientRect().bottom);
  };
  // A precision of -1 allows a difference of less than 5, so anything between 27 and 37 points
  // passes.
  await expect.poll(roomBelowLast).toBeCloseTo(32, -1);
  // Farther than the way down; the browser stops at the top by itself.
  await scroll(page, -60_000);
  await expect.poll(() => seen(page)).toEqual(first);
});

test('a filter that is given up leaves the list where it was; one that is confirmed shows from the start', async () => {
  const page = await openList(200);
  await scroll(page, 4000);
  await scroll(page, -1500); // brings the header back
  const read = await seen(page);
  const chooseOneStop = async () => {
    await visible(page, 'Stops').click();
    await button(page, '1 stop').click();
    await visible(page, '(200)').waitFor({ state: 'detached' }); // its list is ready beneath the filter
  };
  await chooseOneStop();
  // Walks the focus backwards out of the filter. It must not enter the list beneath, which is
  // hidden from assistive technology.
  for (let n = 0; n < 30; n++) {
    await page.keyboard.press('Shift+Tab');
    expect(await page.locator('[aria-hidden="true"] :focus').count()).toBe(0);
  }
  // Leaves without confirming: the old count and the very same cards at the same heights have to
  // return.
  await button(page, 'Back').click();
  await visible(page, '(200)').waitFor();
  expect(await seen(page)).toEqual(read);

  await chooseOneStop();
  await button(page, 'Done').click();
  await visible(page, 'Done').waitFor({ state: 'detached' });
  for (const text of await offers(page).allInnerTexts()) expect(text).toContain('1 stop');
  // Near 152, give or take 5, the first card lies at the start of the list. The old scroll
  // position must not survive a confirmed filter.
  expect((await offers(page).first().boundingBox())?.y).toBeCloseTo(152, -1);
});
