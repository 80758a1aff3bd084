import { isCorrected } from '@/modules/checkout/models/isCorrected';
import { isSameContact, type SavedContact } from '@/modules/checkout/stores/ContactDraft';
import { BaseContact } from './BaseContact';

/** The person who books a stay and is told about it. */
export class HotelContactUIStore extends BaseContact {
  /** A guest who is the same person is corrected too. */
  protected override keep(person: SavedContact): void {
    const { contactUser: before } = this;
    const { HotelContactGuestDetailUIStore: guest } = this.rootStore.HotelRootStore;
    if (before && isSameContact(before, guest.contactUser) && isCorrected(before, person)) guest.contactUser = person;
    super.keep(person);
  }
}
