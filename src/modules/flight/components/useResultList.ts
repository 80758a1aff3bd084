import { compareShallow, reaction } from 'mobx';
import { useEffect, useState } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import type { JourneyDirectionEnum } from '../models/JourneyDirectionEnum';
import type { ResultList } from '../stores/FlightSearchResultUIStore';

const PAUSE_MS = 500;

/** A leg's list. While the search runs it changes at most twice a second, or drawing it would hold up the finger. */
export function useResultList(leg: JourneyDirectionEnum): ResultList {
  const { FlightSearchResultUIStore: results } = useStores().FlightRootStore;
  const [list, setList] = useState(() => results.resultList(leg));
  useEffect(() => {
    let shownAt = 0;
    const show = (next: ResultList) => {
      shownAt = Date.now();
      setList(next);
    };
    return reaction(() => results.resultList(leg), show, {
      fireImmediately: true,
      equals: compareShallow,
      scheduler(run) {
        const wait = results.flightStore[`${leg}IsLoading`] ? shownAt + PAUSE_MS - Date.now() : 0;
        if (wait > 0) setTimeout(run, wait);
        else run();
      },
    });
  }, [results, leg]);
  return list;
}
