/*
 * Draws a radio mark with an optional label and keeps no state: `value` comes from the owner, and
 * a press only calls `onPress`. The mark looks chosen once the owner hands back a new `value`. The
 * circle's style and its dot are made once and put either into a Pressable or into a plain view.
 */
import { Pressable, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../Text';
import { FontManager } from '../theme/FontManager';
import { themedStyles } from '../theme/themedStyles';

export type SelectionMarkProps = {
  value?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  text?: string;
  /** The mark, its label, and the row of both. */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** What a screen reader says; `text` when absent. */
  accessibilityLabel?: string;
};

/** A round mark. Only the circle takes touches, not the label beside it; without `onPress` it is a picture. */
export function Radio(props: SelectionMarkProps) {
  const { value, disabled, onPress, text, style, textStyle, containerStyle, accessibilityLabel } = props;
  const styles = useStyles();
  // Later styles win: a disabled mark that is on gets the colours of circleOn, and the caller's
  // `style` outweighs them all.
  const circle = [styles.circle, disabled && styles.circleDisabled, value && styles.circleOn, style];
  const dot = value && <View style={styles.dot} />;
  // The circle is 20 wide, and a hitSlop of 12 on each side makes the touch area 44. Without
  // `onPress` the circle is hidden from screen readers, which leaves the label to be read.
  return (
    <View style={[styles.row, containerStyle]}>
      {onPress ? (
        <Pressable
          accessibilityRole="radio"
          accessibilityLabel={accessibilityLabel ?? text}
          aria-checked={!!value}
          aria-disabled={!!disabled}
          disabled={disabled}
          onPress={onPress}
          hitSlop={12}
          style={circle}
        >
          {dot}
        </Pressable>
      ) : (
        <View aria-hidden style={circle}>
          {dot}
        </View>
      )}
      {!!text && <Text style={[styles.text, disabled && styles.textDisabled, textStyle]}>{text}</Text>}
    </View>
  );
}

/**
 * Inside the border of 1.5 the circle has 17 left, so the centred dot of 12 has 2.5 around it. The
 * label may shrink, so a long one wraps instead of running out of the row.
 */
const useStyles = themedStyles(({ button, icon, typography }) => ({
  row: { flexDirection: 'row', justifyContent: 'center' },
  circle: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 1.5,
    borderColor: button.primaryNormal,
    backgroundColor: button.white,
  },
  circleDisabled: { borderColor: button.disableTextLink, backgroundColor: button.disable },
  circleOn: { borderColor: icon.complete, backgroundColor: button.white },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: icon.complete },
  text: {
    flexShrink: 1,
    marginLeft: 4,
    fontSize: FontManager.extraSmall,
    lineHeight: 18,
    color: typography.textPrimary,
  },
  textDisabled: { color: typography.textDisable },
}));
