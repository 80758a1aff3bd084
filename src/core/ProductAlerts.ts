import type { RootStore } from '@/app/RootStore';
import { t } from './locale/Translations';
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

  /** Asks before a list that the traveller has gathered is emptied. `labels` begins the keys of its two texts. */
  protected confirmClearing(clear: () => Promise<unknown>, labels = 'alert.flight.search.history'): void {
    const { close } = this.AlertStore;
    this.AlertStore.show({
      header: t(`${labels}.clear.all.header`),
      title: t(`${labels}.clear.all.title`),
      iconCommon: 'error',
      buttonRow: true,
      actions: [
        { text: t('alert.flight.search.history.cancel'), onPress: close },
        { text: t('alert.flight.search.history.clear.now'), onPress: () => clear().finally(close) },
      ],
    });
  }
}
