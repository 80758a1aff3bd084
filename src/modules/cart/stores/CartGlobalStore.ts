import { makeAutoObservable, observableShallow, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { t } from '@/core/locale/Translations';
import { OneAtATime } from '@/core/state/OneAtATime';
import { onMemberChange } from '@/core/state/onMemberChange';
import { Questions } from '@/core/state/Questions';
import { getPaxTypeKey } from '@/modules/activities/models/booking/visitorLabels';
import { AddToCartActivities, GetCartActivities, RemoveCartActivities } from '../api/cartRequests';
import { CartManager } from '../managers/CartManager';
import { sendToCart } from '../managers/sendToCart';
import { type ActivitiesCartItem, isActivitiesCartItem } from '../models/ActivitiesCartItem';
import type { CartItem } from '../models/CartItem';
import { isMadeOf } from '../models/isMadeOf';
import { PRODUCTS, type Product } from '../models/PRODUCTS';
import { readCartItems } from '../models/readCartItems';
import { CartBookingRootStore } from './CartBookingRootStore';

/** While browsing, a tap on an item books it; while editing, it selects it. */
export const CARTMODE = { STALE: 'STALE', EDITING: 'EDITING' } as const;

const totals = {
  selectedSelling: (item: CartItem) => item.totalPrice(),
  selectedMemberSelling: (item: CartItem) => item.totalMemberPrice(),
  selectedDashPrice: (item: CartItem) => item.totalDashPrice(),
};

/** What the service holds; nothing when it cannot be had. */
async function readCart(): Promise<readonly CartItem[] | undefined> {
  const reply = await sendToCart(new GetCartActivities());
  return reply && readCartItems(reply.data);
}

/** The app's one cart, as the service last told it. Nothing in it fails outward. */
export class CartGlobalStore {
  isInitialLoading = false;
  /** The last reading failed: the service's cart may not be what is held here. */
  hasFailed = false;
  mode: keyof typeof CARTMODE = CARTMODE.STALE;
  /** The items by their keys, in the order of their adding. */
  readonly items = new Map<string, CartItem>();
  /** Keys. They outlive a reload, so some may name no item. */
  readonly selectedItem = new Set<string>();
  readonly bookingRoot: CartBookingRootStore;

  private readonly adding = new OneAtATime();
  private readonly questions = new Questions();

  constructor(readonly rootStore: RootStore) {
    this.bookingRoot = new CartBookingRootStore(rootStore);
    makeAutoObservable<this, 'adding' | 'questions'>(this, {
      rootStore: false,
      bookingRoot: false,
      adding: false,
      questions: false,
      items: observableShallow,
    });
    onMemberChange(rootStore, () => void this.invalidate());
  }

  get isAddingItem(): boolean {
    return this.adding.isRunning;
  }
  /** The items can be seen. */
  get isListed(): boolean {
    return this.hasItem && !this.isInitialLoading && !this.hasFailed;
  }
  get isEditing(): boolean {
    return this.mode === CARTMODE.EDITING;
  }
  get totolCount(): number {
    return this.items.size;
  }
  get hasItem(): boolean {
    return this.items.size > 0;
  }
  get selectedItemCart(): readonly (readonly [string, CartItem])[] {
    return [...this.items].filter(([key]) => this.selectedItem.has(key));
  }
  get isSelectedAllItem(): boolean {
    return this.selectedItemCart.length === this.items.size;
  }
  iterFilterWith(prefix: string): readonly (readonly [string, CartItem])[] {
    return [...this.items].filter(([key]) => key.startsWith(prefix));
  }
  getItemByKey(key: string): CartItem | null {
    return this.items.get(key) ?? null;
  }
  totalWith(kind: keyof typeof totals): number {
    return this.selectedItemCart.reduce((sum, [, item]) => sum + totals[kind](item), 0);
  }
  isAddCartDisable(product: Product): boolean {
    return AppMenuConfigManager.get(`cart.${getPaxTypeKey(product)}.add`).disable;
  }

  /** A phone that has never tried to add anything does not ask. After a failure the items stay as they were known. */
  async getCart(): Promise<void> {
    const counts = this.questions.ask();
    const known = [...this.items.keys()];
    const mayHoldSome = this.hasFailed || !!(await CartManager.default.currentCartId());
    const read = mayHoldSome ? await readCart() : [];
    if (!counts()) return;
    runInAction(() => {
      this.hasFailed = !read;
      if (read) for (const key of known) this.items.delete(key);
    });
    await this.take(read ?? []);
    if (counts())
      runInAction(() => {
        this.isInitialLoading = false;
      });
  }
  /** Reads the cart again, behind the loading view. */
  invalidate(): Promise<void> {
    this.leaveEditMode();
    this.isInitialLoading = true;
    return this.getCart();
  }

  /** Whether the service took it; nothing while another add is under way. */
  addToCart(product: Product, body: object): Promise<boolean | undefined> {
    return this.adding.run(async () => {
      const added = product === PRODUCTS.Activities ? await this.addActivity(body) : [];
      await this.take(added);
      return added.length > 0;
    });
  }

  /** The item goes at once. If the service keeps it, the next reading brings it back. */
  async deleteItemAsync(key: string): Promise<void> {
    const item = this.items.get(key);
    this.items.delete(key);
    const cartId = await CartManager.default.currentCartId();
    if (!isActivitiesCartItem(item) || !item.itemId || !cartId) return;
    const success = await this.remove([item], cartId);
    const message = t(success ? 'cart.alert.delete.item.success' : 'cart.alert.delete.item.failed');
    this.rootStore.StickyStore.show({ message, success });
  }
  /** Whether the service deleted all of them. */
  async deleteSelectedItemAsync(): Promise<boolean> {
    const selected = this.selectedItemCart.map(([, item]) => item);
    const cartId = await CartManager.default.currentCartId();
    if (!cartId) return false;
    runInAction(() => {
      for (const { id } of selected) this.items.delete(id);
    });
    return this.remove(selected.filter(isActivitiesCartItem), cartId);
  }

  /** Gives what takes the choice back. */
  selectItem(key: string): () => boolean {
    this.selectedItem.add(key);
    this.items.get(key)?.setSelected(true);
    return () => this.unselectItem(key);
  }
  unselectItem(key: string): boolean {
    return this.selectedItem.delete(key);
  }
  selectAllItem(): void {
    for (const key of this.items.keys()) this.selectItem(key);
  }
  clearSelectAll(): void {
    this.selectedItem.clear();
  }
  /** An empty cart has nothing to edit. */
  onToggleEditMode(): keyof typeof CARTMODE {
    this.mode = this.mode === CARTMODE.STALE && this.hasItem ? CARTMODE.EDITING : CARTMODE.STALE;
    return this.mode;
  }
  leaveEditMode(): void {
    this.mode = CARTMODE.STALE;
  }

  /**
   * Gives the new entry. The service may have it already: only the answer was lost, now or at an earlier try after which the
   * cart could not be read either.
   */
  private async addActivity(body: object): Promise<readonly CartItem[]> {
    const earlier = this.hasFailed ? await this.findNew(body) : [];
    if (earlier.length > 0) return earlier;
    const reply = await sendToCart(new AddToCartActivities(body));
    return reply ? readCartItems(reply.data) : this.findNew(body);
  }

  /** The entries of the service's cart that are made of this, and were not known here. */
  private async findNew(body: object): Promise<readonly CartItem[]> {
    const read = await readCart();
    if (!read)
      runInAction(() => {
        this.hasFailed = true;
      });
    return read?.filter((item) => !this.items.has(item.id) && isMadeOf(item, body)) ?? [];
  }

  /** Whether the service has them no more, also where only the answer was lost. */
  private async remove(items: readonly ActivitiesCartItem[], cartId: string): Promise<boolean> {
    const replies = await Promise.all(items.map(({ itemId }) => sendToCart(new RemoveCartActivities(itemId, cartId))));
    if (replies.every(Boolean)) return true;
    await this.getCart();
    return !this.hasFailed && items.every(({ id }) => !this.items.has(id));
  }

  /** Holds entries that have just come, and remembers which cart they are of. */
  private async take(items: readonly CartItem[]): Promise<void> {
    for (const item of items) this.items.set(item.id, item);
    const cartId = items.find((item) => item.cartId)?.cartId;
    if (cartId) await CartManager.default.setCartId(cartId);
  }
}
