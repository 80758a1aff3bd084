import { useEffect, useState } from 'react';
import { ActivitiesQuery } from '../../api/ActivitiesQuery';
import { ActivityDetail } from '../../models/ActivityDetail';

export interface LoadedActivity {
  readonly isLoading: boolean;
  readonly detail?: ActivityDetail;
  /** Asks again for an activity that did not load; not there where the service has none of this id. */
  readonly retry?: () => void;
}

/** Asks for an activity, and again for a new id. A reply that comes after the screen has closed is dropped. */
export function useActivityDetail(activityId: string | undefined): LoadedActivity {
  const [attempt, setAttempt] = useState(0);
  const [loaded, setLoaded] = useState<LoadedActivity & { asked: string }>();
  const asked = `${attempt} ${activityId}`;
  useEffect(() => {
    if (!activityId) return;
    let isWanted = true;
    void ActivitiesQuery()
      .getDetail({ activityId })
      .then(({ data, isUnanswered }) => {
        const retry = isUnanswered ? () => setAttempt((last) => last + 1) : undefined;
        if (isWanted) setLoaded({ asked, isLoading: false, detail: ActivityDetail.from(data), retry });
      });
    return () => {
      isWanted = false;
    };
  }, [activityId, asked]);
  return loaded?.asked === asked ? loaded : { isLoading: !!activityId };
}
