import type { RootStore } from '@/app/RootStore';
import { DateManager } from '@/core/locale/DateManager';
import { readDate } from '@/core/locale/readDate';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showOutcome } from '@/modules/activities/managers/bookingCalls';
import type { BookedItem } from '@/modules/activities/models/booking/BookedItem';
import { createActivityForAddToCart, paxTypeAdded } from '@/modules/activities/models/booking/bodies';
import { ActivitiesSelectBookingStore } from '@/modules/activities/stores/booking/ActivitiesSelectBookingStore';
import { ActivitiesDetailStore } from '@/modules/activities/stores/detail/ActivitiesDetailStore';
import { ModifyCartActivities } from '../api/cartRequests';
import { CartManager } from '../managers/CartManager';
import { sendToCart } from '../managers/sendToCart';
import { type ActivitiesCartItem, isActivitiesCartItem } from '../models/ActivitiesCartItem';
import { isMadeOf } from '../models/isMadeOf';
import { PRODUCTS } from '../models/PRODUCTS';

const showOf = ({ packageId, serviceDate, showTime }: BookedItem) =>
  [packageId, DateManager.format(readDate(serviceDate), 'yyyy-MM-dd'), showTime].join('|');

/** One item of the cart, opened again. It lives as long as its screen, and leaves the opened activity alone. */
export class CartItemEditor {
  readonly selection: ActivitiesSelectBookingStore;
  readonly sending = new OneAtATime();
  readonly adding = new OneAtATime(700);
  /** None if the cart no longer holds it. */
  private readonly item?: ActivitiesCartItem;

  constructor(
    private readonly rootStore: RootStore,
    key: string,
  ) {
    const item = rootStore.CartGlobalStore.getItemByKey(key);
    this.item = isActivitiesCartItem(item) ? item : undefined;
    this.selection = new ActivitiesSelectBookingStore(new ActivitiesDetailStore(rootStore.ActivitiesRootStore));
  }

  /** The service changes only an item's visitors: another day or time is another item. */
  get canUpdate(): boolean {
    const { choice } = this.selection;
    return !!choice && !!this.item && showOf(choice) === showOf(this.item.booked);
  }

  /** Loads the item's activity, whose days the calendar offers from now on. Gives what ends that. */
  open(language: string): () => void {
    const { ActivitiesRootStore: activities } = this.rootStore;
    const before = activities.operationDateSource;
    activities.operationDateSource = { ...before, detailStore: this.selection.detailStore };
    this.load(language);
    return () => {
      activities.operationDateSource = before;
    };
  }
  load(language: string): void {
    if (this.item) void this.selection.initFromCart(this.item.booked, language);
  }

  async onEditSave(): Promise<void> {
    const { item } = this;
    const { choice } = this.selection;
    const cart = this.rootStore.CartGlobalStore;
    if (!item || !choice || !this.canUpdate) return;
    await this.sending.run(async () => {
      const cartId = await CartManager.default.currentCartId();
      const attributes = { enabled: '0', paxes: paxTypeAdded(choice) } as const;
      const request = new ModifyCartActivities({ cartId, itemId: Number(item.itemId), attributes });
      const isSaved = !!(await sendToCart(request)) || (await this.isHeldAs(choice));
      if (isSaved) cart.unselectItem(item.id);
      showOutcome(isSaved ? 'activities.cart.item.update.success' : 'activities.cart.item.update.failed', isSaved);
      await cart.invalidate();
    });
  }

  /** Whether the service's cart has the item so: only the answer to a change may have been lost. */
  private async isHeldAs(choice: BookedItem): Promise<boolean> {
    const cart = this.rootStore.CartGlobalStore;
    await cart.getCart();
    const held = this.item && cart.getItemByKey(this.item.id);
    return !cart.hasFailed && !!held && isMadeOf(held, createActivityForAddToCart(choice));
  }

  async onAddToCart(): Promise<void> {
    const { choice } = this.selection;
    const cart = this.rootStore.CartGlobalStore;
    if (!choice) return;
    const add = async () => {
      const isAdded = !!(await cart.addToCart(PRODUCTS.Activities, createActivityForAddToCart(choice)));
      showOutcome(isAdded ? 'cart.add.success.text' : 'cart.add.fail.text', isAdded);
      // After a failure the next try must still tell what is new.
      if (isAdded) await cart.invalidate();
    };
    await this.adding.run(() => this.sending.run(add));
  }
}
