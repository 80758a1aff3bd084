/*
 * Builds plain records from a loaded booking and from what the user entered: the people, the entry
 * for the list of bookings, and the discounts. Each builder only reads its arguments, apart from
 * one configured address, and sends nothing itself. The booking has to be loaded first, because
 * its identifiers, expiry, currency and net price are copied from the header.
 */
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { plainDay } from '@/core/locale/plainDay';
import { readValidDate } from '@/core/locale/readValidDate';
import type { SavedContact } from '@/modules/checkout/stores/ContactDraft';
import { codeOrCodes } from '@/modules/promotion/coupon/models/AppliedCoupon';
import type { DiscountValue } from '@/modules/promotion/discount/DiscountStrategy';
import { enumDiscount } from './bookingEnums';
import type { ModelBooking } from './ModelBooking';
import type { ModelRequestBooking } from './ModelContactInfo';

// The three parts of the call that turns a prebooking into a booking.

const personRecord = ({ title = '', firstName, familyName, email, mobileNumber }: SavedContact) => ({
  title: title.toUpperCase(),
  firstName,
  lastName: familyName,
  email,
  countryCode: mobileNumber.phoneCode.country.code,
  address: '',
  countryCalling: mobileNumber.phoneCode.code,
  phoneNumber: mobileNumber.value,
});

/** Every room gets the same guest, and its own requests. */
export const contactRecord = (
  { bookingHeader, rooms }: ModelBooking,
  contact: SavedContact,
  guest: SavedContact,
  requestsOf: (bookingId: string) => readonly ModelRequestBooking[],
) => ({
  bookingMasterId: bookingHeader.bookingMasterId,
  orderIdRef: bookingHeader.orderIdRef,
  ...personRecord(contact),
  traveller: 'leisure',
  stayer: true,
  guestInfo: rooms.map(({ bookingId }) => ({ bookingId, ...personRecord(guest), requestNote: requestsOf(bookingId) })),
});
/**
 * Derived from the builder, so a field changed there changes the type as well.
 */
export type ContactRecord = ReturnType<typeof contactRecord>;

/** The list of bookings keeps a day without a time as midnight UTC. */
function moment(text: string): string {
  // A colon is the sign of a time. A plain 2030-05-01 gets midnight UTC added and ends as
  // 2030-05-01T00:00:00.000Z; without the `Z` it would be read in the phone's time zone and could
  // land on the day before.
  const day = plainDay(text);
  // A text that gives no valid date ends as the empty text, not as an error.
  return readValidDate(day.includes(':') ? day : `${day}T00:00:00Z`)?.toISOString() ?? '';
}

/** What the list of bookings is told. */
export function myBookingRecord({ bookingHeader, hotelBookingDetail: stay }: ModelBooking, contact: SavedContact) {
  // `expired` was worked out when the header was read, so the time left is not counted anew here.
  const { orderIdRef, expired } = bookingHeader;
  const site = ConfigurationManager.get('wendora.universal.links') ?? '';
  // Both values are encoded, because a space or an `&` in a name would break the query: "Van Dyke"
  // becomes `Van%20Dyke`.
  const query = `orderIdRef=${encodeURIComponent(orderIdRef)}&contactLastName=${encodeURIComponent(contact.familyName)}`;
  return {
    bookingId: orderIdRef,
    bookingExpiration: expired,
    time: { start: moment(stay.checkIn), end: moment(stay.checkOut) },
    detail: { hotelName: stay.hotelName, location: stay.hotelAddress },
    deeplinkUrl: `${site}/hotel/retrieve?${query}`,
  };
}
export type MyBookingRecord = ReturnType<typeof myBookingRecord>;

/**
 * Gives no record, one or two, with the coupons before the points. Each carries the header's
 * currency and net price, whatever its own amount is.
 */
export function discountRecords({ bookingHeader }: ModelBooking, { coupon, kudora }: DiscountValue) {
  const record = (DiscountTypeCode: string, Amount: number, DiscountDetail: object) => ({
    DiscountTypeCode,
    Amount,
    Currency: bookingHeader.currency,
    DiscountDetail,
    NetPrice: bookingHeader.netPrice,
  });
  // `totalDiscount` is renamed because the record calls it `discount`.
  const { items: coupons, codes, totalDiscount: discount, using } = coupon;
  const detail = { coupons, code: codeOrCodes(codes), discount, using };
  // The two tests differ: coupons count once they take something off, points as soon as they are
  // in use, even with a discount of 0. All coupons share one record with their sum.
  return [
    ...(discount > 0 ? [record(enumDiscount.COUPON, discount, detail)] : []),
    ...(kudora.using ? [record(enumDiscount.KUDORA, kudora.discount, kudora)] : []),
  ];
}
export type DiscountRecords = ReturnType<typeof discountRecords>;
