/*
 * Draws a stay as a card with the hotel's name, its picture, the two days with their times, and a
 * foot that leads to the hotel's page. The times come from the caller or are worked out from the
 * stay by `timesOf`. `isExpired` runs through all the parts: it greys the frame and texts, is
 * handed to the picture and the days, and disables the foot.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled, TextStyledExpired } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { DateManager } from '@/core/locale/DateManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { session } from '@/core/session';
import { CardFoot } from '@/modules/checkout/components/CardFoot';
import type { ModelHotelBookingDetail } from '../../models/booking/ModelHotelBookingDetail';
import { stayTimes } from '../../models/content/stayTimes';
import { ValueChip } from '../sections/ValueChip';
import { BookingPicture } from './BookingPicture';

/**
 * The template type stands for four names: `checkInTime1`, `checkInTime2`, `checkOutTime1` and
 * `checkOutTime2`. Since only these fields are asked for, an object that is no full booking detail
 * can be shown as well, as long as it has them.
 */
type Stay = Pick<
  ModelHotelBookingDetail,
  'hotelId' | 'hotelName' | 'hotelImage' | 'checkInDate' | 'checkOutDate' | `check${'In' | 'Out'}Time${1 | 2}`
>;
type Props = {
  stay: Stay;
  isExpired?: boolean;
  /** The two time chips in other words. */
  times?: { checkIn: string; checkOut: string };
};

/**
 * Of each pair, the field ending in 1 is the start of the span and the one ending in 2 its end.
 * This is the default value of `times`, so it runs only when the caller gives none. A caller's
 * `times` replaces both texts together.
 */
const timesOf = (stay: Stay) =>
  stayTimes({
    checkInFrom: stay.checkInTime1,
    checkInTo: stay.checkInTime2,
    checkOutFrom: stay.checkOutTime1,
    checkOutTo: stay.checkOutTime2,
  });

/**
 * `openAbove` puts the page on top of the booking even where the same page is already open further
 * down, so going back leads to the booking again. The hotel's name is sent along as the title.
 */
const showHotel = ({ hotelId, hotelName: title }: Stay) =>
  DeeplinkManager.openAbove(MainStack.HotelBookingHotelInfo, { hotelId, title, isNoSelectRooms: true });

/** The hotel and the days of a stay. Its foot opens the hotel's page, unless the booking is cancelled. */
export function StayHeaderCard({ stay, isExpired, times = timesOf(stay) }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { dividers, typography, icon } = useTheme().color;
  // One colour serves the border and the foot, so the two read as a single frame.
  const colour = isExpired ? dividers.defaultBoarder : dividers.complete;
  // When the stay is not expired, `dividerColor` is undefined and `textStyle` is falsy, so the
  // title gets no colours from here.
  return (
    <View style={[styles.card, { borderColor: colour }]}>
      <View style={styles.body}>
        <Title
          type="normal"
          text={stay.hotelName}
          dividerColor={isExpired ? typography.textBody : undefined}
          textStyle={isExpired && { color: typography.textBody }}
        />
        <View style={styles.row}>
          <BookingPicture uri={stay.hotelImage} isExpired={isExpired} />
          <View style={styles.days}>
            <Day name={t('hotel.common.checkin')} date={stay.checkInDate} time={times.checkIn} isExpired={isExpired} />
            <Day
              name={t('hotel.common.checkout')}
              date={stay.checkOutDate}
              time={times.checkOut}
              isExpired={isExpired}
            />
          </View>
        </View>
      </View>
      <CardFoot
        text={t('hotel.booking.hotel.detail')}
        color={colour}
        disabled={isExpired}
        onPress={() => showHotel(stay)}
      >
        <SVGBase xml={ImageManager.v2.icon16.Right_16px} width={12} height={12} color={icon.strokeWhite} />
      </CardFoot>
    </View>
  );
}

/**
 * One day of the stay, with its name above and the time beside it. An empty `time` leaves out the
 * chip, while a missing `date` is passed on to DateManager as it is.
 */
function Day({ name, date, time, isExpired }: { name: string; date?: Date; time: string; isExpired?: boolean }) {
  const styles = useStyles();
  // The day of the month is a text nested in that of the month and year, so the two flow as one
  // line in different sizes. The spaces between them sit inside the template strings, because JSX
  // drops white space at the end of a line.
  return (
    <View>
      <TextStyled size="extraBage" color="textBody">
        {name}
      </TextStyled>
      <View style={styles.day}>
        <TextStyledExpired isExpired={isExpired} size="extraSmall" weight="medium">
          <TextStyledExpired isExpired={isExpired} size="body" weight="bold" color="textButton">
            {`${DateManager.format(date, 'dd')} `}
          </TextStyledExpired>
          {`${DateManager.monthFormat(date, session.locale)} ${DateManager.yearFormat(date)}`}
        </TextStyledExpired>
        {!!time && <ValueChip text={time} isExpired={isExpired} style={styles.time} />}
      </View>
    </View>
  );
}

/**
 * `overflow` cuts the coloured foot to the round corners of the card. `flexWrap` lets the time
 * chip move below the date where the column is too narrow for both, and `columnGap` spaces them
 * only side by side.
 */
const useStyles = themedStyles(({ background }) => ({
  card: { borderWidth: 1, borderRadius: 12, overflow: 'hidden', backgroundColor: background.white },
  body: { gap: 8, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  days: { flex: 1, gap: 4 },
  day: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  time: { alignSelf: 'center', marginBottom: 0 },
}));
