/*
 * Turns a stored tour booking into the records that calls answer with. `bookingRecord` extends
 * `reservationRecord` by the status and the instalments, so both share the same base. Looking a
 * booking up is not a pure read, as `statusOf` may confirm or cancel it on the way.
 */
import { dayAfter, dayAt, momentAt } from '../geography/clocks.ts';
import type { Language } from '../language/Words.ts';
import type { World } from '../world.ts';
import { type Instalment, paidStatus, statusOf, type TourBooking } from './bookings.ts';
import { coverImage } from './tourRecords.ts';

export const bookingLink = ({ code, body }: TourBooking): string =>
  `vovazuzodizov:///tour/retrieve?bookingId=${code}&lastName=${encodeURIComponent(body.booking_data?.contact_lName ?? '')}`;

/** The answer to a reservation. */
export function reservationRecord(world: World, booking: TourBooking) {
  const { pax_data, booking_data, programtour_data, marking_prices, taxInvoice } = booking.body;
  return {
    pax_data,
    booking_data,
    marking_prices,
    taxInvoice,
    programtour_data: { ...programtour_data, coverImage: coverImage(world, booking.tour) },
    booking_code: booking.code,
    prices_total: booking.listTotal,
    final_price_total: booking.total,
    deeplinkUrl: bookingLink(booking),
  };
}

/** What is due at the end of a day names that day alone. */
function dueText({ due }: Instalment): string {
  // One millisecond back, midnight belongs to the day that ends: due on 11 May at 00:00 in Bangkok
  // gives 10 May. Any other time of day goes out as a full timestamp.
  const day = dayAt('BKK', due.getTime() - 1);
  return momentAt('BKK', dayAfter(day), 0) === due.getTime() ? day : due.toISOString();
}

/** A booking that is looked up. Its tour is named in the reader's language. */
export function bookingRecord(world: World, booking: TourBooking, language: Language) {
  const record = reservationRecord(world, booking);
  // Has to come before the instalments are read, because `statusOf` may be what fills them.
  const booking_status = statusOf(world, booking);
  const period_info = booking.instalments.map((instalment, place) => ({
    period: place + 1,
    period_name: instalment.name,
    duedate: dueText(instalment),
    amount_total: instalment.amount,
    ref_no: `${booking.code}-${place + 1}`,
    paid_status: paidStatus(instalment),
  }));
  // The field `tour_name_th` carries the reader's language, whatever its name says.
  return {
    ...record,
    programtour_data: { ...record.programtour_data, tour_name_th: booking.tour.title[language] },
    booking_status,
    payment: { payment_amount: booking.total, period_info },
  };
}
