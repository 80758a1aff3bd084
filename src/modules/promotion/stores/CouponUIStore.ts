/*
 * Keeps the root store it is given as a read-only field.
 */
import type { RootStore } from '@/app/RootStore';

export class CouponUIStore {
  constructor(readonly rootStore: RootStore) {}

  async getCouponDetailbyCode(_code: string): Promise<void> {}
}
