import type { RootStore } from '@/app/RootStore';
import { OneAtATime } from '@/core/state/OneAtATime';
import { DiscountStore } from '@/modules/promotion/discount/DiscountStore';
import { localeConfirmation } from '../../locale/stores';
import { preconfirm, showOutcome } from '../../managers/bookingCalls';
import type { ShownItem } from '../../models/booking/BookedItem';
import { createPrebooking } from '../../models/booking/bodies';
import { type PriceBreakdown, priceBreakdown } from '../../models/booking/PriceBreakdown';
import type { ActivitiesBookingStore } from './ActivitiesBookingStore';

/** A booking that waits for its payment, in plain values. */
export interface Payable {
  readonly items: readonly ShownItem[];
  readonly prices: PriceBreakdown;
  /** The total that the traveller has confirmed just now. */
  readonly agreedTotal?: number;
  readonly paymentReference: string;
  readonly mail: string;
}

/** The last step of booking one package: its discounts, and the booking itself. */
export class ActivitiesConfirmationStore {
  readonly discounts: DiscountStore;
  readonly booking = new OneAtATime();

  constructor(
    private readonly rootStore: RootStore,
    private readonly bookingStore: ActivitiesBookingStore,
  ) {
    this.discounts = new DiscountStore(rootStore, 'activities');
  }

  /** `totalAmount` is before coupons and points. */
  init(orderRef: string, totalAmount: number): void {
    const order = { orderRef, totalAmount, productTag: `ACTIVITYID:${this.bookingStore.item?.activityId}` };
    if (this.rootStore.AuthStore.isAuthenticated)
      void Promise.allSettled([this.discounts.open(order), this.rootStore.ProfileStore.setupAddress()]);
    else this.discounts.setOrder(order);
  }

  /** Books what the screen shows at the press. `onBooked` belongs to the run: no second one starts before it ends. */
  async submit(orderRef: string, onBooked: (payable: Payable) => Promise<void>): Promise<void> {
    const { bookingStore } = this;
    const { order, party, taxAddress } = bookingStore;
    if (!order) return showOutcome(localeConfirmation.preBookingFail, false);
    const { items } = party;
    const { email: mail } = order.bookingHolder;
    const chosen = this.discounts.discountStrategy.toValue();
    const shown = priceBreakdown(items, this.rootStore.AuthStore.isAuthenticated, chosen);
    const body = createPrebooking(orderRef, order, chosen, taxAddress.taxInvoice);
    await this.booking.run(async () => {
      const { preBookingFail } = localeConfirmation;
      const { booked, isUnanswered } = await preconfirm(body, shown, 'paymentReference', preBookingFail);
      bookingStore.unanswered = isUnanswered ? { order, orderRef } : undefined;
      if (booked) await onBooked({ items, ...booked, agreedTotal: shown.total, mail });
    });
  }
}
