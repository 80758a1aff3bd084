/*
 * Sends the changes of the signed-in member and of the family through ProfileManager, and keeps
 * the data held by HeldProfile in step with the service. Changes to the member's own data mostly
 * pass through `own`, which reloads the part concerned once the service has agreed; names and
 * mileage are reloaded after a refusal too. Family changes pass through `ofFamily`, which needs
 * `selectFamilyId` to be set beforehand, except for the two methods that can also add a member.
 */
import { runInAction } from 'mobx';
import { AuthManager } from '@/core/auth/AuthManager';
import { VISIBILITY_PHONE } from '@/core/constants';
import { DateManager } from '@/core/locale/DateManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import type { HTTPMethod } from '@/core/network/HTTPMethod';
import type { ContactValues, VaccineValues } from '../api/bodies';
import { ProfileManager } from '../managers/ProfileManager';
import type { Address } from '../models/Address';
import { copyRecord } from '../models/copyRecord';
import type { Family } from '../models/Family';
import type { ImagePassport } from '../models/ImagePassport';
import { localNames } from '../models/localNames';
import type { PersonalInformation } from '../models/PersonalInformation';
import type { PersonalMileage } from '../models/PersonalMileage';
import type { PersonalPassport } from '../models/PersonalPassport';
import type { Id } from '../models/readId';
import { sameMileage } from '../models/sameMileage';
import { trimNames } from '../models/trimNames';
import { HeldProfile } from './HeldProfile';
import {
  currentAddress,
  currentFamilyAddress,
  familyTaxInvoiceAddress,
  saveAddress,
  taxInvoiceAddress,
} from './saveAddress';

/** The signed-in member. Changes answer whether the service took them. */
export class ProfileStore extends HeldProfile {
  // The member's own data are read back after a change.

  private async own(change: Promise<boolean>, readBack: () => unknown): Promise<boolean> {
    // The call is already under way when it gets here. After a refusal nothing is reloaded and the
    // held data stay; a rejected promise passes on to the caller.
    if (!(await change)) return false;
    // Awaited, so whoever gets true finds the reload finished. What the reload returns does not
    // count: the change was saved either way.
    await readBack();
    return true;
  }

  async updateAccountName(firstnameEn: string, lastnameEn: string): Promise<boolean> {
    const personal = this.profileInfo?.personal;
    // The form has no middle name, so the held one is sent along.
    const names = { firstnameEn, midnameEn: personal?.midnameEn ?? '', lastnameEn };
    const isSaved = await ProfileManager.updateAccountName({ ...names, ...localNames(names, personal) });
    // Reloaded after a refusal as well; the answer still tells only whether the save was taken.
    await this.setupProfileInfo();
    return isSaved;
  }
  updatePersonalInformation(info: PersonalInformation): Promise<boolean> {
    // A copy, so the form's object stays as it is. The local names are spread last and win over
    // those in `info`.
    const person = { ...info, ...localNames(info, this.profileInfo?.personal) };
    return this.own(ProfileManager.updatePersonalInformation(person), () => this.setupProfileInfoPersonal());
  }
  updateContact(contact: ContactValues): Promise<boolean> {
    return this.own(ProfileManager.updateContact(contact), async () => {
      // Reached only after the service took the contact. A missing phone and an empty number both
      // count as no number.
      if (!contact.phone?.number) {
        // There is nothing left to hide.
        this.rootStore.AccountProfileStore.SecurityMainUIStore.setVisibility(false, VISIBILITY_PHONE);
        await AuthManager.removeVisiblility(VISIBILITY_PHONE);
      }
      await this.setupContract();
    });
  }
  updateVaccinePersonal(value: VaccineValues): Promise<boolean> {
    return this.own(ProfileManager.updateVaccinePersonal(value), () => this.setupHealth());
  }
  createOrUpdateCurrentAddress(address: Address): Promise<boolean> {
    // `saveAddress` finds out for itself whether to create, update or replace, so callers need not
    // know if an address is stored.
    return this.own(saveAddress(address, currentAddress), () => this.setupAddress());
  }
  createOrUpdateTaxInvoiceAddress(address: Address): Promise<boolean> {
    return this.own(saveAddress(address, taxInvoiceAddress), () => this.setupAddress());
  }
  /** The number may be there though the answer is lost: a second try would add it twice. */
  async addMileagePersonal(entry: PersonalMileage): Promise<boolean> {
    // `changeMileage` reloads the list even after a failure, and the check below depends on that.
    // If the number was stored but the answer was cut, this gives false, the reload brings the
    // number, and the result is true.
    if (await this.changeMileage(ProfileManager.addMileagePersonal(entry))) return true;
    return !!this.profileInfo?.personal.mileage.some((held) => sameMileage(held, entry));
  }
  updateMileagePersonal(entry: PersonalMileage): Promise<boolean> {
    return this.changeMileage(ProfileManager.updateMileagePersonal(entry));
  }
  deleteMileagePersonal(id: Id): Promise<boolean> {
    return this.changeMileage(ProfileManager.deleteMileagePersonal(id));
  }
  private async changeMileage(change: Promise<boolean>): Promise<boolean> {
    // Kept before the reload, which runs in both cases, unlike in `own`.
    const isChanged = await change;
    await this.setupMileage();
    return isChanged;
  }

