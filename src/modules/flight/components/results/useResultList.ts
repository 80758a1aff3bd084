import { compareShallow, reaction, when } from 'mobx';
import { useEffect, useState } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import type { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import type { ResultList } from '../../stores/results/FlightSearchResultUIStore';

const PAUSE_MS = 500;

/**
 * A leg's list under a filter; it stands still once that is neither applied nor being chosen. While the search runs it
 * changes at most twice a second, or drawing it would hold up the finger.
 */
export function useResultList(leg: JourneyDirectionEnum, filterKey: string): ResultList {
  const { FlightSearchResultUIStore: results } = useStores().FlightRootStore;
  const [list, setList] = useState(() => results.filteredList(leg, filterKey) ?? results.resultList(leg));
  useEffect(() => {
    let shownAt = 0;
    let endPause: (() => void) | undefined;
    const show = (next: ResultList | undefined) => {
      shownAt = Date.now();
      if (next) setList((last) => (compareShallow(last, next) ? last : next));
    };
    const stop = reaction(() => results.filteredList(leg, filterKey), show, {
      fireImmediately: true,
      equals: compareShallow,
      scheduler(run) {
        const timeout = shownAt + PAUSE_MS - Date.now();
        if (timeout <= 0) return run();
        endPause = when(() => !results.flightStore[`${leg}IsLoading`], run, { timeout, onError: run });
      },
    });
    return () => {
      stop();
      endPause?.();
    };
  }, [results, leg, filterKey]);
  return list;
}
