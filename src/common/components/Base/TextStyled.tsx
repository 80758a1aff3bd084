import { StyleSheet } from 'react-native';
import { Text, type TextProps } from './Text';
import type { Colors } from './theme/ColorManager';
import { FontManager, type FontSize } from './theme/FontManager';
import { useTheme } from './theme/ThemeProvider';

type TextColor = keyof Colors['typography'];

export type TextStyledProps = TextProps & {
  size?: FontSize;
  /** The size whose lines it has: 1.4 times as high. */
  lineHeight?: FontSize;
  /** A colour of the theme's texts by name, or any colour. */
  color?: TextColor | (string & {});
  /** Takes the colour of body texts, whatever `color` says. */
  disable?: boolean;
};

/** `Text` with its size and colour by name. */
export function TextStyled({ size, lineHeight, color = 'textPrimary', disable, style, ...rest }: TextStyledProps) {
  const { typography } = useTheme().color;
  const high = lineHeight && FontManager[lineHeight];
  const shown = disable ? typography.textBody : (typography[color as TextColor] ?? color);
  return (
    <Text
      {...rest}
      style={[
        !!size && { fontSize: FontManager[size] },
        !!high && { lineHeight: 1.4 * high, marginBottom: -high / 1.95 },
        !!shown && { color: shown },
        style ?? styles.noMargin,
      ]}
    />
  );
}

/** The same, greyed out once what it tells of is over. */
export const TextStyledExpired = ({ isExpired, ...rest }: TextStyledProps & { isExpired?: boolean }) => (
  <TextStyled {...rest} disable={isExpired || rest.disable} />
);

const styles = StyleSheet.create({ noMargin: { marginVertical: 0 } });
