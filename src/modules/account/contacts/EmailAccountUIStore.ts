import type { RootStore } from '@/app/RootStore';

/** The screens of the e-mail addresses. */
export class EmailAccountUIStore {
  constructor(readonly rootStore: RootStore) {}
}
