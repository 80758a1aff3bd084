/*
 * Draws the summary card of a rental: the car's head, a status row or the category, a picture
 * beside the route, and a folded part with both counters. One open flag in CarDetail drives all
 * that moves, namely the dropdown, the foot with its chevron, and the picture and route in
 * Overview. The data comes from the carData prop or else from the selection store; as an observer,
 * the card follows the selection while no prop is given.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Button } from '@/common/components/Base/Button';
import { Text } from '@/common/components/Base/Text';
import { CM } from '@/common/components/Base/theme/CM';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { AnimatedDropdown } from '@/common/components/UI/AnimatedDropdown';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { CardFoot } from '@/modules/checkout/components/CardFoot';
import { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';
import type { CarData } from '../../models/CarData';
import { Car } from '../../routes';
import { CarHead } from '../CarHead';
import { FittedImage } from '../FittedImage';
import { TurningChevron } from '../TurningChevron';
import { useCarStyles } from '../useCarStyles';
import { CarCounters } from './CarCounterBlock';
import { CarStatusRow } from './CarStatusRow';
import { RoutePin } from './RoutePin';

type Props = {
  /** Offers the rental's details. */
  showContact?: boolean;
  /** The current selection when absent. */
  carData?: CarData | null;
  /**
   * CANCELED greys the card and disables its details and map buttons. CANCELED and PENDING both
   * bring up the status row, even for a car that has no booking id.
   */
  status?: BookingStatusEnum;
};

const { CANCELED, PENDING } = BookingStatusEnum;
const OPENING = { duration: 500, easing: Easing.bezier(0.25, 0.1, 0.25, 1) };

/** The summary card of a rental. It opens to both counters. */
export const CarDetail = observer(function CarDetail({ showContact, carData: given, status }: Props) {
  const { CarSelectedUIStore } = useStores().CarRootStore;
  const { t } = useTranslation();
  const { icon, button } = useTheme().color;
  const car = useCarStyles();
  const [open, setOpen] = useState(false);
  // Null counts as absent too, so a caller that passes null gets the current selection.
  const carData = given ?? CarSelectedUIStore.carData;
  const cancel = status === CANCELED;
  // Shared by the border, the foot and the small route's pins, so these change together on a
  // cancelled rental.
  const color = cancel ? icon.disable : button.primaryNormal;
  return (
    <View style={[styles.card, { borderColor: color }]}>
      <View style={styles.content}>
        <CarHead carData={carData} isGrey={cancel} />
        {carData.bookingId || cancel || status === PENDING ? (
          <CarStatusRow status={status} carData={carData} />
        ) : (
          <Text style={car.note}>{carData.modelCategory}</Text>
        )}
        <Overview carData={carData} open={open} color={color} />
        <AnimatedDropdown open={open} isFull style={styles.counters}>
          <CarCounters carData={carData} cancel={cancel} />
          {showContact && (
            <Button
              type="outline"
              size="medium"
              text={t('carRental.car.Rentaldetail')}
              disabled={cancel}
              onPress={() => DeeplinkManager.navigation.navigate(Car.CarRentDetail)}
            />
          )}
        </AnimatedDropdown>
      </View>
      <CardFoot
        text={t(open ? 'car.rental.Hide' : 'car.rental.See')}
        color={color}
        aria-expanded={open}
        onPress={() => setOpen(!open)}
      >
        <TurningChevron open={open} color={icon.strokeWhite} />
      </CardFoot>
    </View>
  );
});

/** The car, small beside its route; as the card opens it grows and the route makes way. */
function Overview({ carData, open, color }: { carData: CarData; open: boolean; color: string }) {
  const car = useCarStyles();
  // The card's content has 12 of padding and 1 of border on both sides, which makes 26; a change
  // to those styles must be matched here. For a main width of 358, whole is 332 and small is
  // min(150, 142) = 142, which leaves 332 - 142 - 8 = 182 for the route.
  const whole = CM.getScreenWidthWithMainPadding() - 26;
  // The route needs room for a whole date.
  const small = Math.min(150, whole - 190);
  // Runs from 0 for closed to 1 for open. Only the effect below writes it and both animated styles
  // read it, so size and fading stay in step. A press halfway makes the timing start from the
  // value reached.
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withTiming(open ? 1 : 0, OPENING);
  }, [open, progress]);
  // With whole at 332 and small at 142, the picture grows from 142 by 58 to 332 by 132.8.
  const picture = useAnimatedStyle(() => ({
    width: interpolate(progress.value, [0, 1], [small, whole]),
    height: interpolate(progress.value, [0, 1], [58, whole / 2.5]),
  }));
  // The route only fades and keeps its width. Once the picture fills the row there is no room left
  // beside it, and the row's hidden overflow cuts the route off.
  const route = useAnimatedStyle(() => ({ opacity: 1 - progress.value }));
  // The flag gives the pick-up its line and lower padding. It is also the React key, because
  // address and time can be the same at both ends.
  const ends = [
    { isFirst: true, address: carData.addressPickup, time: carData.start },
    { isFirst: false, address: carData.addressDropOff, time: carData.end },
  ];
  // The faded route stays mounted, so aria-hidden takes it away from screen readers while the open
  // counters give the same addresses and times.
  return (
    <View style={[car.row, styles.overview]}>
      <Animated.View style={picture}>
        <FittedImage uri={carData.modelPictureUrl} width="100%" height="100%" />
      </Animated.View>
      <Animated.View aria-hidden={open} style={[{ width: whole - small - 8 }, route]}>
        {ends.map(({ isFirst, address, time }) => (
          <View key={String(isFirst)} style={styles.end}>
            <RoutePin hasLine={isFirst} color={color} />
            <View style={[car.fill, isFirst && styles.first]}>
              <Text weight="semibold" numberOfLines={1} style={styles.address}>
                {address}
              </Text>
              <Text numberOfLines={1} style={car.note}>
                {time}
              </Text>
            </View>
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

/**
 * The card's hidden overflow clips the coloured foot to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderWidth: 1, borderRadius: 12, backgroundColor: ColorManager.white },
  content: { padding: 12 },
  overview: { overflow: 'hidden', marginTop: 8 },
  end: { flexDirection: 'row', gap: 4 },
  first: { paddingBottom: 6 },
  address: { fontSize: FontManager.bage },
  counters: { gap: 16, paddingTop: 8 },
});
