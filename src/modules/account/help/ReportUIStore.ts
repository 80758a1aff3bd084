import type { RootStore } from '@/app/RootStore';

/** The form of a problem report. */
export class ReportUIStore {
  constructor(readonly rootStore: RootStore) {}
}
