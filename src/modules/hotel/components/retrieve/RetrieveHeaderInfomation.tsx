/*
 * Draws the top of a booked stay's page: a heading with the number of nights, a status line inside
 * it, and the stay's card below. The detailed booking state passed in is reduced to a coarser
 * status for the line, and the differences lost that way are given back through a context and a
 * waiting text.
 */
import { View } from 'react-native';
import { useTranslation } from '@/core/locale/useTranslation';
import { BookingStatusLine } from '@/modules/checkout/components/BookingStatusLine';
import { upcomingText } from '@/modules/checkout/models/upcomingText';
import { BooingStatusDetail as Detail, HotelBookingStatusEnum as Status } from '../../models/booking/bookingEnums';
import { daysUntil } from '../../models/booking/bookingStates';
import type { ModelHotelBookingDetail } from '../../models/booking/ModelHotelBookingDetail';
import { StayHeaderCard } from '../booking/StayHeaderCard';
import { StayHeading } from '../booking/StayHeading';

type Props = { stay: ModelHotelBookingDetail; detail?: Detail; isExpired: boolean };

/**
 * Several states share one line: the three completed ones all become COMPLETED, and both cancelled
 * ones CANCELED. The map is partial, so a state without an entry gives the line no status, just as
 * a missing detail does.
 */
const LINES: Partial<Record<Detail, Status>> = {
  [Detail.WAITINGFORPAYMENT]: Status.PENDING,
  [Detail.COMPLETEDWAITINGFORVOUCHER]: Status.COMPLETED,
  [Detail.COMPLETEDCOMPLETED]: Status.COMPLETED,
  [Detail.COMPLETEDCONFIRMSOMEROOM]: Status.COMPLETED,
  [Detail.UPCOMING]: Status.UPCOMING,
  [Detail.PASSED]: Status.PASSED,
  [Detail.CANCELED]: Status.CANCELED,
  [Detail.CANCELEDREFUND]: Status.CANCELED,
};

/**
 * UPCOMING has no label here, because its words depend on the days left and are passed to the line
 * separately.
 */
const LABELS = {
  [Status.PENDING]: 'hotel.booking.head.status.waitng.for.payment',
  [Status.COMPLETED]: 'hotel.booking.head.status.confirm',
  [Status.PASSED]: 'hotel.booking.head.status.passed',
  [Status.CANCELED]: 'hotel.booking.head.status.canceled',
};

/** Where a booked stay stands, and its card. */
export function RetrieveHeaderInfomation({ stay, detail, isExpired }: Props) {
  const { t } = useTranslation();
  // Such a stay has the status COMPLETED like a confirmed one, so without this text the line could
  // not tell that the voucher is still to come.
  const waitsForVoucher = detail === Detail.COMPLETEDWAITINGFORVOUCHER;
  return (
    <View>
      <StayHeading title={t('hotel.booking.title')} nights={stay.numberOfNights} isPassed={detail === Detail.PASSED}>
        <BookingStatusLine
          status={detail && LINES[detail]}
          labels={LABELS}
          context={detail === Detail.COMPLETEDCONFIRMSOMEROOM ? 'someRooms' : undefined}
          waitingText={waitsForVoucher ? t('hotel.booking.head.status.waitng.for.voucher') : undefined}
          upcomingText={stay.checkInDate && upcomingText(daysUntil(stay.checkInDate))}
        />
      </StayHeading>
      <StayHeaderCard stay={stay} isExpired={isExpired} />
    </View>
  );
}
