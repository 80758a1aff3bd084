/*
 * Shows step 2 of a car booking: the selection, the contact and driver cards, the discount fields,
 * and a footer with the total. The confirm store has to be ready at the first render. If it is, a
 * layout effect calls its init and a later effect has it follow the amount; if it is not, nothing
 * is drawn and the user is sent back to the main car page. The two actions of the footer bar open
 * the price detail in the centre and the summary sheet from the bottom.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { Title } from '@/common/components/Base/Title';
import { PaymentSummaryBar } from '@/common/components/UI/priceBars/PaymentSummaryBar';
import { useStores } from '@/common/functions/hook/useStores';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import { RedeemKudoraPointModal } from '@/modules/loyalty/points/components/RedeemKudoraPointModal';
import { CarDiscountFields } from '../../components/booking/CarDiscountFields';
import { CarSummarySheet } from '../../components/booking/CarSummarySheet';
import { CenterPanel } from '../../components/booking/CenterPanel';
import { SelectionSummary } from '../../components/booking/SelectionSummary';
import { CarContactCard } from '../../components/CarContactCard';
import { CarPage } from '../../components/CarPage';
import { CarPriceDetail } from '../../components/price/CarPriceDetail';
import { showModal } from '../../components/showModal';
import { Car, type CarScreenProps } from '../../routes';

/** The third step: what is about to be booked, and its discount. */
export const CarComfirmScreen = observer(function CarComfirmScreen({ navigation }: CarScreenProps<'CarComfirm'>) {
  const { CarComfirmUIStore: store, CarAddOnUIStore } = useStores().CarRootStore;
  const { t } = useTranslation();
  // Read once and kept for the life of the screen, so a store whose readiness changes later
  // neither blanks the page nor starts the jump back.
  const [isReady] = useState(store.isReady);
  const { pricedCar } = store;

  useLayoutEffect(() => {
    if (isReady) void store.init();
  }, [store, isReady]);
  useEffect(() => {
    if (isReady) return;
    // A stack that a link has just opened takes no action before it stands.
    const timer = setTimeout(() => navigation.popTo(Car.CarMain));
    // A screen that is closed before the timer fires must not navigate any more.
    return () => clearTimeout(timer);
  }, [navigation, isReady]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a sign-in or a sign-out changes the amount
  useEffect(() => {
    // Runs after the first render, and again when a later render reads a different value from the
    // add-on store. Layout effects run first, so init has been called by then, though it isn't
    // awaited.
    if (isReady) store.followAmount();
  }, [CarAddOnUIStore.getAmountNumber]);
  if (!isReady) return null;

  const showPrices = () =>
    showModal(
      'center',
      <CenterPanel>
        <CarPriceDetail pricedCar={pricedCar} />
      </CenterPanel>,
    );
  const footer = (
    <>
      <PaymentSummaryBar
        dataContent={{ currency: pricedCar.currency, totalPrice: moneyText(pricedCar.total) }}
        textBtn={t('car.price.bar.button.continue')}
        onPress={showPrices}
        onSubmit={() => showModal('fromBottom', <CarSummarySheet />)}
      />
      <RedeemKudoraPointModal
        {...store.discounts.pointsPopup}
        visible={store.visibleKudoraPoint}
        currency={pricedCar.currency}
        totalAmount={pricedCar.total}
        onClose={() => {
          // The popup's visibility is held in the store, so closing has to be written there; the
          // observer then draws it closed.
          store.visibleKudoraPoint = false;
        }}
      />
    </>
  );
  return (
    <CarPage step={2} footer={footer}>
      <SelectionSummary label="car.rental.Bookingheader" />
      <View>
        <Title type="normal" text={t('carRental.car.paymented1')} />
        <CarContactCard type="contactor" />
        <CarContactCard type="diver" />
      </View>
      <CarDiscountFields />
    </CarPage>
  );
});
