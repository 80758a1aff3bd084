/*
 * Draws the bottom border of an empty view, in the given colour or, when that is missing or empty,
 * in the theme's divider colour.
 */
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';

/** The thinnest line that the screen can draw. */
export function HairlineDivider({ color }: { color?: string }) {
  const { dividers } = useTheme().color;
  return <View style={[styles.line, { borderBottomColor: color || dividers.defaultBoarder }]} />;
}

const styles = StyleSheet.create({ line: { borderBottomWidth: StyleSheet.hairlineWidth } });
