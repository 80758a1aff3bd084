/*
 * Carries the member's and the family's data between the service and the models. A load sends a
 * request, picks the named part of the reply and builds a model from it; a change is a function
 * that `change` makes from a request class. Loads of the whole profile also hand the member's
 * number and pincode setting to AuthManager. A photo of the member needs an upload, a reload and a
 * save, a relative's photo one upload. The manager keeps no member data itself, so callers hold
 * what it returns.
 */
import { AuthManager } from '@/core/auth/AuthManager';
import { GetProfileAccountAPIRequest } from '@/core/auth/GetProfileAccountAPIRequest';
import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import type { APIResponse } from '@/core/network/APIResponse';
import { Fields } from '@/core/network/Fields';
import { accepts, ask, change, load, loadList, loadRecord } from '@/core/network/memberCalls';
import { Response } from '@/core/network/Response';
import { photoFile } from '@/platform/photos/photoFile';
import * as addresses from '../api/addressRequests';
import * as family from '../api/familyRequests';
import * as profile from '../api/profileRequests';
import * as travellers from '../api/travellerRequests';
import { Address } from '../models/Address';
import { ContactEmail } from '../models/ContactEmail';
import { ContactPhone } from '../models/ContactPhone';
import { Email } from '../models/Email';
import { Family } from '../models/Family';
import { ImagePassport } from '../models/ImagePassport';
import type { ImageProfile } from '../models/ImageProfile';
import { Passport } from '../models/Passport';
import type { Personal } from '../models/Personal';
import { PersonalContact } from '../models/PersonalContact';
import { PersonalMileage } from '../models/PersonalMileage';
import { Points } from '../models/Points';
import { ProfileAccount } from '../models/ProfileAccount';
import { ProfileInfoPersonal } from '../models/ProfileInfoPersonal';
import { ProfileResult } from '../models/ProfileResult';
import type { Id } from '../models/readId';

type PhotoKind = 'profile' | 'passport';

/** Some of the member's personal data. Nothing when the service refuses, cannot be reached or leaves it out. */
type Part = Promise<Partial<Personal> | undefined>;

/** Every later call names this member. An answer that comes after a sign-out names nobody. */
function identify({ isPincodeEnabled, memberId }: ProfileResult, token: string | undefined): void {
  // The token was read before the load began. If it differs now, the member has left or another
  // sign-in has taken over, and the old number must not be written over the new state.
  if (AuthManager.token !== token) return;
  AuthManager.enablePincode = isPincodeEnabled;
  AuthManager.customerId = memberId;
}

/** The main entry, which fills in bookings, goes with its list. One that marks none leaves it, unless it is empty. */
function withMain<Entry extends { readonly isPrimary: boolean }>(
  list: readonly Entry[],
  part: (main?: Entry) => Partial<Personal>,
): Partial<Personal> {
  // With an empty list the part is built from undefined and so clears the old main entry. With two
  // entries and neither marked it is {}, which leaves the old one standing when merged.
  const main = list.find(({ isPrimary }) => isPrimary);
  return main || list.length === 0 ? part(main) : {};
}

type PhotoValues = [image: string, memberId: Id | undefined, kind: PhotoKind];

/** Sends a photo under a name of our own; nothing when it cannot be read or sent. */
async function upload<More extends readonly unknown[]>(
  Upload: new (name: string, photo: Blob, ...more: More) => APIRequest,
  [image, memberId, kind]: PhotoValues,
  ...more: More
): Promise<Response | undefined> {
  // Without a member's number the picture is not even read, as the name below could not be
  // completed.
  const photo = memberId ? await photoFile(image) : null;
  if (!photo) return undefined;
  // A name looks like 1700000000000_type:profile_memberid:7, and kindOf later reads the kind back
  // from it. A lost call ends as undefined, the same as a picture that cannot be read.
  return ask(new Upload(`${Date.now()}_type:${kind}_memberid:${memberId}`, photo, ...more)).catch(() => undefined);
}

/** As what a picture was sent, where its name tells. The ":" may have come back as "%3A". */
const kindOf = ({ filename = '' }: ImageProfile) => /_type.{1,3}(profile|passport)/.exec(filename)?.[1];

