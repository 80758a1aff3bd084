/*
 * Draws one flight as a vertical timeline: the departure, a middle part with the aircraft, an
 * optional operating airline and the in-flight facilities, then the arrival unless a stop follows.
 * Texts come from the store's route metadata and go to small helper components, while the store's
 * failure and loading flags choose between a retry, a placeholder and the dropdown. The columns
 * line up through one shared indent.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { DashLine } from '@/common/components/Base/DashLine';
import { Dot } from '@/common/components/Base/Dot';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { CM } from '@/common/components/Base/theme/CM';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { MAIN_PADDINGHORIZONTAL_LR } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { Rect, Skeleton } from '@/platform/views/Skeleton';
import type { Airline } from '../../models/trip/Airline';
import type { TripDetailTravelSegment } from '../../stores/detail/TripDetailTravelSegment';
import { AirlineImage } from '../AirlineImage';
import { FacilityDropdown } from './FacilityDropdown';

/** The indent of the details of a flight, under its airline's logo. */
export const INDENT = 44;

type Props = {
  uiStore: TripDetailTravelSegment;
  /** The stop after the flight tells of the arrival. */
  hasStopPoint: boolean;
};

/** A flight, from its departure to its arrival. */
export const TravelSegmentView = observer(function TravelSegmentView({ uiStore, hasStopPoint }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  // Read inside the observer, so MobX redraws this view when an observable behind these texts
  // changes; End gets plain strings and observes nothing itself.
  const flight = uiStore.routeMetadata;
  // Failure is tested before loading, so an error stays on screen until the store clears
  // hasFailed, even if isLoading is true by then. Just the facilities switch between the three
  // cases; the departure and the aircraft are drawn in each of them.
  return (
    <View style={styles.flight}>
      <End
        logo={flight.fromFlagIconSrc}
        place={flight.fromText}
        date={flight.fromDateText}
        time={flight.fromTimeText}
        airport={flight.fromAirportText}
      />
      <View style={styles.middle}>
        <View style={styles.mark}>
          <Dot color={icon.complete} style={styles.dot} />
          <DashLine type="vertical" style={styles.line} />
          <Dot color={icon.error} style={styles.dot} />
        </View>
        <View style={styles.details}>
          <Aircraft details={flight.aircraftDetail} />
          {flight.operatedBy && <Operator {...flight.operatedBy.airline} />}
          {uiStore.hasFailed ? (
            <LoadFailed
              title={t('flight.detail.facility.failed')}
              onRetry={() => uiStore.fetchInFlightServices()}
              style={styles.failed}
            />
          ) : uiStore.isLoading ? (
            <FacilitySkeleton />
          ) : (
            <FacilityDropdown uiStore={uiStore} />
          )}
        </View>
      </View>
      {!hasStopPoint && (
        <End place={flight.toText} date={flight.toDateText} time={flight.toTimeText} airport={flight.toAirportText} />
      )}
    </View>
  );
});

type EndProps = { logo?: string; place: string; date: string; time: string; airport: string };

function End({ logo, place, date, time, airport }: EndProps) {
  const styles = useStyles();
  // The logo's box is drawn even without a logo, which keeps the arrival's texts in line with
  // those of the departure. The double negation keeps an empty string from reaching the View as a
  // bare text child. The place is cut to one line so that the date keeps its room, and the
  // airport's leading space sits in a template string because JSX would drop it at the start of a
  // line.
  return (
    <View style={styles.end}>
      <View style={styles.logo}>{!!logo && <AirlineImage airlineImage={[logo]} />}</View>
      <View style={styles.fill}>
        <View style={styles.placeLine}>
          <Text weight="semibold" numberOfLines={1} style={[styles.fill, styles.place]}>
            {place}
          </Text>
          <Text style={styles.small}>{date}</Text>
        </View>
        <Text style={styles.small}>
          <Text weight="semibold" style={styles.time}>
            {time}
          </Text>
          {` ${airport}`}
        </Text>
      </View>
    </View>
  );
}

/**
 * The texts must differ from each other, since each one is its own React key.
 */
function Aircraft({ details }: { details: readonly string[] }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  // One or two facts share the row equally by flex. From three on, each keeps its own width but
  // may shrink, and the row wraps with the free space between the items.
  const isFull = details.length > 2;
  return (
    <Card>
      <View style={styles.cardTitle}>
        <SVGBase xml={ImageManager.v2.icon16.Airplane_16px} width={16} height={16} color={icon.fillPrimary} />
        <Text weight="semibold" style={styles.heading}>
          {t('flight.detail.aircraft.detail.title')}
        </Text>
      </View>
      <View style={[styles.facts, isFull && styles.spread]}>
        {details.map((text) => (
          <Title
            key={text}
            isCaption
            type="normal"
            weight="regular"
            text={text}
            textStyle={styles.fact}
            style={isFull ? styles.shrink : styles.fill}
          />
        ))}
      </View>
    </Card>
  );
}

/**
 * The caller spreads a whole airline, of which these two fields are used; without an icon URL the
 * name stands alone.
 */
function Operator({ name, primaryIconUrl }: Pick<Airline, 'name' | 'primaryIconUrl'>) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.operator}>
      <Text weight="medium" style={styles.heading}>
        {t('flight.search.operated.by')}
      </Text>
      <View style={styles.cardTitle}>
        {!!primaryIconUrl && <AirlineImage airlineImage={[primaryIconUrl]} baseSize={24} />}
        <Text style={[styles.shrink, styles.heading]}>{name}</Text>
      </View>
    </View>
  );
}

function FacilitySkeleton() {
  // The drawing needs its width as a number, so the room of the details column is worked out: the
  // screen less the side paddings and the indent. If the paddings come to 32 on a screen 390 wide,
  // that gives 390 - 32 - 44 = 314.
  const width = CM.screenWidth() - MAIN_PADDINGHORIZONTAL_LR - INDENT;
  return (
    <Skeleton {...ColorManager.skeleton} speed={2} width={width} height={40}>
      <Rect x={0} y={0} width={width} height={40} rx={6} />
    </Skeleton>
  );
}

/**
 * The logo box and the mark column are both 32 wide with a right margin of INDENT - 32, here 12,
 * so what stands beside them starts at 44. INDENT must not fall below 32, or the margin turns
 * negative and the columns overlap. The line's flex fills the height between the two dots.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  flight: { gap: 8 },
  fill: { flex: 1 },
  shrink: { flexShrink: 1 },
  end: { flexDirection: 'row' },
  logo: { width: 32, height: 32, marginTop: 4, marginRight: INDENT - 32 },
  placeLine: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  place: { fontSize: FontManager.small, color: typography.textButton },
  time: { fontSize: FontManager.small, color: typography.textPrimary },
  small: { fontSize: FontManager.extraSmall, color: typography.textBody },
  middle: { flexDirection: 'row' },
  mark: { width: 32, marginRight: INDENT - 32, alignItems: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4 },
  line: { flex: 1, marginVertical: 4 },
  details: { flex: 1, gap: 8 },
  failed: { paddingVertical: 8, paddingHorizontal: 0 },
  cardTitle: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  heading: { fontSize: FontManager.extraSmall, color: typography.textPrimary },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, marginTop: 4 },
  spread: { justifyContent: 'space-between' },
  fact: { fontSize: FontManager.extraSmall },
  operator: { gap: 4, padding: 12, borderRadius: 12, backgroundColor: background.disabled },
}));
