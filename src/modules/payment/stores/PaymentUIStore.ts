import type { RootStore } from '@/app/RootStore';

export class PaymentUIStore {
  constructor(readonly rootStore: RootStore) {}
}
