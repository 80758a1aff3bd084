/*
 * Checks the card by the texts it really puts on the page, in reading order, rather than by
 * snapshots. Small builders make raw journeys and fares, `offer` wraps them in a real
 * `SearchResult`, and `draw` renders the card with shared mock handlers. Prices, tags and times
 * therefore run through the real models. Three groups follow: what is shown to guests and members,
 * which handler a press reaches, and how the promotion countdown is written and ticks.
 */
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, test, vi } from 'vitest';
import { CRMPromotion } from '@/modules/promotion/customerPromotion/CRMPromotion';
import { CustomerPromotion } from '@/modules/promotion/customerPromotion/CustomerPromotion';
import { CustomerPromotionManager } from '@/modules/promotion/customerPromotion/CustomerPromotionManager';
import { AirlineManager } from '../../managers/AirlineManager';
import { SearchResult } from '../../models/results/SearchResult';
import { Airline } from '../../models/trip/Airline';
import { FlightResultCard } from './FlightResultCard';

// The segments below carry just an airline id. Names such as "Air Z1" in the expected texts come
// from this registration.
AirlineManager.setAirlines(
  ['Z1', 'Z2'].map((code) => new Airline({ code, name: `Air ${code}`, primaryIconUrl: `https://x.example/${code}` })),
);
/**
 * The two times lie on different days and in different zones. For 07:05 to 08:05 they are 23 hours
 * apart, yet the card must say 1 hour: the duration comes from `tripDuration`, and the clock times
 * are shown as written in their own zone.
 */
const flight = (airlineId: string, from: string, to: string, departure: string, arrival: string) => ({
  flightDetail: {
    airlineId,
    sourceAirport: from,
    destinationAirport: to,
    departureDatetime: `2027-03-04T${departure}:00+07:00`,
    arrivalDatetime: `2027-03-05T${arrival}:00+09:00`,
  },
});
const direct = { tripDuration: 60, segments: [flight('Z1', 'BKK', 'CNX', '07:05', '08:05')] };
/**
 * 645 minutes must read as 10 hours 45. Z1 flies two of the three segments, yet a single "+1" is
 * expected before the airline name; the later "+1", after NRT, is `numberOfOvernight`.
 */
const twoStops = {
  tripDuration: 645,
  numberOfStop: 2,
  numberOfOvernight: 1,
  segments: [
    flight('Z1', 'BKK', 'HKG', '22:00', '01:00'),
    flight('Z2', 'HKG', 'ICN', '02:00', '05:00'),
    flight('Z1', 'ICN', 'NRT', '06:00', '08:45'),
  ],
};
/**
 * `more` is spread last and shallowly: it adds fields such as `availability`, but a `fareDetail`
 * in it would replace the whole one built here, currency included.
 */
const offer = (journey: object, routeFare: object, more: object = {}) =>
  new SearchResult({
    bookingKey: 'k',
    journeys: [journey],
    fareDetail: { currency: { code: 'THB' }, routeFare },
    ...more,
  });

const handlers = { onPress: vi.fn(), onPressDetail: vi.fn(), onPressPromo: vi.fn() };
// The mocks are shared by the whole file, so their calls are wiped after each test; otherwise the
// exact call lists checked below would hold earlier presses.
afterEach(() => {
  for (const handler of Object.values(handlers)) handler.mockClear();
});
const draw = (data: SearchResult, isAuthen = false) =>
  render(<FlightResultCard data={data} isAuthen={isAuthen} isSelected={false} {...handlers} />);
/** Every text of the card, in its order. */
const texts = (container: Element) => {
  // Walks the text nodes themselves, so neighbouring texts stay apart and text hidden from sight
  // is read too. That is why the selling price is expected twice: once inside the main button for
  // screen readers, once in the price bar.
  const found: string[] = [];
  const walker = document.createTreeWalker(container, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) found.push(walker.currentNode.textContent?.trim() ?? '');
  return found.filter(Boolean).join(' | ');
};

