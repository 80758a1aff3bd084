/*
 * Drives the hotel detail page in a browser, from reading and photos to rooms, rates, new dates,
 * shared links, and hotels that are full or unknown. The first test reaches its hotel through the
 * search results, while the others load an address directly after openHome. Amounts from priceOn
 * and headline stay strings with their commas, so one price can be compared as it stands on a
 * card, a headline and a rate. Steps inside a test depend on their order, because later ones use
 * the filters, stay or sign-in that earlier ones left behind.
 */
import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { expectAccessible } from './accessibility.ts';
import { button, fill, shown } from './account.ts';
import { openHome } from './flights.ts';
import { chooseDays, hotelCards, searchHotels, staySummary } from './hotels.ts';
import { url } from './sandbox.ts';

const rooms = (page: Page) => page.getByTestId('room');
/**
 * A string name matches part of a heading and ignores case. The locator is resolved again at each
 * use, so it follows a room when sorting moves it.
 */
const room = (page: Page, name: string) => rooms(page).filter({ has: page.getByRole('heading', { name }) });

/** What is to be paid, as a card or a rate says it: the amount above "Whole stay". */
const priceOn = async (card: Locator) => /฿([\d,]+)\s+Whole stay/.exec(await card.innerText())?.[1];
/**
 * The pattern is anchored, so only a text that is nothing but an amount matches. "4,800 THB"
 * becomes "4,800", the form that priceOn returns.
 */
const headline = async (page: Page) => (await shown(page, /^[\d,]+ THB$/).innerText()).replace(' THB', '');

/**
 * Returns once a room's rates are expanded, so callers can read the rates without a wait of their
 * own.
 */
async function openRooms(page: Page): Promise<void> {
  await button(page, 'Select room').click();
  await page.getByRole('button', { name: 'Rates', expanded: true }).waitFor();
}

/**
 * Waits until the button has left the DOM, not just the click, so the next step cannot act on a
 * layer that is still closing.
 */
async function close(page: Page): Promise<void> {
  await button(page, 'Close').click();
  await button(page, 'Close').waitFor({ state: 'detached' });
}

test('a traveller reads about a hotel, finds one price everywhere, and changes the days', async () => {
  const page = await openHome();
  await searchHotels(page, 'Chiang Mai');
  const [refresh, first] = await Promise.all(
    [button(page, 'Refresh'), hotelCards(page).first()].map((shown) => shown.boundingBox()),
  );
  expect(refresh!.y + refresh!.height).toBeLessThanOrEqual(first!.y); // it covers no photo
  // Only a card that says "Whole stay" has an amount priceOn can read; for others it gives
  // undefined, which the check below would catch here rather than in a later comparison.
  const card = hotelCards(page).filter({ hasText: 'Whole stay' }).first();
  const price = await priceOn(card);
  expect(price).toBeDefined();
  await card.getByTestId('hotel-name').click();
  await button(page, 'Select room').waitFor();
  expect(await headline(page)).toBe(price);
  await expectAccessible(page);

  await button(page, 'Photos 1/6').click();
  // The tab counts its own photos: the label says 2 of 2 and the opened photo 2/2, although the
  // button that led here counted six.
  await page.getByRole('tab', { name: 'Lobby and dining' }).click();
  await button(page, 'Photo 2 of 2').click();
  await shown(page, '2/2').waitFor();
  await expectAccessible(page);
  await close(page);
  await button(page, 'All photos').click();
  await page.getByRole('button', { name: /^Photo 3 of 1\d$/ }).waitFor();
  await expectAccessible(page);
  await button(page, 'Back').click();

  await page.getByRole('tab', { name: 'Airports' }).click();
  await shown(page, 'Chiang Mai Airport').waitFor();
  await button(page, 'See more: Facilities and services').click();
  await shown(page, 'Luggage storage').waitFor();
  await expectAccessible(page);
  await close(page);

  await openRooms(page);
  expect(await priceOn(page.getByTestId('rate').first())).toBe(price);
  await expectAccessible(page);

  await staySummary(page).click();
  await chooseDays(page, 10, 13);
  await button(page, 'Search').click();
  // The rate can still show the old amount just after Search, so it is read again until it
  // differs.
  await expect.poll(() => priceOn(page.getByTestId('rate').first())).not.toBe(price);
  expect(await staySummary(page).innerText()).toMatch(/^10-13 /);
  const longer = await priceOn(page.getByTestId('rate').first());
  await button(page, 'Back').click();
  // From the 10th to the 13th is three nights. This wait comes first because headline reads the
  // page once and does not retry.
  await shown(page, 'Nights: 3 · Rooms: 1').waitFor();
  expect(await headline(page)).toBe(longer);

  // A hotel nearby opens for the new days
  const nearby = page.getByRole('button', { name: /, Chiang Mai ฿/ }).first();
  // The first line of the button's text is the hotel's name, which must then be a heading on the
  // page it opens.
  const [name = ''] = (await nearby.innerText()).split('\n');
  await nearby.click();
  await page.getByRole('heading', { name }).first().waitFor();
  await shown(page, 'Nights: 3 · Rooms: 1').waitFor();
  expect(await staySummary(page).last().innerText()).toMatch(/^10-13 /);
});

