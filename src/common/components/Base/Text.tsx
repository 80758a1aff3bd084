import { Children, type ReactNode } from 'react';
import {
  Text as NativeText,
  type TextProps as NativeTextProps,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import { t } from '@/core/locale/Translations';
import { FontManager, type FontWeight, fontStyles } from './theme/FontManager';
import { themedStyles } from './theme/themedStyles';

export type TextProps = Omit<NativeTextProps, 'allowFontScaling'> & {
  /** Leaves out the app's face, size, colour and margin. */
  reset?: boolean;
  /** Wins over a face or weight in `style`. */
  weight?: FontWeight;
  centered?: boolean;
  right?: boolean;
  disclaimer?: boolean;
  upper?: boolean;
  strikethrough?: boolean;
  underline?: boolean;
};

/** Every text of the app. Its size follows the screen only, not the phone's text-size setting. */
export function Text({
  reset,
  weight,
  centered,
  right,
  disclaimer,
  upper,
  strikethrough,
  underline,
  style,
  ...rest
}: TextProps) {
  const { base } = useStyles();
  const shown = [
    !reset && base,
    centered && flags.centered,
    right && flags.right,
    disclaimer && flags.disclaimer,
    upper && flags.upper,
    strikethrough && flags.strikethrough,
    underline && flags.underline,
    style,
    weight && weight !== 'regular' && fontStyles[weight],
  ];
  return (
    <NativeText
      {...(strikethrough && struck(rest.children))}
      {...rest}
      allowFontScaling={false}
      style={Platform.OS === 'ios' ? [shown, roomAbove(shown)] : shown}
    />
  );
}

/** How high the app's faces are, in sizes. */
const FACE = 1.5;

/**
 * iPhones cut off the top of a first line that is lower than its face: in Thai that is the tone marks. What is missing
 * becomes padding, and as much less margin, so that nothing moves. A text with a padding or a height of its own keeps it.
 */
function roomAbove(style: StyleProp<TextStyle>): TextStyle | undefined {
  const { fontSize = 0, lineHeight = Number.NaN, ...box } = StyleSheet.flatten(style) ?? {};
  const missing = Math.ceil(FACE * fontSize - lineHeight);
  const margin = box.marginTop ?? box.marginVertical ?? box.margin ?? 0;
  const own = box.paddingTop ?? box.paddingVertical ?? box.padding ?? box.height ?? box.minHeight;
  if (!(missing > 0) || typeof margin !== 'number' || own !== undefined) return undefined;
  return { paddingTop: missing, marginTop: margin - missing };
}

/** How a screen reader tells an old price from the new one. */
function struck(children: ReactNode): object {
  if (Platform.OS === 'web') return { role: 'deletion' };
  const price = Children.toArray(children);
  if (price.some((part) => typeof part === 'object')) return {};
  return { accessibilityLabel: t('price.was', { price: price.join('') }) };
}

const flags = StyleSheet.create({
  centered: { textAlign: 'center' },
  right: { textAlign: 'right' },
  disclaimer: { fontStyle: 'italic', letterSpacing: 0.15 },
  upper: { textTransform: 'uppercase' },
  strikethrough: { textDecorationLine: 'line-through' },
  underline: { textDecorationLine: 'underline' },
});

const useStyles = themedStyles(({ typography }) => ({
  base: {
    ...fontStyles.regular,
    fontSize: FontManager.textSmall,
    color: typography.textPrimary,
    marginVertical: 1,
  },
}));
