import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { onMemberLeave } from '@/core/state/onMemberChange';
import { whileBusy } from '@/core/state/whileBusy';
import { isCorrected } from '@/modules/checkout/models/isCorrected';
import { ContactDraft, isSameContact, type SavedContact } from '@/modules/checkout/stores/ContactDraft';
import type { CarPersonType } from '../../models/booking/CarPerson';

const NOBODY = { contactor: null, diver: null };

/** The contact person and the driver, and their two forms. */
export class CarContactUIStore {
  contactUser: Readonly<Record<CarPersonType, SavedContact | null>> = NOBODY;
  /** The box of the driver's form. */
  isSameAsContact = false;
  readonly drafts = { contactor: new ContactDraft(), diver: new ContactDraft() };

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, contactUser: observableRef, drafts: false });
    onMemberLeave(rootStore, () => this.clearContactUser());
  }

  /** Opens a form with the person who was saved; the driver's with the contact, unless another was. */
  init(type: CarPersonType): void {
    this.drafts[type].open(this.contactUser[type]);
    this.isSameAsContact = false;
    if (type === 'diver' && this.checkSamePerson()) this.autoFields(true);
  }

  /** Ticks the box, which copies the contact, or unticks it, which empties the form. */
  autoFields(isSame: boolean): void {
    const { diver: draft } = this.drafts;
    const { addToFamily } = draft;
    this.isSameAsContact = isSame;
    if (!isSame) draft.clearFields();
    else if (this.contactUser.contactor) draft.fill(this.contactUser.contactor);
    draft.addToFamily = addToFamily;
  }

  checkSamePerson(): boolean {
    const { contactor, diver } = this.contactUser;
    return !!contactor && (!diver || isSameContact(diver, contactor));
  }

  /** Whether the driver's form still holds the contact. */
  checkSameValueFieds(): boolean {
    const { contactor } = this.contactUser;
    return !contactor || isSameContact(this.drafts.diver.person, contactor);
  }

  /** The form keeps what was typed. */
  untickIfChanged(): void {
    if (!this.checkSameValueFieds()) this.isSameAsContact = false;
  }

  /**
   * Saves the form; a driver who is the same as the contact is corrected with it. The person stays saved whatever
   * becomes of the family list.
   */
  async submit(type: CarPersonType): Promise<void> {
    const draft = this.drafts[type];
    const { person } = draft;
    const { contactor: before, diver } = this.contactUser;
    const isFollowed = type === 'contactor' && before && isSameContact(before, diver) && isCorrected(before, person);
    this.contactUser = { ...this.contactUser, [type]: person, ...(isFollowed && { diver: person }) };
    if (draft.addToFamily && this.rootStore.AuthStore.isAuthenticated) await whileBusy(() => draft.addToFamilyMember());
  }

  getContact(type: CarPersonType): SavedContact | null {
    return this.contactUser[type];
  }

  clearContactUser(): void {
    this.contactUser = NOBODY;
    for (const draft of Object.values(this.drafts)) draft.clearFields();
  }

  get disableContinue(): boolean {
    return !this.contactUser.contactor || !this.contactUser.diver;
  }
}
