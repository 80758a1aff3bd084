import { Text, type TextProps } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';

/** The title of a section of a filter page. */
export const FilterTitle = ({ color, style, ...rest }: TextProps & { color?: string }) => (
  <Text
    role="heading"
    aria-level={2}
    weight="semibold"
    {...rest}
    style={[{ fontSize: FontManager.textSmall }, !!color && { color }, style]}
  />
);
