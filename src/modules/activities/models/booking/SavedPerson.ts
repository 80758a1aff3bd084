import type { Nationality } from '@/core/lookups/NationalityManager';
import { nationalPhone } from '@/core/lookups/phoneNumbers';
import type { FormPhone } from '@/modules/checkout/models/formPhone';
import { fullName } from '@/modules/checkout/models/fullName';
import type { PassengerTitle } from '@/modules/checkout/models/PassengerTitle';
import type { Answers } from './questions';

/** A contact or a visitor as their form has saved them. */
export interface SavedPerson {
  readonly title: PassengerTitle | undefined;
  readonly firstName: string;
  readonly middleName: string;
  readonly lastName: string;
  readonly email: string;
  readonly phoneNumber: FormPhone;
  readonly nationality: Nationality | undefined;
  readonly sameAsContact: boolean;
  /** The answers of a visitor who was asked questions of their own. */
  readonly answers?: Answers;
}

/** How a step writes the names of its people. */
export type PersonNames = Readonly<Record<'contact' | 'visitor', (person: SavedPerson) => string>>;

export const personName = ({ firstName, middleName, lastName }: SavedPerson): string =>
  fullName(firstName, middleName, lastName).toUpperCase();

/** "MR. SOMCHAI JAIDEE" */
export const titledName = (title: string | undefined, name: string): string =>
  fullName(title ? `${title.replace(/\.$/, '')}.` : '', name);

export const nameWithTitle = (person: SavedPerson): string => titledName(person.title?.title, personName(person));

/** "(+66) 081-234-5678", as the service writes it. */
export function format_phone_numbers({ phoneCode, value }: FormPhone): string {
  const national = phoneCode && nationalPhone({ phoneCode, value });
  return national ? `(+${phoneCode.code}) ${national}` : value.replace(/^0/, '');
}

export const isSamePerson = (a: SavedPerson, b: SavedPerson): boolean =>
  (['firstName', 'middleName', 'lastName', 'email'] as const).every((key) => a[key] === b[key]) &&
  a.title?.title === b.title?.title &&
  a.nationality?.code === b.nationality?.code &&
  a.phoneNumber.value === b.phoneNumber.value &&
  a.phoneNumber.phoneCode?.code === b.phoneNumber.phoneCode?.code;
