/*
 * Keeps the contact form of a booking: the typed values, the place of the chosen title, and the
 * checks and labels worked out from them. Reservations come in from the cart through a reaction,
 * which refills the form only when the contact in them is a different one. Values go out through
 * `submit`, which gives `saveTraveller` the request together with pairs of what was sent and what
 * the reply holds. The title is kept as an index, so the list of titles has to be in place before
 * a contact is filled in. A number taken from the profile is written with a delay, and clearing
 * the form has to cancel that.
 */
import { makeAutoObservable, observableRef, reaction } from 'mobx';
import { t } from '@/core/locale/Translations';
import type { CountryPhoneCode } from '@/core/lookups/CountryPhoneCodeManager';
import { onMemberLeave } from '@/core/state/onMemberChange';
import { RegularExpression } from '@/core/validation/RegularExpression';
import type { FamilyStore } from '@/modules/account/family/stores/FamilyStore';
import { CountryCodeManager } from '@/modules/checkout/managers/CountryCodeManager';
import { FamilyMemberManager, type FamilyTraveller } from '@/modules/checkout/managers/FamilyMemberManager';
import { PassengerManager } from '@/modules/checkout/managers/PassengerManager';
import { contactAsFamily, saveToFamily } from '@/modules/checkout/managers/saveToFamily';
import { type FormField, formField, isReady, isRight } from '@/modules/checkout/models/formField';
import { formPhoneOf, isReadyPhone, isRightPhone, noPhone, phoneOfMember } from '@/modules/checkout/models/formPhone';
import { fullName } from '@/modules/checkout/models/fullName';
import { isMisspeltEmail } from '@/modules/checkout/models/isMisspeltEmail';
import type { PassengerTitle } from '@/modules/checkout/models/PassengerTitle';
import { passportNames } from '@/modules/checkout/models/passportNames';
import { type TitleChip, titleChips } from '@/modules/checkout/models/titleChips';
import { UpdateContactInfoAPIRequest } from '../../api/reservationRequests';
import { ReservationManager } from '../../managers/ReservationManager';
import type { ContactInfo } from '../../models/booking/ContactInfo';
import type { Reservation } from '../../models/booking/Reservation';
import type { BookingInformationStore } from './BookingInformationStore';
import type { CartStore } from './CartStore';
import { saveTraveller } from './saveTraveller';

const { name, email: emailPattern, phoneNumber: phonePattern } = RegularExpression.regEx;

/** The form for the person whom the airline writes to. */
export class ContactInformationStore {
  /** The place among the titles; -1 for none. */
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
  /**
   * While this is true, `submit` answers false and sends nothing.
   */
  loading = false;
  /** The form is filled. */
  isReady = false;
  /**
   * The index given with the family member last chosen; -1 for none. Typing other names over the
   * chosen ones does not reset it.
   */
  selectFamilyIndex = -1;
  /**
   * The pending write of a chosen person's number, kept so that a later choice or a clearing can
   * cancel it.
   */
  private phoneTimer?: ReturnType<typeof setTimeout> = undefined;

  constructor(readonly BookingInformationStore: BookingInformationStore) {
    // `phoneNumber` and `passengerTitles` are watched by reference: a change has to put a new
    // object in place, as `setPhoneNumber` does. Writing into the present object would go
    // unnoticed.
    makeAutoObservable<this, 'phoneTimer'>(this, {
      BookingInformationStore: false,
      passengerTitles: observableRef,
      phoneNumber: observableRef,
      phoneTimer: false,
    });
    this.init();
    // A reaction does not run for the value that is there at the start, only for later changes. A
    // reservation already in the cart at this moment is therefore not filled in from here.
    reaction(
      () => this.CartStore.reservation,
      (reservation, before) => {
        // A reply that tells nothing new of the contact must not take away what is being typed.
        if (!isSameContact(reservation, before)) this.initContact(reservation);
      },
    );
    const { rootStore } = this.CartStore;
    // `restart` and not `initContact`: the latter alone would keep the typed data of the member
    // who leaves if there is no contact to put in its place.
    onMemberLeave(rootStore, () => this.restart(this.CartStore.reservation));
  }

