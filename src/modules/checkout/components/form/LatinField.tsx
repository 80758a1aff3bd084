import { InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { TextInput, type TextInputProps } from '@/common/components/Base/inputs/TextInput';
import { type FormField, fieldMode } from '../../models/formField';
import { FormPlace } from './FormPlace';

/** What the phone offers to fill in, by the names of browsers and Android, and those of iOS. */
const autoFills = {
  'given-name': 'givenName',
  'additional-name': 'middleName',
  'family-name': 'familyName',
  email: 'emailAddress',
} as const;

export type LatinFieldProps = Pick<TextInputProps, 'keyboardType' | 'onChangeText' | 'changeRealtime'> & {
  field: FormField;
  /** What the form makes of it, where that is more than the field's own rule. An empty field is not wrong. */
  isValid?: boolean;
  /** The traveller has tried to save: what is missing is wrong from then on. */
  isTried?: boolean;
  autoFill?: keyof typeof autoFills;
  /** Turned off for what is not written in capitals. */
  useUpperCase?: boolean;
};

/** A text of a traveller form. Unless another keyboard is asked for, the phone shows one with Latin letters only. */
export function LatinField({ field, isValid, isTried, autoFill, useUpperCase = true, ...input }: LatinFieldProps) {
  const mode = fieldMode(field, isValid, isTried);
  return (
    <FormPlace isWrong={mode === InputTextModeEnum.ERROR}>
      <TextInput
        keyboardType="ascii-capable"
        {...input}
        {...(autoFill && { autoComplete: autoFill, textContentType: autoFills[autoFill] })}
        editable={!field.disabled}
        value={field.value}
        maxLength={field.maxLength}
        title={field.title}
        placeholder={field.placeholder}
        useAsterisk={field.required}
        useUpperCase={useUpperCase}
        mode={mode}
        errorMessage={field.errorMessage}
        warningMessage={field.warningMessage}
      />
    </FormPlace>
  );
}
