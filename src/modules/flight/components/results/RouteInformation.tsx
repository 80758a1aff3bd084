import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Dot } from '@/common/components/Base/Dot';
import { FontManager } from '@/common/components/Base/FontManager';
import { SVGBase } from '@/common/components/Base/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { useTheme } from '@/common/components/Base/ThemeProvider';
import { themedStyles } from '@/common/components/Base/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { FlightDatetime } from '../../FlightDatetime';
import type { Journey } from '../../models/Journey';
import { JourneyUtil } from '../../models/JourneyUtil';
import { Dashes } from './Dashes';

/** When and where a journey begins and ends, and how long it takes. */
export function RouteInformation({ journey }: { journey: Journey }) {
  const { firstSegment, lastSegment, flightRoute, numberOfStop: stops, numberOfOvernight: nights } = journey;
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  return (
    <View style={styles.row}>
      <End time={firstSegment.flightDetail.departureDatetime} place={flightRoute.departure} />
      <View style={styles.way}>
        <View style={styles.line}>
          <Dot color={icon.complete} />
          <View style={styles.dashes}>
            <Dashes length={3} gap={2} thickness={0.5} />
          </View>
          <Dot color={icon.error} />
        </View>
        <Text style={[styles.fact, !stops && styles.good]}>
          {stops ? ` ${stops} ${t('flight.stop', { count: stops })} ` : ` ${t('flight.direct')} `}
        </Text>
        <View style={styles.marker}>
          {stops ? <Dot /> : <SVGBase xml={ImageManager.v2.icon16.Airplane_16px} color={icon.fillPrimary} />}
        </View>
        <Text style={[styles.fact, styles.good]}>
          {JourneyUtil.getTripDurationText(journey.tripDurationInAppFormat)}
        </Text>
      </View>
      <End time={lastSegment.flightDetail.arrivalDatetime} place={flightRoute.arrival} nights={nights} />
    </View>
  );
}

function End({ time, place, nights = 0 }: { time: string; place: string; nights?: number }) {
  const styles = useStyles();
  return (
    <Text centered style={styles.end}>
      <Text weight="semibold" style={styles.time}>
        {FlightDatetime.time(time)}
      </Text>
      {nights > 0 && <Text style={styles.nights}>{`+${nights}`}</Text>}
      {`\n${place}`}
    </Text>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  end: { minWidth: 48, alignItems: 'center' },
  time: { marginVertical: 0, fontSize: FontManager.small, lineHeight: 24, color: typography.textPrimary },
  place: { marginVertical: 0, fontSize: FontManager.extraSmall, lineHeight: 20, color: typography.textBody },
  nights: {
    position: 'absolute',
    top: -6,
    left: '100%',
    marginLeft: -4,
    fontSize: FontManager.bage - 2,
    color: typography.textError,
  },
  way: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'space-between' },
  line: { ...StyleSheet.absoluteFill, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8 },
  dashes: { flex: 1 },
  marker: { height: 16, paddingHorizontal: 4, justifyContent: 'center', backgroundColor: '#fff' },
  fact: { marginVertical: 0, fontSize: FontManager.bage, lineHeight: 17, color: typography.textPrimary },
  good: { color: typography.textComplete },
}));
