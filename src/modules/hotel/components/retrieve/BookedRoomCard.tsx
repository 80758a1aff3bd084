/*
 * Shows one booked room as a card: its name, its status row, then a picture and tags that open the
 * room's details when pressed. The expiry flag comes from the caller and is handed to each part
 * that shows the room, so the card keeps no state of its own.
 */
import { StyleSheet } from 'react-native';
import { Divider } from '@/common/components/Base/Divider';
import { TextStyledExpired } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import type { ModelRoomBooking } from '../../models/booking/ModelRoomBooking';
import { BookingPicture } from '../booking/BookingPicture';
import { showBookedRoom } from '../booking/RoomDetailLink';
import { TagsBookingRoomCard } from '../booking/TagsBookingRoomCard';
import { WrapItemDetail } from '../sections/WrapItem';
import { RoomStatus } from './RoomStatus';

/** One line of a booked stay. Once that is over or cancelled, it is grey and takes no touches. */
export function BookedRoomCard({ room, isExpired }: { room: ModelRoomBooking; isExpired: boolean }) {
  // The status row stays outside the touchable because it has a link of its own; nested, the two
  // presses would compete. Each part greys itself from the flag, while the touchable needs it only
  // to refuse presses.
  return (
    <WrapItemDetail style={styles.card}>
      <TextStyledExpired role="heading" aria-level={3} isExpired={isExpired} weight="semibold" size="textSmall">
        {room.name}
      </TextStyledExpired>
      <RoomStatus room={room} isExpired={isExpired} />
      <Divider />
      <Touchable testID="booked-room" disabled={isExpired} onPress={() => showBookedRoom(room)} style={styles.row}>
        <BookingPicture uri={room.roomImage} tryUri={room.tryImage} isExpired={isExpired} />
        <TagsBookingRoomCard item={room} type="retrieve" isExpired={isExpired} />
      </Touchable>
    </WrapItemDetail>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, paddingVertical: 12, borderRadius: 12 },
  row: { flexDirection: 'row', gap: 12 },
});