/** Sends a photo of the member and then puts it, the newest picture that is of no other kind, in its place. */
const changePhoto =
  (Upload: new (name: string, photo: Blob) => APIRequest, Save: new (pictureId: Id) => APIRequest) =>
  async (...[image, memberId, kind]: PhotoValues): Promise<boolean> => {
    const reply = await upload(Upload, [image, memberId, kind]);
    // A refused picture is not in the list, whose newest would be another one.
    if (!reply || (reply.status !== undefined && !reply.success)) return false;
    // The upload's reply is not used for the picture's id; the list of the profile is read again
    // to find it.
    const { personal } = new ProfileResult(await load(new profile.GetProfileAPIRequest()));
    // The last entry counts as the newest. A name that tells no kind is taken as the wanted one,
    // so for "profile" the list [profile, passport] gives the first picture, and [profile,
    // unnamed] the second.
    const newest = personal.image.findLast((picture) => (kindOf(picture) ?? kind) === kind);
    return newest?.id !== undefined && accepts(new Save(newest.id));
  };

/** One call does it for the family. The name has the signed-in member's number here too. */
const changeFamilyPhoto =
  (Upload: new (name: string, photo: Blob, familyId: Id) => APIRequest) =>
  async (...[image, memberId, kind, familyId]: [...PhotoValues, familyId: Id]): Promise<boolean> =>
    Boolean((await upload(Upload, [image, memberId, kind], familyId))?.success);

/**
 * The member service's calls about the signed-in member and the family. Changes answer whether the service took them;
 * of the loads only that of the profile fails, the others answer nothing.
 */
class Profiles {
  async setupProfile() {
    // Read before the first await, so that identify can notice a sign-out during the loads.
    const { token } = AuthManager;
    // Run side by side. Only getProfile rejects, and then the whole setup fails; the other three
    // come back undefined and leave their field empty.
    const [profileInfo, profileFamily, profileAccount, points] = await Promise.all([
      this.getProfile(),
      this.getFamily(),
      this.getAccount(),
      this.getPoint(),
    ]);
    identify(profileInfo, token);
    return { profileInfo, profileAccount, profileFamily, points };
  }

  /** The same, with the lists of e-mail addresses and phone numbers as they are now. */
  async setupProfileRefresh() {
    const [loaded, emails, phones] = await Promise.all([this.setupProfile(), this.setupEmails(), this.setupPhones()]);
    // The fresh lists replace those of the profile. A list that failed to load is undefined, which
    // Object.assign skips, so the profile's own values stay.
    Object.assign(loaded.profileInfo.personal, emails, phones);
    return loaded;
  }

  async setupPersonal(): Promise<{ profileInfo: ProfileResult } | undefined> {
    const { token } = AuthManager;
    // Here a failed load becomes undefined, where setupProfile would reject.
    const profileInfo = await this.getProfile().catch(() => undefined);
    if (!profileInfo) return undefined;
    identify(profileInfo, token);
    return { profileInfo };
  }

  async getProfile(): Promise<ProfileResult> {
    const result = new ProfileResult(await load(new profile.GetProfileAPIRequest()));
    // A reply without a member's number is treated as a failure, so callers never get a profile
    // that belongs to nobody.
    if (!result.memberId) throw new Error('The profile cannot be loaded');
    return result;
  }
  async getAccount(): Promise<ProfileAccount | undefined> {
    const data = await load(new GetProfileAccountAPIRequest());
    return data ? new ProfileAccount(data) : undefined;
  }
  async getPoint(): Promise<Points | undefined> {
    const data = await load(new profile.GetPointBalanceAPIRequest());
    return data ? new Points(data) : undefined;
  }
  /** The family in the service's order. Who has none may be told "404, nobody"; no other refusal says so. */
  async getFamily(): Promise<readonly Family[] | undefined> {
    try {
      const { data, success, status } = await ask(new family.GetProfileFamilyAPIRequest());
      const reply = new Fields(data);
      const members = reply.list('family').map((member) => new Family(member));
      // Three ways to say "nobody": success, a 404 in the body, or no status but a family list. A
      // body of {} has neither status nor list and is not one of them.
      const isEmpty = success || status === 404 || (status === undefined && reply.has('family'));
      // Members that were read are returned whatever the status says; the status decides only
      // about an empty list.
      return members.length > 0 || isEmpty ? members : undefined;
    } catch (failure) {
      // A refusal by HTTP status ends here with its body. One that itself says 404 means an empty
      // family, while an HTML page has no such status and gives undefined.
      return new Response((failure as APIResponse).data).status === 404 ? [] : undefined;
    }
  }

