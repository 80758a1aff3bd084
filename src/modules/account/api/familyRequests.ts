/*
 * Defines the calls about a member's family, with bodies built from the same functions as the
 * member's own. What sets them apart is family_id, which nearly every call adds to say whose data
 * is meant. Adding a person sends everything at once, while later changes are split by part:
 * person, contact, health, mileage, passport and addresses each have their own path.
 */
import { post } from '@/core/network/memberRequest';
import type { Address } from '../models/Address';
import type { PersonalMileage } from '../models/PersonalMileage';
import type { Id } from '../models/readId';
import {
  type ContactValues,
  contactBody,
  etcAddressBody,
  mileageBody,
  type PersonalValues,
  personBody,
  photoBody,
  thaiAddressBody,
  type VaccineValues,
} from './bodies';

const family = '/personal/profile/family';
/**
 * The body of calls that need nothing but the person: reading addresses, deleting the person or
 * the passport.
 */
const one = (family_id: Id) => ({ family_id });

export const GetProfileFamilyAPIRequest = post(`${family}/get`);
/**
 * No family_id, as the person does not exist yet. Mileage and vaccine are added by hand because
 * `personBody` does not include them.
 */
export const CreateProfileFamilyAPIRequest = post(`${family}/add`, (person: PersonalValues) => ({
  ...personBody(person),
  mileageAirline: person.mileageAirline,
  mileageNumber: person.mileageNumber,
  covidVaccine: person.covidVaccine,
}));
/**
 * Sends the personal fields alone: a changed vaccine answer or mileage number in `person` is not
 * passed on here and needs its own call below.
 */
export const UpdateProfileFamilyAPIRequest = post(`${family}/save`, (person: PersonalValues, family_id: Id) => ({
  family_id,
  ...personBody(person),
}));
export const DeleteProfileFamilyAPIRequest = post(`${family}/delete`, one);

/**
 * family_id stands beside the contact fields, not inside them, and the contact values come first
 * in the arguments.
 */
export const UpdateMobileNumberFamilyAPIRequest = post(
  `${family}/contact/save`,
  (contact: ContactValues, family_id: Id) => ({ family_id, ...contactBody(contact) }),
);
export const UpdateVaccineFamilyAPIRequest = post(
  `${family}/health/save`,
  ({ covidVaccine }: VaccineValues, family_id: Id) => ({ family_id, covidVaccine }),
);

/**
 * A new entry sends only the family_id and the mileage fields; the change below adds `id`, which
 * tells one entry of that person from another.
 */
export const AddMileagePersonalAPIRequest = post(`${family}/mileage/add`, (entry: PersonalMileage, family_id: Id) => ({
  family_id,
  ...mileageBody(entry),
}));
export const UpdateMileageFamilyAPIRequest = post(
  `${family}/mileage/save`,
  (entry: PersonalMileage, family_id: Id) => ({ family_id, id: entry.id, ...mileageBody(entry) }),
);
/**
 * Both arguments have the type Id, so the compiler will not notice if they are swapped: the entry
 * comes first, the person second.
 */
export const DeleteMileageFamilyAPIRequest = post(`${family}/mileage/delete`, (id: Id, family_id: Id) => ({
  id,
  family_id,
}));

/** Adds or replaces a passport. */
export const CreateFamilyPassportAPIRequest = post(`${family}/passport/add`, (passport: object, family_id: Id) => ({
  passport,
  family_id,
}));
export const DeleteFamilyPassportAPIRequest = post(`${family}/passport/delete`, one);

/**
 * family_id is made a string because `photoBody` takes text fields only. This call also sends a
 * fixed relationship_id, which the passport picture below does not.
 */
export const UploadImageFamilyAPIRequest = post(
  '/upload/image/family',
  (filename: string, photo: Blob, family_id: Id) =>
    photoBody({ filename, family_id: String(family_id), relationship_id: '1' }, photo),
);
export const UploadFamilyImagePassportAPIRequest = post(
  '/family/upload/image/passport',
  (filename: string, photo: Blob, family_id: Id) => photoBody({ family_id: String(family_id), filename }, photo),
);

// A family member has one address of each kind, so that no write names it; only a deletion does.

const thai = (address: Address, family_id: Id) => ({ family_id, ...thaiAddressBody(address) });
/**
 * Like `thai`, it takes the address first and the person second, so that `invoice` can wrap
 * either.
 */
const etc = (address: Address, family_id: Id) => ({ family_id, ...etcAddressBody(address) });
/**
 * Adds IDnumber after the address fields. Unlike its namesake for the member's own addresses, it
 * passes family_id through to the writer.
 */
const invoice = (write: typeof thai | typeof etc) => (address: Address, family_id: Id) => ({
  ...write(address, family_id),
  IDnumber: address.IDnumber,
});
/**
 * Sends the address id as a string and no family_id, so callers must have the id from a read
 * address at hand.
 */
const deleted = (address_id: Id) => ({ address_id: String(address_id) });

const current = `${family}/address`;
export const GetCurrentFamilyAddressAPIRequest = post(`${current}/get`, one);
export const CreateCurrentFamilyAddressAPIRequest = post(`${current}/thai/add`, thai);
export const CreateCurrentFamilyEtcAddressAPIRequest = post(`${current}/etc/add`, etc);
/**
 * The same body as for adding; only the path tells a change from a new address.
 */
export const UpdateCurrentFamilyAddressAPIRequest = post(`${current}/thai/save`, thai);
export const UpdateCurrentFamilyAddressEtcAPIRequest = post(`${current}/etc/save`, etc);
export const DeleteCurrentFamilyAddressAPIRequest = post(`${current}/delete`, deleted);

const taxInvoice = `${family}/taxinvoiceaddress`;
export const getFamilyTaxInvoiceAddressAPIRequest = post(`${taxInvoice}/get`, one);
export const CreateFamilyTaxInvoiceAddressAPIRequest = post(`${taxInvoice}/thai/add`, invoice(thai));
export const CreateFamilyTaxInvoiceEtcAddressAPIRequest = post(`${taxInvoice}/etc/add`, invoice(etc));
export const UpdateFamilyTaxInvoiceAddressAPIRequest = post(`${taxInvoice}/thai/save`, invoice(thai));
export const UpdateFamilyTaxInvoiceEtcAddressAPIRequest = post(`${taxInvoice}/etc/save`, invoice(etc));
/**
 * Serves Thai and foreign tax invoice addresses alike, whatever the name suggests: the path has no
 * "thai" or "etc" part.
 */
export const DeleteCurrentEtcFamilyTaxInvoiceAddressAPIRequest = post(`${taxInvoice}/delete`, deleted);
