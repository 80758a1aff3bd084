/*
 * Lays out one booking as a row of fixed height: the product's icon, a middle column with number,
 * content and date, and the status column. The model supplies the data and the action on press,
 * while the list's sort field decides which date is shown. A cancelled booking gets a grey card,
 * and the same flag is passed down to mute its texts.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Card } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Title } from '@/common/components/Base/Title';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { DateManager } from '@/core/locale/DateManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { BookingStatusEnum } from '../../models/BookingStatusEnum';
import type { MyBookingModel } from '../../models/MyBookingModel';
import { getDatetoShow, type SortField } from '../../models/sorting';
import { BookingProductStyle } from '../BookingProductStyle';
import { BookingContent } from './BookingContent';
import { BookingInfoBasePart } from './BookingInfoBasePart';
import { StatusColumn } from './StatusColumn';

const HEIGHT = 110;
const GAP = 8;
/**
 * A row takes 110 for the card and 8 for the gap, 118 in all. The list places rows by this number,
 * so the card's height and bottom margin have to stay built from the same constants.
 */
export const BOOKING_ROW_HEIGHT = HEIGHT + GAP;

type Props = {
  model: MyBookingModel;
  /** The card shows the date that its list is sorted by. */
  sortBy: SortField;
};

/**
 * memo compares model and sortBy by identity: a model changed in place would not redraw the card.
 * Changes that come from the clock are handled inside StatusColumn.
 */
export const BookingCard = memo(function BookingCard({ model, sortBy }: Props) {
  useTranslation();
  const styles = useStyles();
  const isCanceled = model.status === BookingStatusEnum.CANCELED;
  // Either a Date, which is formatted for the current locale below, or a text that is shown as it
  // is. Without a date the line stays empty but keeps its place.
  const date = getDatetoShow(model, sortBy) ?? '';
  return (
    <Card testID="booking-card" onPress={() => model.go()} style={[styles.card, isCanceled && styles.canceled]}>
      <SVGBase xml={BookingProductStyle.getIconModule(model.type)} width={48} height={48} style={styles.icon} />
      <View style={styles.texts}>
        <Title isCaption type="normal" numberOfLines={1} text={model.bookingId} />
        <BookingContent model={model} isDisable={isCanceled} />
        <BookingInfoBasePart
          dateInterval={date instanceof Date ? DateManager.fullDateFormat(date, LocaleManager.locale) : date}
          isDisable={isCanceled}
        />
      </View>
      <StatusColumn model={model} />
    </Card>
  );
});

/**
 * Zero padding lets the status column's tint reach the card's edges.
 */
const useStyles = themedStyles(({ background }) => ({
  card: { height: HEIGHT, flexDirection: 'row', marginHorizontal: 16, marginBottom: GAP, padding: 0 },
  canceled: { backgroundColor: background.disabled },
  icon: { marginTop: 8, marginHorizontal: 6 },
  texts: { flex: 1, justifyContent: 'space-between', paddingVertical: 7, paddingRight: 6 },
}));