  init(): void {
    this.initDefaultCountryCode();
  }
  initDefaultCountryCode(): void {
    // Replaces the country code only; a number that is already typed is carried over.
    this.phoneNumber = { ...this.phoneNumber, phoneCode: CountryCodeManager.thailand };
  }

  /** Fills the form from the reservation, or else from the last one that was not booked. What was typed stays. */
  initContact(reservation?: Reservation): void {
    const contact = reservation?.contactInfo ?? ReservationManager.reservationStorage?.contactInfo;
    // Has to come before `fill`, which looks up the title in this list.
    this.passengerTitles = PassengerManager.passengerTitles.adult;
    if (contact) this.fill(contact);
    else if (!this.firstname && !this.lastname && !this.email && !this.phoneNumber.value) {
      // Reached only when names, email and number are all empty. A title or a country code alone
      // does not count as typed, and is reset here.
      this.clearFields();
      this.stage = 'active';
      this.forceValidated = false;
      // Comes after `clearFields`, which puts `noPhone` in place and with it drops the default
      // code.
      this.initDefaultCountryCode();
    }
    this.isReady = true;
  }
  private fill(contact: ContactInfo): void {
    // A title that is not in the list gives -1, and `isAllValid` then stays false until one is
    // chosen.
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
    // Goes one way only: a form that lacks something keeps the stage it had. `initContact` sets it
    // back to "active" for an empty form.
    if (this.isAllValid) this.stage = 'saved';
  }
  clearFields(): void {
    // Without this, a number chosen less than 300 ms ago would still land in the emptied form.
    clearTimeout(this.phoneTimer);
    this.selectedTitleIndex = -1;
    this.firstname = '';
    this.lastname = '';
    this.email = '';
    this.phoneNumber = noPhone;
    this.isReady = false;
    this.addToFamily = false;
    this.selectFamilyIndex = -1;
  }

  onSelectFamilyMember(member: FamilyTraveller, index: number): void {
    const phone = phoneOfMember(member);
    const { value, phoneCode } = formPhoneOf(phone);
    // The assignment goes through the observable properties, so whatever watches the names sees
    // them change.
    Object.assign(this, passportNames(member));
    this.email = member.contact.email;
    // The phone field hands back what it holds when its country changes: the number comes after that.
    this.phoneNumber = { value: '', phoneCode: phone.ccode ? phoneCode : CountryCodeManager.thailand };
    // Two people chosen within 300 ms: the first one's number must not arrive beside the second
    // one's name.
    clearTimeout(this.phoneTimer);
    // Until the timer fires the number is empty. `setPhoneNumber` then spreads the phone of that
    // moment, so a country code picked meanwhile is kept.
    this.phoneTimer = setTimeout(() => this.setPhoneNumber(value), 300);
    this.selectedTitleIndex = FamilyMemberManager.titleIndex(this.passengerTitles, member.title);
    this.selectFamilyIndex = index;
  }
  setPhoneNumber(value: string): void {
    this.phoneNumber = { ...this.phoneNumber, value };
  }
  setPhoneCode(phoneCode: CountryPhoneCode | undefined): void {
    this.phoneNumber = { ...this.phoneNumber, phoneCode };
  }

