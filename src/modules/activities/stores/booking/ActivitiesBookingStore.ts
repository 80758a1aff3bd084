import { compareStructural } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { OneAtATime } from '@/core/state/OneAtATime';
import { onMemberLeave } from '@/core/state/onMemberChange';
import { whileBusy } from '@/core/state/whileBusy';
import { localeConfirmation } from '../../locale/stores';
import { fetchOrderRef, showOutcome } from '../../managers/bookingCalls';
import type { BookedItem } from '../../models/booking/BookedItem';
import { contactInfo, createActivity } from '../../models/booking/bodies';
import { ActivitiesTaxAddressStore } from './ActivitiesTaxAddressStore';
import { BookingParty } from './BookingParty';

/** Who is coming, and the tax invoice. */
function begin(rootStore: RootStore) {
  const taxAddress = new ActivitiesTaxAddressStore();
  onMemberLeave(rootStore, () => taxAddress.clearAll());
  return { party: new BookingParty(rootStore), taxAddress };
}

/** The booking of one package, from the traveller's choice to its order reference. */
export class ActivitiesBookingStore {
  /** The booking in front. Its screens keep theirs: see `useOwnBooking`. */
  current: ReturnType<typeof begin>;
  /** The last one whose screens have closed. It is taken again: each listens for a leaving member until the app ends. */
  private closed?: ReturnType<typeof begin>;
  /** The last try to book, if its answer was lost: the same order goes on under its reference, or it is booked twice. */
  unanswered?: { readonly order: object; readonly orderRef: string };
  private readonly ordering = new OneAtATime();

  constructor(private readonly rootStore: RootStore) {
    this.current = begin(rootStore);
  }

  get party(): BookingParty {
    return this.current.party;
  }
  get taxAddress(): ActivitiesTaxAddressStore {
    return this.current.taxAddress;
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
    this.current = this.closed ?? begin(this.rootStore);
    this.closed = undefined;
    this.party.open([item]);
  }
  /** The screens of a booking have closed. */
  clearAll(booking = this.current): void {
    booking.party.clear();
    booking.taxAddress.clearAll();
    this.closed = booking;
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
