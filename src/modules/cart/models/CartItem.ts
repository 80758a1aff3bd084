import { Fields } from '@/core/network/Fields';
import type { Product } from './PRODUCTS';

/** An entry of the cart. As it stands here it is the placeholder of a product that the cart cannot book yet. */
export class CartItem {
  /** "Activities-12" */
  readonly id: string;
  /** The service's flag. What the screens show as selected is in the store. */
  isSelected = false;

  /** `context` is the entry as it was received. */
  constructor(
    readonly product: Product,
    readonly context: unknown,
  ) {
    this.id = `${product}-${new Fields(context).text('id')}`;
  }

  get cartId(): string {
    return '';
  }
  setSelected(isSelected: boolean): void {
    this.isSelected = isSelected;
  }
  totalPrice(): number {
    return 0;
  }
  totalMemberPrice(): number {
    return 0;
  }
  totalDashPrice(): number {
    return 0;
  }
}
