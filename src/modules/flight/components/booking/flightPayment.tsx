/*
 * Turns a flight booking into the object that the payment screens work with: two components to
 * show, the amounts, the steps, and what to do afterwards. Prices are derived once from the
 * reservation and shared by the price details and the total, so the two agree.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { showMyBookings } from '@/modules/checkout/managers/showMyBookings';
import type { PaymentHandOver, PaymentViews } from '@/modules/payment/routes';
import { ReservationManager } from '../../managers/ReservationManager';
import { FlightStepsEnum } from '../../models/booking/FlightStepsEnum';
import type { Reservation } from '../../models/booking/Reservation';
import type { FlightBooking } from '../../models/retrieve/FlightBooking';
import { bookedPrices, type Prices } from '../../stores/booking/bookedPrices';
import { FlightDetailList } from '../FlightDetailList';
import { onPressDetail } from '../onPressDetail';
import { FlightPriceDetails } from './FlightPriceDetails';

// Made once for each payment.
const flightCards =
  (reservation: Reservation): PaymentViews['BookingInformation'] =>
  ({ isExpiration }) => (
    <FlightDetailList reservation={reservation} onPress={onPressDetail(reservation)} isExpiration={isExpiration} />
  );
/**
 * Returns a component that has its prices built in. Calling this during a render would give React
 * a new component type each time, and it would mount the details afresh.
 */
const priceDetails =
  (prices: Prices): PaymentViews['BookingDetail'] =>
  () => <FlightPriceDetails cartStore={prices} />;

/**
 * What the payment screens are told of a flight booking, wherever it is paid from. All of it comes from the booking, so
 * that nothing that happens to the cart meanwhile changes what is shown.
 */
export function flightPayment(
  booking: FlightBooking,
  progress = ReservationManager.getProgressSteps(booking.reservation),
): PaymentHandOver & PaymentViews {
  const { reservation, payment } = booking;
  const { Product_Flight_Payment_Success, Product_Flight_Payment_Unsuccess } = ImageManager.v2.commons;
  const prices = bookedPrices(reservation);
  const fullPrice = reservation.totalFullPriceWithSSR;
  // currentStep is -1 if progress has no payment step. delPrice is the full price when that is
  // above the total, else "0": 3,000 against 2,500 gives "3000", and equal prices give "0".
  return {
    BookingDetail: priceDetails(prices),
    BookingInformation: flightCards(reservation),
    payment_ref: payment.SBPPaymentRef ?? '',
    steps: {
      currentStep: progress.findIndex(({ type }) => type === FlightStepsEnum.PAYMENT),
      steps: progress.map(({ label }) => label),
    },
    mail: reservation.contactInfo?.email ?? '',
    point: '0',
    delPrice: String(fullPrice > prices.totalPrice ? fullPrice : 0),
    totalAmount: prices.totalPrice,
    successScreen: { icon: Product_Flight_Payment_Success, remark: { title: '', body: '' } },
    failScreen: { icon: Product_Flight_Payment_Unsuccess },
    productsContactMail: ConfigurationManager.get('mail.flight'),
    onMyBooking: showMyBookings,
    // Leaves the current screen first and then opens the reservation's fallback link, without
    // waiting for it to finish.
    onBookingAgain() {
      DeeplinkManager.goBack();
      void DeeplinkManager.parse(reservation.fallbackUrl);
    },
  };
}
