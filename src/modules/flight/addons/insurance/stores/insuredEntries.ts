/*
 * Turns three sources into the plain values with which the insurance forms start: a passenger with
 * the booking's contact, a saved insured person, and a saved beneficiary. Each conversion takes
 * the list of titles, because a form keeps a title as its place in that list and not as text. What
 * is missing or not found becomes an empty string, -1, undefined or a default, so a form can begin
 * from any of them.
 */
import { Datetime } from '@/core/locale/Datetime';
import { CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { type Nationality, NationalityManager } from '@/core/lookups/NationalityManager';
import { CountryCodeManager } from '@/modules/checkout/managers/CountryCodeManager';
import type { FormPhone } from '@/modules/checkout/models/formPhone';
import type { PassengerTitle } from '@/modules/checkout/models/PassengerTitle';
import type { ContactInfo } from '../../../models/booking/ContactInfo';
import type { Passenger } from '../../../models/booking/Passenger';
import { InsuranceManager } from '../managers/InsuranceManager';
import type { Beneficiary, Insured } from '../models/Insurance';
import { defaultRelationship, type Relationship } from '../models/Relationship';

/**
 * Shared by insured persons and beneficiaries. The index means something only with the same list
 * of titles, in the same order, as the one it was found in.
 */
interface NameEntries {
  /** The place among the titles; -1 for none. */
  readonly selectedTitleIndex: number;
  readonly firstname: string;
  readonly lastname: string;
}
export interface InsuredEntries extends NameEntries {
  /** "1990-05-12" */
  readonly birthDate: string;
  /**
   * Undefined when none is known, so that it differs from a chosen one.
   */
  readonly nationality: Nationality | undefined;
  readonly passportNumber: string;
  /** Asked of Thai nationals in place of the passport's. */
  readonly citizenNumber: string;
  readonly email: string;
  readonly phoneNumber: FormPhone;
}
export interface BeneficiaryEntries extends NameEntries {
  readonly relationship: Relationship;
}

type Titles = readonly PassengerTitle[];

/**
 * The index is -1 and not 0, since 0 would choose the first title.
 */
const noName: NameEntries = { selectedTitleIndex: -1, firstname: '', lastname: '' };
export const noBeneficiary: BeneficiaryEntries = { ...noName, relationship: defaultRelationship };

/**
 * Compares the whole text, case included: among "Mr", "Mrs", "Ms" the text "Mrs" gives 1, while
 * "MRS" gives -1.
 */
const titleIndex = (titles: Titles, text: string): number => titles.findIndex(({ title }) => title === text);
/**
 * Saved records write `firstName` where the entries write `firstname`, so the names are mapped one
 * by one and not spread.
 */
const savedName = ({ title, firstName, lastName }: Insured | Beneficiary, titles: Titles): NameEntries => ({
  selectedTitleIndex: titleIndex(titles, title),
  firstname: firstName,
  lastname: lastName,
});

/** What the traveller forms know already. A passenger without a name gives nothing. */
export function passengerEntries(passenger: Passenger, contact: ContactInfo | null, titles: Titles): InsuredEntries {
  // The contact's email and phone are taken over only for a passenger with a full name. Otherwise
  // both start empty, with the Thai phone code. The passenger's own values are copied in either
  // case.
  const known = passenger.fullname ? contact : null;
  return {
    selectedTitleIndex: titleIndex(titles, passenger.title),
    firstname: passenger.firstname,
    lastname: passenger.lastname,
    birthDate: Datetime.formatToYYYYMMDDString(passenger.birthDate),
    nationality: passenger.nationality.id ? passenger.nationality : undefined,
    passportNumber: passenger.passport.number,
    citizenNumber: passenger.identificationNumber,
    email: known?.email ?? '',
    phoneNumber: { value: known?.phoneNumber ?? '', phoneCode: known?.phoneCountryCode ?? CountryCodeManager.thailand },
  };
}

// What the insurer holds. A value that the lists do not know is asked for again.

export const savedInsuredEntries = (insured: Insured, titles: Titles): InsuredEntries => ({
  ...savedName(insured, titles),
  birthDate: Datetime.formatToYYYYMMDDString(insured.birthDate),
  nationality: NationalityManager.nationality.find(({ code }) => code === insured.nationCountry.code),
  passportNumber: insured.passport.number,
  citizenNumber: insured.nationalIDCard.number,
  email: insured.email,
  phoneNumber: {
    value: insured.phoneNumber.number,
    phoneCode: CountryPhoneCodeManager.getCountryPhoneCodeFromCode(insured.phoneNumber.countryCode),
  },
});

/**
 * The saved relationship is a code; one that the manager cannot resolve falls back to the default,
 * as in `noBeneficiary`.
 */
export const savedBeneficiaryEntries = (beneficiary: Beneficiary, titles: Titles): BeneficiaryEntries => ({
  ...savedName(beneficiary, titles),
  relationship: InsuranceManager.getRelationshipFromCode(beneficiary.relationship) ?? defaultRelationship,
});
