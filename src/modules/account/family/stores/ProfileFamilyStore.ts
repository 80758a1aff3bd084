import type { RootStore } from '@/app/RootStore';
import type { ContactValues, VaccineValues } from '../../api/bodies';
import type { Address } from '../../models/Address';
import type { Family } from '../../models/Family';
import type { PersonalInformation } from '../../models/PersonalInformation';
import type { PersonalMileage } from '../../models/PersonalMileage';
import type { PersonalPassport } from '../../models/PersonalPassport';
import type { Id } from '../../models/readId';
import { sameMileage } from '../../models/sameMileage';
import { trimNames } from '../../models/trimNames';
import type { ProfileStore } from '../../stores/ProfileStore';
import { succeeds } from '../../stores/succeeds';

/**
 * Saves what the forms of the selected family member edit. Never fails: the answer is whether it was saved. The family is
 * reloaded after a failure too, since the service may have done it, and only its answer was lost.
 */
export class ProfileFamilyStore {
  constructor(readonly rootStore: RootStore) {}

  /** `isThere` finds what was added in the reloaded family: a second try would add it twice. */
  private async save(
    change: (member: ProfileStore) => Promise<boolean>,
    isThere?: (member: ProfileStore) => boolean,
  ): Promise<boolean> {
    const { ProfileStore } = this.rootStore;
    const isSaved = await succeeds(() => change(ProfileStore));
    await ProfileStore.setUpFamilyList();
    return isSaved || !!isThere?.(ProfileStore);
  }

  async updatePersonalInformation(info: PersonalInformation): Promise<boolean> {
    const { ProfileStore } = this.rootStore;
    const { selectFamilyId, profileFamily: before } = ProfileStore;
    if (selectFamilyId) return this.save((member) => member.createOrUpdateFamilyInformation(info));
    trimNames(info); // as an earlier try has sent them
    const findNew = () =>
      ProfileStore.profileFamily.find(
        (held) =>
          held.firstnameEn === info.firstnameEn &&
          held.lastnameEn === info.lastnameEn &&
          !before.some(({ id }) => id === held.id),
      );
    if (!(await ProfileStore.isFamilyKnown())) return false;
    // Somebody whom an earlier try has added takes over what the form says now.
    const added = findNew();
    return this.save(
      (member) => member.createOrUpdateFamilyInformation(info, added?.id ?? null),
      () => !added && Boolean(findNew()),
    );
  }
  updateContact(contact: ContactValues): Promise<boolean> {
    return this.save((member) => member.updateFamilyContact(contact));
  }
  updateCurrentAddress(address: Address): Promise<boolean> {
    return this.save((member) => member.createOrUpdateCurrentFamilyAddress(address));
  }
  updateTaxInvoiceAddress(address: Address): Promise<boolean> {
    return this.save((member) => member.createOrUpdateCurrentFamilyTaxInvoiceAddress(address));
  }
  updateVaccineFamily(value: VaccineValues): Promise<boolean> {
    return this.save((member) => member.updateVaccineFamily(value));
  }
  addMileageFamily(entry: PersonalMileage): Promise<boolean> {
    return this.save(
      (member) => member.addMileageFamily(entry),
      ({ getFamilyById }) => getFamilyById.mileage.some((held) => sameMileage(held, entry)),
    );
  }
  updateMileageFamily(entry: PersonalMileage): Promise<boolean> {
    return this.save((member) => member.updateMileageFamily(entry));
  }
  deleteMileageFamily(id: Id): Promise<boolean> {
    return this.save((member) => member.deleteMileageFamily(id));
  }
  createFamilyPassport(passport: PersonalPassport): Promise<boolean> {
    return this.save((member) => member.createFamilyPassport(passport));
  }
  deleteFamilyPassport(): Promise<boolean> {
    return this.save((member) => member.deleteFamilyPassport());
  }
  /** `image` is the local address of the picture. */
  updateImageFamilyProfile(image: string): Promise<boolean> {
    return this.save((member) => member.updateImageFamily(image));
  }
  deleteFamilyMember(): Promise<boolean> {
    return this.save((member) => member.deleteFamilyMember());
  }
  createOrUpdateFamily(traveller: Family, mileage?: PersonalMileage): Promise<boolean> {
    return this.save((member) => member.createOrUpdateFamily(traveller, mileage));
  }
}
