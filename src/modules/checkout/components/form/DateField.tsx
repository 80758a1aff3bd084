import { useState } from 'react';
import { DatePicker } from '@/common/components/Base/inputs/DatePicker';
import { InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { type DateFormField, fieldMode } from '../../models/formField';
import { FormPlace } from './FormPlace';

type Props = {
  field: DateFormField;
  onChange: (date: string) => void;
  isTried?: boolean;
  /** Turned off where an empty field is never marked. */
  marksLeft?: boolean;
};

/** A date of a traveller form. One that is not accepted vanishes, so an empty field that was left says what is. */
export function DateField({ field, onChange, isTried, marksLeft = true }: Props) {
  const [isLeft, setIsLeft] = useState(false);
  const mode = fieldMode(field, true, isTried || (marksLeft && isLeft));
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
        onChangeText={(date) => {
          setIsLeft(true);
          onChange(date);
        }}
        mode={mode}
        errorMessage={field.errorMessage}
      />
    </FormPlace>
  );
}
