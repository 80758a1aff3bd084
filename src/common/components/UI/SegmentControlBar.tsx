import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Toggle } from '@/common/components/Base/inputs/Toggle';

type SegmentItem = { label?: string; disabled?: boolean };

type Props<Item extends SegmentItem> = {
  data: readonly Item[];
  /** -1 for none. */
  selectedIndex?: number;
  /** Called also for the selected item; the choice is the caller's. */
  onSelect?: (item: Item) => void;
  /** The width of every item; they share the width of the bar when absent. */
  itemWidth?: number;
  style?: StyleProp<ViewStyle>;
  styleToggle?: StyleProp<ViewStyle>;
};

/** A row of pills, one of which is on: "Mr, Mrs, Ms". */
export function SegmentControlBar<Item extends SegmentItem>(props: Props<Item>) {
  const { data, selectedIndex, onSelect, itemWidth, style, styleToggle } = props;
  return (
    <View style={[styles.row, style]}>
      {data.map((item, index) => (
        <Toggle
          key={item.label || index}
          text={item.label}
          disabled={item.disabled}
          value={index === selectedIndex}
          onPress={() => onSelect?.(item)}
          style={[styles.item, itemWidth ? [styles.fixed, { width: itemWidth }] : styles.share, styleToggle]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    rowGap: 8,
    marginHorizontal: -4,
    paddingVertical: 8,
  },
  item: { marginHorizontal: 4, paddingHorizontal: 10 },
  fixed: { paddingHorizontal: 4 }, // a long Thai title takes nearly all of it
  share: { flex: 1 },
});
