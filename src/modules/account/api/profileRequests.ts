/*
 * Defines the calls for the member's own profile. Most parts live at one path each, where the HTTP
 * method says whether the part is read, added, changed or deleted; the rest are POST calls whose
 * path names the action. Bodies come from the shared builders, so a field has the same name here
 * as in the family calls. Pictures take two steps, an upload and then a save by image id.
 */
import { CMSAPIRequest } from '@/core/network/CMSAPIRequest';
import type { HTTPMethod } from '@/core/network/HTTPMethod';
import { memberRequest, post } from '@/core/network/memberRequest';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import type { PersonalMileage } from '../models/PersonalMileage';
import type { Id } from '../models/readId';
import { contactBody, mileageBody, namesBody, personBody, photoBody, type VaccineValues } from './bodies';
import { profilePaths } from './profilePaths';

/**
 * Shared by the methods of each part, so that reading and writing cannot drift apart to different
 * paths.
 */
const { profileInfo, profileContract, profileHealth, profileMileage, profilePassport } = profilePaths;

export const GetProfileAPIRequest = post('/personal/profile/get');
/** A shorter answer than the whole profile, which every caller so far needs. */
export const GetProfileLiteAPIRequest = post('/personal/profile/init');
export const GetPointBalanceAPIRequest = post('/point/balance');

export const GetProfileInfoAPIRequest = memberRequest('GET', profileInfo);
/**
 * Replies on the same path as the read above, but sends the fields of `personBody`, where an empty
 * birthdate becomes null and a missing title "-1".
 */
export const UpdateProfileInfoAPIRequest = memberRequest('PUT', profileInfo, personBody);
/** The names alone. */
export const UpdateAccountAPIRequest = post('/personal/profile/general/save', namesBody);

export const GetContractProfileAPIRequest = memberRequest('GET', profileContract);
/**
 * Phones, emergency numbers and email go in one body, though emails and phones can also be read on
 * their own below.
 */
export const UpdateMobileNumberAPIRequest = memberRequest('PUT', profileContract, contactBody);
export const GetEmailProfileAPIRequest = memberRequest('GET', profilePaths.profileEmail);
export const GetPhonesProfileAPIRequest = memberRequest('GET', profilePaths.profilePhones);

export const GetHealthProfileAPIRequest = memberRequest('GET', profileHealth);
/**
 * Picks the one field out, so that a caller may hand over a larger object of form values without
 * sending the rest.
 */
export const SaveHealthProfileAPIRequest = memberRequest('PUT', profileHealth, ({ covidVaccine }: VaccineValues) => ({
  covidVaccine,
}));

export const GetMileageProfileAPIRequest = memberRequest('GET', profileMileage);
export const AddMileageProfileAPIRequest = memberRequest('POST', profileMileage, mileageBody);
/**
 * The id says which entry changes; adding one, just above, sends the same fields without it.
 */
export const SaveMileageProfileAPIRequest = memberRequest('PUT', profileMileage, (entry: PersonalMileage) => ({
  id: entry.id,
  ...mileageBody(entry),
}));
export const DeleteMileageProfileAPIRequest = memberRequest('DELETE', profileMileage, (id: Id) => ({ id }));

export const GetPassportProfileAPIRequest = memberRequest('GET', profilePassport);
/** Adds a passport (POST) or changes it (PUT). */
export class AddPassportProfileAPIRequest extends CMSAPIRequest {
  /**
   * Written as a class because the method is chosen for each request, whereas the other calls here
   * have theirs fixed.
   */
  readonly url = ServiceURLs.authen + profilePassport;
  constructor(
    private readonly passport: object,
    readonly method: HTTPMethod,
  ) {
    // `url`, `passport` and `method` are set only after this call returns, so the base constructor
    // cannot rely on them.
    super();
  }
  /**
   * Wraps the passport under its own key instead of spreading its fields into the body.
   */
  override makeBody() {
    return { passport: this.passport };
  }
}
/**
 * Takes no id and builds no body, unlike the deletion of a picture below, which must name the
 * image.
 */
export const DeletePassportAPIRequest = post('/personal/profile/passport/delete');
/** Deletes a picture of a passport, not the passport. */
export const DeletePassportProfileAPIRequest = memberRequest('DELETE', profilePassport, (image_id: Id) => ({
  image_id,
}));

/**
 * Sends the file only; making it the member's photo is a separate call with an image id, so the
 * upload has to come first.
 */
export const UploadImageProfileAPIRequest = post('/upload/image/profile', (filename: string, photo: Blob) =>
  photoBody({ filename }, photo),
);
export const UploadImagePassportAPIRequest = post('/upload/image/passport', (filename: string, photo: Blob) =>
  photoBody({ filename }, photo),
);
/** Makes an uploaded picture the member's photo. */
export const SaveImageProfileAPIRequest = post('/personal/profile/image/profile/save', (image_id: Id) => ({
  image_id,
}));
/**
 * The passport's counterpart of the call above: the same body, told apart by the path alone.
 */
export const SaveImagePassportAPIRequest = post('/personal/profile/image/passport/save', (image_id: Id) => ({
  image_id,
}));
