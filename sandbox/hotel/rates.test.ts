import { expect, test } from 'vitest';
import { hotels } from './catalogue.ts';
import { ratesOf, startPrice } from './rates.ts';
import { searchIdOf, stayOf } from './searches.ts';
import { readStay } from './stay.ts';

const stay = readStay({
  checkIn: '2030-02-07',
  checkOut: '2030-02-10',
  numberOfRoom: '2',
  numberOfAdults: 3,
  ages: [],
});

test('every hotel is shown with its cheapest rate, for guests and for members', () => {
  for (const hotel of hotels.filter(({ isSoldOut }) => !isSoldOut)) {
    const prices = ratesOf(hotel, stay).map(({ price }) => price);
    const cheapest = (kind: 'sellingPrice' | 'memberPrice') => Math.min(...prices.map((price) => price[kind]));
    expect(startPrice(hotel, stay)).toMatchObject({
      sellingPrice: cheapest('sellingPrice'),
      memberPrice: cheapest('memberPrice'),
    });
  }
});

test('only rooms that hold the guests are offered, and none when no room does', () => {
  const hotel = hotels.find(({ isSoldOut, stars }) => !isSoldOut && stars >= 4) as (typeof hotels)[number];
  const offered = (numberOfAdults: number, numberOfRoom = 1) => {
    const guests = { ...stay, numberOfRoom, numberOfAdults, numberOfChildren: 1 };
    return [
      new Set(ratesOf(hotel, guests).map(({ room }) => room.id)).size,
      startPrice(hotel, guests).sellingPrice > 0,
    ];
  };
  expect([offered(1), offered(2), offered(3), offered(4), offered(4, 2)]).toEqual([
    [4, true],
    [3, true],
    [2, true],
    [0, false],
    [3, true],
  ]);
});

test('no two hotels of a town have the same name', () => {
  expect(new Set(hotels.map(({ destination, name }) => destination.id + name.en)).size).toBe(hotels.length);
});

test('blank criteria are filled from their search', () => {
  const searchId = searchIdOf({ stay, placeId: '', placeName: '', placeType: '', lat: 0, long: 0, createdAt: 0 });
  expect(stayOf({ checkIn: '', numberOfRoom: 0, numberOfAdults: 0 }, searchId)).toEqual(stay);
  expect(stayOf({}, 'unknown')).toMatchObject({ numberOfRoom: 1, numberOfAdults: 2 });
});
