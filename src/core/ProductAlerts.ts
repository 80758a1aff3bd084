import type { RootStore } from '@/app/RootStore';
import { rootStore } from './rootStore';

/** Base of a product's alerts: the stores that they are shown by and that their buttons act on. */
export class ProductAlerts<Product extends keyof RootStore> {
  protected rootStore!: RootStore;

  constructor(private readonly product: Product) {}

  init(): void {
    this.rootStore = rootStore();
  }

  protected get AlertStore(): RootStore['AlertStore'] {
    return this.rootStore.AlertStore;
  }
  protected get productStore(): RootStore[Product] {
    return this.rootStore[this.product];
  }
}
