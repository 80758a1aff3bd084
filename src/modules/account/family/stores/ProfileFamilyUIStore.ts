/*
 * Turns the forms of a family member into saves. Each submitting method describes its form to
 * submitForm, with the question to ask, the save to run, the way to leave and the two messages to
 * tell, while ProfileFamilyStore does the saving. The fields being edited come from ProfileForm.
 * On top of its rules, this class refuses a second member with the same names, and the state field
 * keeps a member just added from being reported as their own double.
 */
import { makeObservable, observable, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import type { AlertStore } from '@/app/stores/AlertStore';
import { type InputTextMode, InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { AuthManager } from '@/core/auth/AuthManager';
import { t } from '@/core/locale/Translations';
import { Family } from '../../models/Family';
import { judgeName } from '../../profile/stores/formRules';
import { ProfileForm } from '../../profile/stores/ProfileForm';
import { type FormNavigation, submitForm } from '../../profile/stores/submitForm';
import { FamilyMember } from '../routes';
import type { ProfileFamilyStore } from './ProfileFamilyStore';

const { NORMAL, PASS, ERROR } = InputTextModeEnum;

/** The forms of the selected family member, and of a new one. */
export class ProfileFamilyUIStore extends ProfileForm {
  /** "Saved" until the form of a new member has gone: the reloaded family then has somebody of that name. */
  state: 'Editing' | 'Saved' = 'Editing';
  /** A copy of the member whose screen is open. */
  selectedMember = new Family();
  modalPictureVisible = false;

  /**
   * Getters such as isDuplicateMember are not listed here, so they are worked out on each read;
   * observers still follow the observable values they use.
   */
  constructor(rootStore: RootStore) {
    super(rootStore);
    makeObservable(this, { state: observable, selectedMember: observable, modalPictureVisible: observable });
  }

  /**
   * Looked up on each use and not in the constructor, as this form is itself reached through
   * AccountProfileStore.
   */
  get store(): ProfileFamilyStore {
    return this.rootStore.AccountProfileStore.ProfileFamilyStore;
  }
  /** Shown in place of a photo. */
  get defaultProfileImage(): string {
    return this.rootStore.ProfileStore.imageProfile;
  }
  protected get stored() {
    return this.rootStore.ProfileStore.getFamilyById;
  }

  /** Whether somebody else of the family has the same names, letter for letter. */
  get isDuplicateMember(): boolean {
    // With nobody selected the id is undefined, so every stored member is compared; during a
    // change the edited one is left out by id. Nothing is trimmed or folded: 'MANEE ' and 'Phupha'
    // do not match MANEE and PHUPHA.
    const { profileFamily, selectFamilyId } = this.rootStore.ProfileStore;
    const { firstnameEn, lastnameEn } = this.personalInformaion;
    return profileFamily.some(
      (member) =>
        member.id !== selectFamilyId && member.firstnameEn === firstnameEn && member.lastnameEn === lastnameEn,
    );
  }
  /**
   * The order decides. An empty name stays neutral, a saved one passes before the duplicate check
   * could find the new member in the list, and a name that is merely not good yet is neutral, not
   * an error.
   */
  checkName(name: string): InputTextMode {
    if (!name) return NORMAL;
    if (this.state === 'Saved') return PASS;
    if (this.isDuplicateMember) return ERROR;
    return judgeName(name) === PASS ? PASS : NORMAL;
  }
  get checkFirstNameNewMember(): InputTextMode {
    return this.judgeMemberName(this.personalInformaion.firstnameEn);
  }
  get checkLastNameNewMember(): InputTextMode {
    return this.judgeMemberName(this.personalInformaion.lastnameEn);
  }
  /**
   * Reports a malformed name first, even in the Saved state. As checkName looks at both names
   * together, a duplicate marks both fields.
   */
  private judgeMemberName(name: string): InputTextMode {
    return judgeName(name) === ERROR ? ERROR : this.checkName(name);
  }
  get renderFirstNameErrorMessage(): string {
    return this.nameError('FAMILY.MEMBER.INFORMATION.ERROR.FIRST.NAME');
  }
  get renderLastNameErrorMessage(): string {
    return this.nameError('FAMILY.MEMBER.INFORMATION.ERROR.LAST.NAME');
  }
  /**
   * Gives a text even when nothing is wrong; whether to show it is for the two checks above to
   * say. A duplicate takes the place of the field's own message.
   */
  private nameError(label: string): string {
    return t(this.isDuplicateMember ? 'FAMILY.MEMBER.INFORMATION.ERROR.DUPLICATE' : label);
  }
  /**
   * Does not look at the state: after a member was added, saving stays blocked while the form
   * closes, though the names are shown as passed.
   */
  override get disableProfileSave(): boolean {
    return super.disableProfileSave || this.isDuplicateMember;
  }

  /** Adds a member, or changes the selected one. */
  updatePersonalInformation(alert: AlertStore, navigation: FormNavigation, isUpdate = false) {
    const mode = isUpdate ? 'UPDATE' : 'ADD';
    // A change needs no Saved state, because the edited member is never their own duplicate.
    // runInAction is there since the calls come from callbacks and a timer, outside any action.
    const setState = (state: typeof this.state) =>
      runInAction(() => {
        if (!isUpdate) this.state = state;
      });
    return submitForm(alert, navigation, {
      ask: [`FAMILY.MEMBER.ALERT.${mode}.MEMBER.HEADER`, `FAMILY.MEMBER.ALERT.${mode}.MEMBER.TITLE`],
      answers: [`FAMILY.MEMBER.${mode}.FAMILY.BUTTON.CANCEL`, `FAMILY.MEMBER.${mode}.FAMILY.BUTTON.YES`],
      save: () => {
        // Set before the request starts, because the family may be reloaded with the new member
        // while the save is still running.
        setState('Saved');
        return this.store.updatePersonalInformation(this.personalInformaion);
      },
      afterwards: () => setTimeout(() => setState('Editing'), 300), // the form slides away first
      tell: [`FAMILY.${mode}.MEMBER.SUCCESS`, `FAMILY.${mode}.MEMBER.FAIL`],
    });
  }
  updateVaccineFamily(alert: AlertStore, navigation: FormNavigation) {
    // Read when the form is submitted, so a choice made while the question is open is not sent.
    // The address forms read theirs when the save runs.
    const { covidVaccine } = this.personalInformaion;
    return submitForm(alert, navigation, {
      ask: ['alert.family.edit.vaccine.header', 'alert.family.edit.vaccine.title'],
      save: () => this.store.updateVaccineFamily({ covidVaccine }),
      tell: ['FAMILY.EDIT.VACCINE.SUCCESS', 'FAMILY.EDIT.VACCINE.FAIL'],
    });
  }
  updateContract(alert: AlertStore, navigation: FormNavigation) {
    const { contact } = this;
    return submitForm(alert, navigation, {
      ask: ['alert.profile.edit.contract.header', 'alert.profile.edit.contract.title'],
      save: () => this.store.updateContact(contact),
      tell: ['FAMILY.EDIT.CONTACT.SUCCESS', 'FAMILY.EDIT.CONTACT.FAIL'],
    });
  }
  updateCurrentAddress(alert: AlertStore, navigation: FormNavigation) {
    return submitForm(alert, navigation, {
      ask: ['alert.profile.edit.address.header', 'alert.profile.edit.address.title'],
      save: () => this.store.updateCurrentAddress(this.currentAddress),
      // Pops only while there is a token; if the session ended during the save, the navigation is
      // left alone.
      leave: () => AuthManager.token && navigation.pop(),
      tell: ['FAMILY.UPDATE.CURRENT.ADDRESS.SUCCESS', 'FAMILY.UPDATE.CURRENT.ADDRESS.FAIL'],
    });
  }
  updateTaxInvoiceAddress(alert: AlertStore, navigation: FormNavigation) {
    return submitForm(alert, navigation, {
      ask: ['alert.profile.edit.address.header', 'alert.profile.edit.address.title'],
      save: () => this.store.updateTaxInvoiceAddress(this.taxInvoiceAddress),
      tell: ['FAMILY.UPDATE.TAX.INVOICE.ADDRESS.SUCCESS', 'FAMILY.UPDATE.TAX.INVOICE.ADDRESS.FAIL'],
    });
  }

  /**
   * The one form here that gives no question to ask.
   */
  addMileageFamily(alert: AlertStore, navigation: FormNavigation) {
    return submitForm(alert, navigation, {
      save: () => this.store.addMileageFamily(this.mileage),
      tell: ['mileage.add.success.title', 'mileage.add.error.title'],
    });
  }
  updateMileageFamily(alert: AlertStore, navigation: FormNavigation) {
    return submitForm(alert, navigation, {
      ask: ['alert.family.edit.member.header', 'alert.family.edit.member.title'],
      save: () => this.store.updateMileageFamily(this.mileage),
      tell: ['mileage.update.success.title', 'mileage.update.error.title'],
    });
  }
  deleteMileageFamily(alert: AlertStore, navigation: FormNavigation) {
    return submitForm(alert, navigation, {
      ask: ['alert.account.delete.mileage.header', 'alert.account.delete.mileage.title'],
      withBin: true,
      // The id alone is handed over, so the other fields of the mileage do not matter.
      save: () => this.store.deleteMileageFamily(this.mileage.id ?? ''),
      forMemberOnly: true,
      tell: ['FAMILY.MILEAGE.DELETE.SUCCESS', 'FAMILY.MILEAGE.DELETE.FAIL'],
    });
  }

  createPersonalPassport(alert: AlertStore, navigation: FormNavigation) {
    // Fixed before the save, so the question and the outcome speak of the same thing even if
    // isPassportEdit changes once a passport is stored.
    const mode = this.isPassportEdit ? 'UPDATE' : 'CREATE';
    return submitForm(alert, navigation, {
      ask: [`FAMILY.MEMBER.ALERT.${mode}.PASSPORT.HEADER`, `FAMILY.MEMBER.ALERT.${mode}.PASSPORT.TITLE`],
      save: () => this.store.createFamilyPassport(this.personalInformaion.passport),
      forMemberOnly: true,
      // Replaces the whole history with the passport screen, so going back cannot return to the
      // submitted form.
      leave: () => navigation.reset({ index: 0, routes: [{ name: FamilyMember.FamilyPassport }] }),
      tell: [`FAMILY.MEMBER.PASSPORT.${mode}.SUCCESS`, `FAMILY.MEMBER.PASSPORT.${mode}.FAIL`],
    });
  }
  deleteFamilyPassport(alert: AlertStore, navigation: FormNavigation) {
    return submitForm(alert, navigation, {
      ask: ['alert.profile.delete.passport.header', 'alert.profile.delete.passport.title'],
      // Takes no argument, as the selected member is meant; with nobody selected the failure
      // message is told.
      save: () => this.store.deleteFamilyPassport(),
      tell: ['FAMILY.PASSPORT.DELETE.SUCCESS', 'FAMILY.PASSPORT.DELETE.FAIL'],
    });
  }

  /**
   * Leaving is switched off because a successful deletion already pops the screen; a second pop
   * would close one too many.
   */
  removeMember(alert: AlertStore, navigation: FormNavigation) {
    return submitForm(alert, navigation, {
      ask: ['alert.family.remove.member.header', 'alert.family.remove.member.title'],
      save: () => this.confirmDeleteFamilyMember(),
      leave: () => {}, // the deletion does it
      tell: ['FAMILY.REMOVE.REMOVE.MEMBER.SUCCESS', 'FAMILY.REMOVE.REMOVE.MEMBER.FAIL'],
    });
  }
  /**
   * The deletion without its question, resolving to whether it succeeded.
   */
  confirmDeleteFamilyMember(): Promise<boolean> {
    return this.store.deleteFamilyMember();
  }
  /** `image` is the local address of the picture. */
  updateImageFamilyProfile(image: string): Promise<boolean> {
    return this.store.updateImageFamilyProfile(image);
  }
}
