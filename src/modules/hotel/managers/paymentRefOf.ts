/*
 * Creates the payment first, then hands its reference and the one in the booking's header to
 * `paymentToOpen`, whose answer is returned.
 */
import { paymentToOpen } from '@/modules/payment/managers/paymentToOpen';
import { HotelAPIManager } from '../api/HotelAPIManager';
import type { ModelBooking } from '../models/booking/ModelBooking';
import { paymentRecord } from '../models/booking/paymentRecord';

/** Gets a payment for a saved booking. */
export async function paymentRefOf(booking: ModelBooking, langCode: string): Promise<string | undefined> {
  const reference = await HotelAPIManager.createPayment(paymentRecord(booking, langCode));
  // A blank or missing reference is returned as it is.
  return reference && paymentToOpen(reference, booking.bookingHeader.paymentIdRef);
}
