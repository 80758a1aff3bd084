/*
 * Shows a booked room's state as a coloured badge and, beside it, a link. The room's booking
 * status picks the badge's picture, colours and text, and also which link is drawn: details while
 * a payment or refund is awaited, the voucher otherwise. Expiry overrides the colours and disables
 * either link.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';
import { openDocument } from '@/core/navigation/openDocument';
import { BooingStatusRoomDetail as Room } from '../../models/booking/bookingEnums';
import type { ModelRoomBooking } from '../../models/booking/ModelRoomBooking';
import { ArrowLink } from '../booking/ArrowLink';
import { RoomDetailLink } from '../booking/RoomDetailLink';

/**
 * COMPLETED is missing because its badge shows the booking reference instead of a label.
 */
const LABELS: Partial<Record<Room, string>> = {
  [Room.WAITINGFORPAYMENT]: 'hotel.booking.room.status.waitng.for.payment',
  [Room.WAITINGFORVOUCHER]: 'hotel.booking.room.status.waitng.for.voucher',
  [Room.CANCELED]: 'hotel.booking.room.status.canceled',
  [Room.WAITINGFOREFUND]: 'hotel.booking.room.status.waitng.for.refund',
  [Room.REFUND]: 'hotel.booking.room.status.refunded',
};

/** The badge of a booked room, and the way to its voucher or, before there can be one, to its details. */
export function RoomStatus({ room, isExpired }: { room: ModelRoomBooking; isExpired: boolean }) {
  const { t } = useTranslation();
  const { icon, typography, dividers } = useTheme().color;
  const { bookingStatus: status } = room;
  const { Clock_16px, Close_16px } = ImageManager.v2.icon16;
  // Anything that is neither completed nor cancelled falls to the clock, a refunded room and one
  // without a status included. The ink differs only there: primary text when there is a status,
  // white when there is none.
  const [picture, fill, ink] =
    status === Room.COMPLETED
      ? [ImageManager.v2.icon20.Room_20px, icon.fillPrimary, typography.textWhite]
      : status === Room.CANCELED
        ? [Close_16px, icon.error, typography.textWhite]
        : [Clock_16px, icon.pending, status ? typography.textPrimary : typography.textWhite];
  const color = isExpired ? typography.textWhite : ink;
  // A payment that was still awaited when the stay expired can't come any more, so its badge reads
  // as cancelled. For example, an expired WAITINGFORPAYMENT room keeps the clock, turns grey with
  // white ink, takes the cancelled label and has a disabled details link. Without a status there
  // is no label, and the badge holds just its picture.
  const label = status && LABELS[isExpired && status === Room.WAITINGFORPAYMENT ? Room.CANCELED : status];
  return (
    <View style={styles.row}>
      <View style={[styles.badge, { backgroundColor: isExpired ? dividers.defaultBoarder : fill }]}>
        <SVGBase xml={picture} width={16} height={16} color={color} />
        <TextStyled size="extraBage" weight="semibold" color={color}>
          {status === Room.COMPLETED ? room.bookingIdRef : label && t(label)}
        </TextStyled>
      </View>
      {status === Room.WAITINGFORPAYMENT || status === Room.WAITINGFOREFUND ? (
        <RoomDetailLink room={room} disabled={isExpired} />
      ) : (
        <ArrowLink
          text={t('hotel.booking.room.voucher')}
          subject={room.name}
          disabled={isExpired || !room.isVoucher}
          onPress={() => openDocument(room.urlBookingDetail)}
        />
      )}
    </View>
  );
}

/**
 * The badge may shrink, so a long reference or label gives way to the link beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  badge: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 12,
  },
});
