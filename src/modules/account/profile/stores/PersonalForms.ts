/*
 * Holds what is typed into the forms for a person's data, vaccination and passport, and works out
 * from it how each field looks and whether saving is open. The fill methods start a form from a
 * stored record, the screens change the values, and the getters pass them to the shared rules. The
 * address forms come from the base class. Since the passport form lies inside the personal one,
 * fillPassport has to come after fillPersonal, which replaces the whole object.
 */
import { action, makeObservable, observable } from 'mobx';
import { isRefusedDate } from '@/common/components/Base/inputs/dateEntry';
import { type InputTextMode, InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { DateManager } from '@/core/locale/DateManager';
import { t } from '@/core/locale/Translations';
import { AppNationality } from '@/core/lookups/AppNationalityManager';
import { TitleNameManager } from '../../lookups/TitleNameManager';
import type { Family } from '../../models/Family';
import type { Passport } from '../../models/Passport';
import { PersonalInformation } from '../../models/PersonalInformation';
import { PersonalPassport } from '../../models/PersonalPassport';
import { AddressForms } from './AddressForms';
import * as rules from './formRules';

const { NORMAL, PASS, ERROR } = InputTextModeEnum;

/** The forms of a person's own data, vaccination and passport. */
export abstract class PersonalForms extends AddressForms {
  /**
   * Contains the passport form too, so replacing this object also drops a passport being edited.
   */
  personalInformaion = new PersonalInformation();
  /** The passport form changes the stored passport; otherwise it adds one. */
  isPassportEdit = false;
  modalTitle = false;
  modalGender = false;
  modalVaccine = false;

  /**
   * The base constructor makes the address fields observable, this one only the fields added here.
   * The getters are not listed, so they are worked out on each read, and those that use the
   * present time do not keep an old one.
   */
  constructor() {
    super();
    makeObservable(this, {
      personalInformaion: observable,
      isPassportEdit: observable,
      modalTitle: observable,
      modalGender: observable,
      modalVaccine: observable,
      fillPersonal: action,
      fillPassport: action,
      setNoExpiry: action,
    });
  }

  /** Starts anew with what is stored: nothing of the person before stays. */
  fillPersonal(person: Family): void {
    // The defaults turn a missing birth date or number into an empty text; the names and the
    // vaccine answer are passed on as they are.
    const { firstnameEn, midnameEn, lastnameEn, birthdate = '', IDnumber = '', covidVaccine } = person;
    // The stored nationality has its name in nameEn, while the form's AppNationality has it in
    // name, hence the rebuilding below.
    const { id, code, nameEn = '' } = person.nationality;
    this.personalInformaion = new PersonalInformation({
      firstnameEn,
      midnameEn,
      lastnameEn,
      birthdate,
      IDnumber,
      covidVaccine,
      title: TitleNameManager.getTitleNameFromId(person.title._id),
      nationality: Object.assign(new AppNationality(), { id, code, name: nameEn }),
    });
    this.modalTitle = false;
    this.modalVaccine = false;
  }
  /** Starts the form with a copy of the stored passport to change, or empty to add one. */
  fillPassport(stored?: Passport): void {
    // One argument settles both: with none, the flag is false and the passport starts blank.
    this.isPassportEdit = Boolean(stored);
    this.personalInformaion.passport = new PersonalPassport(stored);
    this.modalTitle = false;
    this.modalGender = false;
  }
  /**
   * Clearing the day keeps a passport without expiry from holding one. Taking the mark away does
   * not bring the day back, so it has to be entered again.
   */
  setNoExpiry(noExpired: boolean): void {
    this.passport.noExpired = noExpired;
    if (noExpired) this.passport.expire_date = '';
  }

  get checkTitleName(): InputTextMode {
    return rules.judgeChoice(this.personalInformaion.title._id);
  }
  get checkMiddleName(): InputTextMode {
    return rules.judgeName(this.personalInformaion.midnameEn);
  }
  get checkNationality(): InputTextMode {
    return rules.judgeChoice(this.personalInformaion.nationality.id);
  }
  get checkIDNumber(): InputTextMode {
    return rules.judgeNumber(this.personalInformaion.IDnumber);
  }
  get checkBirthdate(): InputTextMode {
    return rules.judgeBirthdate(this.personalInformaion.birthdate);
  }
  get birthDateRange() {
    return rules.birthDateRange();
  }
  /** A birth date and a number may be missing, but not wrong. */
  get disableProfileSave(): boolean {
    // The last name is judged only for being wrong; that the first name is there is tested
    // separately below.
    const { firstnameEn, lastnameEn } = this.personalInformaion;
    const names = [rules.judgeName(firstnameEn), this.checkMiddleName, rules.judgeName(lastnameEn)];
    // A title or nationality blocks at NORMAL, being not yet chosen, whereas the other fields
    // block only at ERROR. With a valid first name and both choices made, a middle name at NORMAL
    // leaves saving open.
    return (
      !firstnameEn ||
      [this.checkTitleName, this.checkNationality].includes(NORMAL) ||
      [...names, this.checkIDNumber, this.checkBirthdate].includes(ERROR)
    );
  }
  /**
   * Either answer passes, 'No' as well; only a missing one stays NORMAL.
   */
  get checkVaccine(): InputTextMode {
    return this.personalInformaion.covidVaccine ? PASS : NORMAL;
  }

  /**
   * Looked up on each use, because fillPassport puts a new object in its place and a kept
   * reference would go stale.
   */
  private get passport() {
    return this.personalInformaion.passport;
  }
  get checkPassportFirstName(): InputTextMode {
    return rules.judgeName(this.passport.firstnameEn);
  }
  get checkPassportMidName(): InputTextMode {
    return rules.judgeName(this.passport.middlenameEn);
  }
  get checkPassportLastName(): InputTextMode {
    return rules.judgeName(this.passport.lastnameEn);
  }
  get checkPassportBirthDate(): InputTextMode {
    return rules.judgeBirthdate(this.passport.birthdate);
  }
  get passportBirthDateRange() {
    return rules.birthDateRange();
  }
  get checkPassportHeight(): InputTextMode {
    return rules.judgeHeight(this.passport.height);
  }
  get checkPassportIDNumber(): InputTextMode {
    return rules.judgeNumber(this.passport.IDnumber);
  }
  get checkPassportNumber(): InputTextMode {
    return rules.judgeNumber(this.passport.no);
  }
  get errorPassportNumber(): boolean {
    return this.checkPassportNumber === ERROR;
  }
  get checkPassportIssued(): InputTextMode {
    return rules.judgeDay(this.passport.issued_date);
  }
  /** The days that can be the day of issue. */
  get passportDateRange() {
    // Reaches back 200 years and ends at this moment, so a later day is out of range. The limits
    // are ISO texts here, but Date objects in passportExpiryDateRange.
    const now = new Date();
    return { min: DateManager.addYears(now, -200).toISOString(), max: now.toISOString() };
  }

  get checkPassportExpired(): InputTextMode {
    return rules.judgeExpiry(this.passport.expire_date);
  }
  get renderErrorPassportExpired(): string {
    return t(rules.expiryError(this.passport.expire_date));
  }
  /** A passport that never expires may still have an old day in its field, which is closed then. */
  get errorPassportExpired(): boolean {
    // The mark is tested first, so an expired day counts as an error only while the passport can
    // expire.
    return !this.passport.noExpired && this.checkPassportExpired === ERROR;
  }
  /** Has past days too: the field tells what is wrong with them. */
  get passportExpiryDateRange() {
    // Runs from 120 years back to 100 years ahead: with now in 2030, from 1910 to 2130.
    const now = new Date();
    return { min: DateManager.addYears(now, -120), max: DateManager.addYears(now, 100) };
  }
  /**
   * Gathers the settings of the date input in one object; disabled and editable are opposites,
   * both taken from noExpired.
   */
  get passportExpiryDateField() {
    const { min, max } = this.passportExpiryDateRange;
    const { noExpired } = this.passport;
    return { minDate: min, maxDate: max, disabled: noExpired, editable: !noExpired };
  }

  get disablePassportSave(): boolean {
    const { birthdate, issued_date } = this.passport;
    // The expiry day is judged here and not with the dates below, since only errorPassportExpired
    // takes noExpired into account.
    const isWrong = this.errorPassportNumber || this.errorPassportExpired;
    // Each of the three tests is enough to block saving: a wrong number or expiry, a refused birth
    // or issue date, or a passport that is not complete.
    return isWrong || [birthdate, issued_date].some(isRefusedDate) || !rules.isPassportComplete(this.passport);
  }
}
