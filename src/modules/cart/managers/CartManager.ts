import { StorageManager } from '@/core/device/StorageManager';

const KEY = 'cartId';

/** The id under which the service keeps this phone's cart. */
export class CartManager {
  static readonly default = new CartManager();

  /** The id that this run has been given. */
  userCartId?: string;

  getCartIdFromStorage(): Promise<string | undefined> {
    return StorageManager.default.getData(KEY).catch(() => undefined);
  }
  /** What requests carry; empty when there is no cart. */
  async currentCartId(): Promise<string> {
    return this.userCartId ?? (await this.getCartIdFromStorage()) ?? '';
  }

  /** A phone that cannot store it still has its cart for this run. */
  async setCartId(id: string): Promise<void> {
    this.userCartId = id;
    await StorageManager.default.setData([[KEY, id]]).catch(() => {});
  }
  async removeCartId(): Promise<void> {
    this.userCartId = undefined;
    await StorageManager.default.removeData([KEY]);
  }
}
