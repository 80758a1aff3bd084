import { compareStructural } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { OneAtATime } from '@/core/state/OneAtATime';
import { whileBusy } from '@/core/state/whileBusy';
import { preconfirm, showOutcome } from '@/modules/activities/managers/bookingCalls';
import type { BookedItem } from '@/modules/activities/models/booking/BookedItem';
import { contactInfo, createCartPreBookings } from '@/modules/activities/models/booking/bodies';
import { priceBreakdown } from '@/modules/activities/models/booking/PriceBreakdown';
import type { Payable } from '@/modules/activities/stores/booking/ActivitiesConfirmationStore';
import { ActivitiesTaxAddressStore } from '@/modules/activities/stores/booking/ActivitiesTaxAddressStore';
import { BookingParty } from '@/modules/activities/stores/booking/BookingParty';
import { DiscountStore } from '@/modules/promotion/discount/DiscountStore';
import { cartLocaleSimple } from '../locale/cartLocaleSimple';
import { CartManager } from '../managers/CartManager';
import { type CartOrder, getRefId } from '../managers/getRefId';
import { type ActivitiesCartItem, isActivitiesCartItem } from '../models/ActivitiesCartItem';
import { activityEntry, bookingFields, orderLine } from '../models/cartBodies';

const { alert } = cartLocaleSimple;

/** One checkout of the cart: the people, the order reference, the discount, and the booking itself. */
export class CartBookingRootStore {
  readonly party: BookingParty;
  readonly discounts: DiscountStore;
  readonly booking = new OneAtATime();

  /** The items as they were selected: a new reading of the cart does not change a checkout. */
  private items: readonly ActivitiesCartItem[] = [];
  /** The last try to book, if its answer was lost: the same content goes on under its order, or it is booked twice. */
  private unanswered?: { readonly content: object; readonly order: CartOrder };
  private readonly ordering = new OneAtATime();

  constructor(private readonly rootStore: RootStore) {
    this.party = new BookingParty(rootStore, true, new ActivitiesTaxAddressStore(true));
    this.discounts = new DiscountStore(rootStore, 'cart');
  }

  get taxAddress(): ActivitiesTaxAddressStore {
    return this.party.taxAddress;
  }

  /** Begins with what is selected in the cart, and nobody named. */
  init(): void {
    this.items = this.rootStore.CartGlobalStore.selectedItemCart.map(([, item]) => item).filter(isActivitiesCartItem);
    this.party.open(this.items.map(({ booked }) => booked));
  }
  itemOf(key: string): BookedItem | undefined {
    return this.party.items.find((item) => item.key === key);
  }

  /** Reports its outcome. Gives nothing after a failure, and to a second press. */
  async checkOut(): Promise<CartOrder | undefined> {
    const { filled, unanswered } = this;
    if (!filled) return undefined;
    if (unanswered && compareStructural(unanswered.content, filled.content)) return unanswered.order;
    return this.ordering.run(async () => {
      const order = await whileBusy(() => getRefId(filled.lines));
      showOutcome(order ? alert.checkout.success : alert.checkout.failed, !!order);
      // The try without an answer may have emptied the cart.
      if (!order && unanswered) void this.rootStore.CartGlobalStore.invalidate();
      return order;
    });
  }

  /** Books what the screen shows at the press. `onBooked` belongs to the run: no second one starts before it ends. */
  async submit(order: CartOrder, onBooked: (payable: Payable) => Promise<void>): Promise<void> {
    const { orderRef, rateKeys } = order;
    const { filled, rootStore } = this;
    if (!filled) return showOutcome(alert.preComfirm.failed, false);
    const { contact, lines, content } = filled;
    const { items } = this.party;
    const chosen = this.discounts.discountStrategy.toValue();
    const shown = priceBreakdown(items, rootStore.AuthStore.isAuthenticated, chosen, true);
    const fields = bookingFields(orderRef, contact, chosen, this.taxAddress.taxInvoice);
    const activities = lines.map((line) => ({ ...activityEntry(line, rateKeys), cartItemId: line.itemId }));
    await this.booking.run(async () => {
      const cartId = await CartManager.default.currentCartId();
      const body = createCartPreBookings(activities, { ...fields, cartId }, orderRef);
      const { failed } = alert.preComfirm;
      const { booked, isUnanswered } = await preconfirm(body, shown, 'bookingResult.paymentRef', failed);
      this.unanswered = isUnanswered ? { content, order } : undefined;
      if (!booked) return;
      // A slow reading of the cart must not hold up the payment.
      void rootStore.CartGlobalStore.invalidate();
      await onBooked({ items, ...booked, agreedTotal: shown.total, mail: contact.email });
    });
  }

  /** Forgets what was chosen on the confirmation step. */
  clearConfirmation(): void {
    this.discounts.clear();
    this.taxAddress.clearAll();
  }

  /** None while somebody or an answer is missing. */
  private get filled() {
    const { party } = this;
    const { contact } = party;
    if (!contact || !party.canGotoConfirmStep) return undefined;
    const lines = this.items.map((item) =>
      orderLine(item, contact, party.visitorsOf(item.booked), party.answersOf(item.booked)),
    );
    return { contact, lines, content: { holder: contactInfo(contact), lines } };
  }
}
