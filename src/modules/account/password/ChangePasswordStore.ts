import type { RootStore } from '@/app/RootStore';

/** Changes, first passwords and resets. */
export class ChangePasswordStore {
  constructor(readonly rootStore: RootStore) {}
}
