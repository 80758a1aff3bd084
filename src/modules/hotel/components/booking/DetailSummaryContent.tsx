/*
 * Sums up a booking in a bordered box: the hotel's name and the date on top, then a row for each
 * room line with its nights, bed and price. The date comes in as finished text, and the price is
 * the amount already prepared for this summary, so only its money format is applied here.
 */
import { View } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import type { ModelRoomBooking } from '../../models/booking/ModelRoomBooking';

/**
 * Each line's `bookingId` is its key, so the ids must differ within the list.
 */
type Props = { hotelName: string; date: string; ListRoomSelected: readonly ModelRoomBooking[] };

/** The hotel, the days and the rooms, in short. */
export function DetailSummaryContent({ hotelName, date, ListRoomSelected }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <TextStyled size="extraSmall" weight="semibold" style={styles.left}>
          {hotelName}
        </TextStyled>
        <TextStyled right size="extraSmall" color="textTextLink" style={styles.date}>
          {date}
        </TextStyled>
      </View>
      {ListRoomSelected.map((room) => (
        <ItemBooking key={room.bookingId} room={room} />
      ))}
    </View>
  );
}

/**
 * Reads its own translation and styles, so the list only has to hand it the room.
 */
function ItemBooking({ room }: { room: ModelRoomBooking }) {
  const { t } = useTranslation();
  const styles = useStyles();
  // The nights go into the text twice: as `night` for the wording and as `count`, by which the
  // translation picks singular or plural.
  const { name, numberOfNights: night, numberOfRooms, bedType, currency } = room;
  // Only the first bed type is named. With an empty list the line stays blank instead of failing
  // on `key`.
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        <TextStyled size="extraSmall">
          {t('hotel.detailSummaryModal.count.name.room.and.nights', { night, room: numberOfRooms, name, count: night })}
        </TextStyled>
        <TextStyled size="extraBage" color="textBody">
          {bedType[0] ? t(bedType[0].key) : ''}
        </TextStyled>
      </View>
      <TextStyled size="extraSmall" weight="semibold" color="textTextLink">
        {moneyText(room.priceDisplay_detailSummary)}
        <TextStyled size="bage" color="textBody">{` ${currency}`}</TextStyled>
      </TextStyled>
    </View>
  );
}

/**
 * `left` takes the width that the price or date leaves free, so long names wrap there. The date
 * may use at most half of the row: 150 of 300.
 */
const useStyles = themedStyles(({ border }) => ({
  box: { gap: 8, padding: 12, borderWidth: 1, borderRadius: 12, borderColor: border },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  left: { flex: 1, marginVertical: 0 },
  date: { maxWidth: '50%', marginVertical: 0 },
}));
