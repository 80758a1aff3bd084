/*
 * Draws one prebooked stay from the shared `HotelBookingUIStore` and leads on to its payment. The
 * route names the reservation and the store holds the data: a focused page whose id differs from
 * the store's takes the store over, and the status then chooses between loading, error and
 * content. `store.pages` lists the reservations of the mounted confirmation pages, which tells a
 * closing page whether the entries are still needed. Signing in swaps the id in the route and
 * takes the same path without clearing. Submitting the summary ends in `onHotelPayment`.
 */
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { KeyboardAwareScrollViewWapper } from '@/common/components/Base/layout/KeyboardAwareScrollViewWapper';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { LoadingView } from '@/common/components/Base/loading/LoadingView';
import { HeaderView } from '@/common/components/Base/navbar';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { NotFound } from '@/common/components/UI/NotFound';
import { ProgressSteps } from '@/common/components/UI/ProgressSteps';
import { PaymentSummaryBar } from '@/common/components/UI/priceBars/PaymentSummaryBar';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { showMyBookings } from '@/modules/checkout/managers/showMyBookings';
import { RedeemKudoraPointModal } from '@/modules/loyalty/points/components/RedeemKudoraPointModal';
import { Auth } from '@/modules/memberAccount/routes';
import { useNavigateToPayment } from '@/modules/payment/hooks/useNavigateToPayment';
import { ConfirmBookingContent } from '../../components/booking/ConfirmBookingContent';
import { HotelDetailSummaryModal } from '../../components/booking/HotelDetailSummaryModal';
import { HotelSpecialRequests } from '../../components/booking/HotelSpecialRequests';
import { BOOKING_STEPS, hotelPayment } from '../../components/booking/hotelPayment';
import { TotalAmountDetailsPopup } from '../../components/booking/TotalAmountDetails';
import { bookingView, startOver } from '../../managers/bookingRoutes';
import type { DetailsTotalAmount } from '../../models/booking/detailsTotalAmount';
import type { ModelBooking } from '../../models/booking/ModelBooking';
import { Hotel, type HotelScreenProps } from '../../routes';

