/*
 * Wraps a date picker for a traveller form and decides when its error is shown. That happens after
 * a try to save or after the first change in this field, whichever comes first.
 */
import { useState } from 'react';
import { DatePicker } from '@/common/components/Base/inputs/DatePicker';
import { InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { fieldMode } from '../../stores/booking/formField';
import type { DateField as DateFieldRecord } from '../../stores/booking/passengerFields';
import { FormPlace } from './FormPlace';

type Props = {
  field: DateFieldRecord;
  onChange: (date: string) => void;
  isTried: boolean;
};

/** A date of a traveller form. One that is not accepted vanishes, so an empty field that was left says what is. */
export function DateField({ field, onChange, isTried }: Props) {
  // Local to the field and not reset here, so it starts again with a new mount.
  const [isLeft, setIsLeft] = useState(false);
  // Validity is passed as true because a rejected date does not stay in the field. What remains to
  // be reported is a missing value.
  const mode = fieldMode(field, true, isTried || isLeft);
  return (
    <FormPlace isWrong={mode === InputTextModeEnum.ERROR}>
      <DatePicker
        editable
        title={field.title}
        placeholder={field.placeholder}
        useAsterisk={field.required}
        date={field.value}
        minDate={field.minDate}
        maxDate={field.maxDate}
        onChangeText={(date) => {
          // Set even when the new date is empty, since that is the case in which the error has to
          // appear.
          setIsLeft(true);
          onChange(date);
        }}
        mode={mode}
        errorMessage={field.errorMessage}
      />
    </FormPlace>
  );
}
