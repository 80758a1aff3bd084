/*
 * Opens the page of a booked room, either from the link drawn here or from other code through
 * `showBookedRoom`.
 */
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import type { ModelRoomBooking } from '../../models/booking/ModelRoomBooking';
import { ArrowLink } from './ArrowLink';

/**
 * The room travels as the whole object and not as an id, so the page is opened with the very data
 * the caller holds.
 */
export const showBookedRoom = (room: ModelRoomBooking): void =>
  DeeplinkManager.openAbove(MainStack.HotelBookingRoomInfo, { room });

export function RoomDetailLink({ room, disabled }: { room: ModelRoomBooking; disabled?: boolean }) {
  const { t } = useTranslation();
  return (
    <ArrowLink
      underline
      text={t('hotel.booking.room.detail')}
      subject={room.name}
      disabled={disabled}
      onPress={() => showBookedRoom(room)}
    />
  );
}
