/*
 * Turns what the passenger form holds into a description of each field: its text, whether it is
 * shown and required, the expression it must match and its labels. It keeps no state, so it has to
 * be called again after a change. The passport fields share two sets of flags worked out first.
 */
import { t } from '@/core/locale/Translations';
import { RegularExpression } from '@/core/validation/RegularExpression';
import { birthDateField, passportExpiryField } from '@/modules/checkout/models/dateFields';
import { formField } from '@/modules/checkout/models/formField';
import type { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';

/** What the passenger form holds, as far as its fields depend on it. */
interface Values {
  readonly type: PassengerTypeEnum | undefined;
  readonly flightPlan: 'domestic' | 'inter' | undefined;
  readonly passportRequired: boolean;
  readonly lastDay: string;
  readonly isNameTaken: boolean;
  readonly firstname: string;
  readonly lastname: string;
  readonly birthDate: string;
  readonly passportNumber: string;
  readonly passportExpiryDate: string;
  readonly nationality: string;
  readonly country: string;
  readonly mileage: string;
  readonly mileageProgram: string;
}

const { regEx } = RegularExpression;
/**
 * Begins the label keys made here; the mileage field passes it bare and so brings its own title
 * and error text.
 */
const key = 'flight.passenger.detail';

/**
 * The fields of the passenger form. A passport is asked for only where the flights need one, and at home less of it.
 * A country comes from the service's list, so none is wrong for its signs.
 */
export function passengerFields(values: Values) {
  // What is left in `form` is the typed text; the values taken out only steer the fields.
  const { type, flightPlan, passportRequired: visible, lastDay, isNameTaken, ...form } = values;
  const asked = { visible, required: visible };
  // With a passport required on a domestic flight, country and expiry date are shown but may stay
  // empty, while number and nationality must be filled in.
  const askedAbroad = { visible, required: visible && flightPlan === 'inter' };
  // An undefined plan gets the "inter" labels, yet does not make the fields above required.
  const plan = flightPlan === 'domestic' ? 'domestic' : 'inter';
  const nameField = (label: string, value: string) =>
    formField(`${key}.${label}`, value.trim(), regEx.name, {
      ...(isNameTaken && { errorMessage: t(`${key}.${label}.error.message.duplicate`) }),
    });
  return {
    firstname: nameField('first.name', form.firstname),
    lastname: nameField('last.name', form.lastname),
    birthDate: birthDateField(form.birthDate, type, lastDay),
    passportNumber: formField(`${key}.passport`, form.passportNumber.trim(), regEx.passportNumber, {
      ...asked,
      title: t(`${key}.passport.title.${plan}`),
      errorMessage: t(`${key}.passport.error.message.${plan}`),
    }),
    nationality: formField(`${key}.nationality`, form.nationality, regEx.nationality, asked),
    country: formField(`${key}.country`, form.country, regEx.any, askedAbroad),
    passportExpiryDate: passportExpiryField(form.passportExpiryDate, lastDay, askedAbroad),
    mileage: formField(key, form.mileage.trim(), regEx.charactersENAndNumbers, {
      required: false,
      title: t(`${key}.mileage`),
      errorMessage: t(`${key}.mileage.error.message`),
    }),
    mileageProgram: formField(`${key}.mileage.program`, form.mileageProgram, regEx.any, {
      required: false,
      errorMessage: '',
    }),
  };
}
