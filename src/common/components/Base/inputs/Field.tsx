import { createContext, type ReactNode, use, useEffect, useId, useState } from 'react';
import { Platform, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useAnnouncedOnPhone } from '@/common/functions/hook/useAnnounced';
import { press } from '@/platform/screen/press';
import { Text } from '../Text';
import { Title } from '../Title';
import { FontManager } from '../theme/FontManager';
import { themedStyles } from '../theme/themedStyles';
import { useFieldPlace } from './FormGuide';
import { type InputTextMode, InputTextModeEnum } from './InputTextModeEnum';

export type FieldProps = {
  title?: string;
  titleStyle?: StyleProp<ViewStyle>;
  useAsterisk?: boolean;
  /** The form cannot be sent without it: as the asterisk says when absent. */
  isNeeded?: boolean;
  mode?: InputTextMode;
  /** Shown in the mode ERROR only. */
  errorMessage?: string;
  errorMessageStyle?: StyleProp<TextStyle>;
  /** Shown in the mode WARNING only. */
  warningMessage?: string;
  warningMessageStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The line below moves what follows it: under a press, which often ends the typing, a button would lose its click. */
function useAfterPress(message: string | undefined): string | undefined {
  const [shown, setShown] = useState(message);
  const isLate = shown !== message;
  useEffect(press.watch, []);
  useEffect(() => (isLate ? press.afterwards(() => setShown(message)) : undefined), [isLate, message]);
  if (isLate && !press.isOn()) setShown(message);
  return shown;
}

/** Tells a screen reader at the text input in a field what the field shows around it. */
export const FieldSpeech = createContext<Readonly<Record<string, unknown>>>({});

const speech = (id: string, message: string | undefined, isError: boolean, isRequired = false) =>
  Platform.OS === 'web'
    ? {
        ...(isError && { 'aria-invalid': true }),
        ...(isRequired && { 'aria-required': true }),
        ...(message && { 'aria-describedby': id }),
      }
    : { ...(message && { accessibilityHint: message }) };

/** What every field of a form has around it: a caption above, and below a line that says what is wrong. */
export function Field({ children, ...props }: FieldProps & { children: ReactNode }) {
  const { title, titleStyle, useAsterisk, mode, containerStyle } = props;
  const styles = useStyles();
  const isError = mode === InputTextModeEnum.ERROR;
  const isWarning = mode === InputTextModeEnum.WARNING;
  const message = useAfterPress((isError && props.errorMessage) || (isWarning && props.warningMessage) || undefined);
  const id = useId();
  const outer = use(FieldSpeech); // a phone number is a field in a field
  useAnnouncedOnPhone(message, true);
  return (
    <View ref={useFieldPlace(isError, isWarning)} style={containerStyle}>
      {!!title && <Title isCaption text={title} useAsterisk={useAsterisk} style={[styles.title, titleStyle]} />}
      <FieldSpeech value={{ ...outer, ...speech(id, message, isError, useAsterisk) }}>{children}</FieldSpeech>
      {!!message && (
        <Text
          id={id}
          role="alert"
          style={[
            styles.message,
            isWarning && styles.warning,
            isError ? props.errorMessageStyle : props.warningMessageStyle,
          ]}
        >
          {message}
        </Text>
      )}
    </View>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  title: { marginBottom: 8 },
  message: { marginTop: 4, fontSize: FontManager.extraSmall, color: typography.textError },
  warning: { color: typography.textPending },
}));
