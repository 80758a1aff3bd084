/*
 * Takes a reservation from a link to its payment, or to its booking if the payment cannot be
 * opened. `navigate` turns away unusable ids and repeated calls, fetches the booking and hands it
 * to `pay`. A failure that `pay` does not settle itself comes back to `navigate` and ends in one
 * alert.
 */
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { whileBusy } from '@/core/state/whileBusy';
import { showMyBookings } from '@/modules/checkout/managers/showMyBookings';
import { toPayment } from '@/modules/payment/hooks/useNavigateToPayment';
import { HotelAPIManager } from '../api/HotelAPIManager';
import { languageCode } from '../api/HotelAPIRequest';
import { hotelPayment } from '../components/booking/hotelPayment';
import { detailsTotalAmount } from '../models/booking/detailsTotalAmount';
import type { ModelBooking } from '../models/booking/ModelBooking';
import { bookingView } from './bookingRoutes';
import { HotelAlertManager } from './HotelAlertManager';
import { paymentRefOf } from './paymentRefOf';

/** The reservations whose payment is being opened. */
const opening = new Set<string | undefined>();

/** A booking that cannot be paid is shown instead, if it has a contact to be found by. */
async function pay(booking: ModelBooking): Promise<void> {
  const { lastName, email: mail } = booking.contactInfo;
  const view = bookingView(booking.bookingHeader.orderIdRef, lastName);
  try {
    const payment_ref = await paymentRefOf(booking, languageCode());
    // No reference without a failure ends quietly: neither a payment, nor the booking, nor an
    // alert is opened.
    if (!payment_ref) return;
    const own = { payment_ref, mail, delPrice: undefined, onMyBooking: showMyBookings };
    await toPayment(hotelPayment(booking, detailsTotalAmount(booking, { isBare: true }), own));
  } catch (failure) {
    // The booking view needs the last name, so without one the failure goes on to `navigate` and
    // its alert.
    if (!lastName) throw failure;
    DeeplinkManager.openAbove(view.name, view.params);
  }
}

export const HotelPaymentManager = {
  /** Opens the payment of the reservation that a link names. */
  async navigate({ reservationId }: Readonly<Record<string, unknown>>): Promise<void> {
    // A missing id is let through, so that its failure is told to the user; an id of another type
    // is ignored.
    if ((reservationId !== undefined && typeof reservationId !== 'string') || opening.has(reservationId)) return;
    // Must happen before the first `await`, or a second call for the same reservation could pass
    // the check above.
    opening.add(reservationId);
    try {
      await whileBusy(async () => pay(await HotelAPIManager.getPreBooking(reservationId)));
    } catch {
      HotelAlertManager.errorPayment();
    } finally {
      // Runs after success and failure alike; otherwise this reservation could not be opened again
      // while the app runs.
      opening.delete(reservationId);
    }
  },
};
