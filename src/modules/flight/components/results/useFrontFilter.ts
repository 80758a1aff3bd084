import { startTransition, useEffect, useState } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { coveringScreen } from '@/platform/screen/coveringScreen';
import type { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';

/** Choices that were left alone for so long (ms) are worth drawing: a slider makes new ones with every step. */
const REST = 60;

/**
 * Gives an observer the filter key of a leg's results. A screenful of cards takes a slow browser many frames, so
 * beneath the filter screen they are drawn for its choices beforehand: confirming only uncovers them.
 */
export function useFrontFilter(leg: JourneyDirectionEnum): string {
  const { FlightFilterStore: filter } = useStores().FlightRootStore;
  const applied = filter.appliedKey(leg);
  const draft = coveringScreen.hidesAll ? filter.draftKey(leg) : applied;
  const [rested, setRested] = useState(draft);
  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setRested(draft)), REST);
    return () => clearTimeout(timer);
  }, [draft]);
  return draft === rested ? draft : applied;
}
