/*
 * Follows hotel search from the form to the results: paging, filters, favourites, past searches,
 * the map, failed requests, and searches by link or location. The tests run against a sandbox
 * whose result counts identify a search, such as 300 for Bangkok and 64 for Phuket, and waiting
 * for the count is how a test knows that the list has arrived. Listeners and routes for requests
 * are set before the action that sends the request. Names, prices and colours are read from the
 * visible page and kept in variables to compare with what later steps show.
 */
import type { Page } from 'playwright-core';
import { expect, onTestFinished, test } from 'vitest';
import { expectAccessible } from './accessibility.ts';
import { button, fill, PASSWORD, register, shown } from './account.ts';
import { openHome } from './flights.ts';
import { chooseDays, choosePlace, hotelCards, searchHotels, staySummary } from './hotels.ts';
import { url } from './sandbox.ts';

/**
 * Takes the last match, for moments when more than one Back button is found.
 */
const back = (page: Page) => button(page, 'Back').last().click();
const names = (page: Page) => hotelCards(page).getByTestId('hotel-name').allInnerTexts();
/**
 * Places count from 0 and are looked up at each use, so a heart belongs to whichever card holds
 * that place now.
 */
const heart = (page: Page, place: number) => hotelCards(page).nth(place).getByRole('button', { name: 'Favourite' });
/**
 * Drops all but the digits: "฿1,234" gives 1234, and a text without digits gives 0. A range would
 * run together into one number, so callers split it first.
 */
const baht = (text: string) => Number(text.replace(/\D/g, ''));
/** What the drawn cards cost: the last amount on each. */
const prices = async (page: Page) =>
  (await hotelCards(page).getByTestId('hotel-price').allInnerTexts()).map((text) => baht(text.split('฿').at(-1) ?? ''));

/**
 * Returns the border colours in the order Sort, Stars, Price, Type. A chip in use has another
 * border than one at rest, and the tests compare by position.
 */
const chipColours = (page: Page) =>
  Promise.all(
    ['Sort', 'Stars', 'Price', 'Type'].map((chip) =>
      button(page, chip).evaluate((pill) => getComputedStyle(pill).borderColor),
    ),
  );

test('a family searches, reads on, filters, and changes the search', async () => {
  const page = await openHome();
  await button(page, 'Hotels').first().click();
  // Search stays off until a place is chosen.
  await expect(button(page, 'Search').isDisabled()).resolves.toBe(true);
  await expectAccessible(page);
  await choosePlace(page, 'Bangkok');
  await chooseDays(page, 10, 13);
  // One press on each: the rooms reach 2, and one child brings the guests to 3, as the request and
  // the summary below must show.
  await button(page, 'More: Rooms').click();
  await button(page, 'More: Children').click();
  await page.getByRole('button', { name: /^Child 1/ }).click();
  await page.getByRole('radio', { name: '5 years' }).click();
  await button(page, 'Done').click();
  // Starts listening before the click and is awaited after it; started later, it could miss the
  // request.
  const sent = page.waitForRequest('**/createSearchId');
  await button(page, 'Search').click();
  expect((await sent).postDataJSON().criteria).toMatchObject({
    placeName: 'Bangkok',
    numberOfRoom: 2,
    ages: [{ age: 5 }],
  });
  await shown(page, '(300)').waitFor();
  expect(await staySummary(page).innerText()).toMatch(/^10-13 .*\s3 guests\s+2 rooms$/);
  await expectAccessible(page);

  // The journey scrolls into the third page.
  const pages: number[] = [];
  // Attached after the first results are in, so the first page is not recorded and the list begins
  // with 2.
  page.on('request', (call) => call.url().endsWith('/getHotelList') && pages.push(call.postDataJSON().criteria.page));
  // The wheel scrolls what lies under the pointer, so the pointer has to be over the list first.
  await page.mouse.move(200, 500);
  // Each attempt scrolls another 2500 pixels and then returns the number of requests so far, so
  // the scrolling goes on until two pages were asked for.
  await expect.poll(() => page.mouse.wheel(0, 2500).then(() => pages.length)).toBeGreaterThanOrEqual(2);
  expect(pages.slice(0, 2)).toEqual([2, 3]);
  await page.mouse.wheel(0, -100_000);
  await shown(page, 'Riverleaf Bangkok').waitFor();

  // The Sort chip before anything is chosen gives the resting colour that later checks compare
  // with.
  const [grey] = await chipColours(page);
  await button(page, 'Stars').click();
  await page.getByRole('checkbox', { name: '5 stars' }).click();
  await page.getByRole('tab', { name: 'Price' }).click();
  await page.getByRole('slider', { name: 'Price range, Highest' }).hover({ position: { x: 40, y: 22 } }); // its outer side
  await page.mouse.down();
  // Moves in five steps so that the slider gets a series of move events, as in a real drag, rather
  // than one jump.
  await page.mouse.move(270, 250, { steps: 5 });
  await page.mouse.up();
  // The text is a range: "500-3,200 THB" splits at the dash, and its second part gives 3200.
  const highest = baht((await shown(page, / THB$/).innerText()).split('-')[1] ?? '');
  await page.getByRole('tab', { name: 'Sort' }).click();
  await page.getByRole('radio', { name: 'Lowest price first' }).click();
  await expectAccessible(page);
  await button(page, 'Done').click();
  // Two digits in brackets cannot match "(300)", so this waits for the narrowed list before the
  // prices are read.
  await shown(page, /^\(\d\d\)$/).waitFor();
  const amounts = await prices(page);
  // toSorted makes a copy, so the amounts are compared in the order drawn with the same amounts in
  // rising order.
  expect(amounts).toEqual(amounts.toSorted((a, b) => a - b));
  expect(Math.max(...amounts)).toBeLessThanOrEqual(highest);
  const fiveStars = page.getByRole('img', { name: '5/5' });
  expect(await hotelCards(page).filter({ hasNot: fiveStars }).count()).toBe(0);
  // Sort, Stars and Price are in use and differ from the resting colour; Type was not touched.
  expect((await chipColours(page)).map((colour) => colour === grey)).toEqual([false, false, false, true]);

  // A place and days that are chosen and not searched change nothing
  await staySummary(page).click();
  // The place field now shows the last search, so its pattern replaces the default one, which
  // expects an empty field.
  await choosePlace(page, 'Phuket', /^Bangkok/);
  await chooseDays(page, 20, 21);
  await button(page, 'Search').waitFor();
  await page.keyboard.press('Escape');
  await button(page, 'Search').waitFor({ state: 'hidden' });
  expect(await staySummary(page).innerText()).toMatch(/^10-13 /);

  await staySummary(page).click();
  await choosePlace(page, 'Phuket', /^Bangkok/);
  await button(page, 'Search').click();
  await shown(page, '(64)').waitFor();
  await page.getByRole('heading', { name: 'Phuket' }).waitFor();
  // The days remain 10-13 and not the 20-21 that were dropped with Escape, while the new town
  // clears the sort and filters, so all four chips are at rest.
  expect(await staySummary(page).innerText()).toMatch(/^10-13 /);
  expect(await chipColours(page)).toEqual([grey, grey, grey, grey]);
});

