/*
 * Draws one leg of a booked flight as a card: direction, departure time and date, the two
 * airports, the airline with its flight code and stops, and a foot. The facts come from the search
 * result it is given; airport and operator codes are turned into names through the managers while
 * drawing. Expiry is decided by the caller and passed down as a flag, which swaps the text and
 * icon colours for the disabled one. The parts keep no state, and a press goes straight back to
 * the caller.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Tag } from '@/common/components/Base/Tag';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { CardFoot } from '@/modules/checkout/components/CardFoot';
import { AirlineManager } from '../managers/AirlineManager';
import { AirportManager } from '../managers/AirportManager';
import { FlightDatetime } from '../models/FlightDatetime';
import type { SearchResult } from '../models/results/SearchResult';
import { JourneyDirectionEnum } from '../models/trip/JourneyDirectionEnum';
import { AirlineImage } from './AirlineImage';

type Props = {
  item: SearchResult;
  /**
   * Picks the wording of the title and goes back through onPress; the flight itself comes from
   * `item` alone.
   */
  leg: JourneyDirectionEnum;
  width: number;
  /**
   * Left out, the card gets no press handler and the title is not drawn as a caption. An expired
   * card still passes presses on if this is set, which is why FlightDetailList holds it back for
   * expired bookings.
   */
  onPress?: (item: SearchResult, leg: JourneyDirectionEnum) => void;
  /** The booking has expired: the card is grey. */
  isExpiration?: boolean;
  /**
   * Last in the card's style list, so its values win over the width and the grey border.
   */
  style?: StyleProp<ViewStyle>;
};

/** One leg of what is booked; a press tells more of it. */
export function FlightDetailCard({ item, leg, width, onPress, isExpiration, style }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  const { Clock_16px, Calendar_16px, Airplane_16px } = ImageManager.v2.icon16;
  // The return card reads legOne too, because the return journey arrives as a SearchResult of its
  // own. With stops on the way, time, date and flight code are still those of the first segment.
  const { departureDatetime, flightCode } = item.legOne.firstSegment.flightDetail;
  // Zero or missing stops show the word for a direct flight; a count such as 2 goes both into the
  // text and into the translation, which picks the plural by it. The operators are drawn only when
  // operatedFlight is set, whatever operatedBy holds.
  const { numberOfStop: stops, operatedFlight, operatedBy } = item.legOne;
  // A falsy value here is skipped in a style array, so a card that has not expired keeps the
  // colours of its own styles.
  const grey = isExpiration && styles.grey;
  const tint = isExpiration ? icon.disable : icon.fillPrimary;
  return (
    <Card
      onPress={onPress && (() => onPress(item, leg))}
      style={[styles.card, { width }, isExpiration && styles.greyCard, style]}
    >
      <View style={styles.row}>
        <Title
          isCaption={!!onPress}
          type="normal"
          text={t(leg === JourneyDirectionEnum.DEPARTURE ? 'flight.depart.flight' : 'flight.return.flight')}
          dividerColor={tint}
          textStyle={grey}
          style={styles.title}
        />
        <SVGBase xml={Clock_16px} width={16} height={16} color={tint} />
        <Text style={[styles.fact, grey]}>{FlightDatetime.time(departureDatetime)}</Text>
        <SVGBase xml={Calendar_16px} width={16} height={16} color={tint} />
        <Text style={[styles.fact, grey]}>{FlightDatetime.date(departureDatetime)}</Text>
      </View>
      <View style={[styles.row, styles.route]}>
        <Place code={item.from} width={width} isGrey={isExpiration} />
        <SVGBase xml={Airplane_16px} width={16} height={16} color={tint} />
        <Place code={item.to} width={width} isGrey={isExpiration} />
      </View>
      <View style={[styles.row, styles.airline]}>
        <Airlines item={item} isGrey={isExpiration} />
        <Tag text={` ${flightCode} `} textStyle={grey} />
        <Tag
          text={stops ? ` ${stops} ${t('flight.stop', { count: stops })} ` : ` ${t('flight.direct')} `}
          textStyle={grey}
        />
      </View>
      {operatedFlight && (
        <View style={[styles.row, styles.operators]}>
          <Text style={[styles.small, grey]}>{t('flight.search.operated.by')}</Text>
          {operatedBy.map((code) => (
            <Operator key={code} code={code} isGrey={isExpiration} />
          ))}
        </View>
      )}
      <View style={styles.foot}>
        <CardFoot text={t('flight.see.detail.booking')} color={tint} />
      </View>
    </Card>
  );
}

