/*
 * Draws the fields for number, name, expiry and CVV over the state that useFormCard keeps. Typed
 * text goes to the form's change handlers and comes back formatted as the field's value, together
 * with a check that sets its mode. The fields hold no text of their own here. Refs link them in
 * order, so that the keyboard's key leads from one to the next; the first ref belongs to the
 * caller, who can focus the form from outside.
 */
import { type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { keepCaret } from '@/common/components/Base/inputs/keepCaret';
import { TextInput, type TextInputHandle, type TextInputProps } from '@/common/components/Base/inputs/TextInput';
import { useTranslation } from '@/core/locale/useTranslation';
import type { useFormCard } from './useFormCard';

/** By these names the phone or the browser offers a card that it knows. */
const known = {
  number: { autoComplete: 'cc-number', textContentType: 'creditCardNumber' },
  name: { autoComplete: 'cc-name', textContentType: 'creditCardName' },
  expiry: { autoComplete: 'cc-exp', textContentType: 'creditCardExpiration' },
  code: { autoComplete: 'cc-csc', textContentType: 'creditCardSecurityCode' },
} as const;

/**
 * An empty field is neutral, not wrong, so a fresh form shows no errors. The same holds for an
 * expiry whose formatted text is undefined, such as a lone 1, which may still become 10, 11 or 12.
 */
const modeOf = (shown: string | undefined, isGood: boolean) =>
  !shown ? InputTextModeEnum.NORMAL : isGood ? InputTextModeEnum.PASS : InputTextModeEnum.ERROR;

type Props = { form: ReturnType<typeof useFormCard>; firstField: RefObject<TextInputHandle | null> };

/** The four fields of a card; each says at once whether it is right. */
export function CardFields({ form, firstField }: Props) {
  const { t } = useTranslation();
  const name = useRef<TextInputHandle>(null);
  const expiry = useRef<TextInputHandle>(null);
  const code = useRef<TextInputHandle>(null);

  /** What all four have in common, and where the keyboard leads from here. */
  const field = (label: string, self: Props['firstField'], next?: Props['firstField']) =>
    ({
      editable: true,
      changeRealtime: true,
      useAsterisk: true,
      title: t(label),
      placeholder: t(`${label}.placeholder`),
      errorMessage: t(`${label}.error`),
      returnKeyType: next ? 'next' : 'done',
      // The ref is read when the key is pressed, not when the field is drawn, because the next
      // field has no handle yet on the first drawing. The CVV has no next field, so there the key
      // moves no focus.
      onSubmitEditing: () => next?.current?.focus(),
      onRef: (handle) => {
        self.current = handle;
      },
    }) satisfies Partial<TextInputProps>;
  /** Digits may be corrected in the middle. */
  const digits = (self: Props['firstField'], change: (text: string) => void) => (text: string) => {
    // This has to come before the change: the new value may have gained or lost separators, as
    // when 41111 becomes 4111 1, and the caret must not suffer from that.
    keepCaret(self.current);
    change(text);
  };

  // The number has no maxLength, since groupCardNumber cuts it to the longest length of its type.
  // The expiry has room for nine signs, as in 12 / 2027. Where formatExpiry gives undefined, the
  // field falls back to the text as typed; without that, a first 1 or 0 would vanish.
  return (
    <>
      <TextInput
        {...field('payment.creadit.file.cardNumer', firstField, name)}
        {...known.number}
        keyboardType="number-pad"
        value={form.formatCard}
        mode={modeOf(form.formatCard, form.validateCardNumber)}
        onChangeText={digits(firstField, form.onChangeCardNumber)}
      />
      <TextInput
        {...field('payment.creadit.file.name', name, expiry)}
        {...known.name}
        useUpperCase
        value={form.inputName}
        mode={modeOf(form.inputName, form.validateName)}
        onChangeText={form.onChangeName}
      />
      <View style={styles.pair}>
        <TextInput
          {...field('payment.creadit.file.expiry', expiry, code)}
          {...known.expiry}
          keyboardType="number-pad"
          maxLength={9}
          value={form.formatExpiry ?? form.expiry}
          mode={modeOf(form.formatExpiry, form.validateCardExpiry)}
          onChangeText={digits(expiry, form.onChangeExpiry)}
          containerStyle={styles.half}
        />
        <TextInput
          {...field('payment.creadit.file.CVV', code)}
          {...known.code}
          keyboardType="number-pad"
          maxLength={form.cvcLength}
          value={form.formatCVC}
          mode={modeOf(form.formatCVC, form.validateCardCVC)}
          onChangeText={form.onChangeCVC}
          containerStyle={styles.half}
        />
      </View>
    </>
  );
}

/**
 * With minWidth 0 both halves can shrink below the width of their content and stay equally wide.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1, minWidth: 0 },
});
