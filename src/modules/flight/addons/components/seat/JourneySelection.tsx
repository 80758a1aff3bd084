/*
 * Draws a card for each journey of the reservation in the cart, with a row for each flight of its
 * legs. The journeys come from CartStore; the seats of a row come from SeatUIStore, looked up by
 * the journey's place and the segment's place. A press first points SeatUIStore at the flight and
 * then opens the seat screen with the same two indexes.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { type KindScreenProps, SeatAddonEnums } from '../../routes';
import { useAddons } from '../useAddons';
import { SegmentBox } from './SegmentBox';

/** The journeys of the reservation, each with its flights. */
export const JourneySelection = observer(function JourneySelection({
  navigation,
}: Pick<KindScreenProps, 'navigation'>) {
  const { CartStore, SeatUIStore: seats } = useAddons();
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  // Without a reservation this is undefined and nothing is drawn. `journeyIndex` is the place in
  // this list, which the store and the route are given; `journey.journeyIndex` serves only as the
  // key.
  return CartStore.reservation?.journeys.map((journey, journeyIndex) => {
    // Segment indexes start again at 0 in each leg, so the first flight of a second leg has the
    // same pair of indexes as that of the first. The test on `leg` further down keeps it from
    // being given those seats.
    const { cityPair, journeys: legs } = journey.splittedFlight;
    // A place without a name shows its code twice: "Bangkok" with BKK gives "Bangkok (BKK)", an
    // empty name gives "BKK (BKK)".
    const route = [cityPair.from, cityPair.to].map(({ name, code }) => `${name || code} (${code})`).join(' - ');
    return (
      <View key={journey.journeyIndex} style={styles.card}>
        <View style={styles.head}>
          <View style={[styles.ring, journeyIndex === 1 && styles.turned]}>
            <SVGBase xml={ImageManager.v2.icon16.Airplane_16px} color={icon.fillPrimary} />
          </View>
          <View style={styles.titles}>
            <Text>{t(journeyIndex === 0 ? 'flight.depart' : 'flight.return')}</Text>
            <Text weight="semibold">{route}</Text>
          </View>
        </View>
        {legs.flatMap(({ segments }, leg) =>
          segments.map(({ flightDetail }, segmentIndex) => (
            <SegmentBox
              key={flightDetail.departureDatetime + flightDetail.route}
              flight={flightDetail}
              number={segmentIndex + 1}
              // The maps are those of the first leg.
              seats={leg === 0 ? seats.flight(journeyIndex, segmentIndex) : undefined}
              onPress={() => {
                // Comes before the navigation, so that the store is already at this flight when
                // the seat screen opens.
                seats.show(journeyIndex, segmentIndex);
                navigation.navigate(SeatAddonEnums.SeatSelect, { journeys: journey, journeyIndex, segmentIndex });
              }}
            />
          )),
        )}
      </View>
    );
  });
});

const useStyles = themedStyles(({ background, icon }) => ({
  card: { gap: 16, padding: 16, borderRadius: 16, backgroundColor: background.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  ring: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: icon.fillPrimary,
  },
  turned: { transform: [{ rotate: '180deg' }] },
  titles: { flex: 1 },
}));
