/*
 * Holds the entries for one traveller slot at a time, checks them and hands the finished traveller
 * to TourBookingStore. init opens a slot by its key, with the saved traveller or blank; typing, a
 * chosen title or a family member then fill the form. The key decides whether an adult or a child
 * is entered, and that in turn which titles are offered, so it must be set before a title is
 * looked up. submit stores a valid traveller in the booking first, and only then, if wanted, in
 * the family profile.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { NationalityManager } from '@/core/lookups/NationalityManager';
import { PhoneCodeCountryManager } from '@/core/lookups/PhoneCodeCountryManager';
import { isIdentityCard } from '@/core/validation/isIdentityCard';
import { RegularExpression } from '@/core/validation/RegularExpression';
import { FamilyMemberManager, type FamilyTraveller } from '@/modules/checkout/managers/FamilyMemberManager';
import { PassengerManager } from '@/modules/checkout/managers/PassengerManager';
import { passengerAsFamily, saveToFamily } from '@/modules/checkout/managers/saveToFamily';
import { birthDateField, passportExpiryField } from '@/modules/checkout/models/dateFields';
import { formField, isReady } from '@/modules/checkout/models/formField';
import type { PassengerTitle } from '@/modules/checkout/models/PassengerTitle';
import { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import { passportNames } from '@/modules/checkout/models/passportNames';
import { type TitleChip, titleChips } from '@/modules/checkout/models/titleChips';
import { isChildCode } from '../../models/booking/cartLines';
import type { TravelerRecord } from '../../models/booking/TravelerRecord';
import { codeOfSlot } from '../../models/booking/travelerSlots';
import { EditingStrategy } from './EditingStrategy';
import type { TourBookingStore } from './TourBookingStore';

/**
 * The three omitted fields are not typed in: type and categoryKey follow from the slot's key, and
 * the title is held as an index.
 */
type Entries = Omit<TravelerRecord, 'type' | 'categoryKey' | 'title'>;

const { regEx } = RegularExpression;
/**
 * Shared by every cleared form, so entries must be replaced and never changed in place; otherwise
 * one traveller's data would show up in the next blank form.
 */
const BLANK: Entries = {
  firstName: '',
  lastName: '',
  passportNumbers: '',
  birthDate: '',
  nationality: undefined,
  passportIssuingCountry: undefined,
  passportExpiryDate: '',
};

/** The one form through which every traveller of a booking is entered. */
export class TravelerDetail {
  readonly status = new EditingStrategy();
  isLoading = false;
  /** The key of the slot that is being edited. */
  key = '';
  /** -1 for none. */
  selectedTitleIndex = -1;
  entries = BLANK;
  addToFamily = false;

  constructor(readonly tourBookingStore: TourBookingStore) {
    // With a reference only, MobX sees entries change when a whole new object is assigned. The two
    // title getters are not cached: each read asks PassengerManager again.
    makeAutoObservable(
      this,
      { tourBookingStore: false, status: false, entries: observableRef, titles: false, titleList: false },
      { autoBind: true },
    );
  }

  async init(key: string): Promise<void> {
    // Clears by force, since clearField would spare a form still in editing and leave another
    // slot's entries in it.
    this.forceClearField();
    this.status.editing();
    // Must come before the lookup of the saved title below, because titles depends on the type,
    // and the type on this key.
    this.key = key;
    const saved = this.tourBookingStore.travelersInformations.get(key);
    if (saved) {
      this.entries = saved;
      // The saved title is found by its text. If the list lacks it, the index is -1 and the form
      // cannot be submitted until a title is chosen.
      this.selectedTitleIndex = this.titles.findIndex(({ title }) => title === saved.title.title);
    }
    if (PassengerManager.initialized && NationalityManager.initialized) return;
    this.isLoading = true;
    await this.tourBookingStore.fetchMasterData();
    // What follows an await no longer runs inside the action that init began, so the change needs
    // an action of its own.
    runInAction(() => {
      this.isLoading = false;
    });
  }

  get categoryKey(): string {
    return codeOfSlot(this.key);
  }
  get type(): PassengerTypeEnum {
    return isChildCode(this.categoryKey) ? PassengerTypeEnum.CHILD : PassengerTypeEnum.ADULT;
  }
  get titles(): readonly PassengerTitle[] {
    return PassengerManager.passengerTitles[this.type];
  }
  get titleList(): readonly TitleChip[] {
    return titleChips(this.titles);
  }