/** The last step before the payment of a stay. Leaving it discards all that was entered. */
export const HotelConfirmBookingScreen = observer(function HotelConfirmBookingScreen({
  navigation,
  route,
}: HotelScreenProps<'HotelConfirmBooking'>) {
  const { reservationId, prebookingAgain } = route.params;
  const { HotelRootStore, TaxInvoiceGlobalStore, ModalStore } = useStores();
  const { HotelBookingUIStore: store } = HotelRootStore;
  const { t } = useTranslation();
  const toPayment = useNavigateToPayment();

  // Another stay's confirmation may lie below this one, or have lain above it: they share the store.
  const isFocused = useIsFocused();
  // With stay A below and B on top the store holds B. A is then not the owner, but without focus
  // it leaves the store alone; when B closes, A gains focus and loads its stay again.
  const isOwn = store.reservationId === reservationId;
  // The id that the sign-in callback got for this page. `open` compares it with the route's id to
  // tell a renewal, which keeps the entries, from a link to another stay, which doesn't.
  const renewedId = useRef('');
  // The tax invoice lives outside the hotel stores and is cleared in a step of its own.
  const empty = useEffectEvent(() => {
    store.clear();
    TaxInvoiceGlobalStore.clearTaxInvocie();
  });
  // Suppose the store holds A and the route says B. If B came by a link, the entries for A are
  // cleared before B loads; if B is the renewal of A, they stay. Clearing has to precede
  // `initialize`, or it would wipe the new stay.
  const open = useEffectEvent(() => {
    // The page of another stay has left nothing if it has closed: what is there was saved in a form above this page.
    if (store.reservationId && renewedId.current !== reservationId) empty();
    void store.initialize({ reservationId });
  });
  // Returning from the contact form changes the focus but not the ownership, so nothing is loaded
  // again. A new id in the route makes `isOwn` false, and that starts the load.
  useEffect(() => {
    if (isFocused && !isOwn) open();
  }, [isFocused, isOwn]);
  // A link can open the same stay once more: the page below goes on with what was entered.
  useEffect(() => {
    store.pages.push(reservationId);
    // The last match must go, not the first. With A, B, A open, closing the top page has to leave
    // A, B; removing the first A would leave B, A, and `close` would take the stay for still being
    // on top.
    return () => void store.pages.splice(store.pages.lastIndexOf(reservationId), 1);
  }, [store, reservationId]);
  // Relies on the effect above being declared earlier: React runs its cleanup first, so this
  // page's own entry is already gone. From A, A there remains A and the entries stay; from a
  // single A nothing remains and they are cleared.
  const close = useEffectEvent(() => {
    if (store.pages.at(-1) !== reservationId) empty();
  });
  // The empty dependency list limits this to the unmount. A renewed id reruns the effect on
  // `pages` but never this cleanup.
  useEffect(() => () => close(), []);

  // The member's price needs a prebooking of its own. All that was entered stays.
  const signIn = () => {
    const callback = async () => {
      // A missing `prebookingAgain` and a failed one both give undefined. The user then returns to
      // the hotel stack with the old reservation and all entries unchanged.
      const newId = await prebookingAgain?.().catch(() => undefined);
      DeeplinkManager.navigation.navigate(MainStack.HotelStack);
      if (!newId) return;
      // Must be set before `setParams`, because the render that follows runs `open`, which reads
      // it.
      renewedId.current = newId;
      navigation.setParams({ reservationId: newId });
    };
    DeeplinkManager.navigation.navigate(MainStack.AuthStack, { screen: Auth.SigninScreen, params: { callback } });
  };

  const onHotelPayment = (payment_ref: string, booked: ModelBooking, details: DetailsTotalAmount) => {
    // Built while the contact is still in the store, for use long after: `onMyBooking` runs when
    // this page has gone and has only this captured value.
    const view = bookingView(booked.bookingHeader.orderIdRef, store.contactUIStore.contactUser?.familyName ?? '');
    // Taken first: starting over closes this page, which empties the store.
    const handOver = hotelPayment(booked, details, {
      payment_ref,
      agreedAmount: store.totalPriceSubDiscout,
      mail: store.contactGuestsUIStore.contactUser?.email,
      onMyBooking(...paid) {
        showMyBookings(...paid);
        DeeplinkManager.navigation.navigate(view.name, view.params);
      },
    });
    // `ModalStore` belongs to the whole app and would outlast this page, so its modal is taken
    // down before the pages are.
    ModalStore.childrenComponent = undefined;
    ModalStore.constVisible = false;
    ModalStore.setVisible('fromBottom', false);
    startOver();
    return toPayment(handOver);
  };

  // A page that doesn't own the store reports `empty`, which matches no branch below: it shows its
  // header and steps, but never the data of another stay.
  const status = isOwn ? store.status : 'empty';
  // The press on the banner is always `signIn`, the same action that the content gets. Without
  // metadata the bar receives no promotion.
  const { paymentSummaryPromotionMetadata: banner } = store;
  // The sheets also ask for `isFocused`, since two mounted pages of one stay read the same flags
  // and would both open. The points modal stands outside the success block and therefore checks
  // `isOwn` itself.
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <HeaderView navigation={navigation} title={t('navbar.hotel.bookingDetails')} />
      <ProgressSteps steps={BOOKING_STEPS} currentStep={1} />
      <ContainerShadow style={styles.sheet}>
        <KeyboardAwareScrollViewWapper showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
          <MainLayout style={styles.body}>
            {status === 'loading' && (
              <LoadingView type="loading_default" width={300} height={300} style={styles.wait} />
            )}
            {status === 'error' && !store.isUnanswered && <NotFound />}
            {status === 'error' && store.isUnanswered && (
              <LoadFailed title={t('hotel.failed.booking')} onRetry={() => void store.initialize({ reservationId })} />
            )}
            {status === 'success' && (
              <ConfirmBookingContent
                onSignIn={signIn}
                onPressContact={() => navigation.navigate(Hotel.HotelContactDetail)}
                onPressGuest={() => navigation.navigate(Hotel.HotelContactGuestDetail)}
              />
            )}
          </MainLayout>
        </KeyboardAwareScrollViewWapper>
      </ContainerShadow>
      {status === 'success' && (
        <>
          <PaymentSummaryBar
            dataContent={store.paymentSummaryDataContent}
            dataPromotion={banner && { ...banner, onPress: signIn }}
            textBtn={t('hotel.price.bar.button.continue')}
            disabledSubmit={store.disabledSubmit}
            onPress={store.onOpenDetailsModal}
            onSubmit={store.onOpenDetailSummaryModal}
          />
          <TotalAmountDetailsPopup
            visible={isFocused && store.isOpenDetailsModal}
            onClose={store.onCloseDetailsModal}
            data={store.detailsTotalAmount}
          />
          <HotelDetailSummaryModal
            visible={isFocused && store.isOpenDetailSummaryModal}
            onClose={store.onCloseDetailSummaryModal}
            onSubmit={() => store.submit(onHotelPayment)}
          />
          <HotelSpecialRequests
            visible={isFocused && store.isOpenSpecialRequests}
            onClose={store.onCloseSpecialRequestsModal}
          />
        </>
      )}
      <RedeemKudoraPointModal
        {...store.discounts.pointsPopup}
        visible={isFocused && isOwn && store.visibleKudoraPoint}
        onPress={store.onKudoraChange}
        onClose={() => store.showKudoraPoint(false)}
        currency={store.currency}
        totalAmount={store.totalPriceSubDiscout}
      />
    </SafeAreaWrapperContent>
  );
});

const styles = StyleSheet.create({
  sheet: { paddingTop: 0, overflow: 'hidden' },
  body: { paddingTop: 16 },
  wait: { alignSelf: 'center' },
});
