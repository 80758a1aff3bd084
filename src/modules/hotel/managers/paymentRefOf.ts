import { wasPaid } from '@/modules/payment/managers/wasPaid';
import { HotelAPIManager } from '../api/HotelAPIManager';
import type { ModelBooking } from '../models/booking/ModelBooking';
import { paymentRecord } from '../models/booking/paymentRecord';

/**
 * Gets a payment for a saved booking. The hotel service may hear late of one, and ask for the money again: then it is the
 * one that was made.
 */
export async function paymentRefOf(booking: ModelBooking, langCode: string): Promise<string | undefined> {
  const { paymentIdRef: before } = booking.bookingHeader;
  const reference = await HotelAPIManager.createPayment(paymentRecord(booking, langCode));
  const isAskedAgain = reference && before && before !== reference;
  return isAskedAgain && (await wasPaid(before)) ? before : reference;
}
