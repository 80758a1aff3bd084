/*
 * Ties the shared profile forms to the signed-in member: stored values are read from the root's
 * ProfileStore, and changes go out through the ProfileEditStore. Each save describes itself to
 * `submitForm` with the question to ask, the call to make and the messages for success and
 * failure, in that order. The call is a closure, so nothing is sent until it runs. The getters
 * judge fields for the screens and decide whether a save button is disabled.
 */
import type { AlertStore } from '@/app/stores/AlertStore';
import { type InputTextMode, InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { Account } from '../routes';
import { judgeName, passengerTypeOf } from './formRules';
import type { ProfileEditStore } from './ProfileEditStore';
import { ProfileForm } from './ProfileForm';
import { type FormNavigation, submitForm } from './submitForm';

const { NORMAL, PASS, ERROR } = InputTextModeEnum;
/**
 * A valid road, for example, is "pass" in `checkCurrentRoad` but "normal" in `checkCurRoad`.
 */
const errorOnly = (state: InputTextMode): InputTextMode => (state === ERROR ? ERROR : NORMAL);

/** The forms of the member's own profile. */
export class ProfileUIStore extends ProfileForm {
  /** A last name can be added at any time. */
  readonly disableLastName = false;

  /**
   * Not the store that `stored` reads: both are called ProfileStore, but this one belongs to
   * AccountProfileStore and only saves.
   */
  get store(): ProfileEditStore {
    return this.rootStore.AccountProfileStore.ProfileStore;
  }
  /**
   * Undefined as long as no profile is loaded; the form then works with an empty contact and no
   * mileage entries.
   */
  protected get stored() {
    return this.rootStore.ProfileStore.profileInfo?.personal;
  }

  /**
   * An empty name is "normal" and not an error, so a fresh form shows no complaint.
   */
  get checkFirstName(): InputTextMode {
    return judgeName(this.personalInformaion.firstnameEn);
  }
  get checkLastName(): InputTextMode {
    return judgeName(this.personalInformaion.lastnameEn);
  }
  /** The account has both names. */
  get disableNextUpdate(): boolean {
    // Anything but "pass" blocks, so an empty name does too. `disableContactSave` is milder and
    // stops at errors only.
    return [this.checkFirstName, this.checkLastName].some((state) => state !== PASS);
  }
  /** These states are for rows that mark only what is wrong. */
  get checkCurAddressNo(): InputTextMode {
    return errorOnly(this.checkCurrentAddressNo);
  }
  get checkCurRoad(): InputTextMode {
    return errorOnly(this.checkCurrentRoad);
  }
  /**
   * The title decides: "Mr." gives an adult, "Master" a child, and an empty title undefined.
   */
  getTypePersonal() {
    return passengerTypeOf(this.personalInformaion.title);
  }
  /**
   * The passport has a title of its own, so this may differ from the type of the personal data.
   */
  getTypePassport() {
    return passengerTypeOf(this.personalInformaion.passport.title);
  }

  updateAccountName(alert: AlertStore, navigation: FormNavigation) {
    return submitForm(alert, navigation, {
      ask: ['alert.profile.edit.account.name.header', 'alert.profile.edit.account.name.title'],
      save: () => this.store.updateAccountName(this.personalInformaion.firstnameEn, this.personalInformaion.lastnameEn),
      tell: ['update.account.name.success.title', 'update.account.name.error.title'],
    });
  }
  updatePersonalInformation(alert: AlertStore, navigation: FormNavigation) {
    return submitForm(alert, navigation, {
      ask: ['alert.profile.edit.profile.header', 'alert.profile.edit.profile.title'],
      // Hands over the form's own record, not a copy; the names in it are trimmed by the save.
      save: () => this.store.updatePersonalInformation(this.personalInformaion),
      tell: ['UPDATE.PERSONAL.SUCCESS.TITLE', 'UPDATE.PERSONAL.ERROR.TITLE'],
    });
  }
  updateVaccinePersonal(alert: AlertStore, navigation: FormNavigation) {
    // Read at the press, and sent alone: other edits in `personalInformaion` stay in the form.
    const { covidVaccine } = this.personalInformaion;
    return submitForm(alert, navigation, {
      ask: ['alert.profile.edit.vaccine.header', 'alert.profile.edit.vaccine.title'],
      save: () => this.store.updateVaccinePersonal({ covidVaccine }),
      tell: ['update.vaccine.success.title', 'update.vaccine.error.title'],
    });
  }
  updateContract(alert: AlertStore, navigation: FormNavigation) {
    // The getter builds a new object, so the contact is fixed at the press. What is typed while
    // the question is open is not sent.
    const { contact } = this;
    return submitForm(alert, navigation, {
      ask: ['alert.profile.edit.contract.header', 'alert.profile.edit.contract.title'],
      save: () => this.store.updateContact(contact),
      tell: ['PROFILE.EDIT.CONTACT.SUCCESS', 'PROFILE.EDIT.CONTACT.FAIL'],
    });
  }
  /**
   * With `forMemberOnly`, somebody who is signed out before the save ends gets no message and no
   * change of screen.
   */
  updateCurrentAddress(alert: AlertStore, navigation: FormNavigation) {
    return submitForm(alert, navigation, {
      ask: ['alert.profile.edit.address.header', 'alert.profile.edit.address.title'],
      save: () => this.store.updateCurrentAddress(this.currentAddress),
      forMemberOnly: true,
      tell: ['PROFILE.UPDATE.CURRENT.ADDRESS.SUCCESS', 'PROFILE.UPDATE.CURRENT.ADDRESS.FAIL'],
    });
  }
  updateTaxInvoiceAddress(alert: AlertStore, navigation: FormNavigation) {
    return submitForm(alert, navigation, {
      ask: ['alert.profile.edit.address.header', 'alert.profile.edit.address.title'],
      save: () => this.store.updateTaxInvoiceAddress(this.taxInvoiceAddress),
      tell: ['PROFILE.TAX.INVOICE.UPDATE.SUCCESS.TITLE', 'PROFILE.TAX.INVOICE.UPDATE.ERROR.TITLE'],
    });
  }

  /**
   * There is no `ask`, so the press itself starts the save. A second press while it runs sends
   * nothing.
   */
  addMileagePersonal(alert: AlertStore, navigation: FormNavigation) {
    return submitForm(alert, navigation, {
      save: () => this.store.addMileagePersonal(this.mileage),
      tell: ['mileage.add.success.title', 'mileage.add.error.title'],
    });
  }
  updateMileagePersonal(alert: AlertStore, navigation: FormNavigation) {
    return submitForm(alert, navigation, {
      ask: ['alert.profile.edit.mileage.header', 'alert.profile.edit.mileage.title'],
      // The entry to change is known by the id inside `mileage`, which `fillMileage` copied along;
      // `selectedMileageID` is not passed on.
      save: () => this.store.updateMileagePersonal(this.mileage),
      tell: ['mileage.update.success.title', 'mileage.update.error.title'],
    });
  }
  deleteMileagePersonal(alert: AlertStore, navigation: FormNavigation) {
    return submitForm(alert, navigation, {
      ask: ['alert.account.delete.mileage.header', 'alert.account.delete.mileage.title'],
      withBin: true,
      // Deletes the entry the form holds, so `mileage` must be filled before this is called.
      save: () => this.store.deleteMileagePersonal(this.mileage.id ?? ''),
      tell: ['MILEAGE.DELETE.SUCCESS.TITLE', 'MILEAGE.DELETE.ERROR.TITLE'],
    });
  }

  createPersonalPassport(alert: AlertStore, navigation: FormNavigation) {
    // One flag sets both the request and the texts. In edit mode that is PUT with
    // "PROFILE.ALERT.UPDATE.PASSPORT.HEADER", otherwise POST with the CREATE keys.
    const [mode, method] = this.isPassportEdit ? ['UPDATE', HTTPMethod.PUT] : ['CREATE', HTTPMethod.POST];
    return submitForm(alert, navigation, {
      ask: [`PROFILE.ALERT.${mode}.PASSPORT.HEADER`, `PROFILE.ALERT.${mode}.PASSPORT.TITLE`],
      save: () => this.store.createPersonalPassport(this.personalInformaion.passport, method),
      forMemberOnly: true,
      // Replaces the whole history by the passport screen, so that going back does not reopen the
      // form.
      leave: () => navigation.reset({ index: 0, routes: [{ name: Account.Passport }] }),
      tell: [`PROFILE.PASSPORT.${mode}.SUCCESS`, `PROFILE.PASSPORT.${mode}.FAIL`],
    });
  }
  deletePersonalPassport(alert: AlertStore, navigation: FormNavigation) {
    return submitForm(alert, navigation, {
      ask: ['alert.profile.delete.passport.header', 'alert.profile.delete.passport.title'],
      save: () => this.store.deletePersonalPassport(),
      tell: ['PROFILE.PASSPORT.DELETE.SUCCESS', 'PROFILE.PASSPORT.DELETE.FAIL'],
    });
  }
}
