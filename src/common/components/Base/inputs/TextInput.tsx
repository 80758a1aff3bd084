import { type ComponentProps, type ComponentRef, type ReactNode, use, useEffect, useEffectEvent, useRef } from 'react';
import {
  TextInput as NativeTextInput,
  type TextInputProps as NativeTextInputProps,
  Platform,
  Pressable,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { clipboard } from '@/platform/device/clipboard';
import { Button } from '../Button';
import { SVGBase } from '../pictures/SVGBase';
import { Touchable } from '../Touchable';
import { ColorManager } from '../theme/ColorManager';
import { FontManager, fontStyles } from '../theme/FontManager';
import { useTheme } from '../theme/ThemeProvider';
import { themedStyles } from '../theme/themedStyles';
import { Field, type FieldProps, FieldSpeech } from './Field';
import { useFieldMode } from './FormGuide';
import { InputTextModeEnum } from './InputTextModeEnum';
import { keepCaret } from './keepCaret';
import { latinDigits } from './latinDigits';
import { useTyping } from './useTyping';

/** `focus` and `blur`. */
export type TextInputHandle = ComponentRef<typeof NativeTextInput>;

type Passed = Pick<
  NativeTextInputProps,
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoFocus'
  | 'keyboardType'
  | 'maxLength'
  | 'multiline'
  | 'onSubmitEditing'
  | 'returnKeyType'
  | 'testID'
  | 'textContentType'
>;

export type TextInputProps = Passed &
  FieldProps & {
    value?: string;
    /** Gets the text when the field loses focus, or at every change with `changeRealtime` and beside a form's button. */
    onChangeText?: (text: string) => void;
    changeRealtime?: boolean;
    placeholder?: string;
    placeholderTextColor?: string;
    /** The placeholder stays in the empty field while it has the focus. */
    keepPlaceholder?: boolean;
    /** Always give it: a field without it is grey and takes no text. */
    editable: boolean;
    /** Turns off the icons, the apply button and the press on the pill; the look stays. */
    disabled?: boolean;
    type?: 'text' | 'password';
    useUpperCase?: boolean;
    iconLeft?: string;
    iconRight?: string;
    iconLeftColor?: string;
    iconRightColor?: string;
    iconLeftAction?: () => void;
    iconRightAction?: () => void;
    /** What a screen reader says of a pressable icon. */
    iconLeftLabel?: string;
    iconRightLabel?: string;
    buttonRight?: boolean;
    buttonRightText?: string;
    buttonRightType?: 'clear' | 'solid';
    buttonRightAction?: () => void;
    componentRight?: ReactNode;
    onFocus?: () => void;
    onBlur?: () => void;
    onRef?: (field: TextInputHandle | null) => void;
    /** A press anywhere on the field calls it, and the field does not get the focus: for pickers. */
    onPress?: () => void;
    clearClipboard?: boolean;
    contextMenuHidden?: boolean;
    /** The pill, and the text in it. */
    textInputContainerStyle?: StyleProp<ViewStyle>;
    textInputStyle?: StyleProp<TextStyle>;
    /** What a screen reader says; the title or the placeholder when absent. */
    accessibilityLabel?: string;
  };

/** The text of the field: the caller's with `changeRealtime`, else its own until the caller gives another. */
function useFieldText({ value = '', changeRealtime, useUpperCase, onChangeText }: TextInputProps) {
  const typing = useTyping(value, (text) => !changeRealtime && onChangeText?.(text));
  return {
    ...typing,
    text: changeRealtime ? value : typing.text,
    type(typed: string) {
      const text = useUpperCase ? typed.toUpperCase() : typed;
      if (changeRealtime) onChangeText?.(text);
      else typing.type(text);
    },
  };
}

/** The text field of every form: a caption, a pill with icons and a button, and a line that says what is wrong. */
export function TextInput(props: TextInputProps) {
  const { title, editable, disabled, onPress, placeholder, componentRight, onRef } = props;
  const styles = useStyles();
  const { typography } = useTheme().color;
  const field = useRef<TextInputHandle>(null);
  const { text, focused, isTyping, ...typing } = useFieldText(props);
  const judged = useFieldMode(props, !!text);
  const mode = isTyping ? undefined : judged;

  const hasNumberKeys = /^numeric$|-pad$/.test(props.keyboardType ?? '');
  const type = (entry: string) => {
    const typed = hasNumberKeys ? latinDigits(entry) : entry;
    if (typed !== entry) keepCaret(field.current);
    typing.type(typed);
  };

  const handOver = useEffectEvent((handle: TextInputHandle | null) => onRef?.(handle));
  useEffect(() => {
    handOver(field.current);
    return () => handOver(null);
  }, []);

  const label = props.accessibilityLabel ?? (title || placeholder);
  // The pill takes the touches where the text itself must not.
  const untouchable = !editable || !!onPress || (props.contextMenuHidden && Platform.OS === 'android');

  return (
    <Field {...props} mode={mode}>
      <Pressable
        accessible={!!onPress}
        accessibilityRole={onPress ? 'combobox' : undefined}
        accessibilityLabel={onPress ? label : undefined}
        tabIndex={onPress && !disabled ? 0 : -1}
        disabled={disabled}
        onPress={onPress ?? (() => field.current?.focus())}
        onTouchStart={props.clearClipboard ? () => void clipboard.copy('') : undefined}
        style={[
          styles.pill,
          { paddingLeft: props.iconLeft ? 10 : 16, paddingRight: endPadding(props) },
          !editable && styles.pillDisabled,
          focused && styles.pillFocused,
          mode === InputTextModeEnum.ERROR && styles.pillError,
          mode === InputTextModeEnum.PASS && styles.pillPass,
          mode === InputTextModeEnum.WARNING && styles.pillWarning,
          props.textInputContainerStyle,
        ]}
      >
        <FieldIcon
          xml={props.iconLeft}
          color={props.iconLeftColor}
          action={props.iconLeftAction}
          label={props.iconLeftLabel}
          field={props}
        />
        <SpokenInput
          ref={field}
          testID={props.testID}
          value={text}
          onChangeText={type}
          onFocus={() => {
            typing.focus();
            props.onFocus?.();
          }}
          onBlur={() => {
            props.onBlur?.();
            typing.leave();
          }}
          onSubmitEditing={(event) => {
            typing.submit(); // what is submitted holds this field, too
            props.onSubmitEditing?.(event);
          }}
          accessibilityLabel={onPress ? undefined : label}
          aria-hidden={!!onPress}
          tabIndex={onPress ? -1 : 0}
          editable={editable && !onPress}
          pointerEvents={untouchable ? 'none' : 'auto'}
          placeholder={focused && !props.keepPlaceholder ? undefined : placeholder}
          placeholderTextColor={
            editable ? (props.placeholderTextColor ?? typography.textPlaceholder) : typography.textDisable
          }
          secureTextEntry={props.type === 'password'}
          autoCapitalize={props.autoCapitalize ?? (props.useUpperCase ? 'characters' : 'none')}
          autoFocus={props.autoFocus}
          keyboardType={props.keyboardType ?? 'default'}
          returnKeyType={props.returnKeyType}
          textContentType={props.textContentType ?? 'none'}
          maxLength={props.maxLength}
          multiline={props.multiline}
          selectTextOnFocus={props.contextMenuHidden}
          allowFontScaling={false}
          autoComplete={props.autoComplete ?? 'off'}
          autoCorrect={false}
          spellCheck={false}
          selectionColor={typography.textButton}
          style={[
            styles.text,
            mode === InputTextModeEnum.ERROR && styles.textError,
            mode === InputTextModeEnum.PASS && styles.textPass,
            mode === InputTextModeEnum.WARNING && styles.textWarning,
            !editable && styles.textDisabled,
            props.textInputStyle,
          ]}
        />
        <FieldIcon
          xml={props.iconRight}
          color={props.iconRightColor}
          action={props.iconRightAction}
          label={props.iconRightLabel}
          field={props}
        />
        {props.buttonRight && <ApplyButton {...props} />}
        {componentRight}
      </Pressable>
    </Field>
  );
}

const SpokenInput = (props: ComponentProps<typeof NativeTextInput>) => (
  <NativeTextInput {...use(FieldSpeech)} {...props} />
);

function endPadding({ iconRight, buttonRight, buttonRightType }: TextInputProps): number {
  if (iconRight) return 10;
  return buttonRight && buttonRightType === 'solid' ? 0 : 16;
}

type FieldIconProps = { xml?: string; color?: string; action?: () => void; label?: string; field: TextInputProps };

function FieldIcon({ xml, color, action, label, field: { editable, disabled } }: FieldIconProps) {
  const styles = useStyles();
  const { icon } = useTheme().color;
  if (!xml) return null;
  const picture = <SVGBase xml={xml} color={editable ? color : icon.disable} />;
  if (!action) return <View style={styles.icon}>{picture}</View>;
  return (
    <Touchable
      accessibilityLabel={label}
      disabled={disabled || !editable}
      hitSlop={8}
      onPress={action}
      style={styles.icon}
    >
      {picture}
    </Touchable>
  );
}

function ApplyButton({
  mode,
  disabled,
  editable,
  buttonRightText,
  buttonRightType,
  buttonRightAction,
}: TextInputProps) {
  const type = buttonRightType ?? 'clear';
  const fill = { backgroundColor: mode === InputTextModeEnum.ERROR ? ColorManager.error : ColorManager.main1 };
  return (
    <Button
      size="medium"
      type={type}
      text={buttonRightText}
      disabled={!buttonRightAction || disabled || !editable}
      onPress={buttonRightAction}
      {...(type !== 'clear' && { style: fill, btnActiveStyle: fill })}
    />
  );
}

// The pill shows the focus.
const noOutline = { outlineStyle: 'none' } as unknown as TextStyle;

const useStyles = themedStyles(({ background, dividers, typography }) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    borderRadius: 32,
    borderWidth: 1,
    borderColor: dividers.defaultBoarder,
    backgroundColor: background.white,
  },
  pillDisabled: { backgroundColor: background.disabled },
  pillFocused: { borderColor: dividers.activeInputBoarder },
  pillError: { borderColor: dividers.errorState },
  pillPass: { borderColor: dividers.complete },
  pillWarning: { borderColor: dividers.pending },
  icon: { height: '100%', justifyContent: 'center', paddingHorizontal: 6, borderRadius: 18 },
  text: {
    ...fontStyles.regular,
    flex: 1,
    minWidth: 0,
    padding: 0,
    fontSize: FontManager.textSmall,
    color: typography.textPrimary,
    textAlignVertical: 'center',
    ...(Platform.OS === 'web' && noOutline),
    userSelect: 'text', // Safari takes no text where a parent forbids marking it
  },
  textError: { ...fontStyles.medium, color: typography.textError },
  textPass: { ...fontStyles.medium, color: typography.textPrimary },
  textWarning: { ...fontStyles.medium, color: typography.textPending },
  textDisabled: { ...fontStyles.regular, color: typography.textDisable },
}));
