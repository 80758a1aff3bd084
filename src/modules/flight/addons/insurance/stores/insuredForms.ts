import type { BookingInfo } from '../../../models/booking/BookingInfo';
import type { Reservation } from '../../../models/booking/Reservation';
import type { SSRModel } from '../../../models/booking/SSRModel';
import type { AddonUIStore } from '../../stores/AddonUIStore';
import { InsuredDetailItemUIStore } from './InsuredDetailItemUIStore';

/** A form for each passenger who is offered a plan on the first journey, by uuid. */
export function insuredForms(
  addonUIStore: AddonUIStore,
  reservation: Reservation,
  offers: readonly { readonly bookingInfo: BookingInfo; readonly ssr: SSRModel }[],
): ReadonlyMap<string, InsuredDetailItemUIStore> {
  return new Map(
    offers.map(({ bookingInfo: { passenger }, ssr }) => [
      passenger.uuid,
      new InsuredDetailItemUIStore(addonUIStore, reservation, passenger, ssr),
    ]),
  );
}
