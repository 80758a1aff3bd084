/*
 * Keeps the contact person of a booking, checks each field and remembers whether the contact was
 * saved. The form calls init when it opens, the change methods while the user types, submit to
 * save and clearField when it closes. Two marks work together: status turns to saved as soon as
 * submit starts, isFulfilled only when it has finished. Work that waits for a network answer holds
 * a question, and forceClearAll drops these so that a late answer cannot write into a cleared
 * form.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { t } from '@/core/locale/Translations';
import type { CountryPhoneCode } from '@/core/lookups/CountryPhoneCodeManager';
import { Questions } from '@/core/state/Questions';
import { RegularExpression } from '@/core/validation/RegularExpression';
import { CountryCodeManager } from '@/modules/checkout/managers/CountryCodeManager';
import { FamilyMemberManager, type FamilyTraveller } from '@/modules/checkout/managers/FamilyMemberManager';
import { PassengerManager } from '@/modules/checkout/managers/PassengerManager';
import { contactAsFamily, saveToFamily } from '@/modules/checkout/managers/saveToFamily';
import { formField, isReady } from '@/modules/checkout/models/formField';
import { type FormPhone, formPhoneOf, isReadyPhone, noPhone, phoneOfMember } from '@/modules/checkout/models/formPhone';
import { fullName } from '@/modules/checkout/models/fullName';
import { isMisspeltEmail } from '@/modules/checkout/models/isMisspeltEmail';
import { type TitleChip, titleChips } from '@/modules/checkout/models/titleChips';
import { EditingStrategy } from './EditingStrategy';
import type { TourBookingStore } from './TourBookingStore';

const { regEx } = RegularExpression;
/**
 * The anchors make the whole text count: "demo_1" fits, while "not an id" fails on its blanks.
 */
const LINE_ID = /^[a-zA-Z0-9@_-]+$/;

/** Names may be Thai here, so the flights' errors are asked for in the tours' wording. */
const nameField = (title: string, error: string, value: string) =>
  formField({ title, error }, value, regEx.usernameIncludeThai, { errorMessage: t(error, { context: 'tour' }) });

/** The person whom the operator contacts. The form edits it in place. */
export class ContractInfo {
  readonly status = new EditingStrategy();
  isLoading = false;
  /** -1 for none. */
  selectedTitleIndex = -1;
  firstName = '';
  lastName = '';
  email = '';
  lineID = '';
  phoneNumber: FormPhone = noPhone;
  /** It has been saved since the booking began. */
  isFulfilled = false;
  addToFamily = false;

  private readonly questions = new Questions();

  constructor(readonly tourBookingStore: TourBookingStore) {
    // The phone is observed by reference, so it must be replaced and never changed in place. With
    // autoBind the methods can be handed to inputs as they are. The private field has to be named
    // in the type argument, or TypeScript would not accept it among the overrides.
    makeAutoObservable<this, 'questions'>(
      this,
      { tourBookingStore: false, status: false, phoneNumber: observableRef, titleList: false, questions: false },
      { autoBind: true },
    );
  }

  /**
   * Opens the form and makes sure that the titles and calling codes are there. Text that was
   * entered before stays.
   */
  async init(): Promise<void> {
    const counts = this.questions.ask('lists');
    // While the profile is still saving it, a look at the contact must not turn it into one that was never saved.
    const isBeingSaved = this.status.current === 'saved' && !this.isFulfilled;
    if (!isBeingSaved) this.status.editing();
    this.isLoading = !PassengerManager.initialized || !CountryCodeManager.initialized;
    // A list that fails to load does not throw here, so the form still opens and isLoading still
    // ends.
    if (this.isLoading) await Promise.allSettled([PassengerManager.init(), CountryCodeManager.init()]);
    if (!counts()) return;
    runInAction(() => {
      // Only a blank contact gets the Thai calling code. One with a name, an email or a number
      // keeps its own, so a saved +44 survives a second look.
      const isBlank = !(this.firstName || this.lastName || this.email || this.phoneNumber.value);
      if (isBlank) this.onPhoneCodeChange(CountryCodeManager.thailand);
      this.isLoading = false;
    });
  }

