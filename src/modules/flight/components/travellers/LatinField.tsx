import { InputTextModeEnum } from '@/common/components/Base/InputTextModeEnum';
import { TextInput, type TextInputProps } from '@/common/components/Base/TextInput';
import { type FormField, fieldMode } from '../../stores/formField';
import { FormPlace } from './FormPlace';

type Props = Pick<TextInputProps, 'textContentType' | 'keyboardType' | 'onChangeText'> & {
  field: FormField & { warningMessage?: string };
  /** What the form makes of it; an empty field is not wrong. */
  isValid: boolean;
  /** The traveller has tried to save: what is missing is wrong from then on. */
  isTried: boolean;
  /** Turned off for what is not written in capitals. */
  useUpperCase?: boolean;
};

/** A text of a traveller form, in Latin letters: the phone then shows a keyboard that has no others. */
export function LatinField({ field, isValid, isTried, useUpperCase = true, ...input }: Props) {
  const mode = fieldMode(field, isValid, isTried);
  const hasWarning = mode !== InputTextModeEnum.ERROR && !!field.warningMessage;
  return (
    <FormPlace isWrong={mode === InputTextModeEnum.ERROR}>
      <TextInput
        keyboardType="ascii-capable"
        {...input}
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
