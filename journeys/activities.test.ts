/*
 * Drives the activities part of the app as a traveller would: searching and filtering, reading an
 * activity, keeping favourites, searching by position in Thai, and recovering from failed
 * services. Tests either start from the home screen through openActivities or jump to a screen
 * with follow, which loads a link. The small locators at the top see visible elements, and the
 * tests read counts and prices through them. Much of the proof lies in numbers that must change
 * and then come back, such as the 24 results for Bangkok.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { expectAccessible } from './accessibility.ts';
import { button, fill } from './account.ts';
import { openHome } from './flights.ts';
import { openApp } from './phone.ts';
import { url } from './sandbox.ts';

/**
 * Hidden matches are dropped before first() or nth() picks one, so a copy that is out of sight
 * can't be taken for the one on show.
 */
const shown = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });
const cards = (page: Page) => shown(page, 'activity');
const text = (page: Page, words: string | RegExp) => page.getByText(words).filter({ visible: true }).first();
const follow = (page: Page, link: string) => page.goto(`${url}/activities/${link}`);
const interest = (page: Page) => button(page, 'A place or an activity');

/**
 * Takes the top edge in pixels: 91 to 139 passes, while an element without a box counts as not
 * there, so a poll goes on.
 */
const isUnderHeader = (box: { y: number } | null) => !!box && box.y > 90 && box.y < 140;

async function openActivities(): Promise<Page> {
  const page = await openHome();
  await button(page, 'Activities').click();
  await interest(page).waitFor();
  return page;
}

test('a traveller types a place, narrows the list and reads it to its end; the place is remembered', async () => {
  const page = await openActivities();
  await page.getByRole('heading', { level: 1, name: 'What would you like to do?' }).waitFor();
  await expectAccessible(page);
  await interest(page).click();
  await fill(page, { 'A place or an activity': 'bang' });
  await button(page, 'Bangkok Thailand').click();
  await button(page, 'Search').click();
  await button(page, 'All (24)').waitFor();
  await expectAccessible(page);

  // The wait starts together with the click. Begun after it, the wait could miss a quick answer
  // and hang until it times out.
  await Promise.all([page.waitForResponse(/content\/search/), button(page, 'Refresh').click()]);
  await button(page, 'Spa (2)').click();
  // The count on the first chip follows the filter, so it reads 2 while Spa is on. Tapping it
  // lifts the filter, and 24 comes back.
  await button(page, 'All (2)').click();
  await button(page, 'All (24)').waitFor();

  await button(page, 'Results').click();
  await page.getByRole('tab', { name: 'Price' }).click();
  // One key press moves the lower handle up a step, which is steadier than dragging it.
  await page.getByRole('slider', { name: 'Price range, Lowest' }).press('ArrowRight');
  await page.getByRole('tab', { name: 'Sort' }).click();
  await page.getByRole('radio', { name: 'Highest price first' }).click();
  await page.getByRole('tab', { name: 'Duration' }).click();
  await page.getByRole('checkbox', { name: 'Half a day' }).click();
  await expectAccessible(page);
  await button(page, 'Done').click();
  // Price and duration narrow the list together, from 24 to 4, and the sorting decides which card
  // is first.
  await button(page, 'All (4)').waitFor();
  expect(await cards(page).first().innerText()).toContain('Chinatown street food walk');
  await button(page, 'Results').click();
  // Spa comes on top of the filters already set, and no activity meets them all. Clear then has to
  // lift both rounds at once, or the count would stay below 24.
  await page.getByRole('checkbox', { name: 'Spa' }).click();
  await button(page, 'Done').click();
  await text(page, 'Nothing found').waitFor();
  await button(page, 'Results').click();
  await button(page, 'Clear').click();
  await button(page, 'Done').click();
  await button(page, 'All (24)').waitFor();

  // Wheel events go to whatever lies under the mouse, so it has to be over the list before the
  // scrolling starts.
  await page.mouse.move(195, 600);
  // The poll both scrolls and looks: each round moves 700 pixels further down, until the last
  // activity has been drawn.
  const isLastDrawn = () => page.mouse.wheel(0, 700).then(() => text(page, 'Lantern festival river seats').isVisible());
  await expect.poll(isLastDrawn, { interval: 50 }).toBe(true);

  // A fresh load drops what the page held in memory, so the place offered afterwards must have
  // been stored.
  await page.goto(url);
  await button(page, 'Activities').click();
  await interest(page).click();
  await button(page, 'Bangkok, Thailand').waitFor();
  await expectAccessible(page);
});