  /** Answers whether the service has it. What was typed stays in any case. */
  async submit(): Promise<boolean> {
    // Taken once, before the request: typing that goes on during the save changes neither what is
    // sent nor what the reply is compared with.
    const { firstname, lastname, email, phoneNumber } = this;
    const { reservation } = this.CartStore;
    // Set before the checks, so that a refused attempt counts as a try as well.
    this.forceValidated = true;
    if (!this.isAllValid || this.loading || !reservation) return false;
    const contact = {
      firstname,
      lastname,
      email,
      phoneNumber: phoneNumber.value.trim(),
      passengerTitleId: this.passengerTitles[this.selectedTitleIndex]?.id,
      phoneCountryCodeId: phoneNumber.phoneCode?.id,
    };
    // Each pair is a value sent and the one that the reply holds. If the reply has no contact, the
    // second is undefined and equals none of the strings sent.
    return saveTraveller(this, new UpdateContactInfoAPIRequest(reservation.id, contact), ({ contactInfo: held }) => [
      [contact.passengerTitleId ?? '', held?.title.id],
      [firstname, held?.firstname],
      [lastname, held?.lastname],
      [email, held?.email],
      [contact.phoneNumber, held?.phoneNumber],
    ]);
  }
  addToFamilyMember(): Promise<void> {
    const { firstname, lastname, email, phoneNumber: phone } = this;
    // Nothing is checked here: with no title chosen the index is -1, and `title` is undefined.
    const title = this.passengerTitles[this.selectedTitleIndex];
    return saveToFamily(this.FamilyStore, contactAsFamily({ title, firstname, lastname, phone, email }));
  }

  get fieldMetadata(): Readonly<Record<'firstname' | 'lastname' | 'email', FormField>> {
    // The hint about a misspelt address is worked out apart from the pattern: an address can match
    // the pattern and still get the hint.
    const warning = 'flight.contact.detail.email.warning.message';
    return {
      firstname: formField('flight.contact.detail.first.name', this.firstname.trim(), name),
      lastname: formField('flight.contact.detail.last.name', this.lastname.trim(), name),
      email: {
        ...formField('flight.contact.detail.email', this.email.trim(), emailPattern),
        warningMessage: this.shouldWarningEmail ? t(warning) : '',
      },
    };
  }
  get phoneNumberMetadata(): FormField {
    const { value, phoneCode } = this.phoneNumber;
    // The message depends on the country code: without one it is the message about the code,
    // otherwise the one about the number.
    return formField('flight.contact.detail.phone', value.trim(), phonePattern, {
      errorMessage: t(`flight.contact.detail.phone.${phoneCode ? 'number' : 'code'}.error.message`),
    });
  }
  get shouldWarningEmail(): boolean {
    return isMisspeltEmail(this.email);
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
    return isRightPhone(this.phoneNumber);
  }
  get isAllValid(): boolean {
    const hasPhone = isReadyPhone(this.phoneNumber);
    // The title and the phone are not part of `fieldMetadata`, so they are checked separately.
    return Object.values(this.fieldMetadata).every(isReady) && this.selectedTitleIndex >= 0 && hasPhone;
  }

  get titleList(): readonly TitleChip[] {
    return titleChips(this.passengerTitles);
  }
  get fullname(): string {
    const title = this.passengerTitles[this.selectedTitleIndex]?.title ?? '';
    return fullName(title, this.firstname, this.lastname).toUpperCase();
  }
  /** The people whom the profile can fill the form with. */
  get familyMemberList(): readonly FamilyTraveller[] {
    const { reservation } = this.CartStore;
    if (!reservation) return [];
    const { FamilyMembers } = this.FamilyStore;
    const { lastFlyDate } = reservation;
    // Without a date of the last flight there is nothing to select by, and the whole family is
    // offered.
    return lastFlyDate ? FamilyMemberManager.getContactInfoMember(lastFlyDate, FamilyMembers) : FamilyMembers;
  }

  get CartStore(): CartStore {
    return this.BookingInformationStore.cartStore;
  }
  get FamilyStore(): FamilyStore {
    return this.CartStore.rootStore.AccountProfileStore.FamilyStore;
  }
}

/**
 * Compares by content, since each reply brings new objects. A missing contact becomes "null", so
 * two missing ones are equal.
 */
const contactOf = (reservation?: Reservation) => JSON.stringify(reservation?.contactInfo ?? null);
/**
 * True only for two replies of one reservation with equal contacts, as after a reload. When a
 * reservation appears, goes away or gives way to one with another id, the answer is false and the
 * form is filled anew.
 */
const isSameContact = (a?: Reservation, b?: Reservation): boolean =>
  Boolean(a && b) && a?.id === b?.id && contactOf(a) === contactOf(b);
