/*
 * Checks that the sandbox's hotel prices agree with one another and with how the app reads them.
 * Most tests call the pricing functions directly over the whole catalogue; one goes through the
 * app's `HotelAPIManager`, so the services are started before any test runs. The tests share one
 * `stay` and copy it where they need other dates or guests.
 */
import { expect, test } from 'vitest';
import { HotelAPIManager } from '@/modules/hotel/api/HotelAPIManager';
import { priceInfo } from '@/modules/hotel/models/priceInfo';
import { ModelRatePlan } from '@/modules/hotel/models/rooms/ModelRatePlan';
import { startServices } from '../../test/services';
import { dayAfter, dayAt } from '../geography/clocks.ts';
import { hotelById, hotels } from './catalogue.ts';
import { ratesOf, startPrice } from './rates.ts';
import { cancellationSteps } from './roomRecords.ts';
import { searchIdOf, stayOf } from './searches.ts';
import { readStay } from './stay.ts';

await startServices();

/**
 * Three nights from a Thursday, so both the plain and the dearer weekend rate count: 1 + 1.1 + 1.1
 * = 3.2 nights to pay.
 */
const stay = readStay({
  checkIn: '2030-02-07',
  checkOut: '2030-02-10',
  numberOfRoom: '2',
  numberOfAdults: 3,
  ages: [],
});

// `startPrice` takes the first room and the first plan without comparing prices. This holds it to
// the true minimum, and would fail if rooms or plans were put out of order of price.
test('every hotel is shown with its cheapest rate, for guests and for members', () => {
  // A sold-out hotel has no rates, and `Math.min` of nothing is Infinity.
  for (const hotel of hotels.filter(({ isSoldOut }) => !isSoldOut)) {
    const prices = ratesOf(hotel, stay).map(({ price }) => price);
    const cheapest = (kind: 'sellingPrice' | 'memberPrice') => Math.min(...prices.map((price) => price[kind]));
    expect(startPrice(hotel, stay)).toMatchObject({
      sellingPrice: cheapest('sellingPrice'),
      memberPrice: cheapest('memberPrice'),
    });
  }
});

test('what is saved is the difference between the old price and the new one, for guests and for members', () => {
  const tags = hotels.flatMap((hotel) =>
    [false, true].map((isAuthenticated) => priceInfo({ ...startPrice(hotel, stay), isAuthenticated })),
  );
  const savings = tags.filter(({ typePriceTag }) => typePriceTag === 'green');
  // Without this the loop below would pass even if no price showed a saving.
  expect(savings.length).toBeGreaterThan(0);
  for (const { strikethroughPrice, sellingPrice, promotionPrice } of savings)
    expect(Number(strikethroughPrice) - sellingPrice).toBe(promotionPrice);
});

test.each([
  [1, false],
  [30, true],
])('%d days ahead, the list promises free cancellation only of the price that it shows', async (days, hasSome) => {
  // The days count from today in Bangkok, so the result does not hang on a fixed date.
  const checkIn = dayAfter(dayAt('BKK', Date.now()), days);
  const soon = { ...stay, checkIn, checkOut: dayAfter(checkIn) };
  const place = { placeId: 'bangkok', placeName: '', placeType: '', lat: 0, long: 0 };
  // A `createdAt` of 0 makes the search complete at once; otherwise the list would be cut to its
  // early hotels.
  const { data } = await HotelAPIManager.getHotelList(searchIdOf({ ...place, stay: soon, createdAt: 0 }), 1);
  // Pairs what the list says with what the app's own rate model makes of the first rate's
  // cancellation steps. A hotel without a rate must promise nothing.
  const read = data.hotels.map(({ hotelId, isCancellation }) => {
    const hotel = hotelById(hotelId) as (typeof hotels)[number];
    const [rate] = ratesOf(hotel, soon);
    if (!rate) return [isCancellation, false];
    const { sellingPrice } = rate.price;
    const cancellationPolicies = cancellationSteps({ hotel, rate, stay: soon });
    return [isCancellation, new ModelRatePlan({ sellingPrice, cancellationPolicies }).isFreeCancellation];
  });
  // Comparing the mismatches with an empty list makes a failure show the pairs that differ.
  expect(read.filter(([inList, inRooms]) => inList !== inRooms)).toEqual([]);
  expect(read.some(([inList]) => inList)).toBe(hasSome);
});

test('only rooms that hold the guests are offered, and none when no room does', () => {
  // Hotels under four stars have no suite, and the counts below need all four room types.
  const hotel = hotels.find(({ isSoldOut, stars }) => !isSoldOut && stars >= 4) as (typeof hotels)[number];
  const offered = (numberOfAdults: number, numberOfRoom = 1) => {
    const guests = { ...stay, numberOfRoom, numberOfAdults, numberOfChildren: 1 };
    return [
      new Set(ratesOf(hotel, guests).map(({ room }) => room.id)).size,
      startPrice(hotel, guests).sellingPrice > 0,
    ];
  };
  // One child is added to the adults. The rooms hold 2, 3, 4 and 4 people: two guests fit all
  // four, five fit none, and five in two rooms fit the three types that hold at least 3 each.
  expect([offered(1), offered(2), offered(3), offered(4), offered(4, 2)]).toEqual([
    [4, true],
    [3, true],
    [2, true],
    [0, false],
    [3, true],
  ]);
});

test('no two hotels of a town have the same name', () => {
  // A repeated pair of town and English name would make the set smaller than the list.
  expect(new Set(hotels.map(({ destination, name }) => destination.id + name.en)).size).toBe(hotels.length);
});

test('blank criteria are filled from their search', () => {
  const searchId = searchIdOf({ stay, placeId: '', placeName: '', placeType: '', lat: 0, long: 0, createdAt: 0 });
  // An empty date and a count of 0 are blank too, not values. With an unknown search there is
  // nothing to fill from, and the defaults of one room and two adults apply.
  expect(stayOf({ checkIn: '', numberOfRoom: 0, numberOfAdults: 0 }, searchId)).toEqual(stay);
  expect(stayOf({}, 'unknown')).toMatchObject({ numberOfRoom: 1, numberOfAdults: 2 });
});
