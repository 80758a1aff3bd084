/*
 * Turns a car booking into the description that the payment screens work from: two components to
 * render, result icons, the step position, amounts, contact data and two callbacks. The components
 * come from small factories that close over the booking's data, so they can be rendered without
 * props. The callbacks look up the store and the navigation only when they are called.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Title } from '@/common/components/Base/Title';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { rootStore } from '@/core/rootStore';
import type { DescribePayment } from '../../models/booking/CarPayment';
import { carSteps } from '../../models/booking/carSteps';
import type { CarData } from '../../models/CarData';
import type { PricedCar } from '../../models/PricedCar';
import { CarDetail } from '../detail/CarDetail';
import { CarPriceDetail } from '../price/CarPriceDetail';
import { StepHeading } from './StepHeading';

function HeaderInfomationCar() {
  const { t } = useTranslation();
  return (
    <StepHeading>
      <Title type="normal" text={t('hotel.booking.summary.header')} />
    </StepHeading>
  );
}

// Made once for each payment.
const summary = (carData: CarData) => () => (
  <View>
    <HeaderInfomationCar />
    <CarDetail carData={carData} />
  </View>
);

/**
 * Every call returns a new component type, and React remounts a subtree whose type changes. The
 * result must therefore be kept for the whole payment and not be made again on each render.
 */
const priceDetail = (pricedCar: PricedCar) => () => <CarPriceDetail pricedCar={pricedCar} />;

/** What the payment screens are told of a car, wherever it is paid from. */
export const carPayment: DescribePayment = ({ bookingId, paymentRef, contact, carData, pricedCar, fullPrice }) => ({
  BookingDetail: priceDetail(pricedCar),
  BookingInformation: summary(carData),
  successScreen: { icon: ImageManager.v2.commons.Car_Payment_success },
  failScreen: { icon: ImageManager.v2.commons.Car_Payment_fail },
  steps: { currentStep: 3, steps: carSteps },
  totalAmount: pricedCar.total,
  mail: contact.email,
  point: '0',
  delPrice: String(fullPrice),
  payment_ref: paymentRef,
  productsContactMail: ConfigurationManager.get('mail.carRental'),
  // Takes the store from rootStore() because a hook cannot be used outside rendering. The booking
  // is set and awaited before it is shown; if that step rejects, show is not reached.
  async onMyBooking() {
    const { CarViewBookingStore } = rootStore().CarRootStore;
    await CarViewBookingStore.setViewBooking(bookingId, contact.familyName);
    CarViewBookingStore.show(bookingId);
  },
  onBookingAgain: () => DeeplinkManager.navigation.navigate(MainStack.CarStack),
});
