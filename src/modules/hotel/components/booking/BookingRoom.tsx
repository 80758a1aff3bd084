/*
 * Draws the card of one room line on the confirmation page: its name with the number of rooms, the
 * picture beside its tags, and a panel for special requests. The card keeps no state. A press on
 * the panel hands the line's `bookingId` up to the caller, which opens whatever takes the
 * requests.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Divider } from '@/common/components/Base/Divider';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import type { ModelRoomBooking } from '../../models/booking/ModelRoomBooking';
import { WrapItemDetail } from '../sections/WrapItem';
import { BookingPicture } from './BookingPicture';
import { TagsBookingRoomCard } from './TagsBookingRoomCard';

/**
 * The callback gets the id and not the item, so the caller has to find the line by `bookingId`
 * itself.
 */
type Props = { item: ModelRoomBooking; onPressRequests: (bookingId: string) => void };

/** One line of the rooms that are about to be booked. */
export function BookingRoom({ item, onPressRequests }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Only the plus icon needs the theme's colour directly; the other colours come through the
  // styles and the text components.
  const { icon } = useTheme().color;
  // The count is written only from two rooms on: 2 gives "2 x " before the name, 1 gives the name
  // alone. It is nested in the heading's own text, so both flow as one line and are read out
  // together. The whole request panel is the touch target, not just its plus.
  return (
    <WrapItemDetail style={styles.card}>
      <TextStyled role="heading" aria-level={3} weight="semibold" size="textSmall">
        {item.numberOfRooms > 1 && (
          <TextStyled weight="semibold" size="textSmall" color="textComplete">
            {`${item.numberOfRooms} x `}
          </TextStyled>
        )}
        {item.name}
      </TextStyled>
      <Divider />
      <View style={styles.row}>
        <BookingPicture uri={item.roomImage} tryUri={item.tryImage} />
        <TagsBookingRoomCard item={item} type="confirm" />
      </View>
      <Touchable onPress={() => onPressRequests(item.bookingId)} style={styles.requests}>
        <View style={styles.heading}>
          <Title isCaption type="normal" text={t('hotel.booking.room.special.requests.title')} />
          <SVGBase xml={ImageManager.v2.icon16.Plus_16px} width={16} height={16} color={icon.fillPrimary} />
        </View>
        <TextStyled size="extraBage" color="textBody">
          {t('hotel.booking.room.special.requests.detail')}
        </TextStyled>
      </Touchable>
    </WrapItemDetail>
  );
}

/**
 * The picture and its tags share a row with a gap of 12, while the request panel has its own
 * background to set it off within the card.
 */
const useStyles = themedStyles(({ background }) => ({
  card: { gap: 8, paddingVertical: 12, borderRadius: 12 },
  row: { flexDirection: 'row', gap: 12 },
  requests: { marginTop: 4, padding: 8, borderRadius: 8, backgroundColor: background.whiteOverlay },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
}));
