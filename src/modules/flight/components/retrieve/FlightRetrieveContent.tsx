/*
 * Lays out a retrieved booking as one scrolling page: status, flights and travellers above,
 * contact and payment below. The reservation arrives as a prop, while the status, the ticket
 * records and the refresh come from the retrieve store. Pulling the page down asks that store to
 * fetch again, and as an observer the page redraws when observable values it has read change.
 * Flight cards and travellers are two separate carousels, joined here by a ref so that a snap of
 * the first turns the second.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import type { CarouselHandle } from '@/common/components/Base/CarouselView';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Title } from '@/common/components/Base/Title';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { BookingStatusLine } from '@/modules/checkout/components/BookingStatusLine';
import { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';
import type { Reservation } from '../../models/booking/Reservation';
import { FlightBookingStatusEnum } from '../../models/retrieve/FlightBookingStatusEnum';
import { FlightDetailList } from '../FlightDetailList';
import { onPressDetail } from '../onPressDetail';
import { FlightRetrieveContact } from './FlightRetrieveContact';
import { FlightRetrievePaymentDetail } from './FlightRetrievePaymentDetail';
import { FlightRetrieveTravelers } from './FlightRetrieveTravelers';

/** A booking that was found. The travellers turn with the flight cards. */
export const FlightRetrieveContent = observer(function FlightRetrieveContent({
  reservation,
}: {
  reservation: Reservation;
}) {
  const { RetrieveBookingUIStore: store } = useStores().FlightRootStore;
  const { t } = useTranslation();
  const styles = useStyles();
  // A ref and not state, since turning the page needs no render of this component. Until the
  // carousel has handed itself over, a snap of the flight cards does nothing here.
  const travellers = useRef<CarouselHandle>(null);
  // `flightBooking` may be absent; the travellers then get an empty list of records and are drawn
  // without tickets.
  const { bookingStatus: status, flightBooking } = store;
  const { journeys, passengers, contactInfo } = reservation;
  // Once the booking is ticketed the status line gets no waiting text of its own; before that it
  // is told to speak of the awaited ticket.
  const hasEticket = flightBooking?.bookingStatus === FlightBookingStatusEnum.TICKETED;
  const { Stamp_Passed_Flight } = ImageManager.v2.commons;
  return (
    <ScrollViewWapper
      useInsetBottom
      showsVerticalScrollIndicator={false}
      refreshControl={
        <PullToRefresh refreshing={store.isReFetchLoading} onRefresh={() => void store.refetchRetrieveBooking()} />
      }
    >
      <View style={styles.section}>
        <SVGBase
          xml={status === BookingStatusEnum.PASSED ? Stamp_Passed_Flight : ImageManager.commons.flight_aircraft_bg}
          style={styles.picture}
        />
        <Title text={`${t('flight.retrieve.my.booking.title')} (${journeys.length})`} />
        <BookingStatusLine
          status={status}
          waitingText={hasEticket ? undefined : t('flight.retrieve.status.waiting.eTicket')}
          upcomingText={store.renderTextUpcoming}
        />
        <FlightDetailList
          reservation={reservation}
          onPress={onPressDetail(reservation)}
          isExpiration={status === BookingStatusEnum.CANCELED}
          onSnapItem={(index) => travellers.current?.snapToItem(index)}
        />
        <FlightRetrieveTravelers
          passengers={passengers}
          status={status}
          journeys={journeys}
          pnrs={flightBooking?.pnrs ?? []}
          setRef={(carousel) => {
            // The snap handler looks into the ref only when it runs, so it finds the carousel
            // although that is set after the flight cards were given their handler.
            travellers.current = carousel;
          }}
        />
      </View>
      <View style={[styles.section, styles.lower]}>
        {contactInfo && <FlightRetrieveContact contact={contactInfo} status={status} />}
        <FlightRetrievePaymentDetail reservation={reservation} store={store} />
      </View>
    </ScrollViewWapper>
  );
});

/**
 * The picture is positioned absolutely, so it takes no room from the title and the status line
 * that share its section.
 */
const useStyles = themedStyles(({ background }) => ({
  section: { gap: 8, padding: 16 },
  lower: { gap: 24, paddingBottom: 32, backgroundColor: background.whiteOverlay },
  picture: { position: 'absolute', right: 16, top: 8 },
}));