test('a guest reads all about an activity, and signs in from its tag for the member price', async () => {
  const page = await openActivities();
  await button(page, 'Attractions').click();
  // The s flag lets the dot cross line breaks, since the name and the prices may stand on separate
  // lines of the card.
  expect(await cards(page).first().innerText()).toMatch(/Skyview Deck.*฿500 ฿450/s);
  await page.getByRole('button', { name: /^Skyview Deck.*, ฿450$/ }).click();
  const ticket = shown(page, 'package').first();
  // A guest sees three prices here: 500 struck against 450 for everyone, and 400 as the offer to
  // members. After signing in, 400 takes the place of 450.
  expect(await ticket.innerText()).toMatch(/Day ticket.*฿400\s+For members.*฿500 ฿450/s);
  await expectAccessible(page);

  await ticket.getByRole('button', { name: 'Details' }).click();
  await text(page, /^Stay as long as you like, until closing time$/).waitFor();
  await expectAccessible(page);
  await button(page, 'Close').click();
  const tabs = {
    About: 'Not included',
    Conditions: 'Good to know',
    Location: 'Silom Road',
    Reviews: 'Mali S.',
    'More ideas': 'You may also like',
  };
  for (const [name, words] of Object.entries(tabs)) {
    await page.getByRole('tab', { name }).click();
    await text(page, words).waitFor();
  }

  // Further down the filled header has the tabs, and the bar at the foot still opens the packages.
  await page.mouse.move(195, 500);
  // The chip is looked for again at each use, so the same constant serves for the polling here and
  // for the click further down.
  const chip = button(page, 'Packages');
  await expect.poll(() => page.mouse.wheel(0, 600).then(() => chip.isVisible())).toBe(true);
  // Both headers have the same buttons.
  expect(await page.getByLabel('Share').count()).toBe(1);
  // The chip of the page on show is in sight.
  await expect.poll(async () => (await button(page, 'More ideas').boundingBox())?.x).toBeLessThan(300);
  // The page on show gives the height: at the very end a short one is still in sight.
  const heading = text(page, 'You may also like');
  // One turn of 9000 pixels is meant to overshoot the end. The heading must then rest just below
  // the header, which shows that the height comes from this short page and not from a longer
  // neighbour.
  await expect.poll(() => page.mouse.wheel(0, 9000).then(() => heading.boundingBox())).toSatisfy(isUnderHeader);
  await chip.click();
  await button(page, 'Book now').click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^Day ticket, ฿/ })
    .waitFor();
  await button(page, 'Close').click();

  // Signing in starts inside the ticket and has to lead back to the same activity, where the
  // ticket is then read again.
  await ticket.getByRole('button', { name: 'For members' }).click();
  await page.getByText('E-mail', { exact: true }).first().click();
  await fill(page, { 'E-mail address': 'demo@example.com', Password: 'Travel123' });
  await button(page, 'Sign in').click();
  await ticket.getByText('Member saving').waitFor();
  expect(await ticket.innerText()).toContain('฿500 ฿400');
  await button(page, 'Back').click();
  // The list was loaded for a guest, so its first card has to change from 450 to 400 as well; the
  // poll gives it time.
  await expect.poll(() => cards(page).first().innerText()).toContain('฿500 ฿400');
});

