import { Text, type TextProps } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';

/** What a section of a filter page is about. */
export const SubTitle = ({ color, style, ...rest }: TextProps & { color?: string }) => (
  <Text {...rest} style={[{ fontSize: FontManager.textSmall }, !!color && { color }, style]} />
);
