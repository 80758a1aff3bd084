import type { RootStore } from '@/app/RootStore';

export class CartGlobalStore {
  constructor(readonly rootStore: RootStore) {}

  async getCart(): Promise<void> {}
}
