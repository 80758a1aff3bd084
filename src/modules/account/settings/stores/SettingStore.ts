import type { RootStore } from '@/app/RootStore';

/** Nothing yet: the settings keep their choices in the form store. */
export class SettingStore {
  constructor(readonly rootStore: RootStore) {}
}
