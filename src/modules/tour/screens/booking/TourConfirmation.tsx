/*
 * Shows the whole booking once more, takes discounts and makes the reservation. The confirmation
 * store works out the amount to pay, the cart supplies the full price and the booking store the
 * people. The bar opens a dialog, and the press in that dialog starts the reservation. On success
 * the record travels to the next screen as a route parameter, after which the discounts and the
 * cart are emptied.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useState } from 'react';
import { Loading } from '@/common/components/Base/loading/Loading';
import { PaymentSummaryBar } from '@/common/components/UI/priceBars/PaymentSummaryBar';
import { useStores } from '@/common/functions/hook/useStores';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { Section } from '@/modules/checkout/components/Section';
import { StepFrame } from '@/modules/checkout/components/StepFrame';
import { RedeemKudoraPointModal } from '@/modules/loyalty/points/components/RedeemKudoraPointModal';
import { ChosenTour } from '../../components/booking/ChosenTour';
import { DiscountChoice } from '../../components/booking/confirmation/DiscountChoice';
import { TourPriceDetailComfirm } from '../../components/booking/confirmation/TourPriceDetailComfirm';
import { TourTaxAddressForm } from '../../components/booking/confirmation/TourTaxAddressForm';
import { TravelerDetailPopup } from '../../components/booking/confirmation/TravelerDetailPopup';
import { PartySections } from '../../components/booking/PartySections';
import { reservationSteps } from '../../models/booking/TourStep';
import { Tour, type TourScreenProps } from '../../routes';

/** A look at everything, the discounts, and the reservation itself. */
export const TourConfirmation = observer(function TourConfirmation({
  navigation,
}: TourScreenProps<'TourConfirmation'>) {
  const { TourCart: cart, TourBookingStore, TourConfirmationStore: store } = useStores().TourRootStore;
  const { t } = useTranslation();
  // One value for three dialogs, so at most one is open. Undefined means none.
  const [dialog, setDialog] = useState<'prices' | 'confirm' | 'points'>();
  useLayoutEffect(() => {
    void store.init();
    // Discounts belong to one visit. After a reservation this can run a second time, so clearing
    // what is already clear has to be harmless.
    return store.clearDiscount;
  }, [store]);
  // Stands below the hooks, since React needs the same hooks in each render, loading or not.
  if (store.loading) return <Loading />;

  // Without a response it stops before anything is cleared: the cart and the discounts remain for
  // another try.
  const reserve = async () => {
    const response = await store.reserve();
    if (!response) return;
    // The main stack opens the next screen: the booking is made, and shown, even if this screen was left meanwhile.
    DeeplinkManager.navigation.navigate(MainStack.TourStack, { screen: Tour.Success, params: { response } });
    // Cleared after the navigation, and just on success. The next screen does not miss them, as it
    // lives on the record. The emptied cart also takes the bar off this screen.
    store.clearDiscount();
    cart.clearAll();
  };
  // Gives a dialog its visibility and its way to close. Both come from the one state, so opening
  // another dialog closes the first.
  const shown = (name: typeof dialog) => ({ visible: dialog === name, onClose: () => setDialog(undefined) });
  const { totalAmount } = store;
  const { currency } = CurrencyManager;
  // Empty if nothing was taken off, so that the same sum is not given twice. With 17,800 in the
  // cart and 17,000 to pay it is the text for 17,800; with 17,800 to pay it is ''.
  const fullPrice = cart.totalAmount === totalAmount ? '' : moneyText(cart.totalAmount);
  // The bar needs counted travellers and a contact. Pressing it opens TravelerDetailPopup under
  // the name 'prices'; its submit opens TourPriceDetailComfirm under 'confirm', whose press
  // reserves. In the points dialog later properties win, so a visible or onClose within
  // pointsPopup would replace the one from shown.
  const footer = (
    <>
      {cart.totalQuantity > 0 && TourBookingStore.hasContractInfo && (
        <PaymentSummaryBar
          dataContent={{ currency, fullPrice, totalPrice: moneyText(totalAmount) }}
          textBtn={t('tour.confirmation.continue.button.text')}
          disabledSubmit={!store.submitAllow}
          onPress={() => setDialog('prices')}
          onSubmit={() => setDialog('confirm')}
        />
      )}
      <TourPriceDetailComfirm {...shown('confirm')} onPress={reserve} />
      <TravelerDetailPopup {...shown('prices')} />
      <RedeemKudoraPointModal
        {...shown('points')}
        {...store.discounts.pointsPopup}
        currency={currency}
        totalAmount={totalAmount}
      />
    </>
  );
  return (
    <StepFrame isUnderHeader steps={reservationSteps} currentStep={1} footer={footer}>
      <ChosenTour openDetail={(params) => navigation.navigate(Tour.DetailReadonly, params)} />
      <DiscountChoice onPoints={() => setDialog('points')} />
      <PartySections party={TourBookingStore.party} />
      <Section title={t('tour.tax.invoice.title')}>
        <TourTaxAddressForm />
      </Section>
    </StepFrame>
  );
});
