/*
 * Draws a pressable pill whose look follows two flags from its owner. It keeps no on/off state of
 * its own: a press calls `onPress`, and the pill changes only once the owner passes another
 * `value`. The same flags feed the accessibility props, `value` by way of `chosenState`.
 */
import { Pressable, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { chosenState } from '../chosenState';
import { Text } from '../Text';
import { FontManager } from '../theme/FontManager';
import { themedStyles } from '../theme/themedStyles';

type ToggleProps = {
  value?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  text?: string;
  /** The pill. Its height comes from its text unless given here. */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A pill that is on or off. */
export function Toggle({ value, disabled, onPress, text, style, textStyle }: ToggleProps) {
  const styles = useStyles();
  return (
    <Pressable
      accessibilityRole="button"
      {...chosenState(!!value)}
      aria-disabled={!!disabled}
      disabled={disabled}
      onPress={onPress}
      hitSlop={8}
      style={[styles.pill, disabled && styles.pillDisabled, value && styles.pillOn, style]}
    >
      <Text
        weight="semibold"
        numberOfLines={1}
        style={[styles.text, disabled && styles.textDisabled, value && styles.textOn, textStyle]}
      >
        {text}
      </Text>
    </Pressable>
  );
}

/**
 * Later entries in a style array win, so the `On` styles cover the disabled ones: a pill that is
 * both on and disabled keeps the `icon.complete` fill and the white text. The caller's `style` and
 * `textStyle` come last and can override the same keys.
 */
const useStyles = themedStyles(({ button, dividers, icon, typography }) => ({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: dividers.defaultBoarder,
    backgroundColor: button.white,
  },
  pillDisabled: { borderColor: dividers.disableInputBoarder, backgroundColor: button.disable },
  pillOn: { borderColor: icon.complete, backgroundColor: icon.complete },
  text: { fontSize: FontManager.extraSmall, color: typography.textPrimary },
  textDisabled: { color: typography.textDisable },
  textOn: { color: typography.textWhite },
}));
