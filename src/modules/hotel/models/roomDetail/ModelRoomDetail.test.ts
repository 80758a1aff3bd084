/*
 * Checks how a raw room reply becomes offers: one for each rate, sold as a package or split, with
 * its discount, its choices for each room, and the hotel's places and certificates. Each test
 * builds a small reply through detailOf or offerOf and compares the finished model.
 */
import { expect, test } from 'vitest';
import { ModelRoomDetail } from './ModelRoomDetail';

/**
 * The model reads its content from under "data", so the wrapper is needed.
 */
const detailOf = (data: object) => new ModelRoomDetail({ data });
/**
 * One room with one rate gives one offer, and the search fields lie beside the room list.
 */
const offerOf = (rate: object, search = {}) =>
  detailOf({ ...search, roomDetail: [{ ratePlan: [rate] }] }).roomDetail[0];

test('every rate is an offer, with what its room and it include', () => {
  const room = { hotelRoomId: 'r', itemsIncluded: [{ key: 'VIEW', type: 'n' }] };
  const ratePlan = [{ itemsIncluded: [{ key: 'WIFI', type: 'complete' }, null] }, {}];
  // The second room has no rates and so adds no offer; both offers come from the first.
  const { roomDetail, countRoom } = detailOf({ roomDetail: [{ ...room, ratePlan }, room] });
  expect(countRoom).toBe(2);
  // The null entry leaves no trace in the id, and the person tag is there even without a
  // maxPerson.
  expect(roomDetail.map(({ id }) => id)).toEqual(['r-WIFIhotel.tags.maxPersonVIEW', 'r-hotel.tags.maxPersonVIEW']);
});

// A count given as text does not make a package, but the room count of the search can do so alone.
test.each([
  [{ rooms: 2 }, {}, 'PACKAGE'],
  [{ rooms: '2' }, {}, 'SPLIT'],
  [{ rooms: 1 }, { numberOfRoom: 2 }, 'PACKAGE'],
])('a rate of %j in a search of %j is sold as %s', (rate, search, kind) => {
  expect(offerOf(rate, search)?.roomTypeBooking).toBe(kind);
});

// The percentage is taken of the struck-through price if there is one, else of the selling price:
// 200 of 1500 is 13.3, 200 of 1200 is 16.7, and 150 of 1200 is 12.5, which rounds up to 13.
test.each([
  [{ sellingPrice: 1200, memberPrice: 1000, strikethroughPrice: 1500 }, 200, '13'],
  [{ sellingPrice: 1200, memberPrice: 1000 }, 200, '17'],
  [{ sellingPrice: 1200, memberPrice: 1000, discount: 150 }, 150, '13'],
  [{ sellingPrice: 1200 }, 0, '0'],
  [{}, 0, '0'],
])('the discount of %j', (rate, discount, presentDiscountRate) => {
  expect(offerOf(rate)).toMatchObject({ discount, presentDiscountRate, isPromotion: discount > 0 });
});

test('each room chooses its beds and extras for itself', () => {
  const offer = offerOf({
    rooms: 2,
    itemsBedsOption: [{ detail: [{ bedType: 'KING' }, [{ bedType: 'TWIN' }, { bedType: 'SOFA' }]], extraBeds: [{}] }],
    itemsExtra: [{ type: 'MEAL', items: [{ key: 'DINNER' }] }],
  });
  const [first, second] = offer?.itemsBedsOption.flat() ?? [];
  first?.setInDex(1);
  // Choosing in the first room leaves the second at its start, place 0.
  expect([first, second].map((beds) => beds?.getActiveIndex(0))).toEqual([false, true]);
  expect(first?.listItem[1]).toMatchObject({
    iconKey: 'hotel.room.room.preferences.twin.icon.hotel.room.room.preferences.sofa.icon',
    iconKeyDisabled2: 'hotel.room.room.preferences.twin.icon.disable',
    iconKey3: 'hotel.room.room.preferences.icon.bedstype',
  });

  // Extra beds come before the other extras. They toggle on each call, while the meal starts with
  // nothing chosen.
  const [extraBeds, meal] = offer?.itemsAddonOption[0] ?? [];
  expect(meal?.getActiveIndex(0)).toBe(false);
  extraBeds?.setInDex(0);
  expect(extraBeds?.getActiveIndex(0)).toBe(true);
  extraBeds?.setInDex(0);
  expect(extraBeds?.getActiveIndex(0)).toBe(false);
  expect(offerOf({ itemsBedsOption: [{ detail: [] }] })?.isOption).toBe(false);
});

test('places are grouped as their types first occur, and certificates picked from the general facilities', () => {
  const general = 'PROPERTY.FACILITY.GENERAL';
  const { hotelNearByLocation: groups, cleanliness } = detailOf({
    hotelNearByLocation: ['B', 'A', 'B'].map((type) => ({ type, distance: 3218 })),
    facilityActivity: [
      { headerKey: general, items: ['SHA', 'LIFT', 'SHA'].map((key) => ({ key: `${general}.${key}` })) },
    ],
  });
  expect(groups.map(({ headerKey, items }) => headerKey + items.length)).toEqual(['B2', 'A1']);
  expect(groups[0]?.items[0]?.getUnitApp('Mi')).toEqual({ distance: '2', unit: 'mi' });
  expect(cleanliness).toEqual([{ key: `${general}.SHA`, iconKey: `hotel.${general}.SHA` }]);
});
