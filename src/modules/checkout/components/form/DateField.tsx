import { DatePicker } from '@/common/components/Base/inputs/DatePicker';
import { InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { type DateFormField, fieldMode } from '../../models/formField';
import { FormPlace } from './FormPlace';

type Props = { field: DateFormField; onChange: (date: string) => void; isTried?: boolean };

/** A date of a traveller form. */
export function DateField({ field, onChange, isTried }: Props) {
  const mode = fieldMode(field, undefined, isTried);
  return (
    <FormPlace isWrong={mode === InputTextModeEnum.ERROR}>
      <DatePicker
        editable={!field.disabled}
        title={field.title}
        placeholder={field.placeholder}
        useAsterisk={field.required}
        date={field.value}
        minDate={field.minDate}
        maxDate={field.maxDate}
        onChangeText={onChange}
        mode={mode}
        errorMessage={field.errorMessage}
      />
    </FormPlace>
  );
}
