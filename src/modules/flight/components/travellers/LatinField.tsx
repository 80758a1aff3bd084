import { InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { TextInput, type TextInputProps } from '@/common/components/Base/inputs/TextInput';
import { type FormField, fieldMode } from '../../stores/booking/formField';
import { FormPlace } from './FormPlace';

/** What the phone offers to fill in, by the names of browsers and Android, and those of iOS. */
const autoFills = { 'given-name': 'givenName', 'family-name': 'familyName', email: 'emailAddress' } as const;

type Props = Pick<TextInputProps, 'keyboardType' | 'onChangeText'> & {
  field: FormField & { warningMessage?: string };
  /** What the form makes of it; an empty field is not wrong. */
  isValid: boolean;
  /** The traveller has tried to save: what is missing is wrong from then on. */
  isTried: boolean;
  autoFill?: keyof typeof autoFills;
  /** Turned off for what is not written in capitals. */
  useUpperCase?: boolean;
};

/** A text of a traveller form, in Latin letters: the phone then shows a keyboard that has no others. */
export function LatinField({ field, isValid, isTried, autoFill, useUpperCase = true, ...input }: Props) {
  const mode = fieldMode(field, isValid, isTried);
  const hasWarning = mode !== InputTextModeEnum.ERROR && !!field.warningMessage;
  return (
    <FormPlace isWrong={mode === InputTextModeEnum.ERROR}>
      <TextInput
        keyboardType="ascii-capable"
        {...input}
        {...(autoFill && { autoComplete: autoFill, textContentType: autoFills[autoFill] })}
        editable
        value={field.value}
        title={field.title}
        placeholder={field.placeholder}
        useAsterisk={field.required}
        useUpperCase={useUpperCase}
        mode={hasWarning ? InputTextModeEnum.WARNING : mode}
        errorMessage={field.errorMessage}
        warningMessage={field.warningMessage}
      />
    </FormPlace>
  );
}
