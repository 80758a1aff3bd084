import { compareStructural } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { OneAtATime } from '@/core/state/OneAtATime';
import { onMemberLeave } from '@/core/state/onMemberChange';
import { whileBusy } from '@/core/state/whileBusy';
import { localeConfirmation } from '../../locale/booking';
import { fetchOrderRef, showOutcome } from '../../managers/bookingCalls';
import type { BookedItem } from '../../models/booking/BookedItem';
import { contactInfo, createActivity } from '../../models/booking/bodies';
import { ActivitiesTaxAddressStore } from './ActivitiesTaxAddressStore';
import { BookingParty } from './BookingParty';

/** The booking of one package, from the traveller's choice to its order reference. */
export class ActivitiesBookingStore {
  readonly party: BookingParty;
  readonly taxAddress = new ActivitiesTaxAddressStore();
  /** The last try to book, if its answer was lost: the same order goes on under its reference, or it is booked twice. */
  unanswered?: { readonly order: object; readonly orderRef: string };
  private readonly ordering = new OneAtATime();

  constructor(rootStore: RootStore) {
    this.party = new BookingParty(rootStore);
    onMemberLeave(rootStore, () => this.taxAddress.clearAll());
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
    const { order, unanswered } = this;
    if (!order) return undefined;
    if (unanswered && compareStructural(unanswered.order, order)) return unanswered.orderRef;
    return this.ordering.run(async () => {
      const reference = await whileBusy(() => fetchOrderRef(order));
      if (!reference) showOutcome(localeConfirmation.preBookingFail, false);
      return reference || undefined;
    });
  }
}
