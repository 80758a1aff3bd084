import type { RootStore } from '@/app/RootStore';

/** Nothing yet: a report is sent by its form. */
export class ReportStore {
  constructor(readonly rootStore: RootStore) {}
}
