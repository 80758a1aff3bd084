import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import type { CouponDiscountResponse } from '../models/CouponDiscountResponse';

/** The state of the coupon screens. */
export class CouponUIStore {
  /** What the traveller types in a checkout. */
  code = '';
  /** Those that the checkout has already. */
  params_code?: string | readonly string[] = undefined;
  /** The typed code does not fit. */
  codeError = false;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, params_code: observableRef });
  }

  async getCouponDetailbyCode(_code: string): Promise<void> {}

  /** Checks the typed code together with those in use. Without an answer the code counts as wrong. */
  async checkDiscount(
    productId: number,
    price: number,
    productTag?: string,
  ): Promise<CouponDiscountResponse | undefined> {
    const { AppStore, AccountProfileStore } = this.rootStore;
    const before = [this.params_code ?? []].flat().filter(Boolean);
    const codes = before.length > 0 ? [...before, this.code] : this.code;
    this.codeError = false;
    void AppStore.show();
    const result = await AccountProfileStore.CouponStore.getDiscount(codes, productId, price, productTag).catch(
      () => undefined,
    );
    await AppStore.hide();
    runInAction(() => {
      this.codeError = !result;
    });
    return result;
  }

  clearInputCode(): void {
    this.code = '';
    this.codeError = false;
  }
  reset(): void {
    this.clearInputCode();
    this.params_code = undefined;
  }
}
