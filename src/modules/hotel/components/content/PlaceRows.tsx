/*
 * Turns places into rows of a name and a distance chip, for the page sections and for their
 * sheets. PlacesSheet heads each group with its type and passes the group's places to PlaceRows,
 * which reads the distance unit from the settings store itself, so callers need not pass a unit.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { NearbyPlace, PlaceGroup } from '../../models/content/ModelLocalInformation';
import { HotelSectionTitle } from '../sections/HotelSectionTitle';
import { SectionSheet, type SheetProps } from '../sections/SectionSheet';
import { ValueChip } from '../sections/ValueChip';
import { SheetPanel } from '../sections/WrapItem';

/** Places with their distances, in the traveller's unit. */
export const PlaceRows = observer(function PlaceRows({ places }: { places: readonly NearbyPlace[] }) {
  // Read during render inside an observer, so a change of an observable unit redraws the rows in
  // place. An unset or empty choice falls back to 'Km'.
  const unit = useStores().AccountProfileStore.SettingUIStore.selectDistanceUnit || 'Km';
  const { t } = useTranslation();
  return (
    <View style={styles.rows}>
      {places.map((place, line) => (
        <View key={String(line)} style={styles.row}>
          <TextStyled size="extraBage" style={styles.name}>
            {t(place.locationName)}
          </TextStyled>
          <ValueChip weight="medium" text={t('hotel.common.distance', place.getUnitApp(unit))} />
        </View>
      ))}
    </View>
  );
});

/**
 * Leaves title in the spread, so the caller's title reaches SectionSheet.
 */
export function PlacesSheet({ data, ...sheet }: SheetProps<readonly PlaceGroup[]> & { title: string }) {
  const { t } = useTranslation();
  return (
    <SectionSheet {...sheet}>
      {data.map(({ type, itemPlaces }, place) => (
        <View key={String(place)}>
          <HotelSectionTitle text={t(type)} style={styles.title} />
          <SheetPanel>
            <PlaceRows places={itemPlaces} />
          </SheetPanel>
        </View>
      ))}
    </SectionSheet>
  );
}

/**
 * The flexing name wraps in the space left of the chip.
 */
const styles = StyleSheet.create({
  rows: { gap: 4 },
  row: { flexDirection: 'row', gap: 8 },
  name: { flex: 1, marginTop: 2 },
  title: { marginBottom: 8 },
});
