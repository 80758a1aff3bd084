import type { RootStore } from '@/app/RootStore';

export class TourRootStore {
  constructor(readonly rootStore: RootStore) {}
}