  /** Adds a passport (POST) or changes it (PUT). */
  createPersonalPassport(passport: PersonalPassport, method: HTTPMethod): Promise<boolean> {
    return this.own(ProfileManager.createPersonalPassport(passport, method), () => this.readBackPassport());
  }
  deletePersonalPassport(): Promise<boolean> {
    return this.own(ProfileManager.deletePersonalPassport(), () => this.readBackPassport());
  }
  /** A reload of the profile leaves the passport as it was. */
  private async readBackPassport(): Promise<void> {
    await Promise.all([this.setupProfileInfo(), this.setupPassport()]);
  }

  // Photos are given by their local address.

  private closePhotoSheet = () =>
    runInAction(() => {
      // Runs after an await, where MobX needs a new action for a change of state. As an arrow
      // function it can be handed over as a callback and keep its `this`.
      this.modalVisible = false;
    });
  updateImageProfile(image: string): Promise<boolean> {
    // The account may not be loaded yet; the id is then undefined.
    const change = ProfileManager.updateImageProfile(image, this.profileAccount?.memberid, 'profile');
    return this.own(change, this.closePhotoSheet);
  }
  getPassportPhoto(): Promise<ImagePassport | undefined> {
    return ProfileManager.getPassportPhoto();
  }
  updateImagePassport(image: string): Promise<boolean> {
    const change = ProfileManager.updateImagePassport(image, this.profileAccount?.memberid, 'passport');
    return this.own(change, () => this.setupPassport());
  }
  deleteImagePassport(photoId?: Id): Promise<boolean> {
    return this.own(ProfileManager.deleteImagePassport(photoId), () => this.setupPassport());
  }

  // The rest is about the selected family member. Whoever changes something reloads the family list.

  private async ofFamily(change: (familyId: string) => Promise<boolean>): Promise<boolean> {
    // Thrown inside an async method, so callers get a rejected promise and no request is sent.
    if (!this.selectFamilyId) throw new Error('No family member is selected');
    return change(String(this.selectFamilyId));
  }

