import { useEffect, useState } from 'react';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { HotelAPIManager } from '../managers/HotelAPIManager';
import type { HotelPlace } from '../models/search/HotelPlace';

/** The places that fit a text, looked up once the typing rests. The last ones stay until newer ones have come. */
export function usePlaceLookup(text: string): { places: readonly HotelPlace[]; isAnswered: boolean } {
  const [found, setFound] = useState({ text: '', places: [] as readonly HotelPlace[] });
  useEffect(() => {
    if (!text) return;
    let isWanted = true;
    const lookUp = async () => {
      const places = await HotelAPIManager.getAutocomplete(text);
      if (isWanted) setFound({ text, places });
    };
    const timer = setTimeout(lookUp, ConfigurationManager.getNumber('deplay.search.input') || 500);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [text]);
  return { places: found.places, isAnswered: found.text === text };
}
