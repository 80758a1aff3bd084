/*
 * Shows one booking with its status, details and payment, and the action that fits the status. The
 * screen doesn't load the booking: its opener has the shared store ask for it, and the screen
 * draws what came of that, be it not found, unanswered with a retry, or the booking. It remembers
 * which request was its own and hands it to the store's takeBack by way of useBackInFront.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { HeaderTitle } from '@/common/components/Base/navbar';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { useBackInFront } from '@/common/functions/hook/useBackInFront';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { BookingStatusHeader } from '@/modules/myBooking/components/BookingStatusHeader';
import { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';
import { carPayment } from '../../components/booking/carPayment';
import { NotFoundCar } from '../../components/NotFoundCar';
import { CarBookingBlock } from '../../components/retrieve/CarBookingBlock';
import { CarPaymentDetails } from '../../components/retrieve/CarPaymentDetails';
import { useCarStyles } from '../../components/useCarStyles';
import { Car, type CarScreenProps } from '../../routes';

const { PENDING, CANCELED } = BookingStatusEnum;

/** One car booking, which whoever opens the screen has retrieved. */
export const CarViewBookingScreen = observer(function CarViewBookingScreen({
  navigation,
  route,
}: CarScreenProps<'CarViewBooking'>) {
  const { CarViewBookingStore: store, CarComfirmtionStore } = useStores().CarRootStore;
  const { carBooking: booking, bookingStatus: status, renderTextUpcoming: upcomingText } = store;
  const { params } = route;
  const { t } = useTranslation();
  const car = useCarStyles();

  // A ref keeps the request without causing a render, and it doesn't follow the store when
  // something else is asked for there.
  const own = useRef(store.asked);
  useLayoutEffect(() => {
    // The initial value of a ref counts only at the first render. When the params change on a
    // mounted screen, the request has to be noted anew, or the old one would be handed to
    // takeBack.
    own.current = store.asked;
    // The header shows the id from the params. Without params there is nothing to name, and the
    // screen goes back.
    if (params) navigation.setOptions({ headerTitle: () => <HeaderTitle title={params.bookingId} /> });
    else navigation.goBack();
  }, [navigation, params, store]);
  useBackInFront(() => store.takeBack(own.current));

  // The two failures are tested before the booking, so they are shown even if the store still
  // holds one. All hooks stand above these returns, which keeps their order the same at every
  // render.
  if (store.isNotFound) return <NotFoundCar style={[car.screen, styles.none]} />;
  if (store.isUnanswered)
    return (
      <LoadFailed
        title={t('carRental.booking.failed')}
        onRetry={() => void store.retry()}
        style={[car.screen, styles.none]}
      />
    );
  // Neither a failure nor a booking: the screen stays blank until the observer sees a change in
  // the store.
  if (!booking) return null;

  const { bookingNo, contact, carData, pricedCar, payment, paymentChannel } = booking;
  // The payment is put together from the loaded booking and not from the route: bookingId is
  // filled with its bookingNo, and fullPrice with the normal price of its payment.
  const pay = () =>
    CarComfirmtionStore.paynowPayment(
      {
        bookingId: bookingNo,
        paymentRef: paymentChannel.paymentRef,
        fullPrice: payment.priceNormal,
        contact,
        carData,
        pricedCar,
      },
      carPayment,
    );
  // Keyed by bookingNo, the status header is built anew for another booking and keeps no state of
  // the last one. Without an expiry date it gets undefined as its time. While the status is
  // PENDING the pay button is fixed at the bottom and the scroll view leaves out its own bottom
  // inset. The button to book again needs CANCELED and a booking whose isCancelEnabled is false,
  // so the two buttons don't appear together.
  return (
    <View style={car.screen}>
      <BookingStatusHeader
        key={bookingNo}
        status={status}
        carRental
        context="car"
        expiredTime={booking.bookingExpiredDate?.toISOString()}
        onExpired={() => store.timeout(booking)}
        renew={() => store.renew(booking)}
      />
      <ScrollViewWapper showsVerticalScrollIndicator={false} useInsetBottom={status !== PENDING}>
        <CarBookingBlock
          booking={booking}
          status={status}
          upcomingText={upcomingText}
          onCancel={() => navigation.navigate(Car.CancelBooking)}
        />
        <CarPaymentDetails booking={booking} status={status} upcomingText={upcomingText} />
        {status === CANCELED && !booking.isCancelEnabled && (
          <Button
            type="outline"
            size="large"
            text={t('flight.retrieve.rebooking')}
            onPress={() => navigation.popTo(Car.CarMain)}
            containerStyle={styles.again}
          />
        )}
      </ScrollViewWapper>
      {status === PENDING && (
        <FixBottomView>
          <Button type="solid" size="large" text={t('carRental.view.payment.now')} onPress={pay} />
        </FixBottomView>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  none: { paddingBottom: 100 },
  again: { marginHorizontal: MAIN_PADDINGHORIZONTAL, marginVertical: 32 },
});
