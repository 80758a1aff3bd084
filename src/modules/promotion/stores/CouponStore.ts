import type { RootStore } from '@/app/RootStore';

/** The calls about coupons. */
export class CouponStore {
  constructor(readonly rootStore: RootStore) {}
}
