/*
 * Renders whole cards from raw booking data against a frozen clock and reads back the status line,
 * the countdown and the date. Translations return their keys, so the expectations name keys
 * instead of wording. The cases cover the choice of line by product and status, the day in
 * different time zones, and the redraws after a countdown, a new model or a return to the app.
 */
import { act, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { Translations } from '@/core/locale/Translations';
import { createModel } from '../../models/MyBookingModel';
import { BookingCard } from './BookingCard';

/**
 * Months count from zero, so this is 15 January at 22:00 local time, two hours before midnight.
 * Three hours later is thus tomorrow, and 27 hours later is the 17th.
 */
const NOW = new Date(2027, 0, 15, 22);
const inHours = (hours: number) => new Date(NOW.getTime() + hours * 3_600_000).toISOString();

/**
 * The fields in more are spread last and can replace the defaults. When createModel gives nothing,
 * that value is returned in place of a card.
 */
function card(key: string, booking_status: string, more: object = {}) {
  const model = createModel({ product_type: { key }, booking_id: 'B1', booking_status, ...more });
  return model && <BookingCard model={model} sortBy="startDate" />;
}
/**
 * The pattern asks for a dot after the status word, so a bare "mybooking.status.pending" is not
 * taken for the line.
 */
const line = () => screen.queryByText(/^mybooking\.status\.\w+\./)?.textContent?.replace('mybooking.status.', '');
const countdown = () => screen.queryByRole('timer')?.ariaLabel;

beforeEach(() => {
  vi.useFakeTimers({ now: NOW });
  vi.spyOn(Translations, 't').mockImplementation((key) => key);
});

const due = (hours: number) => ({ booking_expiration: inHours(hours) });
const starts = (hours: number) => ({ time: { start: inHours(hours) } });

// Worked example: 51 hours are two days and three hours, read as 02:03:00:00. A deadline that has
// passed stays at 00:00:00 and does not go negative.
test.each([
  ['Hotel', 'Pending', due(51), 'pending.timeleft', '02:03:00:00'],
  ['Activities', 'Pending', due(-1), 'pending.expired', '00:00:00'],
  ['Flight', 'Pending', {}, 'pending.expired', undefined],
  ['Car_Rental', 'Pending', due(1), 'pending.car.rental', undefined],
  ['Tour', 'Pending', due(1), 'pending.tour', undefined],
  ['Tour', 'Pending', { ...due(1), detail: { alreadyResponse: true } }, 'pending.inprogress', undefined],
  ['Tour', 'Pending', due(-1), 'pending.expired', undefined],
  ['Car_Rental', 'Completed', due(1), 'pending.car.rental', undefined],
  ['Flight', 'Completed', due(1), undefined, undefined],
  ['Flight', 'Upcoming', starts(-23), 'upcoming.ontheway', undefined],
  ['Hotel', 'Upcoming', starts(-10), 'upcoming.today', undefined],
  ['Hotel', 'Upcoming', starts(3), 'upcoming.tomorrow', undefined],
  ['Hotel', 'Upcoming', starts(27), 'upcoming.days', undefined],
  ['Hotel', 'Upcoming', {}, 'upcoming.ontheway', undefined],
  ['Flight', 'Canceled', due(1), undefined, undefined],
])('%s, %s, %j reads %s', (product, status, more, text, time) => {
  render(card(product, status, more));
  expect([line(), countdown()]).toEqual([text, time]);
});

test("a trip's day and the days until then are those of its place", () => {
  vi.stubEnv('TZ', 'America/New_York');
  vi.setSystemTime('2027-01-04T18:00:00-05:00'); // six in the morning of the 5th in Bangkok
  // In New York this start is 22:00 on the 4th. Reading the date there would show the 4th, and
  // counting from New York's today to Bangkok's 5th would say tomorrow.
  render(card('Car_Rental', 'Upcoming', { time: { start: '2027-01-05T10:00:00+07:00' } }));
  expect([screen.queryByText('5 Jan 2027') !== null, line()]).toEqual([true, 'upcoming.today']);
});

// 21:30 UTC is 04:30 on the 6th in Bangkok. For a flight, the +00:00 form keeps its written day
// while the Z form is converted; a car rental is converted even with +00:00.
test.each([
  ['Flight', '2027-01-05T21:30:00+00:00', '5 Jan 2027'],
  ['Flight', '2027-01-05T21:30:00.000Z', '6 Jan 2027'],
  ['Car_Rental', '2027-01-05T21:30:00+00:00', '6 Jan 2027'],
])('in Bangkok, a %s that begins at %s stands under %s', (product, start, day) => {
  vi.stubEnv('TZ', 'Asia/Bangkok');
  render(card(product, 'Upcoming', { time: { start } }));
  expect(screen.queryByText(day)).not.toBeNull();
});

// Midnight UTC is 19:00 on the 4th in New York, so a plain conversion would show the day before.
test.each([
  ['Hotel', '2027-01-05T00:00:00.000Z'],
  ['Tour', '2027-01-05T00:00:00+00:00'],
  ['Activities', '2027-01-05T00:00:00+07:00'],
])('in New York, the day of a %s that is written as %s stays that day', (product, start) => {
  vi.stubEnv('TZ', 'America/New_York');
  render(card(product, 'Upcoming', { time: { start } }));
  expect(screen.queryByText('5 Jan 2027')).not.toBeNull();
});

test('runs out, and follows the booking when it is loaded again', () => {
  // 1 / 3600 of an hour is one second, so two seconds run past the deadline.
  const { rerender } = render(card('Flight', 'Pending', due(1 / 3600)));
  act(() => vi.advanceTimersByTime(2000));
  expect([line(), countdown()]).toEqual(['pending.expired', '00:00:00']);
  rerender(card('Flight', 'Pending', due(1)));
  act(() => vi.advanceTimersByTime(1000));
  // The new deadline is an hour after NOW, and three seconds have gone by: 00:59:57.
  expect([line(), countdown()]).toEqual(['pending.timeleft', '00:59:57']);

  // The trip starts at 10:00 on the 16th. Moving the clock to 04:00 that day turns tomorrow into
  // today, and the second rerender brings a new model, so memo lets it through.
  rerender(card('Flight', 'Upcoming', starts(12)));
  vi.setSystemTime(inHours(6));
  rerender(card('Flight', 'Upcoming', starts(12)));
  expect(line()).toBe('upcoming.today');
});

test('a card that was left open overnight tells the day when the app is taken up', () => {
  render(card('Hotel', 'Upcoming', starts(12)));
  expect(line()).toBe('upcoming.tomorrow');
  vi.setSystemTime(inHours(10));
  // There is no rerender here: the event alone has to make the card read the clock again.
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  expect(line()).toBe('upcoming.today');
});
