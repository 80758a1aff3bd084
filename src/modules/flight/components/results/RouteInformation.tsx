/*
 * Draws a journey as one row: departure at the left, arrival at the right, and between them a line
 * with the stops above it and the duration below. The times come from the first and last segment,
 * the places from the journey's route. `End` draws both sides, and its nights label appears on the
 * arrival alone, since the departure passes none.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager, fontStyles } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { FlightDatetime } from '../../models/FlightDatetime';
import type { Journey } from '../../models/trip/Journey';
import { JourneyUtil } from '../../models/trip/JourneyUtil';
import { Dashes } from './Dashes';

/** When and where a journey begins and ends, and how long it takes. */
export function RouteInformation({ journey }: { journey: Journey }) {
  // Zero stops means a direct flight and decides three things below: the text, its colour, and
  // whether a plane or a dot marks the middle of the line.
  const { firstSegment, lastSegment, flightRoute, numberOfStop: stops, numberOfOvernight: nights } = journey;
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  return (
    <View style={styles.row}>
      <End time={firstSegment.flightDetail.departureDatetime} place={flightRoute.departure} />
      <View style={styles.way}>
        <View style={styles.line}>
          <View style={[styles.dot, styles.begin]} />
          <Dashes isFine />
          <View style={[styles.dot, styles.finish]} />
        </View>
        <Text style={[styles.fact, stops ? styles.stops : styles.good]}>
          {stops ? ` ${stops} ${t('flight.stop', { count: stops })} ` : ` ${t('flight.direct')} `}
        </Text>
        {stops ? (
          <View style={[styles.marker, styles.dot]} />
        ) : (
          <SVGBase xml={ImageManager.v2.icon16.Airplane_16px} color={icon.fillPrimary} style={styles.marker} />
        )}
        <Text style={[styles.fact, styles.good]}>
          {JourneyUtil.getTripDurationText(journey.tripDurationInAppFormat)}
        </Text>
      </View>
      <End time={lastSegment.flightDetail.arrivalDatetime} place={flightRoute.arrival} nights={nights} />
    </View>
  );
}

/**
 * Time and place are one text with a line break, so they are centred together and share a line
 * height.
 */
function End({ time, place, nights = 0 }: { time: string; place: string; nights?: number }) {
  const styles = useStyles();
  const text = (
    <Text style={styles.end}>
      <Text style={styles.time}>{FlightDatetime.time(time)}</Text>
      {`\n${place}`}
    </Text>
  );
  // The extra View is needed only for the label, which is placed absolutely against it. One night
  // gives '+1' at the upper right corner of the text.
  if (nights <= 0) return text;
  return (
    <View>
      {text}
      <Text style={styles.nights}>{`+${nights}`}</Text>
    </View>
  );
}

/**
 * The line fills `way` from behind and takes no part in its spacing. The other three children
 * share the height of 52: two facts of 17 and a dot of 4 leave two gaps of 7, so the centre of the
 * dot is at 17 + 7 + 2 = 26, right on the line. This holds while both facts are equally high. The
 * white of `marker` hides the line behind the plane; the dot keeps its own colour because `dot`
 * comes after `marker`.
 */
const useStyles = themedStyles(({ icon, typography }) => ({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  end: {
    minWidth: 48,
    marginVertical: 0,
    fontSize: FontManager.extraSmall,
    lineHeight: 21,
    textAlign: 'center',
    color: typography.textBody,
  },
  time: { ...fontStyles.semibold, marginVertical: 0, fontSize: FontManager.small, color: typography.textPrimary },
  nights: {
    position: 'absolute',
    top: -8,
    right: -6,
    marginVertical: 0,
    fontSize: FontManager.bage - 2,
    color: typography.textError,
  },
  way: { flex: 1, height: 52, alignItems: 'center', justifyContent: 'space-between' },
  line: { ...StyleSheet.absoluteFill, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: icon.fillPrimary },
  begin: { backgroundColor: icon.complete },
  finish: { backgroundColor: icon.error },
  marker: { borderWidth: 0, backgroundColor: '#fff' },
  fact: { marginVertical: 0, fontSize: FontManager.bage, lineHeight: 17 },
  stops: { color: typography.textPrimary },
  good: { color: typography.textComplete },
}));
