/*
 * Turns an order and its booking into the record that the reservation, the retrieval and the
 * voucher page share. The order gives the car, the places and the return counter; the booking
 * gives the people, the money and the payment. Nothing is stored: state, prices and days are
 * worked out anew on each call, so a payment or a cancellation shows in the next record.
 */
import { say } from '../language/say.ts';
import type { World } from '../world.ts';
import { bookingState, type CarBooking, type CarOrder, canBeCanceled, type Person } from './carOrders.ts';
import { carPicture, facilitiesOf, logoOf, shortTerms, termsAddress } from './fleet.ts';
import { daysOf, pricesOf } from './offers.ts';
import { counterAt, placeTime } from './places.ts';

/**
 * Phone codes are kept without a "+", which is put on here: "66" becomes "+66".
 */
const personRecord = ({ title, firstName, familyName, email, phone }: Person) => ({
  title,
  firstName,
  lastName: familyName,
  email,
  phone: { value: phone.value, phoneCode: `+${phone.phoneCode}` },
});

/**
 * The meaning of `amount` differs by line: the car's is the price of the whole rental, with its
 * days as the quantity, while an add-on's is the price of one piece.
 */
const line = (key: string, title: string, amount: number, quantity = 1) => ({
  key,
  title,
  quantity,
  amount,
  currencyCode: 'THB',
});

/** A booking as the service tells of it. */
export function carBookingRecord(world: World, order: CarOrder, booking: CarBooking, lang: unknown) {
  const { model, company, from, to, start, end, counter } = order.offer;
  // `requestKey` in the record is the booking's secret, which the cancel call compares. The
  // order's own key goes into the voucher's address instead, so the two must not be swapped.
  const { spent, payment, price, addOnAmount } = booking;
  const state = bookingState(booking);
  // The fee is known once the payment is made. Until then, and for a booking paid at the counter,
  // it counts as 0 and `amount` equals `amountWithoutFee`.
  const fee = payment?.paid?.fee ?? 0;
  const days = daysOf(order.offer);
  return {
    bookingId: order.number,
    pnrId: `${company.code}-${order.requestKey.slice(0, 6).toUpperCase()}`,
    requestKey: booking.secret,
    bookingStatus: state === 'canceled' ? 'PNR_Cancel' : 'PNR_Confirm',
    bookingExpiredDate: payment?.expires.toISOString(),
    isCancelEnabled: canBeCanceled(order, booking),
    eVoucherUrl: state === 'confirmed' ? `${world.origin}/carrentals/vouchers/${order.requestKey}` : undefined,
    pickupDateIso: placeTime(start),
    dropoffDateIso: placeTime(end),
    pickupLocationTitle: say(from.title, lang),
    dropoffLocationTitle: say(to.title, lang),
    rentalAmountDay: days,
    amount: spent.total + fee,
    amountFee: fee,
    amountWithoutFee: spent.total,
    sellingPriceSaved: pricesOf(order.offer).normal + addOnAmount - spent.total,
    currency: 'THB',
    car: {
      model: model.name,
      cateogry: say(model.type.title, lang),
      modelPictureUrl: carPicture(world, model.type.key, model.color),
      facilities: facilitiesOf(model),
    },
    company: {
      companyName: company.name,
      companyLogoUrl: logoOf(world, company),
      termsAndConditionList: shortTerms.map((words) => say(words, lang)),
      termsAndConditionsUrl: termsAddress(world, company, lang),
      counterPickup: counterAt(from, counter, lang),
      counterDropoff: counterAt(to, order.returnCounter, lang),
    },
    contactDetail: personRecord(booking.contact),
    driverDetail: personRecord(booking.driver),
    paymentInfo: {
      products: [line('CAR', model.name, price, days)],
      addOns: booking.addOns.map(({ addOn, quantity }) =>
        line(addOn.key, say(addOn.title, lang), addOn.amount, quantity),
      ),
      discount: [
        ...spent.coupons.map(({ code, discount }) => line('COUPON', code, discount)),
        ...(spent.points ? [line('KUDORA', 'Kudora', spent.points.discount)] : []),
      ],
    },
    payment: {
      type: booking.paysNow ? 'PAY_NOW' : 'PAY_LATER',
      status: payment?.paid ? 'COMPLETED' : 'PENDING',
      paymentRef: payment?.reference,
    },
  };
}
