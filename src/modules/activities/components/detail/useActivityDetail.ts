import { useEffect, useState } from 'react';
import { ActivitiesQuery } from '../../api/ActivitiesQuery';
import { ActivityDetail } from '../../models/ActivityDetail';

/** Asks for an activity, and again for a new id. A reply that comes after the screen has closed is dropped. */
export function useActivityDetail(activityId: string | undefined): { isLoading: boolean; detail?: ActivityDetail } {
  const [loaded, setLoaded] = useState<{ activityId: string; detail?: ActivityDetail }>();
  useEffect(() => {
    if (!activityId) return;
    let isWanted = true;
    void ActivitiesQuery()
      .getDetail({ activityId })
      .then(({ data }) => isWanted && setLoaded({ activityId, detail: ActivityDetail.from(data) }));
    return () => {
      isWanted = false;
    };
  }, [activityId]);
  if (loaded && loaded.activityId === activityId) return { isLoading: false, detail: loaded.detail };
  return { isLoading: !!activityId };
}
