import { TextInput, type TextInputProps } from '@/common/components/Base/inputs/TextInput';
import { type FormField, fieldMode } from '../../models/formField';

/** What the phone offers to fill in, by the names of browsers and Android, and those of iOS. */
const autoFills = {
  'given-name': 'givenName',
  'additional-name': 'middleName',
  'family-name': 'familyName',
  email: 'emailAddress',
} as const;

export type LatinFieldProps = Pick<TextInputProps, 'keyboardType' | 'onChangeText'> & {
  field: FormField;
  /** What the form makes of it, where that is more than the field's own rule. An empty field is not wrong. */
  isValid?: boolean;
  autoFill?: keyof typeof autoFills;
  /** Turned off for what is not written in capitals. */
  useUpperCase?: boolean;
};

/** A text of a traveller form. Unless another keyboard is asked for, the phone shows one with Latin letters only. */
export const LatinField = ({ field, isValid, autoFill, useUpperCase = true, ...input }: LatinFieldProps) => (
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
    mode={fieldMode(field, isValid)}
    errorMessage={field.errorMessage}
    warningMessage={field.warningMessage}
  />
);