  /** The limits of the dates bind the pickers only: what the profile filled in is not held against them. */
  get fieldMetadata() {
    const { firstName, lastName, passportNumbers, birthDate, nationality, passportExpiryDate } = this.entries;
    // The day the trip ends, not the day it starts, is the reference for both the birth date and
    // the passport's expiry.
    const lastDay = this.tourBookingStore.tourRootStore.TourDetail.selectedPeriodData?.dateTo;
    const country = this.entries.passportIssuingCountry?.name ?? '';
    const passportLabels = {
      title: 'flight.passenger.detail.passport.title.inter',
      placeholder: 'flight.passenger.detail.passport.placeholder',
      error: 'flight.passenger.detail.passport.error.message.inter',
    };
    // Spaces around names and numbers are ignored for the check only: entries keep them, and the
    // reservation trims them when it is written. Expiry date and issuing country are the two
    // fields that may be left out.
    return {
      firstName: formField('flight.passenger.detail.first.name', firstName.trim(), regEx.name),
      lastName: formField('flight.passenger.detail.last.name', lastName.trim(), regEx.name),
      birthDate: birthDateField(birthDate, this.type, lastDay),
      nationality: formField('flight.passenger.detail.nationality', nationality?.name ?? '', regEx.nationality),
      passportNumbers: formField(passportLabels, passportNumbers.trim(), regEx.passportNumber),
      passportExpiryDate: passportExpiryField(passportExpiryDate, lastDay, { required: false }),
      passportIssuingCountry: formField('flight.passenger.detail.country', country, regEx.any, { required: false }),
    };
  }
  get isAllValid(): boolean {
    // The title is checked on its own because it is no part of fieldMetadata.
    return this.selectedTitleIndex >= 0 && Object.values(this.fieldMetadata).every(isReady);
  }

  selectTitle(index: number): void {
    this.selectedTitleIndex = index;
  }
  change(entries: Partial<Entries>): void {
    // Merges into a new object, so a change of the last name leaves the other fields alone and
    // never touches BLANK or the saved traveller.
    this.entries = { ...this.entries, ...entries };
  }
  toggleAddToFamily(): void {
    this.addToFamily = !this.addToFamily;
  }

  onSelectFamilyMember(member: FamilyTraveller): void {
    const { title, passport } = member;
    // In order of preference. The first one that is filled in and is not an identity card number
    // is taken below; if none qualifies, the passport field stays empty.
    const numbers = [passport.no, passport.IDnumber, member.IDnumber];
    const { firstname, lastname } = passportNames(member);
    // A member without a title leaves the title that was chosen before.
    if (title) this.selectTitle(FamilyMemberManager.titleIndex(this.titles, title));
    // Replaces all entries, so nothing typed earlier is mixed with the member's data. A country
    // code that the lists do not know becomes undefined.
    this.entries = {
      firstName: firstname,
      lastName: lastname,
      birthDate: member.birthdate ?? '',
      nationality: NationalityManager.nationality.find(({ code }) => code === member.nationality.code),
      passportNumbers: numbers.find((number) => number && !isIdentityCard(number)) ?? '',
      passportExpiryDate: passport.expire_date ?? '',
      passportIssuingCountry: PhoneCodeCountryManager.countries.find(({ code }) => code === passport.issued_country.id),
    };
  }

  /** Never fails: the booking has the traveller whatever the profile answers. */
  async submit(): Promise<void> {
    const { type, categoryKey } = this;
    const title = this.titles[this.selectedTitleIndex];
    // An incomplete form ends here without a word, and nothing is stored. An index of -1 finds no
    // title either.
    if (!title || !this.isAllValid) return;
    // The entries of a reopened traveller are the saved record and still carry its old title, so
    // the current values must come after the spread.
    const traveler = { ...this.entries, type, categoryKey, title };
    // From here on clearField may empty the form, even while the profile is still being written;
    // traveler is a separate object and does not suffer from it.
    this.status.saved();
    this.tourBookingStore.addTravelersInfo(this.key, traveler);
    if (this.addToFamily) await this.addToFamilySubmit(traveler);
  }

  /**
   * Only renames: the family profile is given firstname, lastname, passportNumber and country
   * where the booking has its own names.
   */
  private addToFamilySubmit({ firstName: firstname, lastName: lastname, ...traveler }: TravelerRecord) {
    const { FamilyStore } = this.tourBookingStore.tourRootStore.rootStore.AccountProfileStore;
    const { passportNumbers: passportNumber, passportIssuingCountry: country } = traveler;
    return saveToFamily(FamilyStore, passengerAsFamily({ ...traveler, firstname, lastname, passportNumber, country }));
  }

  /** Leaves a form alone that is being edited. */
  clearField(): void {
    if (this.status.current === 'saved') this.forceClearField();
  }
  /**
   * The key is kept, so type and titles go on answering for the last slot until init sets another.
   */
  forceClearField(): void {
    this.status.reset();
    this.selectedTitleIndex = -1;
    this.entries = BLANK;
    this.addToFamily = false;
  }
}
