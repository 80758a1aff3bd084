import type { RootStore } from '@/app/RootStore';

/** The travellers of the test screen. */
export class MemberStore {
  constructor(readonly rootStore: RootStore) {}
}
