import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { TermConditionPolicy } from '@/modules/checkout/components/TermConditionPolicy';
import { toPayment } from '@/modules/payment/hooks/useNavigateToPayment';
import { CouponContainer } from '@/modules/promotion/coupon/components/CouponContainer';
import { activitiesPayment } from '../../components/booking/activitiesPayment';
import { ConfirmationView } from '../../components/booking/confirmation/ConfirmationView';
import { activitiesLabels } from '../../models/booking/BookingLabels';
import { sellingTotal } from '../../models/booking/PriceBreakdown';
import type { ActivitiesScreenProps } from '../../routes';

/** The last step of booking one package. */
export const ActivitiesConfirmationScreen = observer(function ActivitiesConfirmationScreen({
  navigation,
  route,
}: ActivitiesScreenProps<'ActivitiesConfirmation'>) {
  const { ActivitiesRootStore, AuthStore } = useStores();
  const { bookingStore, confirmationStore: store } = ActivitiesRootStore;
  const { order_ref } = route.params;
  const price = sellingTotal(bookingStore.party.items, AuthStore.isAuthenticated);
  useEffect(() => store.init(order_ref, price), [store, order_ref, price]);
  useEffect(() => () => store.discounts.clear(), [store]);

  const submit = () =>
    store.submit(order_ref, async (payable) => {
      // The way back from the payment must not lead to a step that would book again.
      if (navigation.getState().routes.length > 1) navigation.popToTop();
      await toPayment(activitiesPayment(payable));
    });
  return (
    <ConfirmationView
      party={bookingStore.party}
      labels={activitiesLabels}
      discounts={store.discounts}
      couponRow={<CouponContainer {...store.discounts.couponBox} />}
      fee={0}
      taxAddress={bookingStore.taxAddress}
      renderTerms={(terms) => <TermConditionPolicy {...terms} context="hotel" />}
      isBooking={store.booking.isRunning}
      onConfirm={submit}
    />
  );
});
