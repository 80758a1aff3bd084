import type { RootStore } from '@/app/RootStore';
import { OneAtATime } from '@/core/state/OneAtATime';
import { onMemberChange } from '@/core/state/onMemberChange';
import { whileBusy } from '@/core/state/whileBusy';
import { localeConfirmation } from '../../locale/booking';
import { fetchOrderRef, showOutcome } from '../managers/bookingCalls';
import type { BookedItem } from '../models/BookedItem';
import { contactInfo, createActivity } from '../models/bodies';
import { ActivitiesTaxAddressStore } from './ActivitiesTaxAddressStore';
import { BookingParty } from './BookingParty';

/** The booking of one package, from the traveller's choice to its order reference. */
export class ActivitiesBookingStore {
  readonly party: BookingParty;
  readonly taxAddress = new ActivitiesTaxAddressStore();
  private readonly ordering = new OneAtATime();

  constructor(rootStore: RootStore) {
    this.party = new BookingParty(rootStore);
    onMemberChange(rootStore, () => rootStore.AuthStore.isAuthenticated || this.taxAddress.clearAll());
  }

  get item(): BookedItem | undefined {
    return this.party.items[0];
  }
  /** What the order reference and the booking both say. None while somebody is missing. */
  get order() {
    const { party, item } = this;
    if (!item || !party.contact || !party.canGotoConfirmStep) return undefined;
    const activity = createActivity(item, party.contact, party.visitorsOf(item), party.answersOf(item));
    return { bookingHolder: contactInfo(party.contact), activities: [activity] };
  }

  open(item: BookedItem): void {
    this.party.open([item]);
    this.taxAddress.clearAll();
  }
  clearAll(): void {
    this.party.clear();
    this.taxAddress.clearAll();
  }

  /** Gives nothing after a failure, which it reports, and to a second press. */
  async getOrderRef(): Promise<string | undefined> {
    const { order } = this;
    if (!order) return undefined;
    return this.ordering.run(async () => {
      const reference = await whileBusy(() => fetchOrderRef(order));
      if (!reference) showOutcome(localeConfirmation.preBookingFail, false);
      return reference || undefined;
    });
  }
}
