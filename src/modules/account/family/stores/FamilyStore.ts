import { computed, makeObservable, observable, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { readDate } from '@/core/locale/readDate';
import { FamilyManager } from '../../managers/FamilyManager';
import { Family } from '../../models/Family';
import { Passport } from '../../models/Passport';
import { succeeds } from '../../stores/succeeds';
import { factoryMember, getNewMileage, margeMember } from './travellerRecords';

const YEAR = 31_557_600_000;
/** Somebody without a birth date counts as grown up. */
const isAdult = ({ birthdate }: Family): boolean => !birthdate || Date.now() - Number(readDate(birthdate)) >= 18 * YEAR;

/** The travellers that the booking forms offer, and the way in which these save one. */
export class FamilyStore {
  /** The traveller who was saved last. */
  memberInformation = new Family();
  modalTitle = false;

  constructor(readonly rootStore: RootStore) {
    makeObservable(this, {
      memberInformation: observable,
      modalTitle: observable,
      ownerInformation: computed,
      FamilyMembers: computed,
    });
  }

  /** The member as a traveller. Nobody else in the list is without an id. */
  get ownerInformation(): Family | undefined {
    const { profileInfo } = this.rootStore.ProfileStore;
    if (!profileInfo?.memberId) return undefined; // a member who was signed out by the service leaves an empty profile
    const { personal } = profileInfo;
    const { firstname, firstnameEn, midname, midnameEn, lastname, lastnameEn, title, birthdate } = personal;
    const { phone, contact, address, taxinvoiceaddress, nationality, IDnumber, passport } = personal;
    const { mileage, covidVaccine, imageProfile } = personal;
    return Object.assign(new Family(), {
      firstname,
      firstnameEn,
      midname,
      midnameEn,
      lastname,
      lastnameEn,
      title,
      birthdate,
      nationality,
      IDnumber,
      phone,
      contact,
      address,
      taxInvoiceAddress: taxinvoiceaddress,
      mileage,
      covidVaccine,
      imageProfile,
      passport: passport ?? new Passport(),
    });
  }
  /** The member first. */
  get FamilyMembers(): readonly Family[] {
    const { profileFamily } = this.rootStore.ProfileStore;
    return this.ownerInformation ? [this.ownerInformation, ...profileFamily] : profileFamily;
  }
  get FamilyMembersAdults(): readonly Family[] {
    return this.FamilyMembers.filter(isAdult);
  }

  /** The family member who has exactly the traveller's names. */
  get duplicateMember(): Family | undefined {
    const { firstnameEn, lastnameEn } = this.memberInformation;
    return this.rootStore.ProfileStore.profileFamily.find(
      (member) => member.firstnameEn === firstnameEn && member.lastnameEn === lastnameEn,
    );
  }

  /**
   * Adds the traveller to the family, or renews the member of the same names. Answers whether the service took it. It
   * selects nobody: below the booking a form of the family may be open.
   */
  async addToFamilyMember(traveller: Family): Promise<boolean> {
    const { ProfileStore } = this.rootStore;
    if (!(await ProfileStore.isFamilyKnown())) return false;
    runInAction(() => {
      this.memberInformation = traveller;
    });
    const stored = this.duplicateMember;
    const isSaved = await succeeds(() => {
      const mileage = getNewMileage(traveller, stored);
      return stored
        ? FamilyManager.updateMember(margeMember(stored, traveller), String(stored.id), mileage)
        : FamilyManager.createMember(factoryMember(traveller), mileage);
    });
    await ProfileStore.setUpFamilyList();
    return isSaved;
  }
}
