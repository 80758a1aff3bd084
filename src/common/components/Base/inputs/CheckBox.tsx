/*
 * Draws a square mark with an optional label inside one pressable row. It keeps no state: `value`
 * decides whether the mark is drawn, and a press only calls `onPress`, so the owner has to pass
 * the new value back. The keyboard is dismissed when the finger goes down, before the press itself
 * counts, so that a field being edited is finished before `onPress` changes it.
 */
import { Keyboard, Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '../pictures/SVGBase';
import { Text } from '../Text';
import { FontManager } from '../theme/FontManager';
import { themedStyles } from '../theme/themedStyles';
import type { SelectionMarkProps } from './Radio';

type Props = SelectionMarkProps & {
  /** Only one of several can be chosen: screen readers know that as a radio button. */
  isOneOf?: boolean;
};

/** A square mark. The whole row takes touches, its label too. */
export function CheckBox(props: Props) {
  // The label doubles as the accessible name unless another is given, so a box without `text`
  // needs an `accessibilityLabel`.
  const { isOneOf, value, disabled, onPress, text, style, textStyle, containerStyle, accessibilityLabel } = props;
  const styles = useStyles();
  // "On" comes after "disabled", so a ticked box stays in the completed colour while it is
  // disabled; only its label turns grey.
  const box: StyleProp<ViewStyle> = [styles.box, disabled && styles.boxDisabled, value && styles.boxOn, style];
  // `!!` turns a missing `value` into false, so that an untouched box is announced as not checked
  // instead of having no state.
  return (
    <Pressable
      accessibilityRole={isOneOf ? 'radio' : 'checkbox'}
      accessibilityLabel={accessibilityLabel ?? text}
      aria-checked={!!value}
      aria-disabled={!!disabled}
      disabled={disabled}
      onPressIn={Keyboard.dismiss} // it may fill in the very field that is being typed in
      onPress={onPress}
      hitSlop={12}
      style={[styles.row, containerStyle]}
    >
      <View style={box}>{value && <SVGBase xml={ImageManager.commons.selected} width={14} height={10} />}</View>
      {!!text && <Text style={[styles.text, disabled && styles.textDisabled, textStyle]}>{text}</Text>}
    </Pressable>
  );
}

/**
 * The label may shrink and wraps beside the mark when the row is narrow.
 */
const useStyles = themedStyles(({ button, dividers, icon, typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1.5,
    borderColor: dividers.defaultBoarder,
    backgroundColor: button.white,
  },
  boxDisabled: { borderColor: button.disableTextLink, backgroundColor: button.disable },
  boxOn: { borderColor: icon.complete, backgroundColor: icon.complete },
  text: { flexShrink: 1, marginLeft: 4, fontSize: FontManager.extraSmall, color: typography.textPrimary },
  textDisabled: { color: typography.textDisable },
}));
