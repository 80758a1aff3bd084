import { makeAutoObservable, observableShallow, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { t } from '@/core/locale/Translations';
import { Fields } from '@/core/network/Fields';
import { OneAtATime } from '@/core/state/OneAtATime';
import { onMemberChange } from '@/core/state/onMemberChange';
import { Questions } from '@/core/state/Questions';
import { getPaxTypeKey } from '@/modules/activities/booking/models/visitorLabels';
import { AddToCartActivities, GetCartActivities, RemoveCartActivities } from '../api/cartRequests';
import { CartManager } from '../managers/CartManager';
import { sendToCart } from '../managers/sendToCart';
import { isActivitiesCartItem } from '../models/ActivitiesCartItem';
import type { CartItem } from '../models/CartItem';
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

/** Whether an entry is for the show and for as many visitors as were sent. */
function isMadeOf(item: CartItem, body: object): boolean {
  if (!isActivitiesCartItem(item)) return false;
  const { serviceDate, packageId, showTime, visitors } = item.booked;
  const sent = new Fields(body);
  const show = [sent.text('serviceDate'), sent.text('activity.packageId'), sent.text('activity.showTime')];
  return (
    show.join('|') === [serviceDate, packageId, showTime].join('|') &&
    sent.list('activity.paxes').length === visitors.length
  );
}

/** The app's one cart, as the service last told it. Nothing in it fails outward. */
export class CartGlobalStore {
  isInitialLoading = false;
  mode: keyof typeof CARTMODE = CARTMODE.STALE;
  /** By their keys, in the order of their adding. */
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

  /** A phone that has never added anything does not ask. */
  async getCart(): Promise<void> {
    const counts = this.questions.ask();
    this.items.clear();
    const reply = (await CartManager.default.currentCartId()) ? await sendToCart(new GetCartActivities()) : undefined;
    if (!counts()) return;
    await this.take(readCartItems(reply?.data));
    if (counts())
      runInAction(() => {
        this.isInitialLoading = false;
      });
  }
  /** Reads the cart again, behind the loading view. */
  invalidate(): Promise<void> {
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
    const success = !!(await sendToCart(new RemoveCartActivities(item.itemId, cartId)));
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
    const requests = selected.filter(isActivitiesCartItem).map((item) => new RemoveCartActivities(item.itemId, cartId));
    return (await Promise.all(requests.map(sendToCart))).every(Boolean);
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

  /** Gives the new entry. Where only the answer was lost, the service's cart has one that is not known here. */
  private async addActivity(body: object): Promise<readonly CartItem[]> {
    const reply = await sendToCart(new AddToCartActivities(body));
    if (reply) return readCartItems(reply.data);
    const cart = await sendToCart(new GetCartActivities());
    return readCartItems(cart?.data).filter((item) => !this.items.has(item.id) && isMadeOf(item, body));
  }

  /** Holds entries that have just come, and remembers which cart they are of. */
  private async take(items: readonly CartItem[]): Promise<void> {
    for (const item of items) this.items.set(item.id, item);
    const cartId = items.find((item) => item.cartId)?.cartId;
    if (cartId) await CartManager.default.setCartId(cartId);
  }
}
