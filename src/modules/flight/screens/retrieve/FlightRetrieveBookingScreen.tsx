/*
 * Loads one flight booking into the shared RetrieveBookingUIStore and shows it with its status, or
 * says why there is none. The route parameters decide which booking is fetched; a change of them,
 * or closing the view, clears the store. Coming back to the front fetches again if another view
 * has emptied it meanwhile. The button at the bottom depends on the status: a pending booking
 * leads to payment, another to the booking's fallback link.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent } from 'react';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { LoadingView } from '@/common/components/Base/loading/LoadingView';
import { HeaderTitle } from '@/common/components/Base/navbar';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { useBackInFront } from '@/common/functions/hook/useBackInFront';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { BookingStatusHeader } from '@/modules/myBooking/components/BookingStatusHeader';
import { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';
import { useNavigateToPayment } from '@/modules/payment/hooks/useNavigateToPayment';
import { flightPayment } from '../../components/booking/flightPayment';
import { FlightNotFound } from '../../components/FlightNotFound';
import { FlightRetrieveContent } from '../../components/retrieve/FlightRetrieveContent';

type Params = {
  /** The booking number and a surname, or the booking's id. */
  flightBookingKey?: string;
  passengerLastname?: string;
  id?: string;
  /** The booking was found already. */
  doNotFetch?: boolean | string;
};
type Props = NativeStackScreenProps<{ FlightRetrieveBooking: Params | undefined }, 'FlightRetrieveBooking'>;

/** One flight booking: at the counter, on the way, and for paying it. */
export const FlightRetrieveBookingScreen = observer(function FlightRetrieveBookingScreen({ navigation, route }: Props) {
  const { RetrieveBookingUIStore: store } = useStores().FlightRootStore;
  const { t } = useTranslation();
  const styles = useStyles();
  const toPayment = useNavigateToPayment();
  const { flightBookingKey = '', passengerLastname = '', id = '', doNotFetch } = route.params ?? {};
  // Read while rendering, so the observer redraws when one of them changes. Callbacks that run
  // later and need the current booking have to read it from the store again.
  const { bookingNumber, flightBooking, reservation, isLoading, bookingStatus: status } = store;

  const fetchBooking = () => void store.fetchRetrieveBooking(flightBookingKey, passengerLastname, id);
  // An effect event sees the latest doNotFetch and flightBooking without being a reason for the
  // effect to run again. If flightBooking were a dependency, a booking that had just loaded would
  // rerun the effect, and its cleanup would clear that booking.
  const open = useEffectEvent(() => {
    // The request is skipped only if the caller asks for that and a booking is there. With
    // doNotFetch set to 'true' but an empty store, it is fetched all the same.
    if (!doNotFetch || !flightBooking) fetchBooking();
  });
  // A link to another booking only changes the parameters of an open view.
  // biome-ignore lint/correctness/useExhaustiveDependencies: they are what is shown
  useEffect(() => {
    open();
    // Runs on closing and also before the effect runs for new parameters, so the booking shown
    // before is dropped when a link leads from DEMO3 to DEMO8.
    return () => store.clear();
  }, [store, flightBookingKey, passengerLastname, id]);
  // All views share the store: one that lay above this one has emptied it as it closed.
  useBackInFront(() => store.flightBooking ?? fetchBooking());

  const refresh = () => void store.refetchRetrieveBooking();
  // The header is drawn by the navigator and not by this component, so it has to be handed the
  // number again whenever that changes.
  useEffect(() => {
    navigation.setOptions({ headerTitle: () => <HeaderTitle title={bookingNumber} /> });
  }, [navigation, bookingNumber]);

  // Without a payment reference there is nothing to pay against, and the press does nothing.
  const payNow = async () => {
    if (flightBooking?.payment.SBPPaymentRef) await toPayment(flightPayment(flightBooking));
  };
  // The cases are tried in order: loading hides everything else, then a reservation is shown, and
  // only without one does isUnanswered tell a failed request, which can be retried, from a booking
  // that wasn't found. Pulling down in either of the last two fetches with the route's parameters,
  // whereas refresh asks the store to refetch.
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      {!isLoading && (
        <BookingStatusHeader
          status={status}
          expiredTime={store.paymentExpired}
          onExpired={refresh}
          renew={() => store.refetchRetrieveBooking({ isUnseen: true })}
        />
      )}
      {isLoading ? (
        <LoadingView type="loading_default" width={300} height={300} style={styles.wait} />
      ) : reservation ? (
        <FlightRetrieveContent reservation={reservation} />
      ) : (
        <ScrollViewWapper
          contentContainerStyle={styles.none}
          refreshControl={<PullToRefresh refreshing={false} onRefresh={fetchBooking} />}
        >
          {store.isUnanswered ? (
            <LoadFailed title={t('flight.retrieve.failed')} onRetry={fetchBooking} style={styles.none} />
          ) : (
            <FlightNotFound text="Not Found" style={styles.none} />
          )}
        </ScrollViewWapper>
      )}
      {store.showButton && (
        <FixBottomView>
          {status === BookingStatusEnum.PENDING ? (
            <Button type="solid" size="large" text={t('flight.retrieve.pay.now')} onPress={payNow} />
          ) : (
            <Button
              type="outline"
              size="large"
              text={t('flight.retrieve.rebooking')}
              onPress={() => void DeeplinkManager.parse(reservation?.fallbackUrl ?? '')}
            />
          )}
        </FixBottomView>
      )}
    </SafeAreaWrapperContent>
  );
});

/**
 * flexGrow lets a short message fill the height of the scroll view, while longer content can still
 * scroll.
 */
const useStyles = themedStyles(() => ({
  wait: { alignSelf: 'center' },
  none: { flexGrow: 1 },
}));
