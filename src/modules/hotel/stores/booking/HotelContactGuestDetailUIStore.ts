import { action, makeObservable, observable, reaction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { isSameContact, type SavedContact } from '@/modules/checkout/stores/ContactDraft';
import { BaseContact } from './BaseContact';

/** The guest who stays. */
export class HotelContactGuestDetailUIStore extends BaseContact {
  /** The form holds a copy of the contact. The first real change of it ends that. */
  isSameAsContact = false;

  constructor(rootStore: RootStore) {
    super(rootStore);
    makeObservable(this, { isSameAsContact: observable, init: action, atContract: action });
    reaction(
      () => this.isSameAsContact && !isSameContact(this.person, this.contact),
      (differs) => {
        if (differs) this.isSameAsContact = false;
      },
    );
  }

  /** There is a contact to copy. */
  get isCheckBoxAutoFieldContrant(): boolean {
    return this.contact !== undefined;
  }

  override init(): void {
    super.init();
    if (!this.contactUser || isSameContact(this.contactUser, this.contact)) this.atContract(true);
  }

  /** Fills the form with the contact, or empties it. */
  atContract(isOn: boolean): void {
    const contact = isOn ? this.contact : undefined;
    if (contact) this.fill(contact);
    else this.clearFields();
    this.isSameAsContact = contact !== undefined;
  }

  private get contact(): SavedContact | undefined {
    return this.rootStore.HotelRootStore.HotelContactUIStore.contactUser;
  }
}
