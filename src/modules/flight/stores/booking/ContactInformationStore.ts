import { makeAutoObservable, observableRef, reaction } from 'mobx';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { t } from '@/core/locale/Translations';
import { type CountryPhoneCode, CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { isPhoneNumber } from '@/core/lookups/phoneNumbers';
import { RegularExpression } from '@/core/validation/RegularExpression';
import type { FamilyStore } from '@/modules/account/family/stores/FamilyStore';
import { ContactPhone } from '@/modules/account/models/ContactPhone';
import { UpdateContactInfoAPIRequest } from '../../api/reservationRequests';
import { CountryCodeManager } from '../../managers/CountryCodeManager';
import { FamilyMemberManager, type FamilyTraveller } from '../../managers/FamilyMemberManager';
import { PassengerManager } from '../../managers/PassengerManager';
import { ReservationManager } from '../../managers/ReservationManager';
import type { ContactInfo } from '../../models/booking/ContactInfo';
import { fullName } from '../../models/booking/fullName';
import type { PassengerTitle } from '../../models/booking/PassengerTitle';
import type { Reservation } from '../../models/booking/Reservation';
import type { BookingInformationStore } from './BookingInformationStore';
import type { CartStore } from './CartStore';
import { type FormField, formField, isReady, isRight } from './formField';
import { passportNames, saveToFamily } from './saveToFamily';
import { saveTraveller } from './saveTraveller';

const { name, email: emailPattern, phoneNumber: phonePattern } = RegularExpression.regEx;

interface ContactPhoneValue {
  /** As it is dialled inside the country. */
  readonly value: string;
  readonly phoneCode: CountryPhoneCode | undefined;
}
const noPhone: ContactPhoneValue = { value: '', phoneCode: undefined };

/** The form for the person whom the airline writes to. */
export class ContactInformationStore {
  /** In the titles; -1 for none. */
  selectedTitleIndex = -1;
  passengerTitles: readonly PassengerTitle[] = [];
  /** "saved" also when the form was filled and lacks nothing. */
  stage: 'active' | 'saved' = 'active';
  firstname = '';
  lastname = '';
  email = '';
  phoneNumber = noPhone;
  /** The traveller has tried to save. */
  forceValidated = false;
  /** Save the person in the profile too. */
  addToFamily = false;
  loading = false;
  /** The form is filled. */
  isReady = false;
  visibleFamilyMember = false;
  selectFamilyIndex = -1;
  private phoneTimer?: ReturnType<typeof setTimeout> = undefined;

  constructor(readonly BookingInformationStore: BookingInformationStore) {
    makeAutoObservable<this, 'phoneTimer'>(this, {
      BookingInformationStore: false,
      passengerTitles: observableRef,
      phoneNumber: observableRef,
      phoneTimer: false,
    });
    this.init();
    reaction(
      () => this.CartStore.reservation,
      (reservation, before) => {
        // A reply that tells nothing new of the contact must not take away what is being typed.
        if (!isSameContact(reservation, before)) this.initContact(reservation);
      },
    );
    reaction(
      () => this.CartStore.rootStore.AuthStore.isAuthenticated,
      (isMember) => !isMember && this.restart(this.CartStore.reservation),
    );
  }

  init(): void {
    this.initDefaultCountryCode();
  }
  initDefaultCountryCode(): void {
    this.phoneNumber = { ...this.phoneNumber, phoneCode: CountryCodeManager.thailand };
  }

  /** Fills the form from the reservation, or else from the last one that was not booked. What was typed stays. */
  initContact(reservation?: Reservation): void {
    const contact = reservation?.contactInfo ?? ReservationManager.reservationStorage?.contactInfo;
    this.passengerTitles = PassengerManager.passengerTitles.adult;
    if (contact) this.fill(contact);
    else if (!this.firstname && !this.lastname && !this.email && !this.phoneNumber.value) {
      this.clearFields();
      this.stage = 'active';
      this.forceValidated = false;
      this.initDefaultCountryCode();
    }
    this.isReady = true;
  }
  private fill(contact: ContactInfo): void {
    this.selectedTitleIndex = this.passengerTitles.findIndex(({ id }) => id === contact.title.id);
    this.firstname = contact.firstname;
    this.lastname = contact.lastname;
    this.email = contact.email;
    this.phoneNumber = { value: contact.phoneNumber, phoneCode: contact.phoneCountryCode };
    this.updateStage();
  }
  /** Forgets what the form holds, and fills it anew. */
  restart(reservation?: Reservation): void {
    this.clearFields();
    this.initContact(reservation);
  }
  updateStage(): void {
    if (this.isAllValid) this.stage = 'saved';
  }
  clearFields(): void {
    clearTimeout(this.phoneTimer);
    this.selectedTitleIndex = -1;
    this.firstname = '';
    this.lastname = '';
    this.email = '';
    this.phoneNumber = noPhone;
    this.isReady = false;
    this.addToFamily = false;
    this.visibleFamilyMember = false;
    this.selectFamilyIndex = -1;
  }

  onSelectFamilyMember(member: FamilyTraveller, index: number): void {
    const { title } = FamilyMemberManager.convertTitleMemberToFlight(member.title);
    const { phone, email } = member.contact;
    const phoneCode = phone.ccode
      ? CountryPhoneCodeManager.getCountryPhoneCodeFromCode(phone.ccode.replaceAll('+', ''))
      : CountryCodeManager.thailand;
    Object.assign(this, passportNames(member));
    this.email = email;
    // The phone field hands back what it holds when its country changes: the number comes after that.
    this.phoneNumber = { value: '', phoneCode };
    clearTimeout(this.phoneTimer);
    this.phoneTimer = setTimeout(
      () => this.setPhoneNumber(TextFormatUtil.phoneFormatNational(phone.cnumber).replaceAll(' ', '')),
      300,
    );
    this.selectedTitleIndex = this.passengerTitles.findIndex((entry) => entry.title.toLowerCase() === title);
    this.selectFamilyIndex = index;
    this.visibleFamilyMember = false;
  }
  setPhoneNumber(value: string): void {
    this.phoneNumber = { ...this.phoneNumber, value };
  }
  setPhoneCode(phoneCode: CountryPhoneCode | undefined): void {
    this.phoneNumber = { ...this.phoneNumber, phoneCode };
  }

  /** Answers whether the service has it. What was typed stays in any case. */
  async submit(): Promise<boolean> {
    const { firstname, lastname, email, phoneNumber } = this;
    const { reservation } = this.CartStore;
    this.forceValidated = true;
    if (!this.isAllValid || this.loading || !reservation) return false;
    const contact = {
      ...{ firstname, lastname, email, phoneNumber: phoneNumber.value.trim() },
      passengerTitleId: this.passengerTitles[this.selectedTitleIndex]?.id,
      phoneCountryCodeId: phoneNumber.phoneCode?.id,
    };
    return saveTraveller(this, new UpdateContactInfoAPIRequest(reservation.id, contact));
  }
  addToFamilyMember(): Promise<void> {
    const { passengerTitles, selectedTitleIndex, firstname, lastname, email, phoneNumber } = this;
    return saveToFamily(this.FamilyStore, (traveller) => {
      traveller.title = FamilyMemberManager.convertTitleFlightToMember(passengerTitles[selectedTitleIndex]);
      traveller.firstnameEn = firstname.trim();
      traveller.lastnameEn = lastname.trim();
      traveller.contact.phone = new ContactPhone({
        ccode: phoneNumber.phoneCode?.code,
        number: phoneNumber.value.replace(/[()\s-]/g, ''),
        type: 'default',
      });
      traveller.contact.email = email.trim();
    });
  }

  get fieldMetadata(): Readonly<Record<'firstname' | 'lastname' | 'email', FormField & { warningMessage?: string }>> {
    const warning = 'flight.contact.detail.email.warning.message';
    return {
      firstname: formField('flight.contact.detail.first.name', this.firstname, name),
      lastname: formField('flight.contact.detail.last.name', this.lastname, name),
      email: {
        ...formField('flight.contact.detail.email', this.email.trim(), emailPattern),
        warningMessage: this.shouldWarningEmail ? t(warning) : '',
      },
    };
  }
  get phoneNumberMetadata(): FormField {
    const { value, phoneCode } = this.phoneNumber;
    return formField('flight.contact.detail.phone', value.trim(), phonePattern, {
      errorMessage: t(`flight.contact.detail.phone.${phoneCode ? 'number' : 'code'}.error.message`),
    });
  }
  /** Its domain is one that people often misspell others into. */
  get shouldWarningEmail(): boolean {
    const domains = (ConfigurationManager.get('email.domain.misspelling.list') ?? '').split(',').filter(Boolean);
    const at = this.email.indexOf('@');
    const domain = at < 0 ? '' : this.email.slice(at).toLowerCase();
    return domains.some((entry) => domain.includes(entry));
  }
  get validateFirstName(): boolean {
    return isRight(this.fieldMetadata.firstname);
  }
  get validateLastName(): boolean {
    return isRight(this.fieldMetadata.lastname);
  }
  get validateEmail(): boolean {
    return isRight(this.fieldMetadata.email);
  }
  get validatePhoneNumber(): boolean {
    const { phoneCode } = this.phoneNumber;
    const value = this.phoneNumber.value.trim();
    if (!phoneCode?.country.code || value.startsWith('+')) return false;
    return !value || isPhoneNumber({ phoneCode, value });
  }
  get isAllValid(): boolean {
    const hasPhone = Boolean(this.phoneNumber.value.trim()) && this.validatePhoneNumber;
    return Object.values(this.fieldMetadata).every(isReady) && this.selectedTitleIndex >= 0 && hasPhone;
  }

  get titleList(): readonly { value: number; label: string; disabled: boolean }[] {
    return this.passengerTitles.map(({ title }, value) => ({ value, label: title, disabled: false }));
  }
  get fullname(): string {
    const title = this.passengerTitles[this.selectedTitleIndex]?.title ?? '';
    return fullName(title, this.firstname, this.lastname).toUpperCase();
  }
  /** Whom the profile can fill the form with. */
  get familyMemberList(): readonly FamilyTraveller[] {
    const { reservation } = this.CartStore;
    if (!reservation) return [];
    const { FamilyMembers } = this.FamilyStore;
    const { lastFlyDate } = reservation;
    return lastFlyDate ? FamilyMemberManager.getContactInfoMember(lastFlyDate, FamilyMembers) : FamilyMembers;
  }

  get CartStore(): CartStore {
    return this.BookingInformationStore.cartStore;
  }
  get FamilyStore(): FamilyStore {
    return this.CartStore.rootStore.AccountProfileStore.FamilyStore;
  }
}

const contactOf = (reservation?: Reservation) => JSON.stringify(reservation?.contactInfo ?? null);
const isSameContact = (a?: Reservation, b?: Reservation): boolean =>
  Boolean(a && b) && a?.id === b?.id && contactOf(a) === contactOf(b);
