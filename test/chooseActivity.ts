import type { RootStore } from '@/app/RootStore';
import { ActivitiesQuery } from '@/modules/activities/api/ActivitiesQuery';
import { ActivityDetail } from '@/modules/activities/models/ActivityDetail';

/** Opens a package of one of the sandbox's activities at its first time, and counts visitors on its rows by their keys. */
export async function chooseActivity(root: RootStore, activityId: string, visitors: readonly string[] = [], pack = 0) {
  const { detailStore, selectBookingStore: store } = root.ActivitiesRootStore;
  const detail = new ActivityDetail((await ActivitiesQuery().getDetail({ activityId })).data);
  detailStore.initData(activityId, detail);
  store.init(detail.packages[pack]?.packageId ?? '');
  store.selectDepartTime(0);
  for (const market of store.selectedOperationDetail?.requiredTargets ?? []) store.addNationalityToList(market);
  for (const key of visitors) store.addPerson(key);
  return store;
}
