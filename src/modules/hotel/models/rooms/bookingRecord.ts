import type { ModelRatePlan } from './ModelRatePlan';
import type { ModelRoomDetailSearch } from './ModelRoomDetailSearch';

/** A rate as a prebooking names it: for the stay that it was priced for, by the token of the price that is shown. */
export const bookingRecord = (rate: ModelRatePlan, stay: ModelRoomDetailSearch, isMember: boolean) => ({
  basePrice: String(rate.basePrice),
  checkIn: stay.checkIn,
  checkOut: stay.checkOut,
  currency: stay.currency,
  itemId: rate.itemId,
  numberOfAdults: String(stay.numberOfAdults),
  numberOfChildren: String(stay.numberOfChildren),
  numberOfRoom: String(stay.numberOfRoom),
  totalPrice: isMember && rate.memberPrice ? rate.memberEncode : rate.sellingBaseEncode,
  sellingPriceMarkUp: rate.sellingEncode,
  agesOfChildren: stay.ages.map(({ age }) => age),
});

export type BookingRecord = ReturnType<typeof bookingRecord>;
