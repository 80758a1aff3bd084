import { use } from 'react';
import { Pressable, type PressableProps, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '../pictures/SVGBase';
import { Text } from '../Text';
import { buttonRole, fingersOnly, Touchable } from '../Touchable';
import { FontManager, fontStyles } from '../theme/FontManager';
import { useTheme } from '../theme/ThemeProvider';
import { themedStyles } from '../theme/themedStyles';
import { Field, type FieldProps, FieldSpeech } from './Field';
import { useFieldMode } from './FormGuide';
import { InputTextModeEnum } from './InputTextModeEnum';
import { raisedBox, selectBorder } from './selectBox';

type SelectInputType = 'normal' | 'special' | 'medium' | 'small';

export type SelectInputProps = FieldProps & {
  /** "normal" stands beside text fields; the others have a shadow and stand in search forms and summaries. */
  type?: SelectInputType;
  /** The title, for a screen reader, where it stands elsewhere. */
  label?: string;
  value?: string;
  placeholder?: string;
  /** A second line under the value. */
  subValue?: string;
  iconLeft?: string;
  iconLeftColor?: string;
  /** The size of all three icons. */
  sizeIcon?: { width: number; height: number };
  /** The clear icon needs both. */
  isClearVisible?: boolean;
  iconClear?: string;
  onClear?: () => void;
  textRight?: string;
  textRightInputStyle?: StyleProp<TextStyle>;
  /** A chevron when absent. */
  iconRight?: string;
  iconRightColor?: string;
  /** Makes the text and the icon at the right a button of their own. */
  iconRightAction?: () => void;
  /** What a screen reader says of the icons that are buttons. */
  iconClearLabel?: string;
  iconRightLabel?: string;
  /** Takes up to four lines; give the box its height through `textInputContainerStyle`. */
  multiline?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  /** The box, the value and the second line. */
  textInputContainerStyle?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
  subTextInputStyle?: StyleProp<TextStyle>;
};

/** Looks like a text field, and opens something that the value is chosen from. */
export function SelectInput(props: SelectInputProps) {
  const { type = 'normal', title = props.label, value, placeholder, subValue, textRight, disabled } = props;
  const mode = useFieldMode(props, !!value);
  const styles = useStyles();
  const { dividers, icon } = useTheme().color;
  const hasClear = !!props.isClearVisible && !!props.iconClear;
  const leftColor = disabled ? icon.disable : (props.iconLeftColor ?? icon.fillPrimary);
  const press = { disabled, onPress: props.onPress };
  const asButton = {
    ...buttonRole,
    accessibilityLabel: [title, value || placeholder, subValue, textRight].filter(Boolean).join(' '),
    'aria-disabled': !!disabled,
  };
  const holdsButtons = hasClear || !!props.iconRightAction;
  const shown = <Value {...props} type={type} />;
  return (
    <Field {...props} mode={mode}>
      <FieldButton
        isSpoken={!holdsButtons}
        {...(holdsButtons ? fingersOnly : asButton)}
        {...press}
        style={styles[`${type}Reach`]}
      >
        {({ pressed }) => (
          <View
            style={[
              styles.box,
              styles[type],
              !!props.iconLeft && styles.boxWithIcon,
              disabled && styles.boxDisabled,
              selectBorder(dividers, mode, pressed),
              props.textInputContainerStyle,
            ]}
          >
            <View style={[styles.row, type === 'medium' && styles.rowThatGrows, props.multiline && styles.rowOfLines]}>
              {!!props.iconLeft && (
                <View style={styles.icon}>
                  <SVGBase xml={props.iconLeft} {...props.sizeIcon} color={leftColor} />
                </View>
              )}
              {holdsButtons ? (
                <FieldButton isSpoken {...asButton} {...press} style={styles.column}>
                  {shown}
                </FieldButton>
              ) : (
                shown
              )}
              {hasClear && (
                <Touchable
                  accessibilityLabel={props.iconClearLabel}
                  disabled={disabled}
                  hitSlop={8}
                  onPress={props.onClear}
                  style={styles.icon}
                >
                  <SVGBase xml={props.iconClear} {...props.sizeIcon} color={leftColor} />
                </Touchable>
              )}
              <RightPart {...props} />
            </View>
          </View>
        )}
      </FieldButton>
    </Field>
  );
}

/** The button that screen readers find says what is wrong with the field. */
function FieldButton({ isSpoken, ...button }: PressableProps & { isSpoken: boolean }) {
  const { 'aria-describedby': id, accessibilityHint: hint } = use(FieldSpeech);
  return <Pressable {...(isSpoken && { 'aria-describedby': id, accessibilityHint: hint as string })} {...button} />;
}

function Value(props: SelectInputProps & { type: SelectInputType }) {
  const { type, value, placeholder, subValue, mode, multiline, disabled } = props;
  const styles = useStyles();
  const isJudged = type === 'normal' && !!value && !disabled;
  return (
    <View style={styles.column}>
      <Text
        numberOfLines={multiline ? 4 : type === 'medium' ? undefined : 1}
        style={[
          styles.value,
          type !== 'normal' && styles.valueOfSearch,
          !value && (type === 'medium' ? styles.valueAsked : styles.valueEmpty),
          isJudged && mode === InputTextModeEnum.ERROR && styles.valueWrong,
          isJudged && mode === InputTextModeEnum.PASS && styles.valueRight,
          disabled && styles.textDisabled,
          props.textInputStyle,
        ]}
      >
        {value || placeholder}
      </Text>
      {!!subValue && (
        <Text numberOfLines={1} style={[styles.subValue, props.subTextInputStyle]}>
          {subValue}
        </Text>
      )}
    </View>
  );
}

function RightPart(props: SelectInputProps) {
  const { textRight, iconRight, iconRightColor, iconRightAction, disabled } = props;
  const styles = useStyles();
  const { icon, typography } = useTheme().color;
  const content = (
    <>
      {!!textRight && (
        <Text
          weight="semibold"
          numberOfLines={1}
          style={[styles.textRight, props.textRightInputStyle, disabled && styles.textDisabled]}
        >
          {textRight}
        </Text>
      )}
      <SVGBase
        xml={iconRight ?? ImageManager.v2.icon24.Right_S_24px}
        {...props.sizeIcon}
        color={disabled ? icon.disable : (iconRightColor ?? typography.textPrimary)}
      />
    </>
  );
  if (!iconRightAction) return <View style={styles.icon}>{content}</View>;
  return (
    <Touchable
      accessibilityLabel={props.iconRightLabel ?? textRight}
      disabled={disabled}
      hitSlop={8}
      onPress={iconRightAction}
      style={styles.icon}
    >
      {content}
    </Touchable>
  );
}

/** Room above and below a low box that takes touches too, without moving what is around it. */
const reach = (height: number): ViewStyle => {
  const missing = Math.max(0, (44 - height) / 2);
  return { paddingVertical: missing, marginVertical: -missing };
};

const useStyles = themedStyles(({ background, dividers, typography }) => ({
  box: { justifyContent: 'center', paddingLeft: 16, paddingRight: 4, backgroundColor: background.white },
  normal: { height: 40, borderRadius: 24, borderWidth: 1, borderColor: dividers.defaultBoarder },
  special: { height: 54, borderRadius: 16, ...raisedBox },
  medium: { minHeight: 44, paddingVertical: 6, borderRadius: 12, ...raisedBox },
  small: { height: 32, borderRadius: 12, ...raisedBox },
  normalReach: reach(40),
  specialReach: reach(54),
  mediumReach: reach(44),
  smallReach: reach(32),
  boxWithIcon: { paddingLeft: 4 },
  boxDisabled: { backgroundColor: background.disabled, boxShadow: 'none' },
  row: { flexDirection: 'row', alignItems: 'center', height: 26 },
  rowThatGrows: { height: 'auto', minHeight: 26 }, // people check the whole of a long name
  rowOfLines: { height: 80 },
  icon: { flexDirection: 'row', alignItems: 'center', height: '100%', paddingHorizontal: 6 },
  column: { flex: 1, minWidth: 0, justifyContent: 'center' },
  value: { marginVertical: 0, fontSize: FontManager.textSmall, color: typography.textPrimary },
  valueOfSearch: { ...fontStyles.semibold, color: typography.textComplete },
  valueEmpty: { ...fontStyles.regular, color: typography.textPlaceholder },
  valueAsked: { color: typography.textPrimary },
  valueWrong: { ...fontStyles.medium, color: typography.textError },
  valueRight: { ...fontStyles.medium, color: typography.textPrimary },
  subValue: { marginTop: -2, marginBottom: 0, fontSize: FontManager.extraSmall, color: typography.textBody },
  textRight: { marginVertical: 0, fontSize: FontManager.textSmall, color: typography.textError },
  textDisabled: { color: typography.textDisable },
}));
