/*
 * Covers the way from a tag's key to its look, and from a room's tags and cancellation steps to
 * the list that a view shows. The expected looks come from the built-in rules unless `configure`
 * supplies others, so a change to those rules shows up here.
 */
import { expect, test, vi } from 'vitest';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { Translations } from '@/core/locale/Translations';
import { _ModelcancellationPolicies } from '../models/rooms/_ModelcancellationPolicies';
import { ModelcancellationPolicies } from '../models/rooms/ModelcancellationPolicies';
import { TagsHotel } from '../models/rooms/TagsHotel';
import { HotelTagsManager } from './HotelTagsManager';

/**
 * Replaces the whole configuration: a key that is not in `values` reads as undefined.
 */
const configure = (values: Record<string, string>) =>
  vi.spyOn(ConfigurationManager, 'get').mockImplementation((key) => values[key]);
const lookOf = ({ type, order, keyIcon }: TagsHotel) => [type, order, keyIcon?.split('.').at(-1)];
/**
 * The charge is out of a price of 2000: 2000 leaves nothing to refund, 333 leaves 83.35 percent.
 */
const step = (charge: number, action: 'Since' | 'Before' = 'Since') =>
  new ModelcancellationPolicies(charge, new Date(2030, 4, 10), 2000, action, 'thb');

// A rule for the key outweighs the type that is passed in: breakfast given as 'error' still looks
// 'complete'. 'constructor' is a name that plain objects inherit, so a careless lookup by type
// would find a function instead of falling back to 'default'.
test.each([
  ['hotel.tag.cancellation.free', 'fillComplete', ['complete', 6, 'Check_Fill_16px']],
  ['ROOM.BEDTYPES.KING_BED', 'BedType', ['information', 1, 'bed_king_16px']],
  ['ROOM.BEDTYPES.KING_BED', 'other', ['information', 1, 'bed_double_16px']],
  ['POLICY.BOARD.BREAKFAST', 'error', ['complete', 3, 'Restaurant_16px']],
  ['PROPERTY.POLICY_BOARD.NON_ALL_INCLUSIVE', 'error', ['alert', 3, 'no_food_16px']],
  ['VIEW', 'complete', ['positive', 1, undefined]],
  ['VIEW', 'constructor', ['default', 2, undefined]],
])('the tag %s, given as %s', (key, type, look) => {
  expect(lookOf(new TagsHotel(key, type))).toEqual(look);
});

// Read on the phone's clock in New York, the same instant would be 4 January at 12:00.
test("a step of a cancellation begins on the hotel's clock, wherever the phone is", () => {
  vi.stubEnv('TZ', 'America/New_York');
  const { from } = new _ModelcancellationPolicies({ from: '2027-01-05T00:00:00+07:00' });
  expect(HotelTagsManager.dateFomat(from)).toBe('5 Jan 2027, at 00:00 GMT+7');
});

// The configured exact rule names no icon and no order, and nothing is filled in from the built-in
// one: 'no_food_16px' and 3 become undefined and 1.
test('a configured exact rule replaces the built-in one whole; a configured beginning comes too late', () => {
  const noBoard = 'PROPERTY.POLICY_BOARD.NON_ALL_INCLUSIVE';
  const rules = {
    eqOnly: [{ key: noBoard, type: 'alert' }],
    startsWithOnly: [{ key: 'ROOM.BEDTYPES.K', type: 'alert' }],
  };
  configure({ 'hotel.tags.config': JSON.stringify(rules) });
  expect(lookOf(new TagsHotel(noBoard, 'complete'))).toEqual(['alert', 1, undefined]);
  expect(new TagsHotel('ROOM.BEDTYPES.KING_BED', 'BedType').type).toBe('information');
});

// No steps at all reads like a charge of the full price. In the last case the later charge of 2000
// does not matter, because the free first step decides.
test.each([
  [[], 'hotel.tag.cancellation.non.refundable.card', 'error'],
  [[step(2000)], 'hotel.tag.cancellation.non.refundable.card', 'error'],
  [[step(500)], 'hotel.tag.cancellation.card', 'complete'],
  [[step(0, 'Before'), step(2000)], 'hotel.tag.cancellation.free.card', 'complete'],
])('the first step names the terms of a rate (%#)', (steps, key, type) => {
  expect(HotelTagsManager.freeCancellation(steps)).toMatchObject([{ key, type }]);
});

test('a booked room shows four tags: the configured ones first, its cancellation terms last', () => {
  const keys = ['A', 'hotel.tag.cancellation.free', 'PROPERTY.POLICY_BOARD.BREAKFAST', 'B', 'ROOM.BEDTYPES', 'C'];
  // Both calls of `shown` work on these same tag objects.
  const tags = keys.map((key) => new TagsHotel(key, 'default'));
  const shown = (cancellationPolicies: ModelcancellationPolicies[]) =>
    HotelTagsManager.filterTagsMainRoomRetrieve({ tags, cancellationPolicies });
  // The bed and meal tags fit a rule and are sorted by their order, 1 before 3. The others keep
  // their given order, and 'C' falls off as the fifth.
  expect(shown([]).map(({ key }) => key)).toEqual(['ROOM.BEDTYPES', 'PROPERTY.POLICY_BOARD.BREAKFAST', 'A', 'B']);
  // The terms take the fourth place, so 'B' drops out too. (2000 - 333) / 2000 is 83.35 percent,
  // shown as '83'.
  expect(shown([step(333)]).slice(2)).toMatchObject([
    { key: 'A' },
    {
      key: 'hotel.tag.cancellation.charges.card',
      type: 'alert',
      value: { value: '83', value3: '333', currency: 'THB' },
    },
  ]);
});

// The booked room builds its key from the step, the rate takes a constant. This keeps the two
// texts equal.
test('a booked room that cannot be refunded has the sign of its rate', () => {
  const [terms] = HotelTagsManager.filterTagsMainRoomRetrieve({ tags: [], cancellationPolicies: [step(2000)] });
  expect(terms?.keyIcon).toBe(HotelTagsManager.freeCancellation([step(2000)])[0]?.key);
});

// With no value for the debug setting both tags pass; 'false' makes a missing label count.
test('tags without a label are left out only when the configuration says so', () => {
  vi.spyOn(Translations, 'exists').mockImplementation((key) => key === 'A');
  const tags = [new TagsHotel('A', ''), new TagsHotel('B', '')];
  expect(HotelTagsManager.filterTagsRoomAll(tags)).toEqual(tags);
  configure({ 'hotel.disable.tag.debug': 'false' });
  expect(HotelTagsManager.filterTagsRoomAll(tags)).toEqual([tags[0]]);
});
