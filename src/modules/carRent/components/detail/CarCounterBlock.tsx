/*
 * Shows the pick-up and the return of a rental, each with a route pin, its texts and a button that
 * opens a map. CarCounters splits one CarData into two counter records and draws a block for each,
 * the upper one with the line that leads on to the next pin. With cancel set, both blocks turn
 * grey and their map buttons are disabled.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Text } from '@/common/components/Base/Text';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';
import { settings } from '@/core/settings';
import { links } from '@/platform/links/links';
import type { CarData, LatLon } from '../../models/CarData';
import { useCarStyles } from '../useCarStyles';
import { RoutePin } from './RoutePin';

/**
 * Every field may be missing, since CarCounters also draws its two blocks without any carData.
 */
type CounterData = { name?: string; subname?: string; time?: string; latlon?: LatLon };

type Props = {
  /** The pick-up; else the return. */
  top?: boolean;
  cancel?: boolean;
  counterData: CounterData;
};

function openMap({ name = '', latlon }: CounterData): void {
  const place = `${name}@${latlon?.porLatitude ?? ''},${latlon?.porLongitude ?? ''}`;
  void links.open(`${settings.hosts.maps}/maps/?q=${encodeURIComponent(place)}`);
}

/** Where and when a car is picked up or returned. */
export function CarCounterBlock({ top, cancel, counterData }: Props) {
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  const car = useCarStyles();
  // Without cancel this is a falsy value, which style arrays skip.
  const grey = cancel && car.grey;
  // Also part of the button's accessibility label, because the visible button text is the same on
  // both blocks.
  const side = t(top ? 'car.rental.PickUp' : 'car.rental.DropOff');
  return (
    <View style={styles.block}>
      <RoutePin hasLine={top} color={cancel ? icon.disable : icon.fillPrimary} />
      <View style={[car.fill, top && styles.above]}>
        <Text weight="semibold" style={[car.link, grey]}>
          {side}
        </Text>
        <Text weight="semibold" style={grey}>
          {counterData.name}
        </Text>
        <Text style={[car.note, grey]}>{counterData.subname}</Text>
        <Text style={grey}>{counterData.time}</Text>
      </View>
      <Button
        type="outline"
        size="small"
        icon={ImageManager.v2.icon20.Send_20px}
        iconsize={16}
        text={t('car.rental.Map')}
        accessibilityLabel={`${t('car.rental.Map')}, ${side}`}
        disabled={cancel || !counterData.name}
        onPress={() => openMap(counterData)}
        style={styles.map}
      />
    </View>
  );
}

/** Both ends of a rental. */
export function CarCounters({ carData, cancel }: { carData?: CarData; cancel?: boolean }) {
  // The empty object lets the destructuring work without carData; all the fields are then
  // undefined and both map buttons are disabled for want of a name.
  const { addressPickup, subAdressPickup, start, pickUpLatLon, addressDropOff, subAdressDropOff, end, dropOffLatLon } =
    carData ?? {};
  return (
    <View>
      <CarCounterBlock
        top
        cancel={cancel}
        counterData={{ name: addressPickup, subname: subAdressPickup, time: start, latlon: pickUpLatLon }}
      />
      <CarCounterBlock
        cancel={cancel}
        counterData={{ name: addressDropOff, subname: subAdressDropOff, time: end, latlon: dropOffLatLon }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', gap: 8 },
  above: { paddingBottom: 16 },
  map: { paddingHorizontal: 10 },
});
