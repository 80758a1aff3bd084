import { useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { CachedImage } from '../pictures/CachedImage';
import { SVGBase } from '../pictures/SVGBase';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { FontManager, fontStyles } from '../theme/FontManager';
import { useTheme } from '../theme/ThemeProvider';
import { themedStyles } from '../theme/themedStyles';
import { Field, type FieldProps } from './Field';
import { useFieldMode } from './FormGuide';
import { InputTextModeEnum } from './InputTextModeEnum';
import { keepCaret } from './keepCaret';
import { formatPhone, phoneCharacters, retypePhone } from './phoneFormat';
import { selectBorder } from './selectBox';
import { TextInput, type TextInputHandle } from './TextInput';
import { useTyping } from './useTyping';

export type PhoneInputProps = FieldProps & {
  /** The chosen country's code: "TH". It gives the number its form. */
  phoneISO?: string;
  /** The country button: the address of the flag, and "+66". */
  buttonImage?: string;
  buttonText?: string;
  onClickButton?: () => void;
  /** The digits of the number. */
  value?: string;
  /** Gets the digits when the field loses the focus, when it is first drawn, and when the country changes. */
  onChangeText?: (digits: string) => void;
  placeholder?: string;
  /** The number that the form started with: while it is there, the field looks passed. */
  defaultValue?: string;
  editable?: boolean;
  /** Counts what is shown, dashes included. */
  maxLength?: number;
  /** Turns off the country button only. */
  disabled?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
  /** The country button. */
  textInputContainerStyle?: StyleProp<ViewStyle>;
};

/** The number as it is shown: typed, or made of the caller's digits whenever these or the country change. */
function useShownNumber({ value = '', phoneISO, onChangeText }: PhoneInputProps) {
  const report = (text: string) => onChangeText?.(phoneCharacters(text, phoneISO));
  const typing = useTyping(formatPhone(value, phoneISO), report);
  // The store judges the number anew for every country.
  const reportValue = useEffectEvent(() => report(value));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new country is what asks for it
  useEffect(() => reportValue(), [phoneISO]);
  return { ...typing, type: (typed: string) => typing.type(retypePhone(typed, typing.text, phoneISO)) };
}

/** A phone number, typed in the form of its country, beside a button that opens the choice of the country. */
export function PhoneInput(props: PhoneInputProps) {
  const { title, defaultValue, placeholder, editable = true } = props;
  const styles = useStyles();
  const field = useRef<TextInputHandle>(null);
  const { text, focused, isTyping, ...typing } = useShownNumber(props);
  const judged = useFieldMode(props, !!text);
  const mode = (!isTyping && judged) || InputTextModeEnum.HINT;
  const isAsBefore = !!defaultValue && !focused && mode !== InputTextModeEnum.ERROR;
  return (
    <Field {...props} mode={mode}>
      <View style={styles.row}>
        <CountryButton {...props} mode={mode} focused={focused} />
        <TextInput
          changeRealtime
          autoComplete="tel-national"
          textContentType="telephoneNumber"
          value={text}
          onChangeText={(typed) => {
            keepCaret(field.current);
            typing.type(typed);
          }}
          onRef={(handle) => {
            field.current = handle;
          }}
          onFocus={() => {
            typing.focus();
            props.onFocus?.();
          }}
          onBlur={() => {
            props.onBlur?.();
            typing.leave();
          }}
          accessibilityLabel={title || placeholder}
          placeholder={placeholder}
          mode={isAsBefore ? InputTextModeEnum.PASS : mode}
          keyboardType="phone-pad"
          editable={editable}
          maxLength={props.maxLength}
          containerStyle={styles.number}
        />
      </View>
    </Field>
  );
}

function CountryButton(props: PhoneInputProps & { focused: boolean }) {
  const { buttonImage, buttonText, onClickButton, mode, focused, disabled } = props;
  const styles = useStyles();
  const { t } = useTranslation();
  const { dividers, typography } = useTheme().color;
  return (
    <Touchable
      accessibilityLabel={[t('flight.nav.title.select.phone.code'), buttonText].filter(Boolean).join(' ')}
      disabled={disabled}
      // The number is reported when the field loses the focus, which a touch on a phone does not take away.
      onPressIn={Keyboard.dismiss}
      onPress={onClickButton}
      style={styles.reach}
    >
      <View
        style={[
          styles.button,
          disabled && styles.buttonDisabled,
          selectBorder(dividers, mode, focused),
          props.textInputContainerStyle,
        ]}
      >
        <CachedImage source={{ uri: buttonImage }} resizeMode="cover" style={styles.flag} />
        <Text
          numberOfLines={1}
          style={[
            styles.code,
            mode === InputTextModeEnum.ERROR && styles.codeWrong,
            mode === InputTextModeEnum.PASS && styles.codeRight,
            disabled && styles.codeDisabled,
          ]}
        >
          {buttonText}
        </Text>
        <SVGBase xml={ImageManager.v2.icon24.Right_S_24px} color={typography.textPrimary} />
      </View>
    </Touchable>
  );
}

const useStyles = themedStyles(({ background, dividers, typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  reach: { paddingVertical: 2, marginVertical: -2 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    width: 138,
    height: 40,
    paddingHorizontal: 16,
    borderRadius: 32,
    borderWidth: 1,
    borderColor: dividers.defaultBoarder,
    backgroundColor: background.white,
  },
  buttonDisabled: { backgroundColor: background.disabled },
  flag: {
    width: 28,
    height: 18,
    borderRadius: 2,
    borderWidth: StyleSheet.hairlineWidth, // some flags are white at the edge
    borderColor: background.selected,
  },
  code: { flex: 1, marginLeft: 4, fontSize: FontManager.textSmall, color: typography.textPrimary },
  codeWrong: { ...fontStyles.medium, color: typography.textError },
  codeRight: { ...fontStyles.medium, color: typography.textPrimary },
  codeDisabled: { ...fontStyles.regular, color: typography.textDisable },
  number: { flex: 1, minWidth: 0, marginLeft: 12 },
}));