test('favourites outlast a restart, show on an activity opened by its link, and can be cleared', async () => {
  const page = await openActivities();
  await follow(page, 'search?keyword=Phuket');
  // Three are marked here. The canoe opened next must be one of them, since its button is awaited
  // as pressed.
  for (const place of [0, 1, 2]) await cards(page).nth(place).getByRole('button', { name: 'Favourite' }).click();

  await follow(page, 'detail?id=phang-nga-canoe');
  await page.getByRole('button', { name: 'Favourite', pressed: true }).click();
  await page.getByRole('button', { name: 'Favourite', pressed: false }).waitFor();

  await follow(page, 'search?keyword=Krabi');
  await button(page, 'Favourites').click();
  // Comparing the whole list fixes number and order: three marked less the canoe leaves these two.
  await expect
    .poll(() => shown(page, 'favourite').allInnerTexts())
    .toEqual([expect.stringContaining('Sunset catamaran'), expect.stringContaining('Phi Phi')]);
  await expectAccessible(page);
  await button(page, 'Clear all').click();
  await button(page, 'Clear').click();
  await text(page, 'No favourites yet').waitFor();
});

test('in Thai, a traveller searches around the phone and then follows a link to another town', async () => {
  const page = await openApp();
  const phone = page.context();
  await phone.grantPermissions(['geolocation']);
  // These coordinates lie in Chiang Mai, which the first card found must name in Thai.
  await phone.setGeolocation({ latitude: 18.79, longitude: 98.98 });
  try {
    await page.getByText('ไทย').first().click();
    await page.getByText('Next', { exact: true }).click();
    await page.getByText('ยอมรับทั้งหมด', { exact: true }).click();
    await button(page, 'ไว้ทีหลัง').click();
    await button(page, 'กิจกรรม').click();
    await button(page, 'สถานที่หรือกิจกรรม').click();
    await button(page, 'ใกล้ฉัน').click();
    await button(page, 'ค้นหา').click();
    await button(page, 'ทั้งหมด (3)').waitFor();
    expect(await cards(page).first().innerText()).toContain('เชียงใหม่');

    await button(page, 'ย้อนกลับ').click();
    await page.getByRole('button', { name: 'กระบี่ ไทย' }).click();
    await button(page, 'ทั้งหมด (2)').waitFor();
    await text(page, 'ปีนผาที่ไร่เลย์').click();
    await shown(page, 'package').first().waitFor();
    // A label without a translation would show as its key, three words joined by dots, such as
    // one.two.three.
    expect(await page.locator('body').innerText()).not.toMatch(/[a-z]+\.[a-z]+\.[a-z]+/i);
  } finally {
    // The permission belongs to the browser context, not to the page, so it is taken back even
    // when a step fails.
    await phone.clearPermissions();
  }
});

test('while the services are down nothing reads as empty, and all of it can be asked for again', async () => {
  const page = await openHome();
  // The route is set before the activities open; later, the suggestions could already have loaded
  // and the first message would not appear.
  await page.route(/\/activity\/v2\/|\/activities-[a-z]+\?/, (route) => route.fulfill({ status: 500, json: {} }));
  await button(page, 'Activities').click();
  await text(page, 'The suggestions did not load').waitFor();
  await expectAccessible(page);
  await interest(page).click();
  await fill(page, { 'A place or an activity': 'Krabi' });
  await button(page, 'Krabi').click();
  await button(page, 'Search').click();
  await text(page, 'The activities did not load').waitFor();
  await follow(page, 'retrieve?bookingId=DEMOA1&holderLastName=jaidee');
  await text(page, 'This booking did not load').waitFor();
  await follow(page, 'detail?id=skyview-deck');
  await text(page, 'This activity did not load').waitFor();
  await expectAccessible(page);

  // With the routes gone, the button alone has to bring the activity, without a reload.
  await page.unrouteAll();
  await button(page, 'Try again').click();
  await text(page, 'Day ticket').waitFor();
  // The services answer again here, so an unknown id must lead to other activities and not to
  // another attempt.
  await follow(page, 'detail?id=gone');
  await button(page, 'Find other activities').click();
  await button(page, 'Attractions').waitFor();
});
