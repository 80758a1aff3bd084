/*
 * Takes one member through all the roads in a single run of the app, then signs in another and
 * searches the page for traces of the first. The booking numbers gathered on the way serve twice:
 * they must match the bookings list exactly, and later they are among the words that must not turn
 * up. The order of the roads decides the order of the points entries. The page must not be
 * reloaded in between, because that would empty the very memory under test.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { button, openAsMember, PASSWORD, shown } from './account.ts';
import { roads, typeCoupon } from './across.ts';
import { bookAndPay, goHome } from './acrossPay.ts';
import { watchFlaws } from './acrossWatch.ts';
import { press, rows } from './cars.ts';
import { hearLinks } from './links.ts';
import { openBookings, openCard, showStatus } from './myBookings.ts';
import { expectBalance, memberWithPoints, signInHere } from './points.ts';
import { signOut } from './settings.ts';

/**
 * From the status in the service's answer to the name of the tab that lists it. A status without
 * an entry here fails the test before a tab is looked for.
 */
const TABS = { Completed: 'Confirmed', Upcoming: 'Upcoming' } as const;

async function openEachBooking(page: Page, numbers: readonly string[]): Promise<void> {
  const listed = await openBookings(page);
  // Both sides are sorted, so the order does not matter but the number does: a booking made twice
  // by a double tap would show up as one too many.
  expect(listed.map(({ booking_id }) => booking_id).sort()).toEqual([...numbers].sort());
  for (const { booking_id, booking_status } of listed) {
    expect(Object.keys(TABS), booking_id).toContain(booking_status);
    await showStatus(page, TABS[booking_status as keyof typeof TABS]);
    await openCard(page, booking_id);
    await page
      .getByText(/MALI SUKSAN/i)
      .filter({ visible: true })
      .first()
      .waitFor();
    await press(page, 'Back');
  }
}

/** All that the page holds, also on screens beneath and in fields. */
const everything = (page: Page) =>
  page.evaluate(() =>
    [
      document.body.textContent,
      ...[...document.querySelectorAll<HTMLInputElement>('input, textarea')].map(({ value }) => value),
    ].join('\n'),
  );

// One run of the app, never reloaded: whatever its stores keep is still there for the next member.
test('a member books and pays every product through failed calls, and leaves nothing to the next', async () => {
  const [member, next] = [await memberWithPoints(3000), await memberWithPoints(0)];
  const names = { firstname: 'Dao', lastname: 'Meesuk', firstname_en: 'Dao', lastname_en: 'Meesuk' };
  // The second member gets another name, so that a Suksan found later can only have come from the
  // first.
  await next.call('/personal/profile/general/save', names);
  await hearLinks();
  const flaws = await watchFlaws();
  const page = await openAsMember(member.username, PASSWORD);

  const numbers: string[] = [];
  for (const road of Object.values(roads)) {
    numbers.push(await bookAndPay(page, road));
    await goHome(page);
  }
  await openEachBooking(page, numbers);

  await press(page, 'Kudora');
  await expectBalance(page, '1,600 Points');
  // Keeps just the sign and the amount of an entry, such as "- 1,000"; one without an amount gives
  // undefined and fails the comparison.
  const changes = async () =>
    (await rows(page, 'transaction').allInnerTexts()).map((text) => /[+-] [\d,]+/.exec(text)?.[0]);
  // Newest first: the cart, the tour, the hotel and the points given at the start. 3,000 - 300 -
  // 1,000 - 100 leaves the 1,600 above.
  await expect.poll(changes).toEqual(['- 100', '- 1,000', '- 300', '+ 3,000']);
  expect(await member.balance()).toBe(1600);

  // The flight's coupon is good for hotels too. This booking is left half done.
  await goHome(page);
  // The flight has used up the coupon, so the total below is the list price less the 300 points
  // alone.
  const price = await roads.hotel.choose(page);
  await roads.hotel.fillIn(page);
  await typeCoupon(page, 'THANKYOU250');
  await shown(page, 'This code cannot be used for this booking').waitFor();
  await press(page, 'Back');
  expect(await page.getByRole('button', { name: /^Total THB/ }).innerText()).toContain(
    (price - 300).toLocaleString('en'),
  );
  await goHome(page);

  // Proves that the search can find the member at all; without it, finding nothing later would
  // mean little.
  expect(await everything(page)).toContain(member.id); // the points tab beneath
  await signOut(page);
  await button(page, 'Sign in').click();
  await signInHere(page, next.username);
  // The entries are joined into one pattern, which is why 111-?2222 catches the number with and
  // without its hyphen.
  const theirs = ['Rattana', 'Suksan', 'mali@', '111-?2222', '1,600 Points', member.username, member.id, ...numbers];
  const expectNothingOfTheFirst = async (where: string) =>
    expect((await everything(page)).match(new RegExp(theirs.join('|'), 'gi')), where).toBeNull();
  await button(page, 'Flights').first().waitFor();
  for (const tab of ['Bookings', 'Kudora', 'Account', 'Home']) {
    await press(page, tab);
    // The tab must be in front before the page is searched, or the previous one would be judged
    // again.
    await page.getByRole('button', { name: tab, exact: true, pressed: true }).waitFor();
    await expectNothingOfTheFirst(tab);
  }
  for (const road of Object.values(roads)) {
    await road.choose(page);
    await press(page, /contact/i);
    await page.getByRole('textbox', { name: 'Last name' }).waitFor();
    await expectNothingOfTheFirst(road.name);
    await page.goBack();
    await goHome(page);
  }
  expect([...flaws]).toEqual([]);
});
