/*
 * Keeps the working state of one person's form until the caller takes the result. Typing, copying
 * the contact and picking a family member end in a newly assigned fields object, and the getters
 * judge that object: whether the box is ticked, whether the form is complete. The caller takes the
 * tidied result from person, since the draft itself writes to no booking. addToFamilySubmit is the
 * step that reaches beyond the draft, into the family store of the account.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { AppNationalityManager } from '@/core/lookups/AppNationalityManager';
import { type Nationality, NationalityManager } from '@/core/lookups/NationalityManager';
import { rootStore } from '@/core/rootStore';
import { RegularExpression } from '@/core/validation/RegularExpression';
import { CountryCodeManager } from '@/modules/checkout/managers/CountryCodeManager';
import { FamilyMemberManager, type FamilyTraveller } from '@/modules/checkout/managers/FamilyMemberManager';
import { PassengerManager } from '@/modules/checkout/managers/PassengerManager';
import { contactAsFamily, saveToFamily } from '@/modules/checkout/managers/saveToFamily';
import { formPhoneOf, isReadyPhone, phoneOfMember } from '@/modules/checkout/models/formPhone';
import { isMisspeltEmail } from '@/modules/checkout/models/isMisspeltEmail';
import type { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import { passportNames } from '@/modules/checkout/models/passportNames';
import type { ExtraData } from '../../models/ActivityPackage';
import { type Answers, validateAllExtra } from '../../models/booking/questions';
import { isSamePerson, type SavedPerson } from '../../models/booking/SavedPerson';

/**
 * The draft does not observe its settings, so another contact or another list of nationalities
 * calls for a new draft.
 */
export interface DraftSettings {
  /** The kind of traveller whose titles are offered; an adult when absent. */
  readonly type?: PassengerTypeEnum;
  readonly saved?: SavedPerson;
  /** The person whom "same as contact" copies. */
  readonly contact?: SavedPerson;
  /** The codes of the nationalities that are allowed; all when there are none. */
  readonly nationable?: readonly string[];
  /** A family member without a known nationality leaves the field as it is. */
  readonly keepsNationality?: boolean;
  /** For a visitor who cannot be the contact, a second press on the box empties the form although it is not ticked. */
  readonly secondPressEmpties?: boolean;
  readonly extraDetailist?: readonly ExtraData[];
  readonly extradata?: Answers;
}

const { regEx } = RegularExpression;

/**
 * A function, so that two forms share no object and the phone code is looked up when a form is
 * emptied.
 */
const nobody = (): SavedPerson => ({
  title: undefined,
  firstName: '',
  middleName: '',
  lastName: '',
  email: '',
  phoneNumber: { value: '', phoneCode: CountryCodeManager.thailand },
  nationality: undefined,
  sameAsContact: false,
});

/** What the form of one contact or visitor holds. It lives as long as its screen: leaving changes nothing. */
export class PersonDraft {
  /** The fields as typed. */
  fields: SavedPerson;
  /** The answers to the questions. */
  extradata: Answers;
  isAddToFamily = false;

  constructor(readonly settings: DraftSettings = {}) {
    // The saved person is held as it is, not copied. Changes must therefore build a new object, as
    // change does; writing into fields would alter what was saved.
    this.fields = settings.saved ?? nobody();
    this.extradata = settings.extradata ?? {};
    makeAutoObservable(this, { settings: false, fields: observableRef, extradata: observableRef });
  }

  get currentType(): PassengerTypeEnum {
    return this.settings.type ?? 'adult';
  }
  get titleList() {
    return PassengerManager.passengerTitles[this.currentType];
  }
  get selectedTitleIndex(): number {
    // Compared by text, so a title from another object is still found. The result is -1 when the
    // title is not offered to this kind of traveller.
    return this.titleList.findIndex(({ title }) => title === this.fields.title?.title);
  }
  get nationalities(): readonly Nationality[] {
    return NationalityManager.nationality.filter((each) => this.allows(each));
  }
  get shouldWarningEmail(): boolean {
    return isMisspeltEmail(this.fields.email);
  }
  get checkStrictSameAsContact(): boolean {
    const { contact } = this.settings;
    // For anyone but an adult this is false, even when the fields equal the contact's.
    return this.currentType === 'adult' && !!contact && isSamePerson(this.fields, contact);
  }
  /** The box was ticked, and nothing has been changed since. */
  get isSameAsContact(): boolean {
    // Editing leaves the stored flag set, and the comparison is what unticks the box. Typing the
    // old value back ticks it again without a press.
    return this.fields.sameAsContact && this.checkStrictSameAsContact;
  }

