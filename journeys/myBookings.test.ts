/*
 * Follows bookings through the bookings tab, from an unpaid flight that is paid or runs out to the
 * samples of a member and the search that is open to anybody. The first two journeys share
 * leaveUnpaid, which ends with the new booking listed. The samples in `past` serve the other two,
 * which open them from the list and find them by number and surname.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { expectAccessible } from './accessibility.ts';
import { button, openAsMember } from './account.ts';
import { chooseFlight, fillForms, openHome, reserve, settle } from './flights.ts';
import {
  card,
  cards,
  findBooking,
  openBookings,
  openCard,
  openSearch,
  seeMyBooking,
  showStatus,
} from './myBookings.ts';
import { passADay } from './passADay.ts';
import { payUnheard } from './payment.ts';
import { expectAtRest } from './phone.ts';
import { signOut } from './settings.ts';

/**
 * The same words can stand in the page more than once, some of them hidden, so this takes the
 * first that can be seen.
 */
const shown = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).first();
const back = (page: Page) => button(page, 'Back').last().click();
/**
 * Relies on the booking number being the first word of a card. The order is that of the list.
 */
const numbers = async (page: Page) => (await cards(page).allInnerTexts()).map((text) => text.split(/\s/)[0]);

/** A sample of each product that nothing can change any more. */
const past = { Flights: 'DEMO8', Hotels: 'HOTEL4', Cars: 'CAR5', Tours: 'TOUR8', Activities: 'DEMOA4' };

/** A guest books a flight and leaves it unpaid; ends on the bookings tab. */
async function leaveUnpaid() {
  const page = await openHome();
  await chooseFlight(page);
  await fillForms(page);
  const { number } = await reserve(page);
  await page.reload();
  await openBookings(page);
  return { page, number };
}

test('an unpaid flight counts down under Pending, and has moved on once it is paid', async () => {
  const { page, number } = await leaveUnpaid();
  const timer = card(page, number).getByRole('timer');
  const first = await timer.getAttribute('aria-label');
  // The label is compared with its own earlier reading, so the test needs no exact time left.
  await expect.poll(() => timer.getAttribute('aria-label')).not.toBe(first);
  expect(await numbers(page)).toEqual([number]);
  await expectAccessible(page);

  await openCard(page, number);
  await button(page, 'Pay now').click();
  await shown(page, 'Thai QR').click();
  await page.getByText('Scan to pay').waitFor();
  // The code must be on show first: payUnheard waits for a status call of this page to fail while
  // it is offline. The app can thus learn of the payment only once it is connected again.
  await payUnheard(page, number);
  expect(await seeMyBooking(page, number)).toMatch(/Confirmed|Upcoming/);
  await back(page);
  await showStatus(page, 'Pending');
  await shown(page, 'No bookings here').waitFor();
  expect(await numbers(page)).toEqual([]);
});

test('a payment runs out while its card is shown', async () => {
  const { page, number } = await leaveUnpaid();
  await card(page, number).getByText('Pay within').waitFor();
  // This moves the clock of the page alone, so the card has to notice by itself that time is up.
  // The service is told separately, by settle.
  await passADay(page);
  await card(page, number).getByText('Time is up').waitFor();
  await settle(number, 'Expire now');

  // Leaving the tab and coming back loads the list anew, now without the expired booking under
  // Pending.
  await button(page, 'Home').click();
  await openBookings(page);
  await card(page, number).waitFor({ state: 'detached' });
  await showStatus(page, 'Cancelled');
  await card(page, number).waitFor();
});

test('a member sorts, narrows and opens bookings, and leaves none behind', async () => {
  const page = await openAsMember();
  await page.setViewportSize({ width: 390, height: 1600 }); // every card is drawn
  await openBookings(page);
  const samples = { Pending: 'TOUR1', Confirmed: 'DEMO4', Cancelled: 'DEMO3', Upcoming: 'DEMO7' } as const;
  for (const [status, number] of Object.entries(samples)) {
    // Object.entries widens the keys to plain strings, hence the cast.
    await showStatus(page, status as keyof typeof samples);
    await card(page, number).waitFor();
  }
  await card(page, 'DEMO7').getByText('Under way').waitFor();
  await expectAtRest(card(page, 'DEMO7'));

  const closeSheet = async () => {
    await page.mouse.click(195, 1400);
    await page.getByTestId('backdrop').waitFor({ state: 'detached' }); // a press tried beneath it would turn the pages
  };
  // A press on the sheet while it still slides in can miss.
  const choose = (name: string) =>
    expect
      .poll(async () => {
        await page.getByRole('radio', { name }).click();
        return page.getByRole('radio', { name }).isChecked();
      })
      .toBe(true);
  // Keeps three known bookings in their listed order, so that others in the list do not matter.
  const order = async () => (await numbers(page)).filter((each) => ['DEMO6', 'DEMO7', 'TOUR7'].includes(each ?? ''));
  expect(await order()).toEqual(['DEMO6', 'TOUR7', 'DEMO7']);
  // Kept to compare later: sorting by end date must change what the card itself says, not just its
  // place.
  const byStart = await card(page, 'DEMO7').innerText();
  await button(page, 'Sort by').first().click();
  await choose('Earliest first');
  await expectAccessible(page);
  await closeSheet();
  await shown(page, 'Start date (earliest first)').waitFor();
  await expect.poll(order).toEqual(['DEMO7', 'TOUR7', 'DEMO6']);
  await button(page, 'Sort by').last().click();
  await choose('End date');
  await closeSheet();
  await expect.poll(() => card(page, 'DEMO7').innerText()).not.toBe(byStart);
  // The product buttons switch off what is shown. Without flights DEMO6 and DEMO7 go and TOUR7
  // stays; switching off the other four empties the list.
  await button(page, 'Flights').click();
  await expect.poll(order).toEqual(['TOUR7']);
  for (const product of ['Cars', 'Hotels', 'Tours', 'Activities']) await button(page, product).click();
  await shown(page, 'There is nothing to show under “Upcoming”').waitFor();
  await expectAccessible(page);

  await showStatus(page, 'Past');
  await shown(page, 'End date (latest first)').waitFor();
  for (const number of Object.values(past)) {
    await openCard(page, number);
    await back(page);
  }

  // Set before signing out, so that the next load of the list fails. The member's cards must then
  // be gone and not linger beside the error.
  await page.route('**/mybooking/list', (route) => route.fulfill({ status: 503, json: {} }));
  await signOut(page);
  await openBookings(page);
  await shown(page, 'Your bookings did not load').waitFor();
  await expectAccessible(page);
  expect(await page.getByTestId('booking-card').count()).toBe(0);
});

test('anybody finds a booking of each product by its number and surname', async () => {
  const page = await openHome();
  await openSearch(page);
  const field = page.getByRole('textbox', { name: 'Booking number' });
  await expectAccessible(page);
  // The number is right and only the surname is wrong, so this shows that both must match.
  await findBooking(page, past.Flights, 'nobody');
  await page.getByText('We found no such booking').waitFor();

  // Reversed, so that the first press leaves Flights, where the search above was made, and each
  // later one changes the product too. Each change must empty the field.
  for (const [product, number] of Object.entries(past).reverse()) {
    await button(page, product).last().click();
    expect(await field.inputValue()).toBe('');
    // Typed in small letters and expected in capitals after coming back, so the form must both
    // convert the number and keep it.
    await findBooking(page, number.toLowerCase(), 'jaidee');
    await page.getByRole('heading', { name: number }).waitFor();
    await back(page);
    expect(await field.inputValue()).toBe(number);
  }
});
