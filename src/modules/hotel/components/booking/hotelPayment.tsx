/*
 * Gathers what the payment screens need for a hotel stay into one object. Two of its entries are
 * components that already hold their booking and details in a closure, so the screens can draw
 * them without knowing about hotels. The caller adds what differs between the places a stay is
 * paid from.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import type { PaymentHandOver, PaymentViews } from '@/modules/payment/routes';
import { startOver } from '../../managers/bookingRoutes';
import type { DetailsTotalAmount } from '../../models/booking/detailsTotalAmount';
import type { ModelBooking } from '../../models/booking/ModelBooking';
import { HeaderInfomation } from './HeaderInfomation';
import { TotalAmountDetails } from './TotalAmountDetails';

export const BOOKING_STEPS = ['hotel.state.booking1', 'hotel.state.booking2', 'hotel.state.booking3'];

// Made once for each payment.
const stayCard =
  (booking: ModelBooking): PaymentViews['BookingInformation'] =>
  ({ isExpiration }) => <HeaderInfomation hotelinfo={booking} isExpiration={isExpiration} isPayment />;
/**
 * Each call returns a new component type. Calling it during a render would make React unmount and
 * rebuild the breakdown every time.
 */
const breakdown =
  (details: DetailsTotalAmount): PaymentViews['BookingDetail'] =>
  () => <TotalAmountDetails data={details} />;

/** What the payment screens are told of a stay, wherever it is paid from: plain values, which outlive the stores'. */
export function hotelPayment(
  booking: ModelBooking,
  details: DetailsTotalAmount,
  own: Pick<PaymentHandOver, 'payment_ref' | 'agreedAmount' | 'mail' | 'delPrice' | 'onMyBooking'>,
): PaymentHandOver & PaymentViews {
  const { Product_Hotel_Payment_Success, Product_Hotel_Payment_Unsuccess } = ImageManager.v2.commons;
  // `own` is spread last, so its values win. A strikethrough price of 1200 gives `delPrice`
  // '1200', unless the caller brings a `delPrice` of its own.
  return {
    BookingInformation: stayCard(booking),
    BookingDetail: breakdown(details),
    steps: { currentStep: 2, steps: BOOKING_STEPS },
    point: '0',
    totalAmount: details.price.totalPrice,
    delPrice: String(details.price.strikethroughPrice),
    successScreen: { icon: Product_Hotel_Payment_Success },
    failScreen: { icon: Product_Hotel_Payment_Unsuccess },
    productsContactMail: ConfigurationManager.get('mail.hotel'),
    onBookingAgain: startOver,
    ...own,
  };
}