test("a guest's hearts join a member's, who then sees member prices", async () => {
  const { username, token } = await register('email');
  // Gives the member one favourite on the server before the browser signs in, so the joined list
  // has something from each side.
  await fetch(`${url}/CMS/account/favorite?key=hotel`, {
    method: 'POST',
    headers: { authorization: `Bearer ${token}`, 'content-type': 'application/json' },
    body: JSON.stringify({
      jsonData: { dataHotel: [['h100003', { hotelId: 'h100003', hotelName: 'Sai Mok Lodge' }]] },
    }),
  });
  const page = await openHome();
  await searchHotels(page, 'Bangkok');
  await shown(page, '(300)').waitFor();
  // Read before signing in, because these names are looked for later among the favourites. Two are
  // hearted as a guest and the third as a member.
  const liked = (await names(page)).slice(0, 3);
  const offer = hotelCards(page)
    .first()
    .getByRole('button', { name: /Member price/ });
  const memberPrice = baht(await offer.innerText());
  expect((await prices(page))[0]).toBeGreaterThan(memberPrice);
  await heart(page, 0).click();
  await heart(page, 1).click({ position: { x: -3, y: 16 } }); // a thick finger, just beside it

  await offer.click();
  await shown(page, 'E-mail').first().click();
  await fill(page, { 'E-mail address': username, Password: PASSWORD });
  await button(page, 'Sign in').click();
  await fill(page, { 'First name (English)': 'Mali', 'Last name (English)': 'Dee' });
  await button(page, 'Continue').click();
  await button(page, 'Skip').click();
  // After signing in, the first card charges what its member offer promised; the poll allows for
  // the prices being loaded again.
  await expect.poll(async () => (await prices(page))[0]).toBe(memberPrice);
  const named = new RegExp(`^${liked[0]} .*฿${memberPrice.toLocaleString('en')}`);
  await hotelCards(page).first().getByRole('button', { name: named }).waitFor();
  // Sends the click straight to the heart, without the pointer and without Playwright's checks
  // that nothing covers it.
  await heart(page, 2).dispatchEvent('click');
  await button(page, 'Favourites').click();
  // Four hotels: the one stored on the server, the guest's two, and the one added after signing
  // in.
  for (const name of ['Sai Mok Lodge', ...liked]) await shown(page, name).waitFor();
  await expectAccessible(page);

  await button(page, 'Clear all').click();
  await button(page, 'Clear').click();
  await shown(page, 'No favourites yet').waitFor();
});

