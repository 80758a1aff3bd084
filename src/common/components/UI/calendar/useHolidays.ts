import { useEffect, useState } from 'react';
import { HolidayManager } from '@/core/lookups/HolidayManager';

const NONE: ReadonlyMap<string, string> = new Map();

/** The names of the holidays by day, in a language; none until they have been read. */
export function useHolidays(lang: string): ReadonlyMap<string, string> {
  const [holidays, setHolidays] = useState(NONE);
  useEffect(() => {
    let isOpen = true;
    void HolidayManager.get(lang.toUpperCase()).then((found) => isOpen && found.size && setHolidays(found));
    return () => {
      isOpen = false;
    };
  }, [lang]);
  return holidays;
}