test('a guest filters the rates, reads the terms, signs in for the member price, and finds a rate gone', async () => {
  const page = await openHome();
  await page.goto(`${url}/hotel/detail/h100002`);
  await openRooms(page);

  // Takes the first match because a rate has a "Free cancellation" button as well, which is
  // pressed further down.
  const chip = (name: string) => button(page, name).first();
  await chip('Free cancellation').click();
  await chip('Breakfast').click();
  await chip('Price').click();
  await page.getByRole('radio', { name: 'Highest first' }).click();
  await expect.poll(() => rooms(page).first().getByRole('heading').innerText()).toBe('Suite');
  const suite = room(page, 'Suite');
  // Nothing here selects by rate name: this matches each rate of the suite. It means the flexible
  // one only while both filters are on, which the count of 1 below confirms.
  const flexible = suite.getByTestId('rate');
  const price = await priceOn(suite.getByTestId('room-price'));
  await suite.getByRole('button', { name: 'Rates' }).click();
  expect(await flexible.count()).toBe(1);
  expect(await priceOn(flexible)).toBe(price);

  await flexible.getByRole('button', { name: 'Free cancellation' }).click();
  // The fee is half the stay: "4,800" becomes 4800, then 2400, then "2,400" as the page writes it.
  // Only the first comma is removed, which is enough below a million.
  const half = (Number(price?.replace(',', '')) / 2).toLocaleString('en');
  await shown(page, `฿${half} cancellation fee`).waitFor();
  await close(page);

  const tag = flexible.getByRole('button', { name: /Member price/ });
  // Must be read before signing in, since the tag that carries the amount disappears afterwards
  // and the amount becomes the rate's ordinary price.
  const memberPrice = /[\d,]+/.exec(await tag.innerText())?.[0];
  await tag.click();
  await shown(page, 'E-mail').first().click();
  await fill(page, { 'E-mail address': 'demo@example.com', Password: 'Travel123' });
  await button(page, 'Sign in').click();
  await tag.waitFor({ state: 'hidden' });
  await flexible.getByRole('button', { name: `Reserve Flexible, ฿${memberPrice}` }).waitFor();
  expect(await priceOn(flexible)).toBe(memberPrice);

  await chip('Free cancellation').click();
  await chip('Breakfast').click();
  // With both chips pressed again the suite lists more than the flexible rate, so this one has to
  // be picked by its text.
  const saver = suite.getByTestId('rate').filter({ hasText: 'Saver' });
  await saver.getByRole('button', { name: 'Reserve' }).click();
  await shown(page, 'This rate is no longer available').waitFor();
  await close(page);
  await saver.getByText('Sold').waitFor();
  // A sold rate shows no "Whole stay" amount, so priceOn finds nothing, while the suite's two
  // other rates can still be reserved.
  expect(await priceOn(saver)).toBeUndefined();
  expect(await suite.getByRole('button', { name: 'Reserve' }).count()).toBe(2);
});

test('a shared link opens the hotel for its stay, and other hotels open over it', async () => {
  const page = await openHome();
  // Two nights, 1 to 3 May, for two rooms; the far year keeps the stay in the future. The path and
  // the query of the address below name different hotels.
  const stay = 'checkIn=2099-05-01&checkOut=2099-05-03&numberOfRoom=2&numberOfAdults=2&numberOfChildren=1&ages[0]=5';
  await page.goto(`${url}/hotel/detail/h100002?hotelId=h100001&${stay}`);
  await shown(page, 'Nights: 2 · Rooms: 2').waitFor();

  // Replaces the browser's share sheet before the button is pressed and keeps the text on the
  // window. The text must be read before the next goto, which discards that window.
  await page.evaluate('navigator.share = async ({ text }) => { window.shared = text }');
  await button(page, 'Share').first().click();
  const message = String(await page.evaluate('window.shared'));
  expect(message).toMatch(/^Riverleaf Bangkok/);
  // Takes the link from its path up to the first white space and puts the sandbox address before
  // it, whatever host the message names.
  await page.goto(`${url}${/\/hotel\/detail\?\S+/.exec(message)?.[0]}`);
  await page.getByRole('heading', { name: 'Riverleaf Bangkok' }).waitFor();
  await shown(page, 'Nights: 2 · Rooms: 2').waitFor();

  // A hotel nearby is priced for the same stay
  const nearby = page.getByRole('button', { name: /, Bangkok ฿/ }).first();
  // The comma stays in the price, so it can equal the string that headline returns for the two
  // nights and two rooms.
  const [name = '', price] = [
    (await nearby.innerText()).split('\n')[0],
    /฿([\d,]+)/.exec(await nearby.innerText())?.[1],
  ];
  await nearby.click();
  await page.getByRole('heading', { name }).first().waitFor();
  await expect.poll(() => headline(page)).toBe(price);

  // A promotion's link takes the place of the open hotel
  await page.getByRole('link', { name: 'Promotion' }).first().click();
  // The promotion brings its own stay, one night and one room, in place of the two and two used so
  // far.
  await page.getByRole('heading', { name: 'Baan Haad Samui' }).waitFor();
  await shown(page, 'Nights: 1 · Rooms: 1').waitFor();
});

test('a hotel that is full says so, and one that is unknown is not found', async () => {
  const page = await openHome();
  await page.goto(`${url}/hotel/detail/h101013`);
  await shown(page, 'No rooms left').waitFor();
  // A full hotel still lets the guest go on to the rooms, and from there to the search form for
  // other days.
  await button(page, 'Select room').click();
  await button(page, 'Change dates').click();
  await button(page, 'Search').waitFor();

  await page.goto(`${url}/hotel/detail/h0`);
  await shown(page, 'Nothing found').waitFor();
});