  /** Adds a member while none is selected. */
  async createOrUpdateFamilyInformation(
    info: PersonalInformation,
    id: Id | null | undefined = this.selectFamilyId,
  ): Promise<boolean> {
    // Changes the caller's object in place, so the form holds the trimmed names too.
    trimNames(info);
    const birthdate = DateManager.format(info.birthdate, 'dd/MM/yyyy');
    // `birthdate` stands last, so the formatted text replaces the value from `info`.
    const person = { ...info, ...localNames(info, id ? this.MemberInfo(id) : undefined), birthdate };
    // The default id applies only to undefined: passing null adds a member even while one is
    // selected.
    return id
      ? ProfileManager.updateFamilyInformation(person, String(id))
      : ProfileManager.createFamilyInformation(person);
  }
  /** The same for a traveller of a booking. */
  createOrUpdateFamily(traveller: Family, mileage?: PersonalMileage): Promise<boolean> {
    trimNames(traveller);
    // Names are filled in on a copy, so the booking's traveller keeps its own. With nobody
    // selected, `getFamilyById` gives an empty member.
    const member = Object.assign(copyRecord(traveller), localNames(traveller, this.getFamilyById));
    return this.selectFamilyId
      ? ProfileManager.updateFamily(member, String(this.selectFamilyId), mileage)
      : ProfileManager.createFamily(member, mileage);
  }
  updateFamilyContact(contact: ContactValues): Promise<boolean> {
    return this.ofFamily((id) => ProfileManager.updateFamilyContact(contact, id));
  }
  updateVaccineFamily(value: VaccineValues): Promise<boolean> {
    return this.ofFamily((id) => ProfileManager.updateVaccineFamily(value, id));
  }
  createOrUpdateCurrentFamilyAddress(address: Address): Promise<boolean> {
    return this.ofFamily((id) => saveAddress(address, currentFamilyAddress(id)));
  }
  createOrUpdateCurrentFamilyTaxInvoiceAddress(address: Address): Promise<boolean> {
    return this.ofFamily((id) => saveAddress(address, familyTaxInvoiceAddress(id)));
  }
  addMileageFamily(entry: PersonalMileage): Promise<boolean> {
    return this.ofFamily((id) => ProfileManager.addMileageFamily(entry, id));
  }
  updateMileageFamily(entry: PersonalMileage): Promise<boolean> {
    return this.ofFamily((id) => ProfileManager.updateMileageFamily(entry, id));
  }
  deleteMileageFamily(mileageId: Id): Promise<boolean> {
    return this.ofFamily((id) => ProfileManager.deleteMileageFamily(mileageId, id));
  }
  createFamilyPassport(passport: PersonalPassport): Promise<boolean> {
    return this.ofFamily((id) => ProfileManager.createFamilyPassport(passport, id));
  }
  deleteFamilyPassport(): Promise<boolean> {
    return this.ofFamily((id) => ProfileManager.deleteFamilyPassport(id));
  }
  updateFamilyImagePassport(image: string): Promise<boolean> {
    const memberId = this.profileAccount?.memberid;
    return this.ofFamily((id) => ProfileManager.updateFamilyImagePassport(image, memberId, 'passport', id));
  }
  updateImageFamily(image: string): Promise<boolean> {
    const memberId = this.profileAccount?.memberid;
    const change = this.ofFamily((id) => ProfileManager.updateImageFamily(image, memberId, 'profile', id));
    return this.own(change, this.closePhotoSheet);
  }
  /** Leaves the member's screen too, also where only the list tells that the member has gone. */
  deleteFamilyMember(): Promise<boolean> {
    const change = this.ofFamily(async (id) => {
      if (await ProfileManager.deleteFamilyInformation(id)) return true;
      // A lost answer looks like a refusal, so the list decides. If the reload fails too, the old
      // list still has the member and the result is false.
      await this.setUpFamilyList();
      // `id` is a string here, so both sides are compared as strings.
      return this.profileFamily.every((member) => String(member.id) !== id);
    });
    return this.own(change, () => {
      DeeplinkManager.navigation.pop();
      runInAction(() => {
        // The filter reads `selectFamilyId`, so the selection is cleared after it. One action lets
        // observers see both changes together.
        this.profileFamily = this.profileFamily.filter(({ id }) => id !== this.selectFamilyId);
        this.selectFamilyId = undefined;
      });
    });
  }
}