type PartProps = { isGrey?: boolean };

/**
 * Each airport may take half of what is left after 84 is set aside: on a card 344 wide that is
 * (344 - 84) / 2 = 130. The limit makes a long airport name end in an ellipsis on its single line,
 * so it cannot push the plane or the other airport aside.
 */
function Place({ code, width, isGrey }: PartProps & { code: string; width: number }) {
  const styles = useStyles();
  const airport = AirportManager.getAirportByCode(code);
  return (
    <View style={{ maxWidth: (width - 84) / 2 }}>
      <Text weight="semibold" style={[styles.code, isGrey && styles.grey]}>
        {airport.code}
      </Text>
      <Text numberOfLines={1} style={[styles.small, isGrey && styles.grey]}>
        {airport.name}
      </Text>
    </View>
  );
}

function Airlines({ item, isGrey }: PartProps & { item: SearchResult }) {
  const { t } = useTranslation();
  const styles = useStyles();
  // One airline for each entry of airlineSegment. Icons that have no address drop out in the
  // flatMap below, but their airlines still count towards the length, so two airlines with one
  // icon still read as the main name followed by the words for others.
  const airlines = item.legOne.airlineSegment.map(({ flightDetail }) => flightDetail.airlineModel);
  return (
    <>
      <AirlineImage airlineImage={airlines.flatMap(({ primaryIconUrl }) => primaryIconUrl || [])} baseSize={24} />
      <Text weight="medium" numberOfLines={2} style={[styles.airlineName, isGrey && styles.grey]}>
        {airlines.length > 1 ? `${item.airline.name} ${t('flight.search.airline.others')}` : item.airline.name}
      </Text>
    </>
  );
}

/**
 * Returns a fragment, so logo and name are direct children of the wrapping operators row and share
 * its gap. The code is the React key there, so it must not occur twice in one leg.
 */
function Operator({ code, isGrey }: PartProps & { code: string }) {
  const styles = useStyles();
  const { primaryIconUrl, name } = AirlineManager.getAirlineByCode(code);
  return (
    <>
      {!!primaryIconUrl && <CachedImage source={{ uri: primaryIconUrl }} resizeMode="contain" style={styles.logo} />}
      <Text style={[styles.small, isGrey && styles.grey]}>{name}</Text>
    </>
  );
}

/**
 * The foot is positioned absolutely and takes no space in the layout; the card's bottom padding of
 * 48 keeps the rows above from running under it. Change the two together.
 */
const useStyles = themedStyles(({ icon, typography }) => ({
  card: { borderWidth: 1, borderColor: icon.fillPrimary, paddingBottom: 48, overflow: 'hidden' },
  greyCard: { borderColor: icon.disable },
  grey: { color: icon.disable },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flex: 1 },
  fact: { marginVertical: 0, fontSize: FontManager.extraSmall, color: typography.textPrimary },
  route: { justifyContent: 'space-between', marginTop: 12 },
  code: { marginVertical: 0, fontSize: FontManager.body, lineHeight: 28, color: typography.textPrimary },
  small: { marginVertical: 0, fontSize: FontManager.bage, color: typography.textBody },
  airline: { flexWrap: 'wrap', marginTop: 12 },
  airlineName: { flex: 1, marginVertical: 0, fontSize: FontManager.bage, color: typography.textPrimary },
  operators: { flexWrap: 'wrap', marginTop: 8 },
  logo: { width: 16, height: 16 },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0 },
}));
