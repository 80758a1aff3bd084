import type { Reservation } from '../../models/booking/Reservation';
import { ticketsByJourney } from '../../models/retrieve/ticketsByJourney';
import type { CartStore } from './CartStore';
import { recordedCoupon, recordedPoints } from './checkoutChoices';

/** What the price lists read of a cart. */
export type Prices = Pick<
  CartStore,
  'reservation' | 'currency' | 'totalPrice' | 'coupon' | 'kudoraPoint' | 'getTicketByJourney'
>;

/** The same of a booking, whatever is in the cart by now. Its discounts are off its total already. */
export const bookedPrices = (reservation: Reservation): Prices => ({
  reservation,
  currency: reservation.currency.code,
  totalPrice: reservation.totalAmount + reservation.processingFee,
  coupon: recordedCoupon(reservation),
  kudoraPoint: recordedPoints(reservation),
  get getTicketByJourney() {
    return ticketsByJourney(reservation, reservation.currency.code);
  },
});