  get titleList(): readonly TitleChip[] {
    return titleChips(PassengerManager.passengerTitles.adult);
  }
  get fullName(): string {
    return fullName(this.firstName, this.lastName).toUpperCase();
  }
  get shouldWarningEmail(): boolean {
    return isMisspeltEmail(this.email);
  }
  get fieldMetadata() {
    return {
      firstName: nameField(
        'tour.contract.info.field.firstname',
        'flight.contact.detail.first.name.error.message',
        this.firstName,
      ),
      lastName: nameField(
        'tour.contract.info.field.lastname',
        'flight.contact.detail.last.name.error.message',
        this.lastName,
      ),
      email: formField(
        { title: 'tour.contract.info.field.email', error: 'flight.contact.detail.email.error.message' },
        this.email,
        regEx.email,
        { warningMessage: this.shouldWarningEmail ? t('flight.contact.detail.email.warning.message') : '' },
      ),
      lineID: formField(
        { title: 'tour.contract.info.field.line', error: 'tour.contract.info.field.line.error' },
        this.lineID,
        LINE_ID,
        { required: false },
      ),
    };
  }
  /**
   * A missing calling code is reported before a wrong number, as both share one field and one
   * message.
   */
  get phoneNumbersField() {
    const { phoneCode, value } = this.phoneNumber;
    const error = phoneCode
      ? 'flight.contact.detail.phone.number.error.message'
      : 'flight.contact.detail.phone.code.error.message';
    return formField({ title: 'tour.contract.info.field.numbers', error }, value, regEx.phoneNumber);
  }
  /** A wrong LINE id is marked, but holds nothing back. */
  get isValidateAll(): boolean {
    // The title index starts at 0, hence the comparison with >= 0. An address that matches the
    // pattern but looks misspelt still makes the contact invalid.
    const isFilled = Object.values(this.fieldMetadata).every(isReady) && isReadyPhone(this.phoneNumber);
    return this.selectedTitleIndex >= 0 && isFilled && !this.shouldWarningEmail;
  }

  selectTitle(index: number): void {
    this.selectedTitleIndex = index;
  }
  // Keyboards leave a blank after a word.
  onFirstNameChange(text: string): void {
    this.firstName = text.trim();
  }
  onLastNameChange(text: string): void {
    this.lastName = text.trim();
  }
  onEmailChange(text: string): void {
    this.email = text.trim();
  }
  onLineIDChange(text: string): void {
    this.lineID = text.trim();
  }
  onNumbersChange(value: string): void {
    // A new object is needed here, because observers notice only a changed reference.
    this.phoneNumber = { ...this.phoneNumber, value };
  }
  onPhoneCodeChange(phoneCode?: CountryPhoneCode): void {
    this.phoneNumber = { ...this.phoneNumber, phoneCode };
  }
  toggleAddToFamily(): void {
    this.addToFamily = !this.addToFamily;
  }

  /**
   * Copies a family member into the form. Names and email are overwritten, whereas the title stays
   * if the member has none.
   */
  onSelectFamilyMember(member: FamilyTraveller): void {
    const { title, firstname, lastname, contact } = member;
    const phone = phoneOfMember(member);
    if (title) this.selectTitle(FamilyMemberManager.titleIndex(PassengerManager.passengerTitles.adult, title));
    // A member with only a code or only a number leaves the typed phone alone, so the two halves
    // never come from different people.
    if (phone.ccode && phone.cnumber) this.phoneNumber = formPhoneOf(phone);
    this.firstName = firstname;
    this.lastName = lastname;
    this.email = contact.email;
  }

  /** Never fails. A booking that was left meanwhile gets no contact. */
  async submit(): Promise<void> {
    // The question is asked before the wait, so that forceClearAll can cancel it. Between saved()
    // and isFulfilled the contact counts as being saved, which is the state that init and
    // clearField leave alone. isFulfilled does not mean valid; TourBookingStore.hasContractInfo
    // checks that as well.
    const counts = this.questions.ask('saving');
    this.status.saved();
    if (this.isValidateAll && this.addToFamily) await this.addToFamilySubmit();
    if (!counts()) return;
    runInAction(() => {
      this.isFulfilled = true;
    });
  }

  /**
   * The title is looked up by its position in the adult list, the same list from which titleList
   * makes its chips.
   */
  addToFamilySubmit(): Promise<void> {
    const { firstName: firstname, lastName: lastname, phoneNumber: phone, email } = this;
    const title = PassengerManager.passengerTitles.adult[this.selectedTitleIndex];
    const { FamilyStore } = this.tourBookingStore.tourRootStore.rootStore.AccountProfileStore;
    return saveToFamily(FamilyStore, contactAsFamily({ title, firstname, lastname, phone, email }));
  }

  /** The form has closed: a contact that was never saved is dropped. */
  clearField(): void {
    if (this.status.current !== 'saved' && !this.isFulfilled) this.forceClearAll();
  }
  /**
   * Drops the questions first, so a waiting init or submit returns without writing. The dropped
   * init can then no longer end its loading state, which is why isLoading is reset here too.
   */
  forceClearAll(): void {
    this.questions.drop();
    this.status.reset();
    this.selectedTitleIndex = -1;
    this.firstName = this.lastName = this.email = this.lineID = '';
    this.phoneNumber = noPhone;
    this.isFulfilled = this.addToFamily = this.isLoading = false;
  }
}
