/*
 * Describes the wait between two flights: how long it lasts, at which airport, and from when to
 * when. The transit segment supplies both neighbouring flights and the duration; place and date
 * are taken from the first flight, and the second adds the time at which the wait ends. The card
 * reads these values once per render and keeps no state.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Divider } from '@/common/components/Base/Divider';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { FlightDatetime } from '../../models/FlightDatetime';
import { JourneyUtil } from '../../models/trip/JourneyUtil';
import type { TripDetailTransitSegment } from '../../stores/detail/TripDetailTransitSegment';

/** A stop between two flights, and how long it takes. */
export function StopPointCard({ uiStore }: { uiStore: TripDetailTransitSegment }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  // The duration comes from the store and is not worked out from the two dates shown below it, so
  // the two have to agree there.
  const { segmentOne: arrival, segmentTwo: onward, duration } = uiStore;
  // The airport belongs to the first flight's detail. Its code and city make the heading, and its
  // full name goes into the last line.
  const { code, name, city } = arrival.flightDetail.airportModel;
  // The bracket after the duration is literal text, so the opening one belongs to the translated
  // label before it. In the last line, times of 09:15 and 11:40 read "09:15-11:40". The date
  // beside the city is that of the first flight, also when the wait runs past midnight.
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <SVGBase xml={ImageManager.v2.icon20.Location_Fill_20px} width={20} height={20} color={icon.error} />
        <Text style={[styles.fill, styles.small]}>
          <Text weight="semibold" style={styles.stop}>
            {t('flight.detail.stop.point.title')}
          </Text>
          {` ${t('flight.detail.stop.point.duration')} `}
          <Text style={styles.stop}>
            {JourneyUtil.getTripDurationText(JourneyUtil.calculateHoursAndMinute(duration))}
          </Text>
          )
        </Text>
      </View>
      <Divider />
      <View style={styles.line}>
        <Text weight="semibold" numberOfLines={1} style={[styles.fill, styles.place]}>
          {`${code}, ${city.name}`}
        </Text>
        <Text style={styles.small}>{FlightDatetime.shortDate(arrival.date)}</Text>
      </View>
      <Text style={styles.small}>
        <Text weight="semibold" style={styles.time}>
          {`${FlightDatetime.time(arrival.date)}-${FlightDatetime.time(onward.date)}`}
        </Text>
        {` ${t('flight.detail.stop.point.at', { airport: name })}`}
      </Text>
    </View>
  );
}

/**
 * Nested texts inherit from the text around them, so the stop, place and time styles need to set
 * just what differs. The fill style gives the text the width left over by the icon or the date.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  card: { gap: 6, padding: 12, borderRadius: 12, backgroundColor: background.disabled },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  fill: { flex: 1 },
  small: { fontSize: FontManager.extraSmall, color: typography.textBody },
  stop: { fontSize: FontManager.extraSmall, color: typography.textError },
  place: { fontSize: FontManager.textSmall, color: typography.textButton },
  time: { fontSize: FontManager.textSmall, color: typography.textPrimary },
}));
