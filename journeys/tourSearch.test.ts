/*
 * Looks for tours the way a guest does, by search, by shared link and in Thai, and checks what the
 * lists and the tour page show. The first test is one long visit in which each step builds on the
 * list left by the one before, down to the favourite that a second list has to know. Requests are
 * made to fail once on purpose, to see that "Try again" recovers. Months are counted from today,
 * so the expected texts move with the calendar.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { expectAccessible } from './accessibility.ts';
import { button } from './account.ts';
import { openHome } from './flights.ts';
import { url } from './sandbox.ts';
import { switchToThai } from './settings.ts';
import { chooseDay, openTour, openTours } from './tours.ts';

const cards = (page: Page) => page.getByRole('button', { name: /Tour code :/ });
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor();
/**
 * Has to be called before the step that sends the request. Only the first match is aborted, so a
 * retry gets through.
 */
const failOnce = (page: Page, call: string) => page.route(`**/${call}.php*`, (route) => route.abort(), { times: 1 });
const follow = (page: Page, link: string) => page.goto(url + link);

/** The name and the year of a month so many months from now. */
function monthAhead(months: number) {
  const now = new Date();
  // A month past December rolls over into the next year: one month from December 2025 is January
  // 2026. Day 1 keeps a date such as the 31st from spilling into the month after.
  const date = new Date(now.getFullYear(), now.getMonth() + months, 1);
  return { name: date.toLocaleString('en', { month: 'long' }), year: date.getFullYear(), month: date.getMonth() + 1 };
}

test('a guest searches a place and months, pages, sorts, filters and keeps a favourite', async () => {
  const page = await openTours();
  await page.getByRole('heading', { name: 'Where to?', level: 1 }).waitFor();
  await expectAccessible(page);
  await button(page, 'Country, city or tour').click();
  await failOnce(page, 'search_api');
  await page.getByRole('textbox').fill('jap');
  await button(page, 'Try again').click();
  await button(page, 'Japan').click();

  await page.getByText('Choose one month or more').click();
  // The current month is already chosen when the picker opens, so this press takes it out.
  await button(page, monthAhead(0).name).click(); // proposed, and not wanted
  for (const ahead of [1, 2]) {
    const { name, month } = monthAhead(ahead);
    // January is the first month that needs the next year. In November the step is taken for the
    // second month, in December for the first, and February then needs no further press.
    if (month === 1) await button(page, 'Next year').click();
    await button(page, name).click();
  }
  await page.getByRole('dialog', { name: 'Travel period' }).waitFor();
  await expectAccessible(page);
  await button(page, 'OK').click();
  // The field shows each month with a year of two digits, for example "June(26), July(26)".
  await shown(page, new RegExp(`^${monthAhead(1).name}\\(\\d\\d\\), ${monthAhead(2).name}\\(\\d\\d\\)$`));
  await button(page, 'Search').click();
  await shown(page, '(12)');
  await expectAccessible(page);

  await button(page, 'Sort').click();
  await page.getByRole('radio', { name: 'Highest price' }).click();
  await expectAccessible(page);
  await page.getByRole('tab', { name: 'Price' }).click();
  await page.getByRole('slider', { name: 'Price range, Lowest' }).waitFor();
  await button(page, 'Done').click();
  // The list is sorted anew after the dialog closes, so the first card is read again until it is
  // the expected one.
  await expect.poll(() => cards(page).first().innerText()).toContain('five-star');
  // The cheapest tour is the last of the second page.
  await page.mouse.move(190, 500);
  // Each try turns the wheel once more, so the poll itself drives the list down until the card has
  // been loaded. The next poll scrolls back up in the same way.
  await expect.poll(() => page.mouse.wheel(0, 900).then(() => page.getByText('Tour code : TYOE4').count())).toBe(1);
  await expect
    .poll(() => page.mouse.wheel(0, -900).then(() => page.getByText('Tour code : CTSP6').isVisible()))
    .toBe(true);
  await page.mouse.wheel(0, -3000);

  await button(page, 'Airlines').click();
  await page.getByRole('checkbox', { name: 'Northern Star' }).click();
  await button(page, 'Done').click();
  await shown(page, '(2)');
  await expect.poll(() => cards(page).count()).toBe(2);
  expect(await cards(page).getByRole('img', { name: 'Northern Star' }).count()).toBeGreaterThanOrEqual(2);
  await page.getByRole('button', { name: /^Favourite, .*five-star/ }).click();
  // The same button is awaited in its pressed state, which shows that the heart was taken.
  await page.getByRole('button', { name: /^Favourite, .*five-star/, pressed: true }).waitFor();

  // A list that a link opens knows the hearts too.
  await failOnce(page, 'list_api');
  await follow(page, '/tour/list?where=sapporo');
  await shown(page, 'The tours did not load');
  await button(page, 'Try again').click();
  await shown(page, '(4)');
  await button(page, 'Favourites').click();
  await page.getByRole('button', { name: /^Sapporo, Otaru and Furano in five-star style/ }).waitFor();
  await expectAccessible(page);
  await button(page, 'Clear all').click();
  await button(page, 'Clear').click();
  await shown(page, 'No favourites yet');
});