test('searches outlive the app, until they are removed', async () => {
  const page = await openHome();
  await searchHotels(page, 'Phuket');
  await back(page);
  await choosePlace(page, 'Chiang Mai', /^Phuket, /);
  await button(page, 'Search').click();
  await hotelCards(page).first().waitFor();

  // A full page load drops everything held in memory, so the searches listed here must have been
  // stored.
  await page.goto(`${url}/hotel`);
  const searches = page.getByTestId('search-again').filter({ visible: true });
  await searches.filter({ hasText: 'Phuket' }).click();
  await shown(page, '(64)').waitFor();
  await back(page);
  await button(page, 'See all, Search again').click();
  await button(page, 'Clear').click();
  await button(page, 'Remove Phuket').click();
  // The list must hold exactly one entry, so this fails if Phuket remains or if Chiang Mai went
  // with it.
  await expect.poll(() => searches.allInnerTexts()).toEqual([expect.stringMatching(/^Chiang Mai/)]);
  await button(page, 'Clear all').click();
  await button(page, 'Clear').click();
  await shown(page, 'No searches yet').waitFor();
});

test('the map shows prices, searches again after a far pan, and opens a hotel for the same stay', async () => {
  const page = await openHome();
  await searchHotels(page, 'Bangkok');
  const stay = await staySummary(page).innerText();
  // Aborts only the first request for the map's hotels, so that Try again gets through.
  await page.route('**/boundingBox', (route) => route.abort(), { times: 1 });
  await button(page, 'Map').click();
  await button(page, 'Try again').click();
  const markers = page.getByTestId('hotel-map').getByRole('button', { name: /^฿/ });
  await markers.first().waitFor();
  await expectAccessible(page);

  const searched = page.waitForResponse('**/boundingBox');
  // Drags the map 240 pixels to the left, from 380 to 140, which is far enough to start another
  // search.
  await page.mouse.move(380, 130);
  await page.mouse.down();
  await page.mouse.move(140, 130, { steps: 30 });
  await page.mouse.up();
  const { hotelName, sellingPrice } = (await (await searched).json()).data[3];

  const price = `฿${sellingPrice.toLocaleString('en')}`;
  // The key goes to the focused marker, so it works even where another marker lies on top and
  // would take a click.
  await button(page, `${price} ${hotelName}`).press('Enter');
  const card = page.getByTestId('map-hotel').filter({ hasText: hotelName });
  // A precision of -1 allows a difference of less than 5, so the card must come to rest between 11
  // and 21 pixels from the left.
  await expect.poll(async () => (await card.boundingBox())?.x).toBeCloseTo(16, -1);
  expect(await card.innerText()).toContain(price);
  const priced = page.waitForResponse('**/getHotelPrice');
  await card.click();
  expect((await (await priced).json()).data.sellingPrice).toBe(sellingPrice);
  // The day of check-in that was sent with the price request has to appear in the summary read
  // before the map opened.
  expect(stay).toContain(`${new Date((await priced).request().postDataJSON().criteria.checkIn).getUTCDate()}`);
});

test('without the search service, results stay as they are, and a new search can be tried again', async () => {
  const page = await openHome();
  await searchHotels(page, 'Phuket');
  await shown(page, '(64)').waitFor();
  // Set after the first results have loaded, so only later searches fail.
  await page.route('**/createSearchId', (call) => call.abort());

  await staySummary(page).click();
  await choosePlace(page, 'Bangkok', /^Phuket, /);
  await button(page, 'More: Rooms').click();
  await button(page, 'Search').click();
  await page.getByRole('heading', { name: 'Phuket' }).waitFor();
  // The failed search leaves the old list with its old guests: the room added in the form is not
  // taken over.
  expect(await staySummary(page).innerText()).toMatch(/1 room$/);

  await back(page);
  // From the form there are no results to fall back on, so the same failure now shows a message.
  await button(page, 'Search').click();
  await shown(page, 'The hotels did not load').waitFor();
  await page.unroute('**/createSearchId');
  await button(page, 'Try again').click();
  // 300 is the count for Bangkok, so the retry searches the place chosen before the failure.
  await shown(page, '(300)').waitFor();
});

test('a link searches a town, and the phone finds the hotels around it for the same guests', async () => {
  const page = await openHome();
  await page.context().grantPermissions(['geolocation']);
  // Runs even when the test fails, so the permission does not stay with the browser context.
  onTestFinished(() => page.context().clearPermissions());
  await page.context().setGeolocation({ latitude: 12.57, longitude: 99.95 });

  await page.goto(`${url}/hotel/search/phuket?numberOfAdults=4`);
  await shown(page, '(64)').waitFor();
  await staySummary(page).click();
  await page.getByRole('button', { name: /^Phuket, / }).click();
  await button(page, 'Near me').click();
  await button(page, 'Search').click();
  await shown(page, '(14)').waitFor();
  // The position set above lies at Hua Hin, so the nearest hotels must be there. The four guests
  // from the link outlast the change of place.
  expect(await hotelCards(page).first().innerText()).toContain('Hua Hin');
  expect(await staySummary(page).innerText()).toContain('4 guests');
});
