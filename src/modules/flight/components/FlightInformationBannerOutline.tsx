/*
 * Lists journeys in a bordered box, one block for each row of data, with a column for travellers
 * and price at the right when an amount is given. The texts arrive already formatted, so nothing
 * here parses dates or looks up airports. Whether there is an amount also reaches each journey as
 * isPriced and decides how its date is placed. A journey's line may wrap, and its margins are
 * tuned for that.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Divider } from '@/common/components/Base/Divider';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import type { Airline } from '../models/trip/Airline';
import { AirlineImage } from './AirlineImage';

/** A journey, in texts that are ready to read. */
export interface BannerRow {
  /**
   * Icon addresses only; airlines without an icon are to be left out beforehand, as bannerRow
   * does.
   */
  readonly airlineImage: readonly string[];
  readonly from: string;
  readonly fromTime: string;
  readonly to: string;
  readonly toTime: string;
  readonly dateTime: string;
  /**
   * Shown as a raised +1 or +2 after the arrival time; zero or undefined shows nothing.
   */
  readonly numberOfOvernight?: number;
  /**
   * One line for each operator, keyed by the airline's code, so a code may occur only once in a
   * row. Undefined draws no lines.
   */
  readonly operatedBy?: readonly { readonly text: string; readonly airline: Airline }[];
}

type Props = {
  data: readonly BannerRow[];
  /** The price for all travellers together, without a currency. */
  amount?: string;
  /**
   * Read only when there is an amount; it is printed and also picks the plural of the word for
   * travellers.
   */
  numberOfPassenger?: number;
  style?: StyleProp<ViewStyle>;
};

/** Journeys in a frame, and what they cost when there is an amount. */
export function FlightInformationBannerOutline({ data, amount, numberOfPassenger = 0, style }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // An empty amount counts as none, so the price column goes and the dates move to the right edge.
  // The position in the key keeps two rows with the same route apart.
  return (
    <View style={[styles.box, style]}>
      <View style={styles.rows}>
        {data.map((row, n) => (
          <Journey key={`${row.from}${row.to}${String(n)}`} {...row} isPriced={!!amount} />
        ))}
      </View>
      {!!amount && (
        <View style={styles.price}>
          <Text style={styles.travellers}>
            {`${numberOfPassenger} ${t('flight.modal.summary.travelers', { count: numberOfPassenger })}`}
          </Text>
          <Text weight="semibold" style={styles.amount}>
            {amount}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * Takes its own settings out of the props and keeps the rest as `row`. The default of 0 lets a row
 * without overnight data pass the comparison below.
 */
function Journey({ isPriced, numberOfOvernight: nights = 0, ...row }: BannerRow & { isPriced: boolean }) {
  const styles = useStyles();
  const { icon } = useTheme().color;
  // Beside a price the date follows the times behind a short bar, as the right side is taken.
  // Without a price it has no bar and grows to fill the line, which sets it against the right
  // edge.
  return (
    <View style={styles.journey}>
      <View style={styles.line}>
        <View style={styles.logos}>
          <AirlineImage airlineImage={row.airlineImage} baseSize={24} />
        </View>
        <End place={row.from} time={row.fromTime} />
        <SVGBase xml={ImageManager.v2.icon16.Airplane_16px} color={icon.fillPrimary} />
        <End place={row.to} time={row.toTime} />
        {nights > 0 && <Text style={styles.nights}>{`+${nights}`}</Text>}
        {isPriced ? (
          <View style={styles.day}>
            <Divider type="vertical" height={16} lineStyle={styles.bar} />
            <Text style={styles.date}>{row.dateTime}</Text>
          </View>
        ) : (
          <Text style={[styles.date, styles.dateAtEnd]}>{row.dateTime}</Text>
        )}
      </View>
      {row.operatedBy?.map(({ text, airline }) => (
        <View key={airline.code} style={styles.operator}>
          {!!airline.primaryIconUrl && (
            <CachedImage source={{ uri: airline.primaryIconUrl }} resizeMode="contain" style={styles.logo} />
          )}
          <Text style={styles.operatorText}>{text}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Place and time are nested in one Text, so they flow as a single piece of text and only the place
 * is semibold.
 */
function End({ place, time }: { place: string; time: string }) {
  const styles = useStyles();
  return (
    <Text style={styles.end}>
      <Text weight="semibold" style={styles.end}>
        {place}
      </Text>
      {` ${time}`}
    </Text>
  );
}

/**
 * The line starts 6 to the left of its journey and the logos add 6 back, so they sit at 0. A day
 * block that wraps starts at -6, which puts its bar in the strip that the journey's hidden
 * overflow cuts off. Changing one of these margins or the column gap means checking the others.
 * The nights mark takes back 4 of the gap of 5 and so stands 1 away from the arrival time.
 */
const useStyles = themedStyles(({ dividers, typography }) => ({
  box: {
    flexDirection: 'row',
    gap: 4,
    padding: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: dividers.defaultBoarder,
  },
  rows: { flex: 1, gap: 16 },
  // The bar before a date that takes a line of its own falls outside, where it is cut off.
  journey: { gap: 4, overflow: 'hidden' },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 5, rowGap: 6, marginLeft: -6 },
  logos: { marginLeft: 6 },
  day: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  end: { marginVertical: 0, fontSize: FontManager.extraSmall, color: typography.textPrimary },
  nights: { marginLeft: -4, marginTop: -8, fontSize: FontManager.bage - 2, color: typography.textError },
  bar: { marginHorizontal: 0 },
  date: { marginVertical: 0, fontSize: FontManager.bage, color: typography.textBody },
  dateAtEnd: { flexGrow: 1, textAlign: 'right' },
  operator: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  logo: { width: 16, height: 16 },
  operatorText: { flexShrink: 1, marginVertical: 0, fontSize: FontManager.bage, color: typography.textBody },
  price: { alignItems: 'flex-end', justifyContent: 'flex-end' },
  travellers: { marginVertical: 0, fontSize: FontManager.bage, color: typography.textBody },
  amount: { marginVertical: 0, fontSize: FontManager.extraSmall, color: typography.textPrimary },
}));
