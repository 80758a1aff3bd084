/*
 * Waits for a text to stay unchanged, asks the tour service for matching places and stores the
 * answer with the text it belongs to. Each new text cancels the timer and disowns a call still
 * under way.
 */
import { useEffect, useState } from 'react';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { TourAPIServices } from '../../api/TourAPIServices';
import type { TourPlace } from '../../models/search/TourPlace';

const SHORTEST = 3;

interface Found {
  readonly text: string;
  readonly places: readonly TourPlace[];
  readonly hasFailed: boolean;
}

/** What the operator suggests for a text, once the typing has paused. */
export function useSuggestions(text: string) {
  // Read once on mounting; a setting of 0 gives 500 too.
  const [wait] = useState(() => ConfigurationManager.getNumber('deplay.search.input') || 500);
  const [found, setFound] = useState<Found>();
  useEffect(() => {
    let counts = true;
    const search = async () => {
      const result = text.length < SHORTEST ? undefined : await TourAPIServices().onAutoComplete(text);
      if (counts) setFound({ text, places: result?.data ?? [], hasFailed: !!result?.isUnanswered });
    };
    const timer = setTimeout(search, wait);
    return () => {
      // Clearing the timer cannot stop a call already sent, so this flag keeps a late answer from
      // replacing a newer one.
      counts = false;
      clearTimeout(timer);
    };
  }, [text, wait]);
  // After "jap" turns into "japa", the places of "jap" stay while `isBusy` is true, until the
  // outcome for "japa" is stored.
  return { places: found?.places ?? [], isBusy: found?.text !== text, hasFailed: !!found?.hasFailed };
}
