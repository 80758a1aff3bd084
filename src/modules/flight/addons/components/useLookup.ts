import { useEffect } from 'react';
import { reportTrouble } from '../../stores/booking/reportTrouble';
import type { Lookup } from '../stores/Lookup';

/** Called by a screen that is empty without a look-up: if that fails, the traveller is told, and goes back. */
export function useLookup(lookup: Lookup | undefined, navigation: { goBack: () => void }): void {
  useEffect(() => {
    let isOpen = true;
    void lookup?.arrival().then((hasCome) => {
      if (!hasCome && isOpen) reportTrouble('alert.button.back', () => navigation.goBack());
    });
    return () => {
      isOpen = false;
    };
  }, [lookup, navigation]);
}
