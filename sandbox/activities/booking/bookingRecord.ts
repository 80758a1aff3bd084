/*
 * Shapes a stored booking into the record that the app retrieves. The status is worked out once,
 * from the payment and the clock, and then decides the payment status, the voucher numbers and the
 * voucher's link together, so these agree within one record. The booking itself is left unchanged.
 */
import { say } from '../../language/say.ts';
import type { World } from '../../world.ts';
import { imageRecords } from '../activityRecords.ts';
import { sellingPrice } from '../prices.ts';
import { cancellationPolicy } from '../showTimes.ts';
import { type Booking, bookingStatus } from './bookings.ts';
import { personOf } from './lines.ts';

/**
 * Has an entry for each status that bookingStatus can return; a new one there needs one here. Two
 * of them count as paid, since the money is in before the voucher is.
 */
const paymentStatuses = {
  PRECONFIRMED: 'WAITING_FOR_PAYMENT',
  WAITING_FOR_VOUCHER: 'PAID',
  CONFIRMED: 'PAID',
  EXPIRED: 'EXPIRED',
  CANCELLED: 'CANCELLED',
};

/** The organiser's number for one package of a booking. */
export const voucherNumber = ({ uuid }: Booking, line: number): string =>
  `V-${uuid.slice(0, 6).toUpperCase()}${line + 1}`;

export function bookingRecord(world: World, booking: Booking, lang: unknown) {
  const { number, uuid, lines, discounts, payment } = booking;
  const status = bookingStatus(booking);
  const hasVoucher = status === 'CONFIRMED';
  // Sorted as text, so the first and last are the start and end only while days are written year
  // first.
  const days = lines.map(({ show }) => show.day).sort();
  const packages = lines.map(({ show, visitors }, place) => ({
    activityId: show.pack.activity.id,
    packageId: show.pack.id,
    activityName: say(show.pack.activity.name, lang),
    packageName: say(show.pack.name, lang),
    serviceDate: show.day,
    showTime: show.time || undefined,
    bookingSourceReference: hasVoucher ? voucherNumber(booking, place) : '',
    cancellationPolicies: cancellationPolicy(show),
    images: imageRecords(world, show.pack.activity),
    paxes: visitors.map(({ person, row }) => {
      const { paxType, sellingDashPrice } = row;
      const price = sellingPrice(row, booking.atMemberPrices);
      // With a dash price of 1000 and a selling price of 900, discounted is 100. Coupons and
      // points are not in it; they stand once for the whole booking below.
      const paxAmount = { paxType, sellingPrice: price, sellingDashPrice, discounted: sellingDashPrice - price };
      return { ...personOf(person), paxAmount };
    }),
  }));
  return {
    bookingId: number,
    bookingStatus: status,
    paymentStatus: paymentStatuses[status],
    paymentExpired: payment.expires.toISOString(),
    paymentReference: payment.reference,
    finalPrice: payment.amount,
    startDate: days[0],
    endDate: days.at(-1),
    pdfFileUrl: hasVoucher ? `${world.origin}/activity/vouchers/${uuid}` : '',
    bookingHolder: personOf(booking.holder),
    coupons: discounts.coupons.map(({ code, discount }) => ({ couponCode: code, discounted: discount })),
    couponDiscounted: discounts.couponAmount,
    kudoraDiscounted: discounts.points?.discount ?? 0,
    kudoraPointUsed: discounts.points?.point_to_use ?? 0,
    reservationBookingSources: packages.map((each) => ({ reservationBookingSourceActivityPackages: [each] })),
  };
}
