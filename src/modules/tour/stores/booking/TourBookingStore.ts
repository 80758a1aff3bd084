/*
 * Gathers what is typed for one booking: the contact, the travellers, the tax details and a
 * special request. The contact and traveller forms are objects of their own that point back here,
 * and finished travellers are stored by slot. The getters below turn the contact into the phone
 * texts and the party of the booking. clearAll empties the whole, also when the member leaves, so
 * that the next person does not inherit the data.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { AppNationalityManager } from '@/core/lookups/AppNationalityManager';
import { PhoneCodeCountryManager } from '@/core/lookups/PhoneCodeCountryManager';
import { onMemberLeave } from '@/core/state/onMemberChange';
import { CountryManager } from '@/modules/checkout/managers/CountryManager';
import { loadFormLists } from '@/modules/checkout/managers/loadFormLists';
import { parsePhoneNumberFromString } from '@/platform/kits';
import { phoneText, travelerName, withoutLeadingZero } from '../../models/booking/personTexts';
import type { BookingParty } from '../../models/booking/TourBookingRecord';
import type { TravelerRecord } from '../../models/booking/TravelerRecord';
import type { TourRootStore } from '../TourRootStore';
import { ContractInfo } from './ContractInfo';
import { TravelerDetail } from './TravelerDetail';

/**
 * Shared as the blank value, so tax details must be replaced as a whole and never changed in
 * place.
 */
const NO_TAX_INFO = { taxNumbers: '', taxName: '', taxAddress: '' };

/** What the traveller types in for one booking. */
export class TourBookingStore {
  specialReq = '';
  /** The travellers by slot, in the order in which they were first saved. */
  travelersInformations: ReadonlyMap<string, TravelerRecord> = new Map();
  taxInformation = NO_TAX_INFO;
  readonly contractInformation = new ContractInfo(this);
  readonly travelerDetail = new TravelerDetail(this);

  constructor(readonly tourRootStore: TourRootStore) {
    // The map and the tax details are observed by reference, which is why the setters put new
    // objects in. The contact is excluded because it makes itself observable.
    makeAutoObservable(
      this,
      {
        tourRootStore: false,
        contractInformation: false,
        travelerDetail: false,
        travelersInformations: observableRef,
        taxInformation: observableRef,
      },
      { autoBind: true },
    );
    const { rootStore } = tourRootStore;
    onMemberLeave(rootStore, () => this.clearAll());
  }

  /** What the forms choose from. Never fails. */
  async fetchMasterData(): Promise<void> {
    // A list that fails holds up none of the others and does not reject the promise.
    await Promise.allSettled([
      loadFormLists(this.tourRootStore.rootStore),
      PhoneCodeCountryManager.init(),
      AppNationalityManager.fetch(),
      CountryManager.fetch(),
    ]);
  }

  setSpecialReq(text: string): void {
    this.specialReq = text;
  }
  addTravelersInfo(key: string, record: TravelerRecord): void {
    // Copies the map so that observers see a new reference. Saving a slot again replaces its
    // record but keeps its place, so the order of the travellers stays.
    this.travelersInformations = new Map(this.travelersInformations).set(key, record);
  }
  saveTaxInfo(record: typeof NO_TAX_INFO): void {
    this.taxInformation = record;
  }
  cancelTaxInfo(): void {
    this.saveTaxInfo(NO_TAX_INFO);
  }
  /**
   * Uses forceClearAll for the contact, since clearField would keep one that was saved. The
   * invoice state of the confirmation is cleared along with the details held here.
   */
  clearAll(): void {
    this.specialReq = '';
    this.contractInformation.forceClearAll();
    this.travelerDetail.clearField();
    this.travelersInformations = new Map();
    this.tourRootStore.TourConfirmationStore.clearTaxInvoice();
    this.cancelTaxInfo();
  }

  /** Edits of a saved contact stay, also those that spoil it. */
  get hasContractInfo(): boolean {
    // Both parts are needed: a saved contact can be spoilt by a later edit, and a valid one may
    // never have been saved.
    return this.contractInformation.isFulfilled && this.contractInformation.isValidateAll;
  }
  /** "+66" */
  get dialCode(): string {
    // Without a chosen code this is a bare "+".
    return `+${this.contractInformation.phoneNumber.phoneCode?.code ?? ''}`;
  }
  get standardPhoneNumber(): string {
    return withoutLeadingZero(this.contractInformation.phoneNumber.value);
  }
  get fullPhoneNumberWithoutSymbol(): string {
    return phoneText(this.dialCode, this.contractInformation.phoneNumber.value);
  }
  /** "(+66) 812345678" */
  get fullPhoneNumberInternational(): string | undefined {
    // Parsing removes the national zero, so "+66" and "0812345678" give 812345678. A text that
    // cannot be read as a number gives undefined.
    const number = parsePhoneNumberFromString(this.dialCode + this.contractInformation.phoneNumber.value);
    return number && `(+${number.countryCallingCode}) ${number.nationalNumber}`;
  }

  /**
   * The travellers appear in the order of the map. Their names are trimmed here, as the stored
   * records may still hold outer blanks.
   */
  get party(): BookingParty {
    const { fullName, email, lineID } = this.contractInformation;
    return {
      contractFullName: fullName,
      contractEmail: email,
      contractPhoneNumbers: this.fullPhoneNumberWithoutSymbol,
      contractLine: lineID,
      travelers: [...this.travelersInformations.values()].map(({ title, firstName, lastName }) => ({
        name: travelerName(title.title, firstName.trim(), lastName.trim()),
      })),
      specialReq: this.specialReq,
    };
  }
}
