import { useEffect, useState } from 'react';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { HotelAPIManager } from '../managers/HotelAPIManager';
import type { HotelPlace } from '../models/search/HotelPlace';

/** Without places the lookup of the text was lost. */
type Found = { readonly text: string; readonly places?: readonly HotelPlace[] };

const NOTHING: Found = { text: '', places: [] };

/** The places that fit a text, looked up once the typing rests. The last ones stay until newer ones have come. */
export function usePlaceLookup(text: string) {
  const [found, setFound] = useState(NOTHING);
  const [tries, setTries] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another try looks the same text up
  useEffect(() => {
    if (!text) return;
    let isWanted = true;
    const lookUp = async () => {
      const places = await HotelAPIManager.getAutocomplete(text).catch(() => undefined);
      if (isWanted) setFound({ text, places });
    };
    const timer = setTimeout(lookUp, ConfigurationManager.getNumber('deplay.search.input') || 500);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [text, tries]);
  const tryAgain = () => {
    setFound(NOTHING);
    setTries(tries + 1);
  };
  const { places = [] } = found;
  const isAnswered = found.text === text;
  return { places, isAnswered, hasFailed: isAnswered && !found.places, tryAgain };
}
