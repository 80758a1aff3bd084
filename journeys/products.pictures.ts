// The README's pictures of what a flight's booking does not pass: `npm run pictures`.
import { test } from 'vitest';
import { button, openAsMember } from './account.ts';
import { openList } from './cars.ts';
import { openHome } from './flights.ts';
import { searchHotels } from './hotels.ts';
import { openBookings, showStatus } from './myBookings.ts';
import { picture } from './picture.ts';
import { openTour } from './tours.ts';

// Has no expectation of its own: it fails only when a step on the way to the screen does. It opens
// its own page, so it can run without the others.
test('hotels', async () => {
  const page = await openHome();
  await searchHotels(page, 'Phuket');
  await picture(page, 'hotels');
});

test('cars', async () => {
  const page = await openHome();
  await openList(page);
  await picture(page, 'cars');
});

test('a tour', async () => {
  const page = await openHome();
  await openTour(page, 1001);
  await picture(page, 'tour');
});

test('an activity', async () => {
  const page = await openHome();
  await button(page, 'Activities').first().click();
  await button(page, 'Attractions').click();
  await page.getByText('Skyview Deck').last().click();
  // The packages come after the screen itself, and a picture taken sooner could lack them.
  await page.getByTestId('package').first().waitFor();
  await picture(page, 'activity');
});

// Takes two pictures on one page, so the order matters: the bookings first, then the points, once
// their card is there.
test("a member's bookings and points", async () => {
  const page = await openAsMember();
  await openBookings(page);
  await showStatus(page, 'Upcoming');
  await picture(page, 'bookings');
  await button(page, 'Kudora').click();
  await page.getByTestId('tier-card').waitFor();
  await picture(page, 'points');
});
