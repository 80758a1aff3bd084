/*
 * Draws the heading of a stay and its card below it, both from the booking's `hotelBookingDetail`.
 */
import { View } from 'react-native';
import { useTranslation } from '@/core/locale/useTranslation';
import type { ModelBooking } from '../../models/booking/ModelBooking';
import { StayHeaderCard } from './StayHeaderCard';
import { StayHeading } from './StayHeading';

type Props = { hotelinfo: ModelBooking; isExpiration?: boolean; isPayment?: boolean };

/** The stay at the head of its confirmation and of its payment. */
export function HeaderInfomation({ hotelinfo: { hotelBookingDetail: stay }, isExpiration, isPayment }: Props) {
  const { t } = useTranslation();
  // In a payment `nights` goes out as undefined, and StayHeading then draws the plain section
  // title in place of a title with the count in brackets.
  return (
    <View>
      <StayHeading title={t('hotel.booking.summary.header')} nights={isPayment ? undefined : stay.numberOfNights} />
      <StayHeaderCard stay={stay} isExpired={isExpiration} />
    </View>
  );
}
