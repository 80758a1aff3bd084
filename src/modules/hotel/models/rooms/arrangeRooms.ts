/*
 * Applies the chosen filter and sorting to rooms that were already read. Each room first has its
 * rates filtered and sorted, a room left with none disappears, and the rest are then sorted by
 * their new leading rate.
 */
import { priceToPay } from '../priceInfo';
import type { ModelRatePlan } from './ModelRatePlan';
import { dearest, type ModelRoomOffer } from './ModelRoomOffer';

const FLAGS = ['isFreeCancellation', 'isBreakfast', 'isPromotion'] as const;
export type RateFlag = (typeof FLAGS)[number];
export type RateFilter = Readonly<Record<RateFlag, boolean>>;

type Choices = { filter: RateFilter; direction?: 'asc' | 'desc'; isMember: boolean };

/** The rooms that have a rate with every chosen flag, each led by the first of those rates in the chosen order. */
export function arrangeRooms(
  rooms: readonly ModelRoomOffer[],
  { filter, direction, isMember }: Choices,
): readonly ModelRoomOffer[] {
  // Without a direction the factor 0 makes all prices compare as equal, and the stable sort keeps
  // the order that came in.
  const sign = { asc: 1, desc: -1, none: 0 }[direction ?? 'none'];
  const shownPrice = (rate: ModelRatePlan) => priceToPay(rate, isMember);
  const byPrice = (a: ModelRatePlan, b: ModelRatePlan) => sign * (shownPrice(a) - shownPrice(b));
  // With no flag chosen this is empty, and every rate passes.
  const wanted = FLAGS.filter((flag) => filter[flag]);
  return rooms
    .flatMap((room) => {
      const ratePlan = room.ratePlan.filter((rate) => wanted.every((flag) => rate[flag])).sort(byPrice);
      const [first] = ratePlan;
      // A copy with replaced rates, so the given rooms stay unchanged and can be arranged again.
      return first ? { ...room, ratePlan, ratePlanTop: first, ratePlanMaxTop: dearest(ratePlan, first) } : [];
    })
    .sort((a, b) => byPrice(a.ratePlanTop, b.ratePlanTop));
}
