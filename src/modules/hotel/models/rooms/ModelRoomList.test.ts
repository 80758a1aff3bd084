/*
 * Checks how rooms and rates are sorted, filtered and read, starting from raw replies and without
 * any mocks. One shared `list` of three rooms feeds the tests of sorting and filtering, and
 * `inShort` reduces each room to a short text so that a whole arrangement fits in one expected
 * line. The later tests build their own small replies for single rules of a rate or a room.
 */
import { expect, test } from 'vitest';
import { arrangeRooms } from './arrangeRooms';
import { ModelRatePlan } from './ModelRatePlan';
import { ModelRoomList } from './ModelRoomList';
import type { ModelRoomOffer } from './ModelRoomOffer';

const breakfast = { itemsIncluded: [{ key: 'PROPERTY.POLICY_BOARD.BREAKFAST' }] };
/**
 * `more` is spread last, so it can override the member price, which otherwise equals the selling
 * price.
 */
const rate = (itemId: string, sellingPrice: number, more = {}) => ({
  itemId,
  sellingPrice,
  memberPrice: sellingPrice,
  ...more,
});
/**
 * Rates b and c cost the same, to show that equal prices keep their order. Room 1 has no rate, and
 * rate e is the only one with both breakfast and a discount.
 */
const roomDetail = [
  { ratePlan: [rate('a', 300, breakfast), rate('b', 200), rate('c', 200), rate('d', 500, { discount: 20 })] },
  { ratePlan: [] },
  { ratePlan: [rate('e', 400, { ...breakfast, discount: 250, memberPrice: 150 }), rate('f', 180)] },
];
const list = new ModelRoomList({ data: { roomDetail } });

/** "room: leading rate | its rates" */
const inShort = (rooms: readonly ModelRoomOffer[]) =>
  rooms.map(
    (room) => `${room.roomIdRef}: ${room.ratePlanTop.itemId} | ${room.ratePlan.map(({ itemId }) => itemId).join('')}`,
  );

test('rooms and rates come cheapest first, keep their places as keys, and a room without a rate is dropped', () => {
  // Room 2 leads with f at 180, before room 0 with b at 200. Room 1 is gone, yet the others keep
  // the keys 2 and 0.
  expect(inShort(list.roomDetails)).toEqual(['2: f | fe', '0: b | bcad']);
  expect(list.roomDetails[1]?.ratePlanMaxTop.itemId).toBe('d');
});

// For a member e costs 150 instead of 400 and so overtakes f at 180. With breakfast only, e at 400
// and a at 300 remain: without a direction room 2 stays first, with `asc` room 0 moves ahead.
test.each([
  ['dearest first', { direction: 'desc' }, {}, ['0: d | dabc', '2: e | ef']],
  ['a member, by his own prices', { direction: 'asc', isMember: true }, {}, ['2: e | ef', '0: b | bcad']],
  ['a card never leads with a rate that was filtered out', {}, { isBreakfast: true }, ['2: e | e', '0: a | a']],
  ['the order is that of what is left', { direction: 'asc' }, { isBreakfast: true }, ['0: a | a', '2: e | e']],
  ['all filters must hold', {}, { isBreakfast: true, isPromotion: true }, ['2: e | e']],
  ['nothing is left', {}, { isFreeCancellation: true }, []],
] as const)('%s', (_name, choices, flags, expected) => {
  const filter = { isBreakfast: false, isPromotion: false, isFreeCancellation: false, ...flags };
  expect(inShort(arrangeRooms(list._roomDetails, { isMember: false, ...choices, filter }))).toEqual(expected);
  // Arranging must leave the source list as it was, because every new choice starts from it.
  expect(inShort(list._roomDetails)).toEqual(['2: f | fe', '0: b | bcad']);
});

test.each([
  [{ sellPrice: 90.2, strikethroughPrice: 90.9 }, { strikethroughPrice: null }],
  [{ sellPrice: 90.2, strikethroughPrice: 91 }, { strikethroughPrice: 91 }],
  [{ note: 'Deposit' }, { notePolicy: [{ title: '', description: 'Deposit' }] }],
  [
    { itemsIncluded: [{ key: 'OTHER.BOARD.BREAKFAST' }, { type: 'complete' }] },
    { isBreakfast: false, itemsIncluded: [{}] },
  ],
  [{ allotment: 0 }, { allotment: 0 }],
])('a rate of %j', (reply, expected) => {
  expect(new ModelRatePlan(reply)).toMatchObject(expected);
});

test.each([
  [6, true],
  [5, false],
])('with %i facilities that have a text, there is more to see: %s', (count, hasMore) => {
  const facilityActivityRoom = [
    { key: 'X' },
    ...Array.from({ length: count }, (_, n) => ({ key: `F${n}`, text: 'Fan' })),
  ];
  // The empty rate keeps the room in the list, which drops rooms without one.
  const [room] = new ModelRoomList({ data: { roomDetail: [{ facilityActivityRoom, ratePlan: [{}] }] } }).roomDetails;
  expect(room?.popularFacilityActivityRoom).toHaveLength(5);
  expect(room?.isSeeMoreFacilityActivityRoom).toBe(hasMore);
});
