/*
 * Draws a date field of a traveller form with the shared date picker: the texts, bounds, mode and
 * error come from `field`, a new date goes out through `onChange`, and nothing is kept here.
 */
import { DatePicker } from '@/common/components/Base/inputs/DatePicker';
import { type DateFormField, fieldMode } from '../../models/formField';

type Props = { field: DateFormField; onChange: (date: string) => void };

/** A date of a traveller form. */
export const DateField = ({ field, onChange }: Props) => (
  <DatePicker
    editable={!field.disabled}
    title={field.title}
    placeholder={field.placeholder}
    useAsterisk={field.required}
    date={field.value}
    minDate={field.minDate}
    maxDate={field.maxDate}
    isBirthDate={field.isBirthDate}
    onChangeText={onChange}
    mode={fieldMode(field)}
    errorMessage={field.errorMessage}
  />
);
