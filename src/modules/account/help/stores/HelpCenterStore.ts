import type { RootStore } from '@/app/RootStore';

/** Nothing yet: the help centre asks no service. */
export class HelpCenterStore {
  constructor(readonly rootStore: RootStore) {}
}
