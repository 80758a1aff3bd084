/*
 * Turns a payable from the cart into what the payment screens need: the general activities
 * hand-over with cart labels, two views and the pictures for success and failure. The views close
 * over the payable they were made from, so they go on showing its items and prices without reading
 * the cart.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { Title } from '@/common/components/Base/Title';
import { useTranslation } from '@/core/locale/useTranslation';
import { ActivitiesShowCaseCard } from '@/modules/activities/components/booking/ActivitiesShowCaseCard';
import { activitiesPayment } from '@/modules/activities/components/booking/activitiesPayment';
import { ProductHeading } from '@/modules/activities/components/booking/ProductHeading';
import { PriceBreakdownView } from '@/modules/activities/components/booking/price/PriceBreakdownView';
import type { Payable } from '@/modules/activities/stores/booking/ActivitiesConfirmationStore';
import { Section } from '@/modules/checkout/components/Section';
import type { PaymentHandOver, PaymentViews } from '@/modules/payment/routes';
import { cartLabels } from '../../models/cartLabels';

/**
 * isGrey comes from the payment's isExpiration, and disables all the cards together.
 */
function PaidItems({ items, isGrey }: Pick<Payable, 'items'> & { isGrey: boolean }) {
  const { t } = useTranslation();
  return (
    <Section>
      <ProductHeading picture={ImageManager.v2.icon64.Cart_illus_64px}>
        <Title type="normal" text={t(cartLabels.payment.heading)} />
      </ProductHeading>
      {items.map((item, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the items of a payment never change
        <ActivitiesShowCaseCard key={place} item={item} footerText={t(cartLabels.cardFooter)} disableAll={isGrey} />
      ))}
    </Section>
  );
}

// Made once for each payment.
const cards =
  ({ items }: Payable): PaymentViews['BookingInformation'] =>
  ({ isExpiration }) => <PaidItems items={items} isGrey={isExpiration} />;
/**
 * Returns a component, not an element. It should be called once for each payment, as cartPayment
 * does: a call during a render would give React a new component type and mount the breakdown
 * again.
 */
const priceDetails =
  ({ prices }: Payable): PaymentViews['BookingDetail'] =>
  () => (
    <PriceBreakdownView prices={prices} labels={cartLabels.price} rowIcon={ImageManager.v2.icon32.Balloon_S_32px} />
  );

/** What the payment screens are told of a booking from the cart, which by then no longer holds its items. */
export const cartPayment = (payable: Payable): PaymentHandOver & PaymentViews => ({
  ...activitiesPayment(payable, cartLabels),
  BookingInformation: cards(payable),
  BookingDetail: priceDetails(payable),
  successScreen: { icon: ImageManager.v2.commons.car_payment_success_booking, remark: { title: '', body: '' } },
  failScreen: { icon: ImageManager.v2.icon64.Cart_illus_64px },
});
