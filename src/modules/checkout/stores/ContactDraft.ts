/*
 * Holds what one adult's contact form contains as MobX state and hands it out as a plain
 * `SavedContact`. `open` has to run first, because it builds the title chips that the selected
 * index points into. After that `fill` is the one way in for whole sets of values, be they from a
 * saved contact, a family member or the empty defaults. The getters derive the trimmed person, the
 * state of the phone field and whether saving is blocked from those same fields, so nothing
 * derived has to be kept in step by hand.
 */
import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { type InputTextMode, InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import type { PhoneNumberValue } from '@/core/lookups/PhoneNumberValue';
import { emptyPhoneNumber, isPhoneNumber } from '@/core/lookups/phoneNumbers';
import { rootStore } from '@/core/rootStore';
import { RegularExpression } from '@/core/validation/RegularExpression';
import { TitleNameManager } from '@/modules/account/lookups/TitleNameManager';
import type { FamilyTraveller } from '../managers/FamilyMemberManager';
import { contactAsFamily, saveToFamily } from '../managers/saveToFamily';
import { formPhoneOf, phoneOfMember } from '../models/formPhone';
import { isMisspeltEmail } from '../models/isMisspeltEmail';
import { passportNames } from '../models/passportNames';
import type { TitleChip } from '../models/titleChips';

/** A person as a form has saved them. */
export interface SavedContact {
  /** "MR" */
  readonly title: string | undefined;
  /**
   * A position in the draft's `titleList`, not a title id; -1 when none is chosen.
   */
  readonly selectedTitleIndex: number;
  readonly firstName: string;
  readonly familyName: string;
  readonly mobileNumber: Readonly<PhoneNumberValue>;
  readonly email: string;
}

const { NORMAL, PASS, ERROR } = InputTextModeEnum;
/**
 * Ids of the titles that the form offers; `open` drops the others.
 */
const ADULT_TITLE_IDS = [1, 2, 3];

/**
 * A missing `b` equals nothing. The phone is compared by number and country code, since two phone
 * objects with the same content would still differ under `===`.
 */
export const isSameContact = (a: SavedContact, b?: SavedContact | null): boolean =>
  !!b &&
  (['title', 'selectedTitleIndex', 'firstName', 'familyName', 'email'] as const).every((key) => a[key] === b[key]) &&
  a.mobileNumber.value === b.mobileNumber.value &&
  a.mobileNumber.phoneCode.code === b.mobileNumber.phoneCode.code;

/** What a `ContactDraftForm` holds: title, names, mobile number and e-mail address of one adult. */
export class ContactDraft {
  /**
   * Replaced as a whole by `open` and not changed in place, so observing the reference is enough.
   */
  titleList: readonly (TitleChip & { readonly _id: number })[] = [];
  /** -1 for none. */
  selectedTitleIndex = -1;
  firstName = '';
  familyName = '';
  mobileNumber: Readonly<PhoneNumberValue> = emptyPhoneNumber();
  email = '';
  /** Save the person in the profile too. */
  addToFamily = false;

  constructor() {
    // The getters left out here are recomputed on each read, yet an observer that reads them still
    // tracks the fields beneath.
    makeObservable(this, {
      titleList: observableRef,
      selectedTitleIndex: observable,
      firstName: observable,
      familyName: observable,
      mobileNumber: observableRef,
      email: observable,
      addToFamily: observable,
      person: computed,
      open: action,
      fill: action,
      clearFields: action,
      onSelectFamilyMember: action,
    });
  }

  /** Begins with the person who was saved before, or empty. */
  open(saved?: SavedContact | null): void {
    // `value` is counted after the filter, so it equals the chip's own index in `titleList`. A
    // `name_en` of "Mr." becomes the label "MR".
    this.titleList = TitleNameManager.titleName
      .filter(({ _id }) => ADULT_TITLE_IDS.includes(_id))
      .map(({ _id, name_en }, value) => ({
        _id,
        value,
        label: name_en.replace('.', '').toUpperCase(),
        disabled: false,
      }));
    // `fill` leaves `addToFamily` as it is; only `clearFields` switches it off.
    if (saved) this.fill(saved);
    else this.clearFields();
  }
  /**
   * Takes no title text: `person` reads it from `titleList` by the index.
   */
  fill({ selectedTitleIndex, firstName, familyName, mobileNumber, email }: Omit<SavedContact, 'title'>): void {
    this.selectedTitleIndex = selectedTitleIndex;
    this.firstName = firstName;
    this.familyName = familyName;
    this.mobileNumber = mobileNumber;
    this.email = email;
  }
  clearFields(): void {
    this.fill({ selectedTitleIndex: -1, firstName: '', familyName: '', mobileNumber: emptyPhoneNumber(), email: '' });
    this.addToFamily = false;
  }
  onSelectFamilyMember(member: FamilyTraveller): void {
    const { firstname, lastname } = passportNames(member);
    // A member without a country code keeps the one that the form shows now.
    const { value, phoneCode = this.mobileNumber.phoneCode } = formPhoneOf(phoneOfMember(member));
    // `findIndex` gives -1 for a title that is not among the adult ones, which is also the form's
    // value for "none".
    this.fill({
      selectedTitleIndex: this.titleList.findIndex(({ _id }) => _id === member.title?._id),
      firstName: firstname,
      familyName: lastname,
      mobileNumber: { value, phoneCode },
      email: member.contact.email,
    });
  }

  /** Never fails. The form may be emptied while it runs. */
  addToFamilyMember(): Promise<void> {
    // Read before any waiting, so emptying the form afterwards does not change what is sent.
    const { firstName: firstname, familyName: lastname, mobileNumber: phone, email } = this;
    const title = TitleNameManager.getTitleNameFromId(this.titleList[this.selectedTitleIndex]?._id);
    const { FamilyStore } = rootStore().AccountProfileStore;
    return saveToFamily(FamilyStore, contactAsFamily({ title, firstname, lastname, phone, email }));
  }

  /** What the form holds now. Later changes of the form do not reach it. Keyboards leave a blank after a name. */
  get person(): SavedContact {
    const { selectedTitleIndex, mobileNumber, email } = this;
    // An index of -1 finds no chip, so the title is undefined.
    const title = this.titleList[selectedTitleIndex]?.label;
    const [firstName, familyName] = [this.firstName.trim(), this.familyName.trim()];
    return { title, selectedTitleIndex, firstName, familyName, mobileNumber, email };
  }
  /**
   * A hint only: `disableSignin` does not ask for it, so such an address can still be saved.
   */
  get shouldWarningEmail(): boolean {
    return isMisspeltEmail(this.email);
  }
  get checkMobileNumber(): InputTextMode {
    // An empty field is not marked as an error, but it is no PASS either and so still blocks
    // saving.
    if (!this.mobileNumber.value) return NORMAL;
    return isPhoneNumber(this.mobileNumber) ? PASS : ERROR;
  }
  /** It cannot be saved. A name in other letters is marked, but does not hold it back. */
  get disableSignin(): boolean {
    // Names made of blanks alone count as missing.
    const hasNames = Boolean(this.firstName.trim() && this.familyName.trim());
    const canBeReached = this.checkMobileNumber === PASS && RegularExpression.ValidateEmailFormat(this.email, false);
    return this.selectedTitleIndex < 0 || !hasNames || !canBeReached;
  }
}
