/*
 * Fetches one booking by its id and the holder's last name, and shows it with the action that
 * fits: paying for it, or booking again once it is cancelled or past. Each booking has a store of
 * its own, which is created with the view. The standing worked out from the booking decides the
 * header, the bottom button and whether the view keeps asking for news. Without a booking the view
 * shows a loader, a retry or a not-found notice.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { LoadingView } from '@/common/components/Base/loading/LoadingView';
import { HeaderTitle } from '@/common/components/Base/navbar';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { NotFoundBlock } from '@/modules/checkout/components/NotFoundBlock';
import { BookingStatusHeader } from '@/modules/myBooking/components/BookingStatusHeader';
import { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';
import { toPayment } from '@/modules/payment/hooks/useNavigateToPayment';
import { activitiesPayment } from '../../components/booking/activitiesPayment';
import { RetrieveContent } from '../../components/retrieve/RetrieveContent';
import { localeRetrieve } from '../../locale/booking';
import { bookingStanding } from '../../models/booking/bookingStanding';
import { Activities } from '../../routes';
import { ActivitiesRetrieveStore } from '../../stores/retrieve/ActivitiesRetrieveStore';

type Params = {
  bookingId?: string;
  /** The last name of the booking's holder. */
  lastName?: string;
  /** The service's record, where the caller has just fetched it and `needFetch` is false. */
  existedData?: unknown;
  /**
   * Only an explicit false lets `existedData` count. If it is true or left out, the record is
   * ignored and the view fetches for itself.
   */
  needFetch?: boolean;
};
type Props = NativeStackScreenProps<{ ActivitiesRetrieveBooking: Params | undefined }, 'ActivitiesRetrieveBooking'>;

/** One booking of activities: at the gate, and for paying it. */
export function ActivitiesRetrieveBookingScreen(props: Props) {
  // Both values go into the key: moving from 'A1|Lee' to 'A2|Lee' mounts a fresh view with a new
  // store and the first package selected. A change of `existedData` alone does not.
  const { bookingId, lastName } = props.route.params ?? {};
  // A link to another booking only changes the parameters of an open view.
  return <BookingView key={`${bookingId}|${lastName}`} {...props} />;
}

/** A paid booking is asked for its voucher so often, in milliseconds. */
const VOUCHER_POLL = 5000;

const BookingView = observer(function BookingView({ navigation, route }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { bookingId, lastName, existedData, needFetch } = route.params ?? {};
  // Built once per mount. Parameters that change later do not reach this store, which is why
  // another booking needs another key.
  const [store] = useState(
    () =>
      new ActivitiesRetrieveStore(
        { bookingId, holderLastName: lastName },
        needFetch === false ? existedData : undefined,
      ),
  );
  // An index into the booking's packages, shared by the content, which changes it, and by
  // `bookAgain`, which opens that package's activity.
  const [selected, setSelected] = useState(0);
  const booking = store.data;
  // Stays undefined as long as there is no booking, so everything that reads it before the early
  // return has to allow for that.
  const standing = booking && bookingStanding(booking, ConfigurationManager.getNumber('days.to.show.up.upcoming'));
  const refetch = useCallback(() => void store.refetch(), [store]);
  const waitsForVoucher = standing?.payment === 'waitingForVoucher';

  useEffect(() => {
    // A record handed over by the caller is shown as it is, without a first fetch.
    if (!store.data) refetch();
  }, [store, refetch]);
  useEffect(() => {
    navigation.setOptions({ headerTitle: () => <HeaderTitle title={booking?.bookingId ?? ''} /> });
  }, [navigation, booking?.bookingId]);
  // Depends on the yes or no and not on the booking itself, so a refetch that brings the same
  // standing does not restart the timer. The first request goes out after 5000 milliseconds, and
  // the timer ends when the standing changes or the view closes.
  useEffect(() => {
    if (!waitsForVoucher) return;
    const timer = setInterval(refetch, VOUCHER_POLL);
    return () => clearInterval(timer);
  }, [waitsForVoucher, refetch]);

  // With a booking at hand this is passed over, so a refetch leaves the page standing instead of
  // swapping it for the loader.
  if (!booking || !standing) {
    if (store.isLoading) return <LoadingView type="loading_default" style={styles.whole} />;
    // No answer can be tried again; an answer without a booking cannot, and says so.
    return store.isUnanswered ? (
      <LoadFailed title={t('activities.retrieve.failed.title')} onRetry={refetch} style={styles.screen} />
    ) : (
      <NotFoundBlock text={t(localeRetrieve.notFound)} style={styles.screen} />
    );
  }

  const { packages, prices, paymentReference, bookingHolder } = booking;
  const pay = async () => {
    // Rows and packages are matched by place: row 0 takes the name of package 0. A row keeps its
    // own title where that name is empty or there is no such package. Each row is copied, so the
    // booking in the store keeps its titles.
    const rows = prices.rows.map((row, place) => ({ ...row, title: packages[place]?.activityName || row.title }));
    const mail = bookingHolder.email;
    await toPayment(activitiesPayment({ items: packages, prices: { ...prices, rows }, paymentReference, mail }));
  };
  // `push` puts a new detail page on top even if one is already open, so going back returns to
  // this booking.
  const bookAgain = () =>
    DeeplinkManager.navigation.push(MainStack.ActivitiesStack, {
      screen: Activities.Detail,
      params: { id: packages[selected]?.activityId },
    });
  // The two are read separately: `status` drives the header and the offer to book again, `payment`
  // the pay button, which also needs a payment reference.
  const { status, payment } = standing;
  return (
    <SafeAreaWrapper noneFocus={['top', 'bottom']} style={styles.screen}>
      {!waitsForVoucher && (
        <BookingStatusHeader
          status={status}
          expiredTime={booking.paymentExpired}
          onExpired={refetch}
          renew={() => store.refetch({ isUnseen: true })}
        />
      )}
      <ScrollViewWapper showsVerticalScrollIndicator={false}>
        <RetrieveContent booking={booking} standing={standing} selected={selected} onSelect={setSelected} />
      </ScrollViewWapper>
      {payment === 'waitingForPayment' && !!paymentReference && (
        <FixBottomView>
          <Button
            type="solid"
            size="large"
            text={t(localeRetrieve.payButton)}
            disabled={store.isLoading}
            onPress={pay}
          />
        </FixBottomView>
      )}
      {(status === BookingStatusEnum.CANCELED || status === BookingStatusEnum.PASSED) && (
        <FixBottomView>
          <Button type="outline" size="large" text={t(localeRetrieve.rebooking)} onPress={bookAgain} />
        </FixBottomView>
      )}
    </SafeAreaWrapper>
  );
});

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  whole: { flex: 1, alignSelf: 'center' },
}));
