import { Fields } from '@/core/network/Fields';
import { TagsHotel } from './TagsHotel';

/** Tags of equal order keep their places. */
export const inOrder = (tags: readonly TagsHotel[]): readonly TagsHotel[] =>
  [...tags].sort((a, b) => a.order - b.order);

/** One tag for each item {key, type, value} that has a key. */
export const itemTags = (items: readonly unknown[]): readonly TagsHotel[] =>
  items
    .map((item) => new Fields(item))
    .filter((item) => item.text('key'))
    .map((item) => new TagsHotel(item.text('key'), item.text('type'), { value1: item.text('value') }));

const worded = (key: string, type: string, text: string) =>
  new TagsHotel(key, type, {}, { text, isTranslateInCMS: false });

/** One tag for each facility {key, type, text} that has a key and a text. */
export const facilityTags = (facilities: readonly unknown[]): readonly TagsHotel[] =>
  facilities
    .map((facility) => new Fields(facility))
    .filter((facility) => facility.text('key') && facility.text('text'))
    .map((facility) => worded(facility.text('key'), facility.text('type'), facility.text('text')));

export const bedTags = (beds: readonly unknown[]): readonly TagsHotel[] =>
  beds.flatMap((bed) => (typeof bed === 'string' ? worded('ROOM.BEDTYPES', 'default', bed) : []));

export const maxPersonTag = (guests: string): TagsHotel =>
  new TagsHotel('hotel.tags.maxPerson', 'RoomDetail', { value1: guests }, { keyIcon: 'default.v2.icon16.Adult_16px' });

export const hasBreakfast = (tags: readonly TagsHotel[]): boolean =>
  tags.some(({ key }) => key === 'POLICY.BOARD.BREAKFAST' || key === 'PROPERTY.POLICY_BOARD.BREAKFAST');

/** What a room or a rate includes. */
export class ModelRoomTags {
  readonly tags: readonly TagsHotel[];

  constructor(reply: unknown, listName: string) {
    this.tags = inOrder(itemTags(new Fields(reply).list(listName)));
  }
}