  /** What Save keeps. */
  get person(): SavedPerson {
    const { firstName, middleName, lastName } = this.fields;
    const names = { firstName: firstName.trim(), middleName: middleName.trim(), lastName: lastName.trim() };
    // The derived value is kept, not the stored flag. Someone copied from the contact and then
    // edited is saved as a separate person, whom BookingParty.saveContact passes by when the
    // contact is corrected.
    return { ...this.fields, ...names, sameAsContact: this.isSameAsContact };
  }
  get isValidateAll(): boolean {
    const { title, firstName, middleName, lastName, email, nationality, phoneNumber } = this.person;
    // An empty middle name is replaced by the first name for this test, which makes it optional. A
    // typed one must pass the same pattern.
    const hasNames = [firstName, lastName, middleName || firstName].every((name) => regEx.fullName.test(name));
    const canBeReached = isReadyPhone(phoneNumber) && regEx.email.test(email) && !this.shouldWarningEmail;
    return (
      !!title &&
      !!nationality &&
      hasNames &&
      canBeReached &&
      validateAllExtra(this.settings.extraDetailist ?? [], this.extradata)
    );
  }

  change(fields: Partial<SavedPerson>): void {
    this.fields = { ...this.fields, ...fields };
  }
  changePhone(phone: Partial<SavedPerson['phoneNumber']>): void {
    // Merging with the present phone lets the number change without losing the country code, and
    // the other way round.
    this.change({ phoneNumber: { ...this.fields.phoneNumber, ...phone } });
  }
  onChangeExtra(code: string, text: string): void {
    this.extradata = { ...this.extradata, [code]: text };
  }
  toggleAddToFamily(): void {
    this.isAddToFamily = !this.isAddToFamily;
  }

  onToggleSameAsContact(): void {
    const { contact, secondPressEmpties } = this.settings;
    const canBeContact = this.currentType === 'adult' && this.allows(contact?.nationality);
    // Take a child with secondPressEmpties. The first press copies the contact and sets the flag,
    // yet the box stays unticked because the type is not adult. The second press finds the flag
    // set and empties the form; without the setting it would copy the contact again. With no
    // contact at all, a press empties the form.
    if (this.isSameAsContact || !contact || (secondPressEmpties && !canBeContact && this.fields.sameAsContact))
      this.forceClearAllType();
    else this.onFilledWithContact(contact);
  }
  private forceClearAllType(): void {
    // The person is emptied, but the answers in extradata stay.
    this.fields = nobody();
    this.isAddToFamily = false;
  }
  private onFilledWithContact(contact: SavedPerson): void {
    // Titles depend on the kind of traveller, so a child keeps the title already chosen. A
    // nationality that is not allowed is not copied either: where TH alone is allowed, a contact
    // from elsewhere leaves the field as it was.
    const { title, nationality } = this.fields;
    this.fields = {
      ...contact,
      title: this.currentType === 'adult' ? contact.title : title,
      nationality: this.allows(contact.nationality) ? contact.nationality : nationality,
      sameAsContact: true,
    };
  }

  onSelectFamilyMember(member: FamilyTraveller): void {
    const { firstname, lastname } = passportNames(member);
    const phone = phoneOfMember(member);
    const { value, phoneCode } = formPhoneOf(phone);
    // The member's code is put in upper case before the search. A missing or unlisted code leaves
    // known undefined.
    const known = NationalityManager.nationality.find(({ code }) => code === member.nationality.code?.toUpperCase());
    // A known nationality is taken if it is allowed. An unknown one passes only where no codes are
    // listed, and then empties the field unless keepsNationality is set. In the remaining cases
    // the present nationality stays.
    const isTaken = this.allows(known) && (known || !this.settings.keepsNationality);
    // The flag sameAsContact is not touched here. If the member differs from the contact, the
    // comparison in isSameAsContact unticks the box.
    this.change({
      title: this.titleList[FamilyMemberManager.titleIndex(this.titleList, member.title)],
      firstName: firstname.toUpperCase(),
      middleName: (member.midnameEn || member.midname).toUpperCase(),
      lastName: lastname.toUpperCase(),
      email: member.contact.email,
      phoneNumber: { value, phoneCode: phone.ccode ? phoneCode : CountryCodeManager.thailand },
      nationality: isTaken ? known : this.fields.nationality,
    });
  }

  /** Saves the person in the member's profile too, if they asked for it. Never fails. */
  async addToFamilySubmit(): Promise<void> {
    if (!this.isAddToFamily) return;
    const { title, firstName, middleName, lastName, phoneNumber: phone, email, nationality } = this.person;
    await saveToFamily(rootStore().AccountProfileStore.FamilyStore, (traveller) => {
      // Applied first, so that the middle name and the nationality set below it have the last
      // word.
      contactAsFamily({ title, firstname: firstName, lastname: lastName, phone, email })(traveller);
      traveller.midnameEn = middleName;
      // The profile refers to a nationality by id, hence the search by code. Without a match the
      // id becomes undefined.
      traveller.nationality.id = AppNationalityManager.getNationalityFromCode(nationality?.code)?.id;
    });
  }

  private allows(nationality?: Nationality): boolean {
    const { nationable = [] } = this.settings;
    // An empty list allows everybody, even someone without a nationality. With TH listed, a
    // missing nationality is refused, which is why an unrecognised family member cannot empty a
    // restricted field.
    return nationable.length === 0 || nationable.includes(nationality?.code ?? '');
  }
}
