/*
 * Lets the traveller choose a package's day, time and visitors, then puts the result in the cart
 * or carries it on to the booking form, as the route's `fromAddtoCart` decides. The selection
 * lives in a store that outlasts the screen, so it is set up for this package on mount and checked
 * again on each focus. The store's `choice` feeds the price bar and both submit handlers, which do
 * nothing useful until it is there.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useLayoutEffect, useState } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { OneAtATime } from '@/core/state/OneAtATime';
import { PRODUCTS } from '@/modules/cart/models/PRODUCTS';
import { BookingPriceBar } from '../../components/booking/price/BookingPriceBar';
import { SelectBookingView } from '../../components/booking/select/SelectBookingView';
import { localeSelectPackage } from '../../locale/booking';
import { showOutcome } from '../../managers/bookingCalls';
import { activitiesLabels } from '../../models/booking/BookingLabels';
import { createActivityForAddToCart } from '../../models/booking/bodies';
import { Activities, type ActivitiesScreenProps } from '../../routes';

/** Where a package gets its day, time and visitors, and goes into the cart or on to its booking. */
export const SelectBookingScreen = observer(function SelectBookingScreen({
  navigation,
  route,
}: ActivitiesScreenProps<'ActivitiesSelectBooking'>) {
  const { ActivitiesRootStore, CartGlobalStore: cart } = useStores();
  const { selectBookingStore: store, detailStore, bookingStore } = ActivitiesRootStore;
  const { t } = useTranslation();
  const { activitiesId, packageId, fromAddtoCart } = route.params;
  // This comes before the first paint: the last package's visitors must not show.
  useLayoutEffect(() => store.init(packageId), [store, packageId]);
  // Keeps the detail from the first render, whatever the store loads later, so that it can be
  // handed back on return.
  const [detail] = useState(detailStore.detailData);
  useFocusEffect(
    useCallback(() => {
      // A link may have opened another activity over this screen, or this one anew.
      const isOther = detailStore.activitiesId !== activitiesId;
      if (isOther && detail) detailStore.hold(detail);
      // Coming back to the same package with its operation data still loaded skips this, so the
      // selection made so far survives a trip to the next screen.
      if (isOther || store.selectedPackage !== packageId || !store.selectedOperationData) store.init(packageId);
    }, [detailStore, store, activitiesId, packageId, detail]),
  );

  const { choice } = store;
  // The initializer runs once per mount, so every redraw sees the same runner and its `isRunning`.
  const [adding] = useState(() => new OneAtATime(700));
  const onAddToCart = () =>
    adding.run(async () => {
      const isAdded = choice && (await cart.addToCart(PRODUCTS.Activities, createActivityForAddToCart(choice)));
      // With `choice` undefined the result is undefined too and no message appears; true shows the
      // success text, false the failure text.
      if (isAdded !== undefined) showOutcome(isAdded ? 'cart.add.success.text' : 'cart.add.fail.text', isAdded);
    });
  const onContinue = () => {
    if (!choice || !navigation.isFocused()) return; // pressed twice
    bookingStore.open(choice);
    navigation.navigate(Activities.BookingInfomation);
  };
  // Counts only in cart mode. Going on to the booking is held back by `canGotoConfirm` alone.
  const cannotAdd = adding.isRunning || cart.isAddingItem || cart.isAddCartDisable(PRODUCTS.Activities);
  return (
    <SelectBookingView
      store={store}
      footer={
        <BookingPriceBar
          byKind
          items={choice ? [choice] : []}
          labels={activitiesLabels}
          textButton={t(fromAddtoCart ? 'activities.add.to.cart.button' : localeSelectPackage.continueButtonText)}
          disabled={!store.canGotoConfirm || (fromAddtoCart && cannotAdd)}
          onSubmit={fromAddtoCart ? onAddToCart : onContinue}
        />
      }
    />
  );
});
