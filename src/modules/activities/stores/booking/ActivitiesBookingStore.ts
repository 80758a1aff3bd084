import { compareStructural } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { OneAtATime } from '@/core/state/OneAtATime';
import { whileBusy } from '@/core/state/whileBusy';
import { localeConfirmation } from '../../locale/stores';
import { fetchOrderRef, showOutcome } from '../../managers/bookingCalls';
import type { BookedItem } from '../../models/booking/BookedItem';
import { contactInfo, createActivity } from '../../models/booking/bodies';
import type { ActivitiesTaxAddressStore } from './ActivitiesTaxAddressStore';
import { BookingParty } from './BookingParty';

/** The booking of one package, from the traveller's choice to its order reference. */
export class ActivitiesBookingStore {
  /** The booking in front. Its screens keep theirs: see `useOwnBooking`. */
  party: BookingParty;
  /** The last one whose screens have closed. It is taken again: each listens for a leaving member until the app ends. */
  private closed?: BookingParty;
  /** The last try to book, if its answer was lost: the same order goes on under its reference, or it is booked twice. */
  unanswered?: { readonly order: object; readonly orderRef: string };
  private readonly ordering = new OneAtATime();

  constructor(private readonly rootStore: RootStore) {
    this.party = new BookingParty(rootStore);
  }

  get taxAddress(): ActivitiesTaxAddressStore {
    return this.party.taxAddress;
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
    this.party = this.closed ?? new BookingParty(this.rootStore);
    this.closed = undefined;
    this.party.open([item]);
  }
  /** The screens of a booking have closed. */
  clearAll(party = this.party): void {
    party.clear();
    this.closed = party;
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
