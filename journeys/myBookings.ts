import type { Page } from 'playwright-core';
import { button, fill } from './account.ts';
import { paid } from './payment.ts';

const STATUSES = ['Pending', 'Confirmed', 'Upcoming', 'Past', 'Cancelled'] as const;
type Status = (typeof STATUSES)[number];

/** The cards of the list on show. */
export const cards = (page: Page) => page.getByRole('button').and(page.getByTestId('booking-card'));
export const card = (page: Page, number: string) =>
  cards(page).filter({ has: page.getByText(number, { exact: true }) });

export async function showStatus(page: Page, name: Status): Promise<void> {
  await page.getByRole('tab', { name }).click();
  await page.getByRole('tab', { name, selected: true }).waitFor();
}

/** Does what leads to the bookings tab, and gives the bookings that it then loads. */
export async function loadingList(page: Page, act: () => Promise<unknown>) {
  const [reply] = await Promise.all([page.waitForResponse('**/mybooking/list'), act()]);
  return ((await reply.json()).data ?? []) as { booking_id: string; booking_status: string }[];
}

export const openBookings = (page: Page) => loadingList(page, () => button(page, 'Bookings').click());

export async function openCard(page: Page, number: string): Promise<void> {
  await card(page, number).click();
  await page.getByRole('heading', { name: number }).waitFor();
}

/** Goes from a payment that was made, over the bookings tab, to the booking. Gives the tab that it was listed under. */
export async function seeMyBooking(page: Page, number: string): Promise<Status> {
  await paid(page).waitFor(); // the unpaid payment has such a button too
  const listed = await loadingList(page, () => button(page, 'See my booking').click());
  const sent = listed.find(({ booking_id }) => booking_id === number)?.booking_status ?? '';
  const status = STATUSES[['Pending', 'Completed', 'Upcoming', 'Passed', 'Canceled'].indexOf(sent)];
  if (!status) throw new Error(`${number} is not listed`);
  await page.getByRole('tab', { name: status, selected: true }).waitFor();
  await openCard(page, number);
  return status;
}

/** Opens the search for a booking from any tab. */
export async function openSearch(page: Page): Promise<void> {
  await openBookings(page);
  await button(page, 'Find another booking').click();
  await page.getByRole('heading', { name: 'Find a booking' }).waitFor();
}

/** Finds a booking on the card of the product that is chosen. */
export async function findBooking(page: Page, number: string, surname: string): Promise<void> {
  await fill(page, { 'Booking number': number });
  await page.getByRole('textbox', { name: /^Last name/ }).fill(surname);
  await button(page, 'Find a booking').last().click();
}
