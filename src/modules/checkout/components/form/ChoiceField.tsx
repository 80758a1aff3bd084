import { InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { SelectInput } from '@/common/components/Base/inputs/SelectInput';
import { type FormField, fieldMode } from '../../models/formField';
import { FormPlace } from './FormPlace';

type Props = { field: FormField; isValid?: boolean; isTried?: boolean; onPress: () => void };

/** Something of a traveller form that is chosen from a list. */
export function ChoiceField({ field, isValid, isTried, onPress }: Props) {
  const mode = fieldMode(field, isValid, isTried);
  return (
    <FormPlace isWrong={mode === InputTextModeEnum.ERROR}>
      <SelectInput
        title={field.title}
        placeholder={field.placeholder}
        useAsterisk={field.required}
        value={field.value}
        disabled={field.disabled}
        onPress={onPress}
        mode={mode}
        errorMessage={field.errorMessage}
      />
    </FormPlace>
  );
}
