/*
 * Turns a payable booking into the object that the payment screens work from: two components to
 * render, the amounts, the reference, the steps and the callbacks. The components come from small
 * factories that close over the booking and its labels, so the screens can render them without
 * being handed the booking. Calling activitiesPayment again makes new component types, which React
 * would mount afresh with their state lost, so the result has to be kept while a payment lasts.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { Title } from '@/common/components/Base/Title';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { Section } from '@/modules/checkout/components/Section';
import { showMyBookings } from '@/modules/checkout/managers/showMyBookings';
import type { PaymentHandOver, PaymentViews } from '@/modules/payment/routes';
import { activitiesLabels, type BookingLabels } from '../../models/booking/BookingLabels';
import type { Payable } from '../../stores/booking/ActivitiesConfirmationStore';
import { ActivitiesShowCaseCard } from './ActivitiesShowCaseCard';
import { PackageCarousel } from './PackageCarousel';
import { ProductHeading } from './ProductHeading';
import { PriceBreakdownView } from './price/PriceBreakdownView';

/**
 * Expiry arrives from the payment screen as a prop and greys the cards, while their links go on
 * working.
 */
function PaidItems({ items, labels, isGrey }: Pick<Payable, 'items'> & { labels: BookingLabels; isGrey: boolean }) {
  const { t } = useTranslation();
  return (
    <Section>
      <ProductHeading>
        <Title type="normal" text={t(labels.payment.heading)} />
      </ProductHeading>
      <PackageCarousel
        items={items}
        renderItem={(item) => (
          <ActivitiesShowCaseCard item={item} footerText={t(labels.cardFooter)} disableAll={isGrey} />
        )}
      />
    </Section>
  );
}

// Made once for each payment.
const cards =
  ({ items }: Payable, labels: BookingLabels): PaymentViews['BookingInformation'] =>
  ({ isExpiration }) => <PaidItems items={items} labels={labels} isGrey={isExpiration} />;
/**
 * The payment heading is spread over the price labels, so the breakdown is titled differently here
 * than in the confirmation step.
 */
const priceDetails =
  ({ prices }: Payable, { price, payment }: BookingLabels): PaymentViews['BookingDetail'] =>
  () => (
    <PriceBreakdownView prices={prices} labels={{ ...price, heading: payment.detail }} itemsLabel={payment.items} />
  );

/** What the payment screens are told of a booking, wherever it is paid from. */
export function activitiesPayment(
  payable: Payable,
  labels: BookingLabels = activitiesLabels,
): PaymentHandOver & PaymentViews {
  // Steps are counted from zero and the payment is the last of them, so three labels give a
  // currentStep of 2. The total and the agreed amount are handed over as two separate figures, and
  // neither is worked out from the other here.
  return {
    BookingInformation: cards(payable, labels),
    BookingDetail: priceDetails(payable, labels),
    payment_ref: payable.paymentReference,
    totalAmount: payable.prices.total,
    agreedAmount: payable.agreedTotal,
    mail: payable.mail,
    steps: { currentStep: labels.steps.length - 1, steps: labels.steps },
    successScreen: { icon: ImageManager.v2.commons.Activity_Payment_success, remark: { title: '', body: '' } },
    failScreen: { icon: ImageManager.v2.icon64.Activities_64px },
    productsContactMail: ConfigurationManager.get('mail.activities'),
    onMyBooking: showMyBookings,
    onBookingAgain: () => DeeplinkManager.goBack(),
  };
}
