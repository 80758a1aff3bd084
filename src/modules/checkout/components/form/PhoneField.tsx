import { PhoneInput } from '@/common/components/Base/inputs/PhoneInput';
import type { CountryPhoneCode } from '@/core/lookups/CountryPhoneCodeManager';
import { type FormField, fieldMode } from '../../models/formField';
import { type FormPhone, isRightPhone } from '../../models/formPhone';
import { choosePhoneCode } from './chooseFrom';

type Props = {
  field: FormField;
  phone: FormPhone;
  /** The field is inside a card: a narrower button leaves the number its room on small phones. */
  isNarrow?: boolean;
  /** Gets the digits when the field is left, and also when it is first drawn and when its country changes. */
  onChangeNumber: (digits: string) => void;
  /** Gets nothing when the traveller takes the choice back. */
  onChangeCode: (phoneCode?: CountryPhoneCode) => void;
};

/** The phone number of a traveller form, with the list of calling codes behind its button. */
export function PhoneField({ field, phone, isNarrow, onChangeNumber, onChangeCode }: Props) {
  const { value, phoneCode } = phone;
  return (
    <PhoneInput
      title={field.title}
      placeholder={field.placeholder}
      useAsterisk={field.required}
      maxLength={field.maxLength}
      editable={!field.disabled}
      disabled={field.disabled}
      value={value}
      onChangeText={onChangeNumber}
      phoneISO={phoneCode?.country.code}
      buttonText={`+${phoneCode?.code ?? ''}`}
      buttonImage={phoneCode?.country.flagIconUrl}
      onClickButton={() => choosePhoneCode(phoneCode, onChangeCode)}
      textInputContainerStyle={isNarrow && NARROW}
      mode={fieldMode(field, isRightPhone(phone))}
      errorMessage={field.errorMessage}
    />
  );
}

const NARROW = { width: 114, paddingLeft: 12, paddingRight: 4 };
