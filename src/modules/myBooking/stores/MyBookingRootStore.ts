import type { RootStore } from '@/app/RootStore';

export class MyBookingRootStore {
  constructor(readonly rootStore: RootStore) {}
}
