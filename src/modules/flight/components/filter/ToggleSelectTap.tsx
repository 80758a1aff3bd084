/*
 * Lays out equally wide toggles in a row and reports the name of the one pressed; the caller holds
 * the selection.
 */
import { StyleSheet, View } from 'react-native';
import { Toggle } from '@/common/components/Base/inputs/Toggle';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';

type Props<Name> = {
  /**
   * Names double as React keys, so they must be unique.
   */
  types: readonly { name: Name; text: string; disabled?: boolean }[];
  /**
   * A value that equals no name, undefined for example, leaves every toggle off.
   */
  selected: Name | undefined;
  /**
   * Gets the name without a check for whether it is already selected, so the caller decides what a
   * second press does.
   */
  onPress: (name: Name) => void;
};

/** Choices side by side, of which at most one is on. */
export function ToggleSelectTap<Name extends string | number>({ types, selected, onPress }: Props<Name>) {
  const { typography } = useTheme().color;
  return (
    <View style={styles.row}>
      {types.map(({ name, text, disabled }) => (
        <View key={name} style={styles.choice}>
          <Toggle
            text={text}
            value={name === selected}
            disabled={disabled}
            onPress={() => onPress(name)}
            style={styles.chip}
            textStyle={{ color: name === selected ? typography.textWhite : typography.textBody }}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, marginVertical: 12 },
  choice: { flex: 1 },
  chip: { height: 36, paddingHorizontal: 4 },
});
