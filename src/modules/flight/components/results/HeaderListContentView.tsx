/*
 * Sums up the outbound offer in a card of two lines, followed by the heading and a notice for the
 * list beneath. The first line holds the airline and the price per passenger, the second the date,
 * both airports with their times and an edit icon. All values are read from the one offer passed
 * in, and the whole card is a single press target, so the icon has no handler of its own.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Divider } from '@/common/components/Base/Divider';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { NumberFormat } from '@/core/locale/NumberFormat';
import { useTranslation } from '@/core/locale/useTranslation';
import { FlightDatetime } from '../../models/FlightDatetime';
import type { SearchResult } from '../../models/results/SearchResult';

/**
 * `onPress` is optional and goes straight to the card; without it the summary is still drawn, but
 * a press does nothing.
 */
type Props = { selectedFlight: SearchResult; onPress?: () => void; style?: StyleProp<ViewStyle> };

/** The chosen departure, over the return list. A press leads back to change it. */
export function HeaderListContentView({ selectedFlight: offer, onPress, style }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  // The night count is drawn only above 0. An arrival on the same day, or on the day before with
  // -1, therefore gets no mark, as on the result cards.
  const { flightRoute, numberOfOvernight: nights } = offer.legOne;
  const { departureDatetime, arrivalDatetime } = offer.flightTime;
  // Uses the same display price as the result card, so the amount does not change once the offer
  // is chosen. For a fare shown without tax, 1290 with 300 tax reads 990 in both places.
  const price = NumberFormat.numberWithCommas(offer.sellingPriceAndTaxWithGimmick.sellingPrice);
  // The price is nested in the text of its unit, so both run on as one line of text, such as "990
  // THB/" and the word for a passenger. The notice passes `searchType` as translation context,
  // which lets its wording differ by kind of search.
  return (
    <View style={style}>
      <Touchable onPress={onPress} style={styles.card}>
        <View style={styles.line}>
          <Text weight="medium" numberOfLines={1} style={styles.airline}>
            {offer.airline.name}
          </Text>
          <Text style={styles.unit}>
            <Text weight="semibold" style={styles.price}>
              {price}
            </Text>
            {` ${offer.fareDetail.currency.code}/${t('flight.pax')}`}
          </Text>
        </View>
        <View style={styles.line}>
          <Text style={styles.date}>{FlightDatetime.date(offer.departureDate)}</Text>
          <Divider type="vertical" height={16} lineStyle={styles.bar} />
          <Text style={styles.end}>{`${flightRoute.departure} ${FlightDatetime.time(departureDatetime)}`}</Text>
          <SVGBase xml={ImageManager.icon24.flight_details} width={16} height={16} color={icon.fillPrimary} />
          <Text style={styles.end}>{`${flightRoute.arrival} ${FlightDatetime.time(arrivalDatetime)}`}</Text>
          {nights > 0 && <Text style={styles.nights}>{`+${nights}`}</Text>}
          <View style={styles.edit}>
            <SVGBase xml={ImageManager.v2.icon16.Edit_16px} color={icon.fillPrimary} />
          </View>
        </View>
      </Touchable>
      <Text role="heading" aria-level={2} weight="bold" style={styles.title}>
        {t('flight.search.header.list.title')}
      </Text>
      <View style={styles.notice}>
        <SVGBase xml={ImageManager.v2.icon16.Notice_16px} color={icon.error} />
        <Text style={styles.noticeText}>{t('flight.search.header.list.sub.title', { context: offer.searchType })}</Text>
      </View>
    </View>
  );
}

/**
 * `airline` takes the free width and is cut after one line, so a long name cannot push the price
 * out. `edit` also fills what is left of its line, which moves the icon to the right edge. The
 * negative margins of `nights` raise the mark and draw it closer to the arrival time: of the gap
 * of 6, 2 remain. `bar` drops the divider's own side margins, since the gap of `line` already
 * spaces it.
 */
const useStyles = themedStyles(({ background, dividers, typography }) => ({
  card: {
    gap: 4,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: dividers.complete,
    backgroundColor: background.whiteOverlay,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  airline: { flex: 1, fontSize: FontManager.textSmall, color: typography.textPrimary },
  price: { fontSize: FontManager.textSmall, color: typography.textPrimary },
  unit: { fontSize: FontManager.bage, color: typography.textBody },
  date: { fontSize: FontManager.bage, color: typography.textBody },
  bar: { marginHorizontal: 0 },
  end: { fontSize: FontManager.bage, color: typography.textPrimary },
  nights: { marginLeft: -4, marginTop: -8, fontSize: FontManager.bage - 2, color: typography.textError },
  edit: { flex: 1, alignItems: 'flex-end' },
  title: { marginTop: 16, fontSize: FontManager.small, color: typography.textPrimary },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 12 },
  noticeText: { flexShrink: 1, fontSize: FontManager.bage, color: typography.textBody },
}));
