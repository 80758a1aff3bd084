import { action, makeObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { Questions } from '@/core/state/Questions';
import { whileBusy } from '@/core/state/whileBusy';
import { ContactDraft, type SavedContact } from '@/modules/checkout/stores/ContactDraft';

/** The form of one person of a stay, and the copy of it that the booking uses. */
export class BaseContact extends ContactDraft {
  /** Only Save changes it. */
  contactUser?: SavedContact = undefined;
  private readonly questions = new Questions();

  constructor(readonly rootStore: RootStore) {
    super();
    makeObservable(this, { contactUser: observableRef, clear: action });
  }

  get isContactReady(): boolean {
    return this.contactUser !== undefined;
  }

  /** The form opens. */
  init(): void {
    this.open(this.contactUser);
  }

  async setContactUser(): Promise<void> {
    const { person } = this;
    const counts = this.questions.ask();
    if (this.addToFamily) await whileBusy(() => this.addToFamilyMember());
    if (!counts()) return;
    runInAction(() => this.keep(person));
  }
  protected keep(person: SavedContact): void {
    this.contactUser = person;
  }

  clear(): void {
    this.questions.drop();
    this.contactUser = undefined;
    this.clearFields();
  }
}
