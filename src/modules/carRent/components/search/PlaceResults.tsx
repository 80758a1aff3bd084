/*
 * Lists the places found for the typed text, or a not-found note when there are none. The places
 * come from the parent and a press hands the whole model back; nothing is searched or stored here.
 * The type of a place picks its icon and its second line.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { HairlineDivider } from '@/common/components/UI/HairlineDivider';
import { dismissOnDrag } from '@/common/functions/dismissOnDrag';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import type { CarAutoCompleteModels } from '../../models/search/CarAutoCompleteModels';
import { NotFoundCar } from '../NotFoundCar';
import { useCarStyles } from '../useCarStyles';

/**
 * Keys must be unique within the list, as React tells the rows apart by them.
 */
type Props = { places: readonly CarAutoCompleteModels[]; onChoose: (place: CarAutoCompleteModels) => void };

const { Location_Fill_20px, Airplane_20px } = ImageManager.v2.icon20;
/**
 * Keyed by the type of a place. A type without an entry gets no icon from this map, so a new one
 * needs its line here.
 */
const icons = new Map([
  ['city', Location_Fill_20px],
  ['location', Location_Fill_20px],
  ['airport', Airplane_20px],
]);

/** The places that fit what is typed. */
export function PlaceResults({ places, onChoose }: Props) {
  // All hooks stand above the early return for an empty list. Below it their number would change
  // between renders, which React does not allow.
  const { t } = useTranslation();
  // The icons are tinted from the theme. In the second line a city shows the translated word for
  // city, and other types show their address.
  const { icon } = useTheme().color;
  const car = useCarStyles();
  if (places.length === 0) return <NotFoundCar style={styles.none} />;
  return (
    <ScrollViewWapper useInsetBottom keyboardShouldPersistTaps="handled" keyboardDismissMode={dismissOnDrag}>
      {places.map((place) => (
        <View key={place.key} style={styles.place}>
          <Touchable onPress={() => onChoose(place)} style={[car.row, styles.row]}>
            <SVGBase xml={icons.get(place.type)} width={20} height={20} color={icon.fillPrimary} />
            <View style={car.fill}>
              <Text weight="semibold">{place.title}</Text>
              <Text style={car.note}>{place.type === 'city' ? t('car.place.city') : place.address}</Text>
            </View>
          </Touchable>
          <HairlineDivider />
        </View>
      ))}
    </ScrollViewWapper>
  );
}

/**
 * The side padding is on the wrapper and not on the pressable row, so the divider is inset as
 * well.
 */
const styles = StyleSheet.create({
  place: { paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  row: { gap: 12, paddingVertical: 12 },
  none: { marginTop: 32 },
});
