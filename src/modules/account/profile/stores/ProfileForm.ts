import { action, makeObservable, observable, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { type InputTextMode, InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { t } from '@/core/locale/Translations';
import { CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { defaultPhoneNumber, type PhoneNumberValue } from '@/core/lookups/PhoneNumberValue';
import { emptyPhoneNumber } from '@/core/lookups/phoneNumbers';
import { RegularExpression } from '@/core/validation/RegularExpression';
import type { MileageProgram } from '@/modules/checkout/models/MileageProgram';
import type { ContactValues, PhoneValues } from '../../api/bodies';
import type { ContactPhone } from '../../models/ContactPhone';
import { copyRecord } from '../../models/copyRecord';
import { PersonalContact } from '../../models/PersonalContact';
import { PersonalMileage } from '../../models/PersonalMileage';
import type { Id } from '../../models/readId';
import { sameMileage } from '../../models/sameMileage';
import { judge, judgePhone } from './formRules';
import { PersonalForms } from './PersonalForms';

const { NORMAL, PASS, ERROR } = InputTextModeEnum;

/** A number that cannot be read stays as it is: the form would save an empty field as "no number". */
const nationalForm = ({ cnumber, number }: ContactPhone) => TextFormatUtil.phoneFormatNational(cnumber) || number;

const phoneValues = ({ phoneCode, value }: PhoneNumberValue, type: string): PhoneValues => ({
  ccode: phoneCode.code ?? '',
  number: value.replace(/[()\s-]/g, ''),
  type,
});

/**
 * What the profile forms hold of a person, and how they judge it: the same for the member and for the family. Screens
 * fill the fields when they open, and pickers write into them by their path ("personalInformaion.nationality").
 */
export abstract class ProfileForm extends PersonalForms {
  mobileNumber: PhoneNumberValue = { ...defaultPhoneNumber };
  homeNumberEmergency: PhoneNumberValue = { ...defaultPhoneNumber };
  mobileNumberEmergency: PhoneNumberValue = { ...defaultPhoneNumber };
  email = '';
  /** The contact as the form opened. It may be older than the rules. */
  private storedContact?: ContactValues;
  mileage = new PersonalMileage();
  /** The entry that the mileage form changes (`isEdit`); otherwise it adds one. */
  selectedMileageID: Id | null = null;
  isEdit = false;
  /** The mileage form is being saved. */
  loading = false;

  constructor(readonly rootStore: RootStore) {
    super();
    makeObservable(this, {
      mobileNumber: observable,
      homeNumberEmergency: observable,
      mobileNumberEmergency: observable,
      email: observable,
      mileage: observable,
      selectedMileageID: observable,
      isEdit: observable,
      loading: observable,
      clearStorePhone: action,
      setStoreContact: action,
      selectMileage: action,
      fillMileage: action,
      chooseProgramme: action,
    });
  }

  /** What the service holds of the person. */
  protected abstract get stored():
    | { readonly contact: PersonalContact; readonly mileage: readonly PersonalMileage[] }
    | undefined;

  // Contact

  clearStorePhone(): void {
    this.mobileNumber = emptyPhoneNumber();
    this.homeNumberEmergency = emptyPhoneNumber();
    this.mobileNumberEmergency = emptyPhoneNumber();
  }
  /** Fills the form in with what is stored. */
  setStoreContact(): void {
    const { phone, emergencyHomeNumber, emergencyMobileNumber, email } = this.stored?.contact ?? new PersonalContact();
    const choose = (field: PhoneNumberValue, { ccode }: ContactPhone) => {
      field.phoneCode = CountryPhoneCodeManager.getCountryPhoneCodeFromCode(ccode.replace('+', '')) ?? field.phoneCode;
    };
    this.mobileNumber.value = nationalForm(phone);
    choose(this.mobileNumber, phone);
    choose(this.homeNumberEmergency, emergencyHomeNumber);
    choose(this.mobileNumberEmergency, emergencyMobileNumber);
    this.email = email;
    this.storedContact = this.contact;
    // A field hands its number back when its country changes: the numbers come after that.
    setTimeout(() =>
      runInAction(() => {
        this.homeNumberEmergency.value = nationalForm(emergencyHomeNumber);
        this.mobileNumberEmergency.value = nationalForm(emergencyMobileNumber);
        this.storedContact = this.contact;
      }),
    );
  }
  /** The contact as the form is now. */
  protected get contact(): ContactValues {
    return {
      phone: phoneValues(this.mobileNumber, 'default'),
      emergencyHomeNumber: phoneValues(this.homeNumberEmergency, 'home'),
      emergencyMobileNumber: phoneValues(this.mobileNumberEmergency, 'mobile'),
      email: this.email,
    };
  }
  /** A row that is as it was stored is not wrong: it may be true, and one that is not shown cannot be mended. */
  private unlessStored(row: keyof ContactValues, state: InputTextMode): InputTextMode {
    const isStored = JSON.stringify(this.contact[row]) === JSON.stringify(this.storedContact?.[row]);
    return state === ERROR && isStored ? NORMAL : state;
  }
  get checkMobileNumber(): InputTextMode {
    return this.unlessStored('phone', judgePhone(this.mobileNumber));
  }
  get checkHomeNumberEmergency(): InputTextMode {
    return this.unlessStored('emergencyHomeNumber', judgePhone(this.homeNumberEmergency));
  }
  get checkPhoneNumberEmergency(): InputTextMode {
    return this.unlessStored('emergencyMobileNumber', judgePhone(this.mobileNumberEmergency));
  }
  get checkEmailContact(): InputTextMode {
    return this.unlessStored('email', judge(this.email, RegularExpression.ValidateEmailFormat));
  }
  get disableContactSave(): boolean {
    const phones = [this.checkMobileNumber, this.checkHomeNumberEmergency, this.checkPhoneNumberEmergency];
    return [...phones, this.checkEmailContact].includes(ERROR);
  }

  // Frequent-flyer numbers

  /** Called before the form opens, with the entry to change, or none to add one. */
  selectMileage(entry?: PersonalMileage): void {
    this.isEdit = Boolean(entry);
    if (entry) this.selectedMileageID = entry.id;
  }
  fillMileage(): void {
    this.mileage = this.isEdit ? this.getMileageById : new PersonalMileage();
    this.loading = false;
  }
  /** The number was one of the programme before. */
  chooseProgramme({ id, name, airline }: MileageProgram): void {
    Object.assign(this.mileage, {
      mileage_airline_id: id,
      mileage_airline_code: airline.code,
      mileage_airline_name: name,
      mileage_number: '',
    });
    this.loading = false;
  }
  /** A copy of the chosen entry to edit. */
  get getMileageById(): PersonalMileage {
    const chosen = this.stored?.mileage.find(({ id }) => id === this.selectedMileageID);
    return chosen ? copyRecord(chosen) : new PersonalMileage();
  }
  get checkMileageAirline(): InputTextMode {
    return this.mileage.mileage_airline_id === null ? NORMAL : PASS;
  }
  get checkMileageNumber(): InputTextMode {
    return judge(
      this.mileage.mileage_number,
      (number) =>
        this.checkMileageAirline === PASS &&
        RegularExpression.MileageNumberValidate(number) &&
        !this.checkMileageDuplicate,
    );
  }
  get checkMileageDuplicate(): boolean {
    const others = this.stored?.mileage.filter(({ id }) => !this.isEdit || id !== this.mileage.id) ?? [];
    return others.some((entry) => sameMileage(entry, this.mileage));
  }
  get renderErrorMileage(): string {
    return t(this.checkMileageDuplicate ? 'account.profile.error.mileage.duplicate' : 'account.profile.error.mileage');
  }
  get disableMileageSave(): boolean {
    return this.checkMileageNumber !== PASS;
  }
}
