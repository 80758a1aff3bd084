/*
 * Shows the seat map of one segment, with the passengers to seat, a foldable legend and a row of
 * buttons. SeatUIStore holds the current segment index, passenger, layout and buttons; the journey
 * comes with the route params, and the index picks the segment out of it. A tap on a passenger or
 * button writes to the store or calls one of its actions, and the observer redraws from there. The
 * fold of the legend is local state.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { ButtonBack } from '@/common/components/Base/navbar';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Tag } from '@/common/components/Base/Tag';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { AnimatedDropdown } from '@/common/components/UI/AnimatedDropdown';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { AirlineImage } from '../../components/AirlineImage';
import type { Segment } from '../../models/trip/Segment';
import { PassengerSelection } from '../components/seat/PassengerSelection';
import { SeatDetail } from '../components/seat/SeatDetail';
import { SeatLayoutGrid } from '../components/seat/SeatLayoutGrid';
import { useAddons } from '../components/useAddons';
import type { KindScreenProps } from '../routes';

/** The legend unfolds once the screen has slid in. */
const UNFOLDS_AFTER = 500;

/** The seat map of one flight. */
export const SeatSelection = observer(function SeatSelection({ navigation, route }: KindScreenProps<'SeatSelect'>) {
  const { SeatUIStore: seats } = useAddons();
  const { t } = useTranslation();
  // Follows the window when it turns or resizes; it sets the width of the unfolding legend.
  const { width } = useWindowDimensions();
  const { fillPrimary } = useTheme().color.icon;
  const [open, setOpen] = useState(false);
  // Runs once for each mount, so a legend folded by hand after the 500 ms stays folded. The
  // cleanup stops the timer when the screen is left sooner, before it can set state on an
  // unmounted component.
  useEffect(() => {
    const timer = setTimeout(() => setOpen(true), UNFOLDS_AFTER);
    return () => clearTimeout(timer);
  }, []);

  const { Up_16px, Down_16px } = ImageManager.v2.icon16;
  // There may be no segment at this index, in which case the title is left out and the rest still
  // draws.
  const segment = route.params.journeys.splittedFlight.legOne.segments[seats.segmentIndex];
  // A second tap, while the screen slides away, must not close the one below.
  const whileShown = (act: () => void) => () => navigation.isFocused() && act();
  // The scroll view is keyed by the segment index, so going from segment 0 to 1 builds a new one
  // that starts at the top. The store's button list decides labels and order: the first is drawn
  // as outline, the rest as solid. Labels serve as React keys and so must differ from one another.
  return (
    <SafeAreaWrapperContent noneFocus={['bottom']}>
      <View style={styles.header}>
        <ButtonBack navigation={navigation} color={fillPrimary} onPress={whileShown(() => seats.onCloseSeatLayout())} />
        {segment && <FlightTitle segment={segment} />}
      </View>
      <View style={styles.row}>
        <PassengerSelection
          {...seats.dataPassenger}
          current={seats.selectPassengerIndex}
          onSelect={(index) => {
            // Assigned to the store, not copied into local state, so `current` follows from the
            // one value held there.
            seats.selectPassengerIndex = index;
          }}
        />
        <Touchable
          accessibilityLabel={t('flight.add.on.seat.legend')}
          aria-expanded={open}
          onPress={() => setOpen(!open)}
          style={styles.toggle}
        >
          <SVGBase xml={open ? Up_16px : Down_16px} color={fillPrimary} />
        </Touchable>
      </View>
      <AnimatedDropdown open={open} style={{ width }}>
        <SeatDetail />
      </AnimatedDropdown>
      <ScrollView key={seats.segmentIndex} showsVerticalScrollIndicator={false} contentContainerStyle={styles.map}>
        <SeatLayoutGrid seat_layouts_data={seats.dataLayout} />
      </ScrollView>
      <FixBottomView wrapperStyle={styles.buttons}>
        {seats.button.map(({ label, disabled, onClick }, n) => (
          <Button
            key={label}
            type={n === 0 ? 'outline' : 'solid'}
            size="large"
            text={label}
            disabled={disabled}
            onPress={whileShown(onClick)}
            containerStyle={styles.button}
            style={styles.pill}
          />
        ))}
      </FixBottomView>
    </SafeAreaWrapperContent>
  );
});

/**
 * The aircraft chip's condition is turned into a boolean because React Native does not accept a
 * bare string placed directly in a View.
 */
const FlightTitle = ({ segment: { flightDetail, aircraftModel } }: { segment: Segment }) => (
  <View style={[styles.row, styles.title]}>
    <AirlineImage airlineImage={[flightDetail.airlineModel.primaryIconUrl ?? '']} baseSize={28} />
    <View>
      <Text role="heading" aria-level={1} weight="semibold">
        {flightDetail.route}
      </Text>
      <View style={[styles.row, styles.chips]}>
        <Tag mode="information" text={flightDetail.flightCode} />
        {!!aircraftModel.name && <Tag mode="information" text={aircraftModel.name} />}
      </View>
    </View>
  </View>
);

/**
 * `button` has flex 1 so that however many buttons the store gives share the row's width equally,
 * less the gaps of 24 between them.
 */
const styles = StyleSheet.create({
  header: { minHeight: 64, alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { gap: 8 },
  chips: { gap: 4 },
  toggle: { width: 40, height: 60, alignItems: 'center', justifyContent: 'center' },
  map: { paddingVertical: 8, paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  buttons: { flexDirection: 'row', gap: 24 },
  button: { flex: 1 },
  pill: { paddingHorizontal: 4 },
});
