/*
 * Confirms a finished booking as step 4: its id, the amount due, the e-mail address, and the car
 * with its contact and driver. The people and the amount come with the route, the id comes from
 * the payment store, and the car is looked up by that id in the view-booking store. The footer
 * button asks that same store for the booking and then opens it.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useAppReview } from '@/common/functions/hook/useAppReview';
import { useKeepOnlyRoutes } from '@/common/functions/hook/useKeepOnlyRoutes';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { BookingFooter } from '@/modules/checkout/components/BookingFooter';
import { WrapContent, WrapDetailBooking } from '@/modules/payment/components/panels';
import { useNavigateBar } from '@/modules/payment/hooks/useNavigateBar';
import { CarPaidDetail } from '../../components/booking/CarPaidDetail';
import { CarPage } from '../../components/CarPage';
import { amountText } from '../../components/carTexts';
import { useCarStyles } from '../../components/useCarStyles';
import { Car, type CarScreenProps } from '../../routes';

/** Confirms a booking that is paid at the counter. */
export const CarPaymentedScreen = observer(function CarPaymentedScreen({
  navigation,
  route,
}: CarScreenProps<'CarPaymented'>) {
  const { CarViewBookingStore, CarPaymentedUIStore } = useStores().CarRootStore;
  const { contact, driver, amountDue, currency } = route.params;
  // Taken once at the first render, so a later change to comfirmData alters neither the id shown
  // nor the one that the button uses. Without confirmation data it is undefined.
  const [bookingId] = useState(CarPaymentedUIStore.comfirmData?.bookingId);
  const { t } = useTranslation();
  const car = useCarStyles();
  useNavigateBar();
  useAppReview({ mounted: true, isReadyState: true });

  // The steps are over: back leads to the search.
  useKeepOnlyRoutes(navigation, Car.CarPaymented, Car.CarMain);

  const view = async () => {
    // Awaited before the screen changes, because the booking screen draws what this store holds
    // and doesn't ask for the booking itself. The family name goes along with the id.
    await CarViewBookingStore.setViewBooking(bookingId, contact.familyName);
    // The user may have left during the wait, or an earlier tap may have opened the booking
    // already; a screen that is no longer in front doesn't navigate.
    if (navigation.isFocused()) navigation.navigate(Car.CarViewBooking, { bookingId });
  };
  // Builds one row of label and value. It is called as a plain function and not drawn as a
  // component, so it must not use hooks. The style passed in comes last and wins over car.fill
  // where both set the same property.
  const detail = (label: string, value?: string, style?: StyleProp<TextStyle>) => (
    <View style={car.row}>
      <Text style={car.body}>{label}</Text>
      <Text right weight="semibold" style={[car.fill, style]}>
        {value}
      </Text>
    </View>
  );
  // The car is read through an optional chain: if the store holds no booking for this id,
  // CarPaidDetail gets undefined as its carData and the rest of the page is still drawn.
  return (
    <CarPage step={4} footer={<BookingFooter text={t('payment.channel.my.booking')} onPress={view} />}>
      <View style={styles.head}>
        <SVGBase xml={ImageManager.v2.commons.car_payment_success_booking} />
        <Text role="heading" aria-level={2} centered weight="bold" style={[styles.title, car.complete]}>
          {t('car.rental.payment4')}
        </Text>
        <Text centered weight="bold">
          {t('car.rental.payment5')}
        </Text>
      </View>
      <WrapContent>
        <WrapDetailBooking>
          {detail(t('car.rental.payment6'), bookingId)}
          {detail(t('car.rental.payment1'), t('car.rental.payment11'))}
          {detail(t('car.rental.payment7'), amountText(amountDue, currency), car.complete)}
        </WrapDetailBooking>
      </WrapContent>
      <Text centered style={car.body}>
        {`${t('car.rental.payment8')} `}
        <Text underline style={car.link}>
          {contact.email}
        </Text>
      </Text>
      <CarPaidDetail carData={CarViewBookingStore.held(bookingId)?.carData} contact={contact} driver={driver} />
    </CarPage>
  );
});

const styles = StyleSheet.create({
  head: { alignItems: 'center', marginTop: 12 },
  title: { marginTop: 8, fontSize: FontManager.extraHeader },
});
