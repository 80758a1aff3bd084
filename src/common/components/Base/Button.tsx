/*
 * Draws a pressable pill whose look comes from two lookups: type and mode choose an entry of
 * `looks`, and the names in that entry choose styles made from the theme. `Pressable` tells
 * whether a press is on, and the button hands that to the label and both icons, so that pill,
 * words and pictures change together. A disabled button does not show the pressed look, even when
 * it still takes presses. The caller's styles lie over the resting look and under the disabled and
 * pressed ones.
 */
import { Keyboard, Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { SVGBase } from './pictures/SVGBase';
import { Text } from './Text';
import { FontManager, type FontWeight } from './theme/FontManager';
import { useTheme } from './theme/ThemeProvider';
import { themedStyles } from './theme/themedStyles';

export type ButtonProps = {
  type: 'solid' | 'outline' | 'clear';
  /** "dark" is the look for dark and coloured backgrounds. */
  mode?: 'dark';
  /** 32, 40 or 48 high; a clear button is as large as its content. */
  size: 'small' | 'medium' | 'large';
  onPress?: () => void;
  disabled?: boolean;
  /** A disabled button only looks so, and takes presses all the same. */
  staysPressable?: boolean;
  text?: string;
  /**
   * Replaces `text` while pressed. Without `text` there is no label at all, so this one alone
   * shows nothing.
   */
  textActive?: string;
  /** Bold, or regular for a clear button, when absent. */
  weight?: FontWeight;
  underline?: boolean;
  /** Markup; with `useFetchIcon` the address of markup. */
  icon?: string;
  /**
   * Stands in for `icon` while pressed; without it `icon` stays. Given alone, it makes a picture
   * appear only during the press.
   */
  iconActive?: string;
  /**
   * Counts for the left side only, `iconActive` included; the right icon is always read as markup.
   */
  useFetchIcon?: boolean;
  /** The size of both icons; 20 when absent. */
  iconsize?: number;
  iconColors?: string;
  iconActiveColors?: string;
  /** The left icon keeps its own colours. */
  onIconColorFill?: boolean;
  iconStyle?: StyleProp<ViewStyle>;
  iconInnerStyle?: StyleProp<ViewStyle>;
  iconRight?: string;
  iconRightActive?: string;
  iconRightColors?: string;
  iconRightActiveColors?: string;
  iconRightStyle?: StyleProp<ViewStyle>;
  iconRightInnerStyle?: StyleProp<ViewStyle>;
  /** The box around the button: width and outer margins. */
  containerStyle?: StyleProp<ViewStyle>;
  /** The pill itself. */
  style?: StyleProp<ViewStyle>;
  /**
   * Takes the place of the theme's pressed look and is not added to it, so a style without a
   * background leaves the resting one on show.
   */
  btnActiveStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  textActiveStyle?: StyleProp<TextStyle>;
  /** What a screen reader says of a button without text. */
  accessibilityLabel?: string;
  testID?: string;
};

const HEIGHT = { small: 32, medium: 40, large: 48 };
/**
 * Only a clear button's words change with the size; the other types use the `small` font at each
 * height.
 */
const CLEAR_TEXT = { small: 'extraSmall', medium: 'textSmall', large: 'small' } as const;

/** The app's push button: a pill with an icon, a label and an icon. It changes its look while it is pressed. */
export function Button(props: ButtonProps) {
  const { type, mode, size, text, disabled, onPress, containerStyle, style, btnActiveStyle } = props;
  const styles = useStyles();
  const clear = type === 'clear';
  const isOff = !!disabled && !props.staysPressable;
  const height = HEIGHT[size] ?? HEIGHT.large;
  const look = looks[type][mode === 'dark' ? 'dark' : 'light'];
  // Widens the touch area to 44 where the pill is lower: a height of 32 gets 6 above and 6 below,
  // one of 40 gets 2. A clear button is reckoned as 24 high and gets 10. At 48 the result is -2,
  // which the lower bound turns into 0.
  const reach = Math.max(0, (44 - (clear ? 24 : height)) / 2);
  return (
    <View style={containerStyle}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={props.accessibilityLabel}
        aria-disabled={isOff}
        testID={props.testID}
        disabled={isOff}
        // A field reports its text when it loses the focus, and a touch on a phone does not take it away.
        onPressIn={Keyboard.dismiss}
        onPress={onPress}
        hitSlop={{ top: reach, bottom: reach }}
        style={({ pressed }) => [
          styles.body,
          !clear && { height, paddingHorizontal: 18 },
          styles[look.body],
          style,
          disabled && !clear && styles.disabled,
          pressed && !disabled && (btnActiveStyle ?? styles[look.pressedBody]),
        ]}
      >
        {({ pressed }) => (
          <>
            <Icon {...props} pressed={pressed && !disabled} />
            {!!text && <Label {...props} pressed={pressed && !disabled} />}
            <Icon {...props} pressed={pressed && !disabled} right />
          </>
        )}
      </Pressable>
    </View>
  );
}

type PartProps = ButtonProps & { pressed: boolean };

/**
 * A clear label asks for the underline whatever `underline` says and may wrap, while a pill of
 * fixed height holds one line.
 */
function Label({ type, mode, size, text, textActive, weight, underline, pressed, ...props }: PartProps) {
  const styles = useStyles();
  const look = looks[type][mode === 'dark' ? 'dark' : 'light'];
  const clear = type === 'clear';
  return (
    <Text
      weight={weight ?? (clear ? 'regular' : 'bold')}
      underline={underline || clear}
      numberOfLines={clear ? undefined : 1}
      style={[
        { flexShrink: 1, fontSize: FontManager[clear ? (CLEAR_TEXT[size] ?? 'small') : 'small'] },
        styles[look.text],
        props.textStyle,
        props.disabled && styles.textDisabled,
        pressed && (props.textActiveStyle ?? styles[look.pressedText]),
      ]}
    >
      {(pressed && textActive) || text}
    </Text>
  );
}

function Icon({ right, pressed, ...props }: PartProps & { right?: boolean }) {
  const { icon, button } = useTheme().color;
  const side = right
    ? {
        rest: props.iconRight,
        active: props.iconRightActive,
        color: props.iconRightColors,
        activeColor: props.iconRightActiveColors,
        style: props.iconRightStyle,
        innerStyle: props.iconRightInnerStyle,
      }
    : {
        rest: props.icon,
        active: props.iconActive,
        color: props.iconColors,
        activeColor: props.iconActiveColors,
        style: props.iconStyle,
        innerStyle: props.iconInnerStyle,
      };
  const picture = (pressed && side.active) || side.rest;
  if (!picture) return null;

  const size = props.iconsize ?? 20;
  // Keeps the icon 4 off the words; an icon without words gets no margin, which would push it off
  // centre.
  const gap = props.text ? 4 : 0;
  const atRest = side.color ?? (props.type === 'solid' ? icon.strokeWhite : icon.fillPrimary);
  const whilePressed = side.activeColor ?? (props.type === 'clear' ? button.primaryPressed : icon.strokeWhite);
  // Disabled comes first and overrides the caller's colours as well. Only a left icon with
  // `onIconColorFill` escapes it, as it is given no colour at all.
  const color = props.disabled ? icon.disable : pressed ? whilePressed : atRest;
  return (
    <View style={side.style}>
      <View style={[fixed.icon, right ? { marginLeft: gap } : { marginRight: gap }, side.innerStyle]}>
        <SVGBase
          {...(props.useFetchIcon && !right ? { uri: picture } : { xml: picture })}
          width={size}
          height={size}
          color={props.onIconColorFill && !right ? undefined : color}
        />
      </View>
    </View>
  );
}

const fixed = StyleSheet.create({ icon: { justifyContent: 'center' } });

/**
 * The names are keys of `useStyles`, so a style renamed there must be renamed here too. For
 * example, a light outline button goes from `framed` with blue words to `filled` with white ones.
 */
const looks = {
  solid: {
    light: { body: 'filled', text: 'white', pressedBody: 'filledPressed', pressedText: 'white' },
    dark: { body: 'filledWhite', text: 'blue', pressedBody: 'framedWhite', pressedText: 'white' },
  },
  outline: {
    light: { body: 'framed', text: 'blue', pressedBody: 'filled', pressedText: 'white' },
    dark: { body: 'framedWhite', text: 'white', pressedBody: 'filledWhite', pressedText: 'blue' },
  },
  clear: {
    light: { body: 'bare', text: 'blue', pressedBody: 'bare', pressedText: 'pressed' },
    dark: { body: 'bare', text: 'white', pressedBody: 'bare', pressedText: 'pressed' },
  },
} as const;

/**
 * The pressed look lies over the resting one, so a filled body sets its border to 0 and a framed
 * one its background to transparent. Without these the border or fill of the look beneath would
 * show through.
 */
const useStyles = themedStyles(({ button, typography }) => ({
  body: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderRadius: 24 },
  filled: { backgroundColor: button.primaryNormal, borderWidth: 0 },
  filledPressed: { backgroundColor: button.primaryPressed, borderWidth: 0 },
  filledWhite: { backgroundColor: button.white, borderWidth: 0 },
  framed: { backgroundColor: 'transparent', borderWidth: 1, borderColor: button.primaryNormal },
  framedWhite: { backgroundColor: 'transparent', borderWidth: 1, borderColor: button.white },
  bare: {},
  disabled: { backgroundColor: button.disable, borderWidth: 1, borderColor: button.disable },
  white: { color: typography.textWhite },
  blue: { color: typography.textButton },
  pressed: { color: button.primaryPressed },
  textDisabled: { color: typography.textDisable },
}));