  async getProfilePersonal(): Part {
    const data = await load(new profile.GetProfileInfoAPIRequest());
    return data ? new ProfileInfoPersonal(data) : undefined;
  }
  async setupContract(): Part {
    const contact = await loadRecord(new profile.GetContractProfileAPIRequest(), 'contract', PersonalContact);
    // A failed load stays undefined instead of becoming { contact: undefined }, which would read
    // as a member without contact data. The service's own key is "contract".
    return contact && { contact };
  }
  async setupHealth(): Part {
    const data = await load(new profile.GetHealthProfileAPIRequest());
    return data ? { covidVaccine: new Fields(data).optionalText('covidVaccine') } : undefined;
  }
  async setupMileage(): Part {
    const mileage = await loadList(new profile.GetMileageProfileAPIRequest(), 'mileage', PersonalMileage);
    // An empty list is truthy, so a member without entries gets { mileage: [] } and a failure gets
    // undefined.
    return mileage && { mileage };
  }
  async setupEmails(): Part {
    const profileEmails = await loadList(new profile.GetEmailProfileAPIRequest(), 'emails', Email);
    // The main address is copied into a model of its own, so changing it does not change the entry
    // in the list.
    const email = (main?: Email) => ({ email: main && Object.assign(new ContactEmail(), main) });
    return profileEmails && { profileEmails, ...withMain(profileEmails, email) };
  }
  async setupPhones(): Part {
    const profileMobiles = await loadList(new profile.GetPhonesProfileAPIRequest(), 'phones', ContactPhone);
    // Unlike the e-mail address, the main phone is the same object as its entry in the list.
    return profileMobiles && { profileMobiles, ...withMain(profileMobiles, (phone) => ({ phone })) };
  }
  /** A member without a passport may still have its picture: that is left as it was. */
  async setupPassport(): Part {
    const reply = await ask(new profile.GetPassportProfileAPIRequest()).catch(() => undefined);
    if (!reply?.success) return undefined;
    const passport = new Fields(reply.data).value('passport');
    // An empty record counts as no passport. The imagePassport key is missing from this answer on
    // purpose, since setting it to undefined would erase a held picture when merged.
    if (!passport || Object.keys(passport).length === 0) return { passport: undefined };
    const picture = new Fields(passport).value('image_passport');
    return { passport: new Passport(passport), imagePassport: new ImagePassport(picture) };
  }
  async getPassportPhoto(): Promise<ImagePassport | undefined> {
    // Undefined for a failed load and for a member without a passport alike.
    return (await this.setupPassport())?.imagePassport;
  }

  /** This one call is judged by its HTTP status and its data, not by the envelope's status. */
  async setupAddress(): Part {
    try {
      const { data, success } = await APIManager.fetch(new addresses.GetAddressProfileAPIRequest());
      const reply = new Fields(data);
      // Without a data part there is nothing to build from, and two blank addresses would look
      // like an answer.
      if (!success || !reply.value('data')) return undefined;
      const found = reply.record('data');
      // Both are built even when one is missing in the reply, so callers find an Address in each
      // field.
      return {
        address: new Address(found.value('address')),
        taxinvoiceaddress: new Address(found.value('taxinvoiceaddress')),
      };
    } catch {
      return undefined;
    }
  }
  /**
   * These are fields with arrow functions, so they can be passed on without the manager.
   */
  getCurrentAddress = () => loadRecord(new addresses.GetCurrentAddressAPIRequest(), 'address', Address);
  getTaxInvoiceAddress = () => loadRecord(new addresses.GetTaxInvoiceAddressRequest(), 'taxinvoiceaddress', Address);
  getCurrentFamilyAddress = (familyId: Id) =>
    loadRecord(new family.GetCurrentFamilyAddressAPIRequest(familyId), 'address', Address);
  /**
   * A relative's tax-invoice address comes under "address", while the member's own comes under
   * "taxinvoiceaddress".
   */
  getFamilyTaxInvoiceAddress = (familyId: Id) =>
    loadRecord(new family.getFamilyTaxInvoiceAddressAPIRequest(familyId), 'address', Address);

  /**
   * From here on each field sends one kind of request and answers true or false, a lost call
   * included. The arguments are those of the request class, so a change to its constructor changes
   * the field too.
   */
  updateAccountName = change(profile.UpdateAccountAPIRequest);
  updatePersonalInformation = change(profile.UpdateProfileInfoAPIRequest);
  updateContact = change(profile.UpdateMobileNumberAPIRequest);
  updateVaccinePersonal = change(profile.SaveHealthProfileAPIRequest);
  addMileagePersonal = change(profile.AddMileageProfileAPIRequest);
  updateMileagePersonal = change(profile.SaveMileageProfileAPIRequest);
  deleteMileagePersonal = change(profile.DeleteMileageProfileAPIRequest);
  /**
   * Adds or replaces by its second argument, "POST" or "PUT".
   */
  createPersonalPassport = change(profile.AddPassportProfileAPIRequest);
  deletePersonalPassport = change(profile.DeletePassportAPIRequest);

