/*
 * Draws a small tick in front of a text, in the theme's colour for what is complete.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';

/** Something that a tour includes. */
export function CheckedLine({ text }: { text: string }) {
  const { complete } = useTheme().color.icon;
  return (
    <View style={styles.line}>
      <SVGBase xml={ImageManager.v2.icon16.Check_16px} width={14} height={14} color={complete} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

/**
 * React Native does not shrink children by default: without `flexShrink` a long text would run out
 * of the row instead of wrapping. The tick stays level with the middle of a wrapped text.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1, fontSize: FontManager.bage },
});
