/*
 * Hands a `FormField` on to a `SelectInput`, with the mode worked out by `fieldMode` from the
 * field and `isValid`. It opens no list itself: `onPress` leaves that to the parent.
 */
import { SelectInput } from '@/common/components/Base/inputs/SelectInput';
import { type FormField, fieldMode } from '../../models/formField';

type Props = { field: FormField; isValid?: boolean; onPress: () => void };

/** Something of a traveller form that is chosen from a list. */
export const ChoiceField = ({ field, isValid, onPress }: Props) => (
  <SelectInput
    title={field.title}
    placeholder={field.placeholder}
    useAsterisk={field.required}
    value={field.value}
    disabled={field.disabled}
    onPress={onPress}
    mode={fieldMode(field, isValid)}
    errorMessage={field.errorMessage}
  />
);
