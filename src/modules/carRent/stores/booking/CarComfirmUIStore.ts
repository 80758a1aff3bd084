import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { whileBusy } from '@/core/state/whileBusy';
import { type DiscountOrder, DiscountStore } from '@/modules/promotion/discount/DiscountStore';
import { carTotal, POINTS_KEY, type PricedCar, type PriceLine } from '../../models/PricedCar';

/** The confirmation step: one coupon or one points option, and what is left to pay. */
export class CarComfirmUIStore {
  visibleKudoraPoint = false;
  readonly discounts: DiscountStore;

  constructor(readonly rootStore: RootStore) {
    this.discounts = new DiscountStore(rootStore, 'car');
    makeAutoObservable(this, { rootStore: false, discounts: false });
  }

  /** Begins without a choice, and without the options of an earlier order. */
  init(): Promise<void> {
    this.visibleKudoraPoint = false;
    this.discounts.clear();
    return whileBusy(() => this.discounts.open(this.order));
  }

  /** A discount that was worked out for another amount is dropped. */
  followAmount(): void {
    this.discounts.setOrder(this.order);
  }

  /** There is an order, and both its people. A link can open the step without them. */
  get isReady(): boolean {
    const { CarSelectedUIStore, CarContactUIStore } = this.rootStore.CarRootStore;
    return !!CarSelectedUIStore.dataSelected && !CarContactUIStore.disableContinue;
  }

  get kudoraPoint() {
    return this.discounts.kudora;
  }

  get coupon(): { code: string; discount: number } {
    const { codes, totalDiscount } = this.discounts.coupon;
    return { code: codes[0] ?? '', discount: totalDiscount };
  }

  get totalPrice(): number {
    return this.pricedCar.total;
  }

  /** The selection as it is paid now. */
  get pricedCar(): PricedCar {
    const { CarSelectedUIStore, CarAddOnUIStore } = this.rootStore.CarRootStore;
    const { carSelected, companySelected, days, currency, getBalance: price } = CarSelectedUIStore;
    const { addOns } = CarAddOnUIStore;
    const line = { quantity: 1, currencyCode: currency };
    const discounts: PriceLine[] = [
      { ...line, key: POINTS_KEY, title: '', amount: this.kudoraPoint.discount },
      { ...line, key: 'COUPON', title: this.coupon.code, amount: this.coupon.discount },
    ];
    return {
      companyName: companySelected?.companyName ?? '',
      model: carSelected?.model ?? '',
      days,
      price,
      currency,
      addOns,
      discounts: discounts.filter(({ amount }) => amount > 0),
      total: carTotal(price, addOns, this.discounts.totalDiscount),
    };
  }

  private get order(): DiscountOrder {
    const { CarSelectedUIStore, CarAddOnUIStore } = this.rootStore.CarRootStore;
    return { orderRef: CarSelectedUIStore.dataSelected?.bookingId, totalAmount: CarAddOnUIStore.getAmountNumber };
  }
}
