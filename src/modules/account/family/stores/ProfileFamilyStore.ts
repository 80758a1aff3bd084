import type { RootStore } from '@/app/RootStore';
import type { ContactValues, VaccineValues } from '../../api/bodies';
import type { Address } from '../../models/Address';
import type { Family } from '../../models/Family';
import type { PersonalInformation } from '../../models/PersonalInformation';
import type { PersonalMileage } from '../../models/PersonalMileage';
import type { PersonalPassport } from '../../models/PersonalPassport';
import type { Id } from '../../models/readId';
import type { ProfileStore } from '../../stores/ProfileStore';
import { succeeds } from '../../stores/succeeds';

/**
 * Saves what the forms of the selected family member edit, and then reloads the family. Never fails: the answer is
 * whether it was saved.
 */
export class ProfileFamilyStore {
  constructor(readonly rootStore: RootStore) {}

  private save(change: (member: ProfileStore) => Promise<boolean>): Promise<boolean> {
    const { ProfileStore } = this.rootStore;
    return succeeds(async () => {
      const isSaved = await change(ProfileStore);
      if (isSaved) await ProfileStore.setUpFamilyList();
      return isSaved;
    });
  }

  updatePersonalInformation(info: PersonalInformation): Promise<boolean> {
    return this.save((member) => member.createOrUpdateFamilyInformation(info));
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
    return this.save((member) => member.addMileageFamily(entry));
  }
  updateMileageFamily(entry: PersonalMileage): Promise<boolean> {
    return this.save((member) => member.updateMileageFamily(entry));
  }
  /** Reloads the family after a refusal too: the entry may be gone already. */
  deleteMileageFamily(id: Id): Promise<boolean> {
    const { ProfileStore } = this.rootStore;
    return succeeds(async () => {
      const isDeleted = await ProfileStore.deleteMileageFamily(id);
      await ProfileStore.setUpFamilyList();
      return isDeleted;
    });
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
