/*
 * Shows one booking and lets its instalments be paid, through a store made for this visit. The
 * store starts with the booking handed over by the route or fetches it, and until there is both a
 * booking and a status the screen shows a spinner, a failure or a notice that nothing was found.
 * Payments from the content and from the bottom bar run through one function: the store is asked
 * first, and its payment reference then opens the payment.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { Loading } from '@/common/components/Base/loading/Loading';
import { HeaderTitle } from '@/common/components/Base/navbar';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { useTranslation } from '@/core/locale/useTranslation';
import { MainStack } from '@/core/navigation/MainStack';
import { NotFoundBlock } from '@/modules/checkout/components/NotFoundBlock';
import { BookingStatusHeader } from '@/modules/myBooking/components/BookingStatusHeader';
import { useNavigateToPayment } from '@/modules/payment/hooks/useNavigateToPayment';
import { InstallmentPriceBar } from '../../components/retrieve/InstallmentPriceBar';
import { OfflineBookingSheet } from '../../components/retrieve/OfflineBookingSheet';
import { TourRetrieveContent } from '../../components/retrieve/TourRetrieveContent';
import { tourPayment } from '../../components/retrieve/tourPayment';
import type { Installment } from '../../models/retrieve/InstallmentPlan';
import { stripStatus } from '../../models/retrieve/tourBookingStatus';
import { Tour, type TourRetrieveParams } from '../../routes';
import { TourRetrieveStore } from '../../stores/retrieve/TourRetrieveStore';

type Props = NativeStackScreenProps<
  { TourRetrieveBooking: TourRetrieveParams | undefined; TourStack: { screen: string; params: object } },
  'TourRetrieveBooking'
>;

/** One booked tour, where its instalments are paid. A link to another one starts the screen anew. */
export function TourRetrieveBooking(props: Props) {
  const { bookingId, lastName, action } = props.route.params ?? {};
  // The array keeps the parts apart: "ab" with "c" and "a" with "bc" give different keys, which
  // plain joining would not. `needFetch` and `existedData` are not in the key, so a change in
  // those alone keeps the present store.
  return <BookedTour key={JSON.stringify([bookingId, lastName, action])} {...props} />;
}

const BookedTour = observer(function BookedTour({ navigation, route }: Props) {
  const { needFetch, existedData, bookingId = '', lastName = '', action } = route.params ?? {};
  const { t } = useTranslation();
  const toPayment = useNavigateToPayment();
  // The initialiser runs once per mount, so redraws keep the same store. `needFetch` discards a
  // booking that was handed over, and the store then starts empty.
  const [store] = useState(() => new TourRetrieveStore({ bookingId, lastName }, needFetch ? undefined : existedData));
  const { data: booking, bookingStatus: status } = store;

  // Only a store without data fetches at once. `leave` is handed to React as the clean-up and
  // called without its object, so it must stay bound to the store, as must `refetch` and `renew`
  // where they are passed on below.
  useEffect(() => {
    if (!store.data) void store.refetch();
    return store.leave;
  }, [store]);
  const title = booking?.bookingCode;
  // Depends on the booking code alone, so a refresh that brings the same code does not set the
  // header again.
  useEffect(() => {
    navigation.setOptions({ headerTitle: () => <HeaderTitle title={title} /> });
  }, [navigation, title]);

  // Pulling down and the retry button both lead to `refetch`. `refreshing` can stay false, because
  // a running load replaces this whole page with the spinner.
  if (!booking || !status) {
    if (store.status === 'loading') return <Loading />;
    return (
      <SafeAreaWrapperContent noneFocus={['top']}>
        <ScrollViewWapper
          contentContainerStyle={styles.none}
          refreshControl={<PullToRefresh refreshing={false} onRefresh={store.refetch} />}
        >
          {store.isUnanswered ? (
            <LoadFailed title={t('tour.retrieve.failed.title')} onRetry={store.refetch} style={styles.none} />
          ) : (
            <NotFoundBlock text={t('flight.common.not.found.title')} style={styles.none} />
          )}
        </ScrollViewWapper>
      </SafeAreaWrapperContent>
    );
  }

  // Pushed: going to a tour stack that lies below would close this screen.
  const toDetailReadonly = () =>
    navigation.push(MainStack.TourStack, {
      screen: Tour.DetailReadonly,
      params: { tour_id: booking.tourId, readonly: true },
    });
  // `booking` and the instalment are those of the moment of pressing, while `retrieveData` is read
  // only when the store calls back with the reference.
  const pay = (installment: Installment) =>
    void store.pay(installment, (payment_ref) =>
      toPayment(tourPayment({ booking, retrieveData: store.retrieveData, installment, payment_ref, toDetailReadonly })),
    );
  const { focusPay, bookingExpired, lastInstallment } = booking.installment;
  const waitsForMoney = status === 'PendingResponsed';
  // Needs the waiting status and both instalments. With `PendingResponsed` but no
  // `lastInstallment` the header gets the context "tour", yet still the expiry time, which hangs
  // on the status alone.
  const isPartlyPaid = waitsForMoney && !!focusPay && !!lastInstallment;
  // A locked store removes the price bar altogether; an instalment that cannot be paid leaves the
  // bar in place but disabled.
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <BookingStatusHeader
        status={stripStatus(status, booking)}
        context={status === 'Pending' ? 'unanswered' : isPartlyPaid ? 'partlyPaid' : 'tour'}
        expiredTime={waitsForMoney ? bookingExpired : undefined}
        onExpired={store.refetch}
        renew={store.renew}
      />
      <TourRetrieveContent
        store={store}
        booking={booking}
        status={status}
        toDetailReadonly={toDetailReadonly}
        onPay={pay}
      />
      {focusPay && !store.isLocked && (
        <InstallmentPriceBar installment={focusPay} disabled={!store.canPay(focusPay)} onPay={() => pay(focusPay)} />
      )}
      <OfflineBookingSheet hasAction={!!action} onSetOfflineBooking={store.offlineBookAction} />
    </SafeAreaWrapperContent>
  );
});

const styles = StyleSheet.create({ none: { flexGrow: 1 } });
