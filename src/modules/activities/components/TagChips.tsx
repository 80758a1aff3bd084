/*
 * Draws short texts as rounded pills, with two containers to lay them out. The three parts are
 * exported as one object, so callers write TagChips.Item inside TagChips.Container or
 * TagChips.ContainerNewLine. They share the styles but no state, and a pill works in any other
 * parent too.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewProps, type ViewStyle } from 'react-native';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';

type ItemProps = {
  text: string;
  /**
   * The SVG source itself, not a key as in IconLine.
   */
  icon?: string;
  textColor?: string;
  iconColor?: string;
  bgColor?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

function Item({ text, icon, textColor, iconColor, bgColor, style, textStyle }: ItemProps) {
  const { fillPrimary } = useTheme().color.icon;
  // The double negation keeps an empty icon string from being rendered as bare text inside a View,
  // which React Native rejects. The caller's style and textStyle come last in their arrays, so
  // they win over bgColor and textColor.
  return (
    <View style={[styles.chip, { backgroundColor: bgColor }, style]}>
      {!!icon && <SVGBase xml={icon} width={18} height={18} color={iconColor ?? fillPrimary} />}
      <Text style={[styles.text, !!textColor && { color: textColor }, textStyle]}>{text}</Text>
    </View>
  );
}

const Container = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.wrapping, style]} />;
/**
 * Aligning to the start keeps each pill as wide as its words instead of stretching it across the
 * column.
 */
const ContainerNewLine = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.stacked, style]} />;

/** Small facts as pills: in a row that wraps, or one under the other. */
export const TagChips = { Container, ContainerNewLine, Item };

const styles = StyleSheet.create({
  wrapping: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  stacked: { alignItems: 'flex-start' },
  chip: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 12,
    paddingLeft: 4,
    paddingRight: 8,
    paddingVertical: 2,
  },
  text: { flexShrink: 1, marginLeft: 4, fontSize: FontManager.extraBage },
});