  /**
   * Thai addresses and the "Etc" ones for abroad have separate calls to create and update, but
   * share the deletion. An address sent through the wrong form is refused.
   */
  createCurrentAddress = change(addresses.CreateCurrentAddressAPIRequest);
  createCurrentEtcAddress = change(addresses.CreateCurrentAddressEtcAPIRequest);
  updateCurrentAddress = change(addresses.UpdateCurrentAddressAPIRequest);
  updateCurrentEtcAddress = change(addresses.UpdateCurrentAddressEtcAPIRequest);
  deleteCurrentEtcAddress = change(addresses.DeleteCurrentAddressAPIRequest);
  createTaxInvoiceAddress = change(addresses.CreateTaxInvoiceAddressAPIRequest);
  createTaxInvoiceEtcAddress = change(addresses.CreateTaxInvoiceAddressEtcAPIRequest);
  updateTaxInvoiceAddress = change(addresses.UpdateTaxInvoiceAddressAPIRequest);
  updateTaxInvoiceEtcAddress = change(addresses.UpdateTaxInvoiceAddressEtcAPIRequest);
  deleteTaxInvoiceEtcAddress = change(addresses.DeleteTaxInvoiceAddressAPIRequest);

  createFamilyInformation = change(family.CreateProfileFamilyAPIRequest);
  updateFamilyInformation = change(family.UpdateProfileFamilyAPIRequest);
  createFamily = change(travellers.CreateFamilyAPIRequest);
  updateFamily = change(travellers.UpdateFamilyAPIRequest);
  deleteFamilyInformation = change(family.DeleteProfileFamilyAPIRequest);
  updateFamilyContact = change(family.UpdateMobileNumberFamilyAPIRequest);
  updateVaccineFamily = change(family.UpdateVaccineFamilyAPIRequest);
  addMileageFamily = change(family.AddMileagePersonalAPIRequest);
  updateMileageFamily = change(family.UpdateMileageFamilyAPIRequest);
  deleteMileageFamily = change(family.DeleteMileageFamilyAPIRequest);
  /**
   * Also replaces a passport that is already there, which then keeps its id.
   */
  createFamilyPassport = change(family.CreateFamilyPassportAPIRequest);
  deleteFamilyPassport = change(family.DeleteFamilyPassportAPIRequest);

  createCurrentFamilyAddress = change(family.CreateCurrentFamilyAddressAPIRequest);
  createCurrentFamilyEtcAddress = change(family.CreateCurrentFamilyEtcAddressAPIRequest);
  updateCurrentFamilyAddress = change(family.UpdateCurrentFamilyAddressAPIRequest);
  updateCurrentFamilyEtcAddress = change(family.UpdateCurrentFamilyAddressEtcAPIRequest);
  deleteCurrentEtcFamilyAddress = change(family.DeleteCurrentFamilyAddressAPIRequest);
  createFamilyTaxInvoiceAddress = change(family.CreateFamilyTaxInvoiceAddressAPIRequest);
  createFamilyTaxInvoiceEtcAddress = change(family.CreateFamilyTaxInvoiceEtcAddressAPIRequest);
  updateFamilyTaxInvoiceAddress = change(family.UpdateFamilyTaxInvoiceAddressAPIRequest);
  updateFamilyTaxInvoiceEtcAddress = change(family.UpdateFamilyTaxInvoiceEtcAddressAPIRequest);
  deleteCurrentEtcFamilyTaxInvoiceAddress = change(family.DeleteCurrentEtcFamilyTaxInvoiceAddressAPIRequest);

  /** Without an id the service would delete something else. */
  async deleteImagePassport(pictureId?: Id): Promise<boolean> {
    // An empty id ends here with false and no request is made.
    return Boolean(pictureId) && accepts(new profile.DeletePassportProfileAPIRequest(pictureId as Id));
  }

  /**
   * Upload and save belong together: the pair decides which place the picture takes, while the
   * kind given by the caller decides which picture is looked for. The two have to agree.
   */
  updateImageProfile = changePhoto(profile.UploadImageProfileAPIRequest, profile.SaveImageProfileAPIRequest);
  updateImagePassport = changePhoto(profile.UploadImagePassportAPIRequest, profile.SaveImagePassportAPIRequest);
  updateImageFamily = changeFamilyPhoto(family.UploadImageFamilyAPIRequest);
  updateFamilyImagePassport = changeFamilyPhoto(family.UploadFamilyImagePassportAPIRequest);
}

export const ProfileManager = new Profiles();
