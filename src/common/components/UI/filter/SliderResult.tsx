import { StyleSheet } from 'react-native';
import { Text, type TextProps } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';

/** The range that a slider stands at, in a frame of the same colour. */
export const SliderResult = ({ color, style, ...rest }: TextProps & { color?: string }) => (
  <Text {...rest} style={[styles.chip, !!color && { color, borderColor: color }, style]} />
);

const styles = StyleSheet.create({
  chip: {
    paddingHorizontal: 10,
    borderWidth: 1,
    borderStyle: 'solid',
    borderRadius: 12,
    fontSize: FontManager.small,
    textAlign: 'center',
  },
});
