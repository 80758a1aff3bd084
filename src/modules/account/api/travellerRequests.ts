/*
 * Pairs each path for saving a traveller with the function that turns the caller's arguments into
 * its body. Both kinds of new traveller and both kinds of change share one set of fields, in which
 * missing optional values go out as null. The title and the nationality are read without a check,
 * so a member must have both objects, though the nationality's `id` may be missing.
 */
import { post } from '@/core/network/memberRequest';
import type { Family } from '../models/Family';
import type { PersonalMileage } from '../models/PersonalMileage';
import { namesBody } from './bodies';

/** A traveller as bookings save one. The service keeps what it has for each value that is missing here. */
const memberBody = (member: Family, mileage?: PersonalMileage) => ({
  gender_id: null,
  title_id: member.title._id,
  ...namesBody(member),
  birthdate: member.birthdate ?? null,
  relationship_id: '1',
  phone: member.phone ?? null,
  email: null,
  passport: member.passport,
  idcard: null,
  covidVaccine: member.covidVaccine ?? null,
  mileage: mileage ?? null,
  nationality_id: member.nationality.id ?? null,
  IDnumber: member.IDnumber ?? null,
  contact: member.contact,
});

const base = '/personal/passenger/family';
/**
 * The id comes second here, so `mileage` is the third argument of a change but the second of an
 * addition.
 */
const knownMemberBody = (member: Family, family_id: string, mileage?: PersonalMileage) => ({
  family_id,
  ...memberBody(member, mileage),
});

export const CreateFamilyAPIRequest = post(`${base}/add`, memberBody);
export const UpdateFamilyAPIRequest = post(`${base}/save`, knownMemberBody);

export const CreateFamilyMemberAPIRequest = post(`${base}/create`, (member: Family, mileage?: PersonalMileage) => ({
  ...memberBody(member, mileage),
  emergencyHome: null,
  emergencyMobile: null,
}));
export const UpdateFamilyMemberAPIRequest = post(`${base}/update`, knownMemberBody);
