import type { RootStore } from '@/app/RootStore';
import type { OperationDateSource } from './OperationDateSource';

export class ActivitiesRootStore {
  /** Read by the calendar screen, when it is opened for an activity. */
  operationDateSource?: OperationDateSource;

  constructor(readonly rootStore: RootStore) {}
}
