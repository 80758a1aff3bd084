/*
 * Shows the order for a last look, takes a discount and leads on to the payment. The order
 * reference and the rate keys come from the step before through the route, while the people and
 * items are read from the party that both steps share. The price computed here opens the
 * discounts, and confirming submits the order and passes what is to be paid to the payment.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { Loading } from '@/common/components/Base/loading/Loading';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { ActivitiesOption } from '@/modules/activities/components/booking/confirmation/ActivitiesOption';
import { ConfirmationView } from '@/modules/activities/components/booking/confirmation/ConfirmationView';
import { sellingTotal } from '@/modules/activities/models/booking/PriceBreakdown';
import { shownQuestions } from '@/modules/activities/models/booking/questions';
import { IconRow } from '@/modules/checkout/components/IconRow';
import { toPayment } from '@/modules/payment/hooks/useNavigateToPayment';
import { CartTerms } from '../../components/booking/CartTerms';
import { cartPayment } from '../../components/booking/cartPayment';
import { cartLocalForm } from '../../locale/cartLocalForm';
import { cartLabels } from '../../models/cartLabels';
import { cartNames } from '../../models/cartNames';
import type { CartScreenProps } from '../../routes';

/** The last step of the cart's checkout. It takes one discount: a coupon, or points. */
export const CartConfirmation = observer(function CartConfirmation({
  navigation,
  route,
}: CartScreenProps<'CartConfirmation'>) {
  const { CartGlobalStore, AuthStore } = useStores();
  const { bookingRoot } = CartGlobalStore;
  const { party, discounts } = bookingRoot;
  const { t } = useTranslation();
  const { order_ref: orderRef, rateKeys } = route.params;
  // Depends on whether the user is signed in, so a change of that while the screen is open gives a
  // new price.
  const price = sellingTotal(party.items, AuthStore.isAuthenticated);
  // Runs again when the order or the price changes, so the discounts are opened for the amount
  // that is shown. `void` drops the result, which React would otherwise take for a cleanup.
  useLayoutEffect(() => void discounts.open({ orderRef, totalAmount: price }), [discounts, orderRef, price]);
  // Has an effect of its own so that the cleanup runs when the screen goes, and not at each change
  // of the price.
  useLayoutEffect(() => () => bookingRoot.clearConfirmation(), [bookingRoot]);
  // Stands below the hooks, because React needs the same hooks to run in every render.
  if (discounts.loading) return <Loading />;

  const submit = () =>
    bookingRoot.submit({ orderRef, rateKeys }, async (payable) => {
      // The way back from the payment must not lead to a step that would book again.
      if (navigation.getState().routes.length > 1) navigation.popToTop();
      // Comes after the pop, so that the payment is opened from the shortened stack.
      await toPayment(cartPayment(payable));
    });
  const { coupon } = discounts;
  const { icon16 } = ImageManager.v2;
  return (
    <ConfirmationView
      party={party}
      labels={cartLabels}
      names={cartNames}
      byPackage
      basePrice={price}
      canBeFree
      rowIcon={ImageManager.v2.icon32.Balloon_S_32px}
      discounts={discounts}
      couponRow={
        <ActivitiesOption
          leftIcon={icon16.coupon_16px}
          title={
            coupon.using ? `${t(cartLabels.price.coupon)} ${coupon.codes[0]}` : t(cartLocalForm.placeholder.coupon)
          }
          isChosen={coupon.using}
          onPress={discounts.pickCoupon}
        />
      }
      renderExtras={({ questions }) =>
        shownQuestions(questions).length > 0 && (
          <IconRow
            icon={icon16.Check_Fill_16px}
            text={t(cartLocalForm.title.extrasFilled)}
            endIcon={icon16.more_16px}
          />
        )
      }
      renderTerms={(terms) => <CartTerms {...terms} />}
      isBooking={bookingRoot.booking.isRunning}
      onConfirm={submit}
    />
  );
});
