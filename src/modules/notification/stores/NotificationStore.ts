import type { RootStore } from '@/app/RootStore';

/** Nothing yet: the settings keep their choices in the form store. */
export class NotificationStore {
  constructor(readonly rootStore: RootStore) {}
}
