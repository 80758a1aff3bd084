/*
 * Shows one hotel booking with its status, rooms, guests and payment, refreshes it on a pull and
 * starts its payment. useRetrievedBooking takes the route's params and returns a load status,
 * while the booking itself, its expiry and the refetch flag are read from the retrieve store.
 * Status and flag together choose between the booking, a loading picture, a not-found page and a
 * retry. For payment the store supplies a reference, which is joined with the booking and sent to
 * the payment page.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { LoadingView } from '@/common/components/Base/loading/LoadingView';
import { HeaderTitle } from '@/common/components/Base/navbar';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { showBooking } from '@/modules/checkout/managers/showMyBookings';
import { BookingStatusHeader } from '@/modules/myBooking/components/BookingStatusHeader';
import { useNavigateToPayment } from '@/modules/payment/hooks/useNavigateToPayment';
import { hotelPayment } from '../../components/booking/hotelPayment';
import { RoomsTitle } from '../../components/booking/RoomsTitle';
import { NotFoundHotel } from '../../components/NotFoundHotel';
import { BookedRoomCard } from '../../components/retrieve/BookedRoomCard';
import { RetrieveGuestPaymentSection } from '../../components/retrieve/RetrieveGuestPaymentSection';
import { RetrieveHeaderInfomation } from '../../components/retrieve/RetrieveHeaderInfomation';
import { type RetrieveParams, useRetrievedBooking } from '../../hook/useRetrievedBooking';
import { bookingView } from '../../managers/bookingRoutes';
import { BooingStatusDetail } from '../../models/booking/bookingEnums';

type Props = NativeStackScreenProps<{ HotelRetrieveBooking: RetrieveParams | undefined }, 'HotelRetrieveBooking'>;

/** One hotel booking: at the reception, and for paying it. */
export const HotelRetrieveBookingScreen = observer(function HotelRetrieveBookingScreen({ navigation, route }: Props) {
  // The fallbacks keep both values strings for the title, the retry and the way back from payment,
  // even when the route brings no params.
  const { orderIdRef = '', contactLastName = '' } = route.params ?? {};
  const { HotelRetrieveBookingUIStore: store } = useStores().HotelRootStore;
  const { t } = useTranslation();
  const toPayment = useNavigateToPayment();
  const status = useRetrievedBooking(route.params ?? {});
  // The title depends on the route's order reference, so it is set from here and again if that
  // reference changes.
  useEffect(() => {
    navigation.setOptions({ headerTitle: () => <HeaderTitle title={orderIdRef} /> });
  }, [navigation, orderIdRef]);

  const { booingStatusDetail: detail, detailsTotalAmount: details, isDimmed } = store;
  const booking = store.store.HotelBooking;
  // A refetch may put the status back to pending, and the booking must not vanish meanwhile.
  // Pending with isReFetchLoading keeps the page; pending without it shows the loading picture; an
  // error shows neither.
  const isShown = status === 'success' || (status === 'pending' && store.isReFetchLoading);
  // It counts as pending, but it is paid: there is no deadline to count down to.
  const isPartlyConfirmed = detail === BooingStatusDetail.COMPLETEDCONFIRMSOMEROOM;
  // The payment page opens only when payNow calls back with a payment reference. Booking and
  // details are those of the render in which this handler was made.
  const onHotelPayment = () =>
    store.payNow((payment_ref) =>
      toPayment(
        hotelPayment(booking, details, {
          payment_ref,
          mail: booking.contactInfo.email,
          // Called from the payment side, which supplies isWaitingConfirm. The same reference and
          // last name lead back to this booking.
          onMyBooking: (isWaitingConfirm) => showBooking(bookingView(orderIdRef, contactLastName, isWaitingConfirm)),
        }),
      ),
    );
  // The parts of the page exclude one another: isShown covers success and refetching, the loading
  // picture takes the remaining pending case, and isUnanswered splits the errors into a retry and
  // a not-found page. The pay button asks for more than isShown, namely a detail of
  // WAITINGFORPAYMENT. The status header gets no status while the store is under way, and for a
  // partly confirmed booking it gets the context someRooms and no expiry time. Pulling works only
  // once the inner store is ready.
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      {isShown && (
        <BookingStatusHeader
          status={store.isUnderWay ? undefined : store.bookingStatus}
          context={isPartlyConfirmed ? 'someRooms' : undefined}
          expiredTime={isPartlyConfirmed ? undefined : store.expiredISOString}
          onExpired={store.setTimerExpired}
          renew={store.renew}
        />
      )}
      <ScrollViewWapper
        useInsetBottom
        showsVerticalScrollIndicator={false}
        refreshControl={
          <PullToRefresh
            enabled={store.store.isReady}
            refreshing={store.isReFetchLoading}
            onRefresh={store.refetchRetrieveBooking}
          />
        }
      >
        {isShown && (
          <View style={styles.page}>
            <RetrieveHeaderInfomation stay={booking.hotelBookingDetail} detail={detail} isExpired={store.isExpired} />
            <RoomsTitle lines={booking.rooms.length} totalRoom={booking.totalRoom} />
            {booking.rooms.map((room) => (
              <BookedRoomCard key={room.bookingId} room={room} isExpired={isDimmed} />
            ))}
            <RetrieveGuestPaymentSection
              booking={booking}
              details={details}
              isPAID={store.isPAID}
              isExpired={isDimmed}
            />
          </View>
        )}
        {status === 'pending' && !isShown && (
          <LoadingView type="loading_default" width={300} height={300} style={styles.wait} />
        )}
        {status === 'error' && !store.isUnanswered && <NotFoundHotel context="booking" />}
        {status === 'error' && store.isUnanswered && (
          <LoadFailed
            title={t('hotel.failed.booking')}
            onRetry={() => void store.fetchRetrieveBooking(orderIdRef, contactLastName)}
          />
        )}
      </ScrollViewWapper>
      {isShown && detail === BooingStatusDetail.WAITINGFORPAYMENT && (
        <FixBottomView>
          <Button type="solid" size="large" text={t('hotel.retrieve.pay.now')} onPress={onHotelPayment} />
        </FixBottomView>
      )}
    </SafeAreaWrapperContent>
  );
});

/**
 * The gap alone spaces the blocks of the page, so a block added to it needs no margin of its own.
 */
const styles = StyleSheet.create({
  page: { gap: 16, paddingTop: 8, paddingHorizontal: 16 },
  wait: { alignSelf: 'center' },
});
