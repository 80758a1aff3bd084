/*
 * Draws a wrapping row of facility tags, keyed by their text, which must therefore differ within
 * one car.
 */
import { StyleSheet, View } from 'react-native';
import { Tag } from '@/common/components/Base/Tag';
import type { FacilityChip } from '../../managers/CarIconManager';

/** The facilities of a car, as tags. */
export function SpecialInfo({ propertys }: { propertys?: readonly FacilityChip[] }) {
  // An empty list still gives an empty row; only a missing one gives nothing.
  if (!propertys) return null;
  return (
    <View style={styles.row}>
      {propertys.map((chip) => (
        <Tag key={chip.text} {...chip} style={styles.tag} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  tag: { paddingHorizontal: 7 },
});
