/*
 * Shows the finished reservation for a last look, makes the booking and hands it to the payment.
 * The bar at the bottom does not book: it opens a summary, and submitting that runs
 * onPressReserve. The cart store holds the reservation, the prices and the flags of the three
 * popups, so opening or closing one is a plain assignment that this observer redraws.
 * ReservationConfirmUIStore makes the booking and says whether one is under way.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { KeyboardAwareScrollViewWapper } from '@/common/components/Base/layout/KeyboardAwareScrollViewWapper';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { HeaderView } from '@/common/components/Base/navbar';
import { ProgressSteps } from '@/common/components/UI/ProgressSteps';
import { PaymentSummaryBar } from '@/common/components/UI/priceBars/PaymentSummaryBar';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { RedeemKudoraPointModal } from '@/modules/loyalty/points/components/RedeemKudoraPointModal';
import { useNavigateToPayment } from '@/modules/payment/hooks/useNavigateToPayment';
import { FlightPaymentSummaryModal } from '../../components/booking/FlightPaymentSummaryModal';
import { FlightPriceDetailsPopup } from '../../components/booking/FlightPriceDetailsPopup';
import { flightPayment } from '../../components/booking/flightPayment';
import { ReservationConfirmContent } from '../../components/booking/ReservationConfirmContent';
import { ReservationConfirmSkeleton } from '../../components/booking/ReservationConfirmSkeleton';
import { ReservationManager } from '../../managers/ReservationManager';
import { FlightStepsEnum } from '../../models/booking/FlightStepsEnum';
import type { FlightScreenProps } from '../../routes';

/** The last step before the payment: a look at everything, and the booking itself. */
export const ReservationConfirmScreen = observer(function ReservationConfirmScreen({
  navigation,
}: FlightScreenProps<'ReservationConfirm'>) {
  const { FlightRootStore, TaxInvoiceGlobalStore } = useStores();
  const { CartStore: cart, ReservationConfirmUIStore: store } = FlightRootStore;
  const { t } = useTranslation();
  const toPayment = useNavigateToPayment();
  useEffect(() => {
    void store.init();
    // Leaving the screen also drops the tax invoice input and the popup flags. Both live in stores
    // that outlast it, and a flag left true would show its popup on the next visit.
    return () => {
      TaxInvoiceGlobalStore.clearTaxInvocie();
      cart.clearModal();
    };
  }, [store, cart, TaxInvoiceGlobalStore]);

  // Price and promotion may still be missing, and the bar then gets no data for them. The full
  // price is put in brackets if its total is above 0, and is left out at 0.
  const { reservation, priceBarMetadata: price, promotionMetadata } = cart;
  const steps = ReservationManager.getProgressSteps(reservation);
  // The order matters here: note the agreed total, book, build the parameters, reset the
  // navigation, empty the cart, open the payment.
  const onPressReserve = async () => {
    // Read before the await, because the cart can change while the booking runs. If 2,000 was
    // agreed and the booking comes back at 2,100, the payment still learns of the 2,000.
    const { totalPrice: agreedAmount } = cart;
    cart.visibleDetailSummary = false;
    const booking = await store.onReservePress();
    // Without a booking or a payment reference everything stops here. The traveller stays on this
    // screen and the cart keeps the reservation.
    if (!booking?.payment.SBPPaymentRef) return;
    // Complete before the cart is emptied below, so nothing in it has to be read from the cart
    // afterwards.
    const handOver = { ...flightPayment(booking, steps), agreedAmount };
    // The way back from the payment leads to the search form: this reservation is used up.
    DeeplinkManager.navigation.reset(1, [{ name: MainStack.Home }, { name: MainStack.FlightStack }]);
    cart.clean(); // or an alert about a discount takes the place of the question about the price
    // Comes after the reset, so the payment opens on top of the two routes set there. Index 1
    // makes the flight stack the current one, with Home beneath it.
    await toPayment(handOver);
  };
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <HeaderView navigation={navigation} title={t('flight.nav.title.confirm.booking')} />
      {steps.length > 0 && (
        <ProgressSteps
          steps={steps}
          currentStep={steps.findIndex(({ type }) => type === FlightStepsEnum.CONFIRMATION)}
        />
      )}
      <ContainerShadow style={styles.sheet}>
        <KeyboardAwareScrollViewWapper showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
          <MainLayout style={styles.body}>
            {reservation ? (
              <ReservationConfirmContent navigation={navigation} reservation={reservation} />
            ) : (
              <ReservationConfirmSkeleton />
            )}
          </MainLayout>
        </KeyboardAwareScrollViewWapper>
      </ContainerShadow>
      <PaymentSummaryBar
        dataContent={price && { ...price, fullPrice: cart.totalFullPrice > 0 ? `(${price.fullPrice})` : undefined }}
        dataPromotion={promotionMetadata && { ...promotionMetadata, useBgContent: true }}
        onPress={() => {
          cart.visibleDetail = true;
        }}
        onSubmit={() => {
          // The button that leads here is off while there is no reservation, while a booking is
          // under way, and while the tax invoice store reports itself disabled.
          cart.visibleDetailSummary = true;
        }}
        disabledSubmit={!reservation || store.isReserving || TaxInvoiceGlobalStore.isDisable()}
      />
      <FlightPaymentSummaryModal
        visible={cart.visibleDetailSummary}
        cartStore={cart}
        onClose={() => {
          cart.visibleDetailSummary = false;
        }}
        onSubmit={onPressReserve}
      />
      {reservation && (
        <FlightPriceDetailsPopup
          visible={cart.visibleDetail}
          cartStore={cart}
          onClose={() => {
            cart.visibleDetail = false;
          }}
        />
      )}
      <RedeemKudoraPointModal
        visible={cart.visibleKudoraPoint}
        onClose={() => {
          // The popup's other properties are spread in after visible and onClose, so a property of
          // the same name in pointsPopup would win over these two. The total and the currency come
          // last and win over it.
          cart.visibleKudoraPoint = false;
        }}
        {...cart.discounts.pointsPopup}
        totalAmount={cart.totalPrice}
        currency={cart.currency}
      />
    </SafeAreaWrapperContent>
  );
});

const styles = StyleSheet.create({
  sheet: { paddingTop: 0, overflow: 'hidden' },
  body: { paddingTop: 24 },
});
