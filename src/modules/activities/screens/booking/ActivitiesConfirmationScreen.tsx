/*
 * Shows an order with its discounts and terms, and sends it on to payment. The discounts live in
 * one store that the confirmations share, so each focus compares the order held there with the
 * route's `order_ref` and the current price. Confirming goes through the store's `submit`, whose
 * callback clears the way back before it opens the payment.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { TermConditionPolicy } from '@/modules/checkout/components/TermConditionPolicy';
import { toPayment } from '@/modules/payment/hooks/useNavigateToPayment';
import { CouponContainer } from '@/modules/promotion/coupon/components/CouponContainer';
import { activitiesPayment } from '../../components/booking/activitiesPayment';
import { ConfirmationView } from '../../components/booking/confirmation/ConfirmationView';
import { useOwnBooking } from '../../components/booking/useOwnBooking';
import { activitiesLabels } from '../../models/booking/BookingLabels';
import { sellingTotal } from '../../models/booking/PriceBreakdown';
import type { ActivitiesScreenProps } from '../../routes';

/** The last step of booking one package. */
export const ActivitiesConfirmationScreen = observer(function ActivitiesConfirmationScreen({
  navigation,
  route,
}: ActivitiesScreenProps<'ActivitiesConfirmation'>) {
  const { ActivitiesRootStore, AuthStore } = useStores();
  const { confirmationStore: store } = ActivitiesRootStore;
  const party = useOwnBooking();
  const { order_ref } = route.params;
  // The price depends on being signed in. A change of it renews the callback below, which then
  // runs again while the screen has focus.
  const price = sellingTotal(party.items, AuthStore.isAuthenticated);
  // Tied to focus and not to mounting, because a confirmation that another one covered stays
  // mounted and must take the discounts back on return. `useCallback` keeps the effect from
  // running after each render.
  useFocusEffect(
    useCallback(() => {
      // With no order yet, `orderRef` is undefined and differs from the route's, so the first
      // visit clears and begins anew. The same order with a new total is begun again without the
      // clearing here.
      const { orderRef, totalAmount } = store.discounts.order ?? {};
      // Another confirmation lies below, with coupons and points of its own.
      if (orderRef !== order_ref) store.discounts.clear();
      if (orderRef !== order_ref || totalAmount !== price) store.init(order_ref, price);
    }, [store, order_ref, price]),
  );
  useEffect(() => () => store.discounts.clear(), [store]);

  const submit = () =>
    store.submit(order_ref, async (payable) => {
      // The way back from the payment must not lead to a step that would book again.
      if (navigation.getState().routes.length > 1) navigation.popToTop();
      await toPayment(activitiesPayment(payable));
    });
  return (
    <ConfirmationView
      party={party}
      labels={activitiesLabels}
      discounts={store.discounts}
      couponRow={<CouponContainer {...store.discounts.couponBox} />}
      fee={0}
      renderTerms={(terms) => <TermConditionPolicy {...terms} context="hotel" />}
      isBooking={store.booking.isRunning}
      onConfirm={submit}
    />
  );
});