const fare = { sellingPrice: 1290, fullPrice: 1290 };
test.each([
  [
    'a direct flight at its full price',
    offer(direct, fare),
    false,
    'Air Z1 | 07:05 | BKK | flight.direct | 1 flight.hr | 08:05 | CNX | THB1,290 | flight.search.button.detail | THB1,290',
  ],
  [
    'two airlines, two stops, the last seats and a member price, for a guest',
    offer(twoStops, { sellingPrice: 12900, fullPrice: 14900, kudoraPrice: 12400 }, { availability: 3 }),
    false,
    '+1 | Air Z1 flight.search.airline.others | 22:00 | BKK | 2 flight.stop | 10 flight.hr 45 flight.m | 08:45 | NRT | +1 | THB12,900 | ' +
      '3 flight.search.seat.left | flight.search.button.detail | THB12,400 | common.promotion.tag.inactive | THB14,900 | THB12,900',
  ],
  [
    'both prices without the tax, where the airline advertises its fares so',
    offer(direct, { sellingPrice: 1290, tax: 300, kudoraPrice: 1200 }, { priceDisplayMode: 'FARE_ONLY' }),
    false,
    'Air Z1 | 07:05 | BKK | flight.direct | 1 flight.hr | 08:05 | CNX | THB990 | flight.search.button.detail | ' +
      'THB900 | common.promotion.tag.inactive | THB990',
  ],
  [
    'a member price of nothing but the tax',
    offer(direct, { sellingPrice: 1290, tax: 300, kudoraPrice: 300 }, { priceDisplayMode: 'FARE_ONLY' }),
    false,
    'Air Z1 | 07:05 | BKK | flight.direct | 1 flight.hr | 08:05 | CNX | THB990 | flight.search.button.detail | ' +
      'THB0 | common.promotion.tag.inactive | THB990',
  ],
  [
    'what a member saves',
    offer(direct, { sellingPrice: 1290, fullPrice: 1500, kudoraPrice: 1200, customerSellingPrice: 1200 }),
    true,
    'Air Z1 | 07:05 | BKK | flight.direct | 1 flight.hr | 08:05 | CNX | THB1,200 | flight.search.button.detail | ' +
      'THB300 | common.promotion.tag.active | THB1,500 | THB1,200',
  ],
  [
    'no saving to who signs in after the search, and no mark for an arrival on the day before',
    offer({ ...direct, numberOfOvernight: -1 }, { ...fare, kudoraPrice: 1200 }),
    true,
    'Air Z1 | 07:05 | BKK | flight.direct | 1 flight.hr | 08:05 | CNX | THB1,290 | flight.search.button.detail | THB1,290',
  ],
])('shows %s', (_name, data, isMember, expected) => {
  expect(texts(draw(data, isMember).container)).toBe(expected);
});

test('each press reaches its own handler, with the offer of the card', async () => {
  const data = offer(direct, { sellingPrice: 1290, fullPrice: 1500, kudoraPrice: 1200 });
  draw(data);
  const press = (text: string) => userEvent.click(screen.getByText(text), { pointerEventsCheck: 0 });
  // The detail button and the price tag sit on a card that can itself be pressed. Neither press
  // may also count as choosing the offer, which is checked before the card proper is pressed.
  await press('flight.search.button.detail');
  await press('common.promotion.tag.inactive');
  expect(handlers.onPress).not.toHaveBeenCalled();
  for (const name of ['flight.search.button.detail', 'THB1,200 common.promotion.tag.inactive'])
    expect(screen.getByRole('button', { name: `${name}, Air Z1 07:05` })).toBeTruthy();
  await press('Air Z1');
  // Comparing with `[data]` demands exactly one call per handler, so a press that reached both the
  // card and its inner button would fail. The map keeps just the first argument, since `onPress`
  // also gets the press event.
  for (const handler of Object.values(handlers)) expect(handler.mock.calls.map(([offer]) => offer)).toEqual([data]);
});

const HOUR = 3_600_000;
// Hours run past 24: 24 hours 30 minutes reads 24:30:00, while 25 hours is already told in days.
// Less than a whole second left, or an end in the past, shows nothing.
test.each([
  [25 * HOUR, 'promotion.countdown.day'],
  [24 * HOUR + 30 * 60_000, '24 | : | 30 | : | 00'],
  [59_000, '00 | : | 00 | : | 59'],
  [900, undefined],
  [-HOUR, undefined],
])('%i ms before its end a promotion shows %s', (left, expected) => {
  // The clock is frozen before `Date.now()` is read, so exactly `left` milliseconds remain at the
  // first render.
  vi.useFakeTimers();
  const promotion = new CustomerPromotion({ code: 'NEW', data: { title: 'Hurry' } });
  const expiredAt = new Date(Date.now() + left).toISOString();
  vi.spyOn(CustomerPromotionManager, 'get').mockReturnValue(promotion);
  vi.spyOn(CustomerPromotionManager, 'getCustomerPromotion').mockReturnValue(
    new CRMPromotion({ code: 'NEW', active: true, expiredAt }),
  );
  const { container } = draw(offer(direct, fare), true);
  // Without a banner the title is absent, `split` returns a single piece and index 1 is undefined,
  // which is what the last two rows expect.
  expect(texts(container).split('Hurry | ')[1]).toBe(expected);
  act(() => vi.advanceTimersByTime(1000));
  if (expected?.endsWith('59')) expect(texts(container)).toMatch(/58$/);
});
