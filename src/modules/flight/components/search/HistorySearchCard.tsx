/*
 * Draws one earlier search as a card with its route, dates and number of travellers. The card as a
 * whole is one press target, and an optional icon in the corner is a second one with its own
 * handler. The card changes nothing itself: what a press does is up to the parent.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { DateManager } from '@/core/locale/DateManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { datesOf, type SearchCriteria } from '../../models/search/SearchCriteria';

/**
 * The three iconRight props belong together. Without iconRight no corner button is drawn, and the
 * other two have no effect.
 */
type Props = {
  data: SearchCriteria;
  onPress: () => void;
  /** A button in the upper right corner. */
  iconRight?: string;
  /**
   * Called without arguments, so the parent has to bind the search it is meant for.
   */
  iconRightAction?: () => void;
  /**
   * Read out by screen readers. The button shows just an icon, so without this label it would have
   * no name.
   */
  iconRightLabel?: string;
  style?: StyleProp<ViewStyle>;
};

/** A search made before; a press searches again. */
export function HistorySearchCard({ data, onPress, iconRight, iconRightAction, iconRightLabel, style }: Props) {
  // Renamed to count because the translation takes it under that name. The number is also printed
  // in front of the translated word, so for 2 travellers the text begins with 2 and the
  // translation itself need not contain it.
  const { from, to, numberOfPassengers: count } = data;
  // The dates are derived from the criteria by datesOf and then formatted as one text in the
  // current locale.
  const { start, end } = datesOf(data);
  const styles = useStyles();
  const { icon } = useTheme().color;
  const { t } = useTranslation();
  const { Swap_Fill_16px, Calendar_16px, User_Fill_16px } = ImageManager.v2.icon16;
  return (
    <View style={style}>
      <Card onPress={onPress} style={styles.card}>
        <View style={styles.route}>
          <Text weight="semibold">{from.code}</Text>
          <SVGBase xml={Swap_Fill_16px} color={icon.fillPrimary} />
          <Text weight="semibold">{to.code}</Text>
        </View>
        <View style={styles.facts}>
          <SVGBase xml={Calendar_16px} color={icon.fillEmpty} />
          <Text style={styles.fact}>{DateManager.fullDateFormatInclude(start, end, LocaleManager.locale)}</Text>
          <SVGBase xml={User_Fill_16px} color={icon.fillEmpty} />
          <Text style={styles.fact}>{`${count} ${t('flight.common.traveler', { count })}`}</Text>
        </View>
      </Card>
      {!!iconRight && (
        <Touchable accessibilityLabel={iconRightLabel} onPress={iconRightAction} style={styles.corner}>
          <SVGBase xml={iconRight} color={icon.fillEmpty} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The corner button is placed over the card, out of the layout, so it takes no room from the
 * route. It is a sibling that comes after the card: it is drawn on top, and a press on it does not
 * count as a press on the card. In the route, alignSelf keeps the grey background as wide as its
 * content instead of the whole card.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  card: { gap: 8 },
  route: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 8,
    backgroundColor: background.disabled,
  },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  fact: { marginRight: 8, fontSize: FontManager.bage, color: typography.textBody },
  corner: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
