/*
 * Turns a room's tags and cancellation steps into the lists that the views draw. A rate is summed
 * up from its first step, a plain list is reduced to the tags that may be shown, and a booked room
 * gets at most four, ranked by the configured rules. That ranking can change the type of the tags
 * passed in, so a caller that keeps them sees the new type.
 */
import { DateManager } from '@/core/locale/DateManager';
import { Translations, t } from '@/core/locale/Translations';
import { session } from '@/core/session';
import { FREE_CANCELLATION, type ModelcancellationPolicies } from '../models/rooms/ModelcancellationPolicies';
import { inOrder } from '../models/rooms/ModelRoomTags';
import { TagsHotel } from '../models/rooms/TagsHotel';
import { HotelDefaultValueManager } from './HotelDefaultValueManager';

type Steps = readonly ModelcancellationPolicies[];
type BookedRoom = { readonly tags: readonly TagsHotel[]; readonly cancellationPolicies: Steps };

export const NO_REFUND_CARD = 'hotel.tag.cancellation.non.refundable.card';
const ON_A_BOOKED_ROOM = 4;

/** Chooses the tags that each view of a room shows. */
export const HotelTagsManager = {
  /** The one tag that sums up a rate's cancellation terms. */
  freeCancellation([first]: Steps): readonly TagsHotel[] {
    // A rate without any steps is shown as non-refundable.
    if (!first || first.action === 'noRefund') return [new TagsHotel(NO_REFUND_CARD, 'error-1')];
    const key = first.chargesAmount > 0 ? 'hotel.tag.cancellation.card' : 'hotel.tag.cancellation.free.card';
    return [new TagsHotel(key, 'complete-1')];
  },

  filterTagsRoomAll(tags: readonly TagsHotel[]): readonly TagsHotel[] {
    // Goes through `this`, so the method has to be called on the manager and not handed over on
    // its own.
    return tags.filter((tag) => this.filterExistsLabel(tag));
  },

  /** The tags that the configuration names come first, the cancellation terms last. */
  filterTagsMainRoomRetrieve({ tags, cancellationPolicies: [step] }: BookedRoom): readonly TagsHotel[] {
    const { eqOnly, startsWithOnly } = HotelDefaultValueManager.tagsConfig.retrieve;
    const named: TagsHotel[] = [];
    const others: TagsHotel[] = [];
    // The free-cancellation tag is dropped even when there is no step whose terms could take its
    // place.
    for (const tag of tags.filter(({ key }) => key !== FREE_CANCELLATION)) {
      // The last exact rule wins, but the first beginning does. A narrow beginning must therefore
      // stand before a wider one that also fits.
      const exact = eqOnly.findLast(({ key }) => tag.key === key);
      const beginning = startsWithOnly.find(({ key }) => tag.key.startsWith(key));
      // An exact rule without a type still lets the beginning's type through; with neither, the
      // tag keeps its own.
      const type = exact?.type || beginning?.type;
      if (type) tag.setType(type);
      (exact || beginning ? named : others).push(tag);
    }
    const ranked = [...inOrder(named), ...others];
    // Without a step all four places go to tags; otherwise one is kept for the terms, which the
    // cut can then never remove.
    if (!step) return ranked.slice(0, ON_A_BOOKED_ROOM);
    const key = `${step.key}.card`;
    // The percentage is rounded down, so 83.35 becomes '83' and the refund is not overstated.
    const value = {
      currency: step.currency,
      value3: String(step.chargesAmount),
      value2: t(`hotel.date.${step.action}`, { date: this.dateFomat(step.from) }),
      value: String(Math.floor(step.refundPercent)),
    };
    const terms = new TagsHotel(key, step.type, value, { keyIcon: key });
    return [...ranked.slice(0, ON_A_BOOKED_ROOM - 1), terms];
  },

  filterTagsHotelBookingRoomInfo({ tags }: Pick<BookedRoom, 'tags'>): readonly TagsHotel[] {
    return tags;
  },

  /** The time when a cancellation step begins; no text for a date that cannot be written. */
  dateFomat(date: Date): string {
    if (Number.isNaN(date.getTime())) return '';
    return `${DateManager.fullDateFormat(date, session.locale)}, at ${DateManager.format(date, 'HH:mm z')}`;
  },

  filterExistsLabel({ key }: TagsHotel): boolean {
    return this.tagIsShow(key);
  },

  tagIsShow(key: string): boolean {
    return HotelDefaultValueManager.tagIsShowDebug() || Translations.exists(key);
  },
};
