import type { RootStore } from '@/app/RootStore';

/** The topic and the issue chosen in the help centre. */
export class HelpCenterUIStore {
  constructor(readonly rootStore: RootStore) {}
}
