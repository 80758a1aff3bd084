import type { ActivitiesRootStore } from '../ActivitiesRootStore';

/** Holds nothing yet: the map screen takes its place from its route. */
export class ActivitiesMapStore {
  constructor(readonly activitiesRootStore: ActivitiesRootStore) {}
}
