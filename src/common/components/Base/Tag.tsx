/*
 * Draws a rounded pill with a text and up to two icons. A mode is turned into one colour first,
 * and that colour then replaces the border, text and icon colours that would otherwise apply. The
 * content is built once and placed either in a pressable pill or in a plain one, depending on
 * `onPress`. An outer row holds the pill and receives the remaining view props.
 */
import { Pressable, type StyleProp, type TextStyle, View, type ViewProps, type ViewStyle } from 'react-native';
import { SVGBase } from './pictures/SVGBase';
import { Text } from './Text';
import type { Colors } from './theme/ColorManager';
import { FontManager, type FontWeight } from './theme/FontManager';
import { useTheme } from './theme/ThemeProvider';
import { themedStyles } from './theme/themedStyles';

type TagProps = Omit<ViewProps, 'style' | 'children'> & {
  text?: string;
  /** Draws border, text and icons in one colour: green, red or grey. */
  mode?: 'positive' | 'alert' | 'information';
  icon?: string;
  /** 12 when absent; the right icon always is. */
  iconSize?: number;
  /** These two count only without a mode. */
  iconColor?: string;
  iconRightColor?: string;
  iconRight?: string;
  weight?: FontWeight;
  /**
   * Greys border, background and text and stops presses. The icons keep their colours.
   */
  disabled?: boolean;
  /** Without it the tag takes no touches. */
  onPress?: () => void;
  /** The pill, its text, and the row that centres it. */
  style?: StyleProp<ViewStyle>;
  /**
   * Comes last in the text's styles, so a colour in it wins even over the mode's.
   */
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * Gives undefined without a mode, which lets `??` fall back to the icon colours of the caller.
 */
const modeColour = ({ icon, typography }: Colors, mode: TagProps['mode']): string | undefined =>
  mode && { positive: icon.complete, alert: icon.error, information: typography.textBody }[mode];

/** A small pill with a text. */
export function Tag({
  text,
  mode,
  icon,
  iconSize = 12,
  iconColor,
  iconRightColor,
  iconRight,
  weight = 'medium',
  disabled,
  onPress,
  style,
  textStyle,
  containerStyle,
  ...rest
}: TagProps) {
  const styles = useStyles();
  const colour = modeColour(useTheme().color, mode);
  // Later entries win: a disabled tag with mode "alert" has the disabled background but keeps the
  // red border, and `style` can override both.
  const pill = [styles.pill, disabled && styles.disabled, !!colour && { borderColor: colour }, style];
  // The `!!` matters for an empty icon string: `&&` alone would hand that string to the view as a
  // child, and React Native allows strings only inside a text.
  const content = (
    <>
      {!!icon && (
        <SVGBase xml={icon} width={iconSize} height={iconSize} color={colour ?? iconColor} style={styles.icon} />
      )}
      <Text
        weight={weight}
        style={[styles.text, disabled && styles.textDisabled, !!colour && { color: colour }, textStyle]}
      >
        {text}
      </Text>
      {!!iconRight && <SVGBase xml={iconRight} width={12} height={12} color={colour ?? iconRightColor} />}
    </>
  );
  // `rest` lands on the outer row, not on the pill, so an accessibility label passed to a
  // pressable tag does not name its button.
  return (
    <View {...rest} style={[styles.row, containerStyle]}>
      {onPress ? (
        <Pressable
          accessibilityRole="button"
          aria-disabled={!!disabled}
          disabled={disabled}
          onPress={onPress}
          hitSlop={10}
          style={pill}
        >
          {content}
        </Pressable>
      ) : (
        <View style={pill}>{content}</View>
      )}
    </View>
  );
}

/**
 * The text may shrink, so a long one gives way within the pill instead of pushing the right icon
 * out.
 */
const useStyles = themedStyles(({ button, dividers, typography }) => ({
  row: { flexDirection: 'row', justifyContent: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 50,
    borderColor: dividers.defaultBoarder,
    backgroundColor: button.white,
  },
  disabled: { borderColor: button.disableTextLink, backgroundColor: button.disable },
  icon: { marginRight: 5 },
  text: { flexShrink: 1, fontSize: FontManager.bage, color: typography.textPlaceholder },
  textDisabled: { color: typography.textDisable },
}));
