/*
 * Builds the bundle that the payment screens work with when one instalment of a tour is paid: two
 * views to draw, the amount, contact addresses, result icons and the way back to the booking. The
 * amounts are those of the instalment, not of the whole booking. The views are closures over the
 * order, so the payment screens need to know nothing about tours.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { t } from '@/core/locale/Translations';
import { MainStack } from '@/core/navigation/MainStack';
import { Section } from '@/modules/checkout/components/Section';
import { showBooking } from '@/modules/checkout/managers/showMyBookings';
import type { PaymentHandOver, PaymentViews } from '@/modules/payment/routes';
import type { RetrieveData } from '../../api/bookingRequests';
import type { TourBookingRecord } from '../../models/booking/TourBookingRecord';
import { TourStep } from '../../models/booking/TourStep';
import type { Installment } from '../../models/retrieve/InstallmentPlan';
import { TourHeading } from '../booking/TourHeading';
import { TourShowcaseCard } from '../booking/TourShowcaseCard';
import { BookingDetail } from './BookingDetail';

/**
 * `booking` supplies the card, the mail and the plan; `retrieveData` is needed only to find the
 * booking again afterwards.
 */
type Order = {
  booking: TourBookingRecord;
  retrieveData: RetrieveData;
  installment: Installment;
  payment_ref: string;
  toDetailReadonly: () => void;
};

// Made once for each payment.
const tourCard =
  ({ booking, toDetailReadonly }: Order): PaymentViews['BookingInformation'] =>
  ({ isExpiration }) => (
    <Section>
      <TourHeading title={t('tour.payment.detail.title')} />
      <TourShowcaseCard {...booking.showcase} disableAll={isExpiration} onPress={toDetailReadonly} />
    </Section>
  );
/**
 * The outer call fixes the instalment and returns a component. Its name is translated when the
 * view is drawn, not when the bundle is built.
 */
const priceDetails =
  ({ name, price }: Installment): PaymentViews['BookingDetail'] =>
  () => <BookingDetail title={t(name)} total={price} />;

/** What the payment screens are told of one instalment. */
export function tourPayment(order: Order): PaymentHandOver & PaymentViews {
  // Each call makes new component types, and React mounts a new type from scratch. Keep the result
  // for the length of a payment rather than calling this at every render.
  const { booking, retrieveData, installment, payment_ref } = order;
  const { Tour_Payment_successful, Tour_Payment_completed, Tour_Paymemt_Credit_Fail } = ImageManager.v2.commons;
  // Asked when the bundle is built, thus before this payment has changed anything in the plan. The
  // last open instalment gets a different icon from the earlier ones.
  const icon = booking.installment.isLastOpen(installment) ? Tour_Payment_successful : Tour_Payment_completed;
  return {
    BookingDetail: priceDetails(installment),
    BookingInformation: tourCard(order),
    payment_ref,
    steps: { currentStep: 3, steps: TourStep },
    mail: booking.party.contractEmail,
    totalAmount: installment.price,
    isInstalment: true,
    successScreen: { icon, remark: { title: '', body: '' } },
    failScreen: { icon: Tour_Paymemt_Credit_Fail },
    productsContactMail: ConfigurationManager.get('mail.tour'),
    // `needFetch` is passed along with the data that identifies the booking. The spread comes
    // last, so a field of the same name in `retrieveData` would win.
    onMyBooking: () => showBooking({ name: MainStack.TourRetrieve, params: { needFetch: true, ...retrieveData } }),
  };
}
