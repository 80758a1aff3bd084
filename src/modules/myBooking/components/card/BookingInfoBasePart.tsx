/*
 * Shows a ready-made date text beside a calendar icon, both in one colour that depends on
 * isDisable.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';

/** The date line of a card. */
export function BookingInfoBasePart({ dateInterval, isDisable }: { dateInterval: string; isDisable: boolean }) {
  const { textComplete, textDisable } = useTheme().color.typography;
  // Passed to the icon as well as the text, so the two cannot differ.
  const color = isDisable ? textDisable : textComplete;
  return (
    <View style={styles.row}>
      <SVGBase xml={ImageManager.v2.icon16.Calendar_16px} color={color} />
      <Text numberOfLines={1} style={[styles.text, { color }]}>
        {dateInterval}
      </Text>
    </View>
  );
}

/**
 * flexShrink lets a long text give way and be cut to its one line instead of pushing past the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1, fontSize: FontManager.bage },
});
