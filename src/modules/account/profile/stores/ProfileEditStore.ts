/*
 * Passes what the profile forms edit on to the ProfileStore of the root and turns the outcome into
 * a boolean. Names are tidied on the way; the rest is handed over as it came. Each request is
 * wrapped in a closure, so it starts inside `succeeds` and not before. Nothing is kept here
 * between calls.
 */
import type { RootStore } from '@/app/RootStore';
import { TextUtil } from '@/core/locale/TextUtil';
import type { HTTPMethod } from '@/core/network/HTTPMethod';
import type { ContactValues, VaccineValues } from '../../api/bodies';
import type { Address } from '../../models/Address';
import type { PersonalInformation } from '../../models/PersonalInformation';
import type { PersonalMileage } from '../../models/PersonalMileage';
import type { PersonalPassport } from '../../models/PersonalPassport';
import type { Id } from '../../models/readId';
import { trimNames } from '../../models/trimNames';
import type { ProfileStore } from '../../stores/ProfileStore';
import { succeeds } from '../../stores/succeeds';

/** Saves what the forms of the own profile edit. Never fails: the answer is whether it was saved. */
export class ProfileEditStore {
  constructor(readonly rootStore: RootStore) {}

  /**
   * Looked up at each call and not in the constructor, so this store can be built before the root
   * has its ProfileStore.
   */
  private get member(): ProfileStore {
    return this.rootStore.ProfileStore;
  }

  updateAccountName(firstnameEn?: string, lastnameEn?: string): Promise<boolean> {
    // Works on local copies: the fields of the form keep what was typed.
    const [first, last] = [TextUtil.removeSpace(firstnameEn), TextUtil.removeSpace(lastnameEn)];
    return succeeds(() => this.member.updateAccountName(first, last));
  }
  updatePersonalInformation(info: PersonalInformation): Promise<boolean> {
    // The result is not used: the names are trimmed in `info` itself, which is the form's own
    // record.
    trimNames(info);
    return succeeds(() => this.member.updatePersonalInformation(info));
  }
  updateContact(contact: ContactValues): Promise<boolean> {
    return succeeds(() => this.member.updateContact(contact));
  }
  updateCurrentAddress(address: Address): Promise<boolean> {
    return succeeds(() => this.member.createOrUpdateCurrentAddress(address));
  }
  updateTaxInvoiceAddress(address: Address): Promise<boolean> {
    return succeeds(() => this.member.createOrUpdateTaxInvoiceAddress(address));
  }
  /**
   * The caller picks the method: ProfileUIStore passes PUT when a passport is edited and POST for
   * a new one.
   */
  createPersonalPassport(passport: PersonalPassport, method: HTTPMethod): Promise<boolean> {
    return succeeds(() => this.member.createPersonalPassport(passport, method));
  }
  deletePersonalPassport(): Promise<boolean> {
    return succeeds(() => this.member.deletePersonalPassport());
  }
  addMileagePersonal(entry: PersonalMileage): Promise<boolean> {
    return succeeds(() => this.member.addMileagePersonal(entry));
  }
  updateMileagePersonal(entry: PersonalMileage): Promise<boolean> {
    return succeeds(() => this.member.updateMileagePersonal(entry));
  }
  deleteMileagePersonal(id: Id): Promise<boolean> {
    return succeeds(() => this.member.deleteMileagePersonal(id));
  }
  updateVaccinePersonal(value: VaccineValues): Promise<boolean> {
    return succeeds(() => this.member.updateVaccinePersonal(value));
  }
}
