/*
 * Shows a saved tour as a low card, with the picture on the left and the title, months and price
 * on the right. It is driven by the saved item alone, which also goes to the heart, so a press
 * there acts on the same record. Unlike the card in the results, it can be pressed even when there
 * are no periods.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { LocaleManager } from '@/core/locale/LocaleManager';
import type { TourFavourite } from '../../models/TourFavourite';
import { monthLabels } from '../../models/TravelMonth';
import { TourPicture } from '../TourPicture';
import { TourLike } from './TourLike';
import { TourPrice } from './TourPrice';

/** A tour among the favourites. */
export function TourFavCard({ item, onPress }: { item: TourFavourite; onPress: () => void }) {
  const styles = useStyles();
  const { fillEmpty } = useTheme().color.icon;
  // The heart is a sibling of the card, so its press stays apart from onPress. With no periods the
  // joined labels are empty and a dash stands in. TourPrice gets no discount here, so it shows the
  // plain price, or the inquiry text when the price is 0.
  return (
    <View>
      <Card onPress={onPress} style={styles.card}>
        <View style={styles.picture}>
          <TourPicture uri={item.coverImage} />
        </View>
        <View style={styles.body}>
          <View>
            <Text weight="bold" numberOfLines={1}>
              {item.title}
            </Text>
            <View style={styles.when}>
              <SVGBase xml={ImageManager.v2.icon16.Calendar_16px} color={fillEmpty} />
              <Text numberOfLines={1} style={styles.months}>
                {monthLabels(item.periods, LocaleManager.locale).join(', ') || '-'}
              </Text>
            </View>
          </View>
          <TourPrice minPrice={item.minPrice} />
        </View>
      </Card>
      <TourLike isSmall tourFavData={item} />
    </View>
  );
}

/**
 * The picture's height of 120 sets the least height of the row; the body spreads over it, with the
 * title at the top and the price at the bottom.
 */
const useStyles = themedStyles(({ typography }) => ({
  card: { flexDirection: 'row', padding: 0 },
  picture: { width: 100, height: 120, overflow: 'hidden', borderTopLeftRadius: 12, borderBottomLeftRadius: 12 },
  body: { flex: 1, justifyContent: 'space-between', paddingHorizontal: 12, paddingVertical: 8 },
  when: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  months: { flex: 1, fontSize: FontManager.bage, color: typography.textBody },
}));