test('a shared link opens a tour: its programme, its terms and its departures', async () => {
  const page = await openHome();
  await follow(page, '/th/tour/detail/1031');
  await page.getByRole('heading', { name: 'Rome, Florence and Venice at leisure, 10 days' }).waitFor();
  await expectAccessible(page);

  await page.getByRole('tab', { name: 'Itinerary' }).click();
  // The wait for the new page starts together with the press; started after it, it could miss the
  // page.
  const [document] = await Promise.all([
    page.context().waitForEvent('page'),
    button(page, 'Download the itinerary').click(),
  ]);
  await document.getByText('Day 10: Farewell to Rome').waitFor();
  await document.close();
  await button(page, '6 Venice').click();
  await page.getByRole('button', { name: 'วันที่ 6', pressed: true }).waitFor();
  // The position is measured from the top of the window: a small y means that the press has
  // scrolled day 6 up there.
  await expect.poll(async () => (await page.getByText('day 6').boundingBox())?.y).toBeLessThan(160);
  await expectAccessible(page);
  await page.mouse.move(190, 500);
  await page.mouse.wheel(0, -5000);
  // Scrolling alone moves the mark back to the first day. The name has to be exact, because
  // "วันที่ 1" is also the beginning of day 10.
  await page.getByRole('button', { name: 'วันที่ 1', exact: true, pressed: true }).waitFor();
  await button(page, 'Back').click();

  await page.getByRole('tab', { name: 'Terms' }).click();
  // A press on a page that is still sliding in would scroll the pages further.
  await expect.poll(async () => (await page.getByText('Terms of this tour').boundingBox())?.x).toBeLessThan(40);
  await page.getByText('Payment', { exact: true }).click();
  await shown(page, 'The rest is due 21 days before departure');
  await button(page, 'Close').last().click();

  // Sold without flights only, and with a discount
  await openTour(page, 1051);
  // A full day must not lead on: the calendar has to be there still for the second choice.
  await chooseDay(page, 'Full');
  await chooseDay(page, '8,900');
  await page.getByRole('heading', { name: 'Travellers and rooms' }).waitFor();
});

test('in Thai the years are those of the Buddhist era', async () => {
  const page = await openHome();
  await switchToThai(page);
  await button(page, 'หน้าแรก').waitFor();
  const { year, month } = monthAhead(1);
  // The link takes the year of the common era and a month of two digits, such as 2026-03, while
  // the screen adds 543 and shows 2569.
  await follow(page, `/tour/list?where=bali&when=${year}-${String(month).padStart(2, '0')}`);
  await shown(page, 'ไฮไลต์ บาหลี อูบุด 4 วัน 3 คืน');
  await shown(page, `(${year + 543})`);
});
