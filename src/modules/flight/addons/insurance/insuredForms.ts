import type { BookingInfo } from '../../models/booking/BookingInfo';
import type { Reservation } from '../../models/booking/Reservation';
import type { SSRModel } from '../../models/booking/SSRModel';
import type { AddonUIStore } from '../stores/AddonUIStore';

/** A form for each passenger who is offered a plan on the first journey, by uuid. */
export function insuredForms(
  _addonUIStore: AddonUIStore,
  _reservation: Reservation,
  _offers: readonly { readonly bookingInfo: BookingInfo; readonly ssr: SSRModel }[],
): ReadonlyMap<string, unknown> {
  return new Map();
}
