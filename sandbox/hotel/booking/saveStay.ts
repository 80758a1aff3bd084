/*
 * Turns the app's save request into a booking with a payment. It checks the reservation, the
 * price's conditions and the people first, then compares the chosen discounts with those already
 * saved. The same choice keeps the payment; another one expires it and books again. The discounts
 * are quoted here anew, and the amounts in the request serve only as a check.
 */
import type { Member } from '../../member/members.ts';
import type { Payment } from '../../payment/paymentOrders.ts';
import { Refusal } from '../../reply.ts';
import type { World } from '../../world.ts';
import { book, type Guest, type People, type Person, purchaseOf, type Reservation, secondsLeft } from './stays.ts';

export interface Save {
  readonly contactInfo?: Person & {
    readonly bookingMasterId?: string;
    readonly orderIdRef?: string;
    readonly guestInfo?: readonly Guest[];
    readonly myBooking?: { readonly data?: { readonly token?: string; readonly deviceRef?: string } };
  };
  readonly discount?: readonly {
    readonly DiscountTypeCode?: string;
    readonly Amount?: number;
    readonly DiscountDetail?: { readonly code?: string | readonly string[]; readonly id?: number | string };
  }[];
}

/** What the app is told for the refusals of the discount ledger. */
export const SAVE_ERRORS: Readonly<Record<string, string>> = {
  COUPON: 'CHECK_COUPON_ERROR',
  COUPON_GONE: 'USE_COUPON_ERROR',
  POINTS: 'CHECK_KUDORA_ERROR',
};

/**
 * Blank text counts as missing, as does anything that is not a string.
 */
const canBeReached = ({ firstName, lastName, email, phoneNumber }: Person) =>
  [firstName, lastName, email, phoneNumber].every((text) => typeof text === 'string' && text.trim());

function readPeople({ contactInfo = {} }: Save, { lines }: Reservation, member?: Member): People {
  // The booking's own ids and the token are taken out, so that they are not stored with the
  // contact.
  const { guestInfo: guests = [], myBooking, bookingMasterId: _master, orderIdRef: _order, ...contact } = contactInfo;
  const { token: _token, ...listed } = myBooking?.data ?? {};
  // There must be exactly one guest for each line, and the guests need the same four details as
  // the contact.
  if (guests.length !== lines.length || ![contact, ...guests].every(canBeReached))
    throw new Refusal('CONTACT', 'The contact or a guest is missing');
  return { contact, guests, member: member?.id, myBooking: listed };
}

/** Books a prebooking. Asked again with the same discounts, it gives the same payment and spends nothing more. */
export function saveStay(world: World, save: Save, member?: Member): Payment {
  const { bookingMasterId, orderIdRef } = save.contactInfo ?? {};
  const reservation = world.hotelStays.reservations.find((each) => each.bookingMasterId === bookingMasterId);
  if (!reservation || reservation.number !== orderIdRef)
    throw new Refusal('NOT_FOUND', 'There is no such booking', 404);
  if (secondsLeft(reservation) === 0) throw new Refusal('BOOKING_EXPIRED', 'This booking is paid, or its time is over');
  if (!member && reservation.lines.some(({ kind }) => kind === 'member'))
    throw new Refusal('NOTLOGIN', 'This price is for members', 401);
  // Read before anything is changed, so an incomplete form leaves an earlier save and its payment
  // as they were.
  const people = readPeople(save, reservation, member);

  const [coupon, points] = ['COUPON', 'KUDORA'].map((kind) =>
    save.discount?.find((each) => each.DiscountTypeCode === kind),
  );
  // A code may come as one text or a list, and flat() makes a list of either: "STAY400" becomes
  // ["STAY400"], and no coupon an empty list. A pointsId of -1 means that no points are used.
  const choice = { codes: [coupon?.DiscountDetail?.code || []].flat(), pointsId: points?.DiscountDetail?.id ?? -1 };
  const { saved } = reservation;
  if (saved) {
    const { coupons, points: spent } = saved.discounts;
    const isSame =
      coupons.map(({ code }) => code).join() === choice.codes.join() && (spent?.id ?? -1) === choice.pointsId;
    // The people may still be corrected without a new payment, but only for the same member, since
    // the discounts were quoted for that one.
    if (isSame && saved.member === member?.id) {
      reservation.saved = { ...saved, ...people };
      return saved.payment;
    }
    reservation.saved = undefined;
    world.paymentOrders.expire(saved.payment); // which gives back what it spent
  }

  // Must follow the expiry above, so that points and coupons given back can be used again in the
  // new quote.
  const quote = world.discounts.quote(member, choice, purchaseOf(reservation));
  // No coupon counts as 0 on both sides. A difference is refused, so the guest does not pay
  // another total than the app showed.
  if (quote.couponAmount !== (coupon?.Amount ?? 0)) throw new Refusal('COUPON', 'The coupons come to another amount');
  if ((quote.points?.discount ?? 0) !== (points?.Amount ?? 0))
    throw new Refusal('POINTS', 'The points come to another amount');
  return book(world, reservation, people, choice, member);
}
