/*
 * Wraps the native multi-line input in the app's `Field`, which gets the title, the mode and the
 * error message. The input's border and text colour follow from the mode and from the focus, which
 * is kept here as state. Everything else the caller passes goes to the native input.
 */
import { useState } from 'react';
import { type TextInputProps as NativeProps, TextInput as NativeTextInput, Platform } from 'react-native';
import { Field, type FieldProps } from '@/common/components/Base/inputs/Field';
import { type InputTextMode, InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { FontManager, fontStyles } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

/**
 * `style` is left out because the look is decided here, from focus, mode and `editable`.
 */
type Props = Omit<NativeProps, 'style'> & Omit<FieldProps, 'warningMessage'>;

/** A field of several lines. It reports every change. */
export function TextArea({ title, useAsterisk, mode, errorMessage, containerStyle, ...input }: Props) {
  const styles = useStyles();
  const { dividers, typography } = useTheme().color;
  const [isFocused, setIsFocused] = useState(false);
  // A mode that has no entry here keeps the plain box.
  const looks: Partial<Record<InputTextMode, object>> = {
    [InputTextModeEnum.ERROR]: { borderColor: dividers.errorState, color: typography.textError },
    [InputTextModeEnum.WARNING]: { borderColor: dividers.pending, color: typography.textPending },
    [InputTextModeEnum.PASS]: { borderColor: dividers.complete },
  };
  // Focus goes before the mode: a field in ERROR shows the active border and normal text while it
  // is being edited, and turns back to the error colours on blur.
  const look = isFocused ? styles.focused : mode !== undefined && looks[mode];
  return (
    <Field
      title={title}
      useAsterisk={useAsterisk}
      mode={mode}
      errorMessage={errorMessage}
      containerStyle={containerStyle}
    >
      <NativeTextInput
        multiline
        autoComplete="off"
        autoCorrect={false}
        returnKeyType="done"
        allowFontScaling={false}
        accessibilityLabel={title ?? input.placeholder}
        placeholderTextColor={typography.textPlaceholder}
        {...input}
        onFocus={(event) => {
          // This handler stands after `{...input}` and so replaces the caller's, which therefore
          // has to be called by hand. The props before the spread are mere defaults that a caller
          // can override.
          setIsFocused(true);
          input.onFocus?.(event);
        }}
        onBlur={(event) => {
          // As with focus, the state is set first and the caller's handler is told afterwards.
          setIsFocused(false);
          input.onBlur?.(event);
        }}
        style={[styles.box, look, input.editable === false && styles.locked]}
      />
    </Field>
  );
}

/**
 * On iOS the box starts at 90 and grows with its text; elsewhere it stays at 90.
 * `textAlignVertical` makes Android start at the top, and the outline of 0 removes the browser's
 * focus ring. `locked` is applied last: it overrides the text colour of a mode but leaves its
 * border.
 */
const useStyles = themedStyles(({ background, dividers, typography }) => ({
  box: {
    ...fontStyles.regular,
    ...(Platform.OS === 'ios' ? { minHeight: 90 } : { height: 90 }),
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: dividers.defaultBoarder,
    outlineWidth: 0,
    outlineStyle: 'solid',
    backgroundColor: background.white,
    fontSize: FontManager.textSmall,
    color: typography.textPrimary,
    textAlignVertical: 'top',
  },
  focused: { borderColor: dividers.activeInputBoarder },
  locked: { backgroundColor: background.disabled, color: typography.textDisable },
}));
