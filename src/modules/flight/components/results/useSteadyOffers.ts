import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import type { SearchResult } from '../../models/SearchResult';

type Offers = readonly SearchResult[];

/** How often (ms) a list that has to wait looks whether it may change. */
const LOOK = 120;
/** A finger that lies longer (ms) has been lifted where nobody saw it. */
const LONGEST_TOUCH = 5000;

/**
 * The offers to draw. A list that is read must not jump: at its start it takes new offers at once, further down only
 * when the search has ended and the list rests, or when there is no more to read; and never under a finger.
 */
export function useSteadyOffers(offers: Offers, isLoading: boolean) {
  const [drawn, setDrawn] = useState(offers);
  const list = useRef<FlashListRef<SearchResult>>(null);
  const touchedUntil = useRef(0);

  useEffect(() => {
    let before = Number.NaN;
    const show = () => {
      const place = list.current?.getAbsoluteLastScrollOffset() ?? 0;
      const isFree = Date.now() >= touchedUntil.current;
      const mayChange = isFree && (place <= 0 || (!isLoading && place === before));
      before = place;
      if (mayChange) setDrawn(offers);
      return mayChange;
    };
    if (show()) return;
    const timer = setInterval(() => show() && clearInterval(timer), LOOK);
    return () => clearInterval(timer);
  }, [offers, isLoading]);

  const hold = (ms: number) => () => {
    touchedUntil.current = Date.now() + ms;
  };
  const [touch, release] = [hold(LONGEST_TOUCH), hold(LOOK)]; // a browser's click follows the touch
  return {
    drawn,
    list,
    onEndReached: () => setDrawn(offers),
    touches: {
      ...{ onTouchStart: touch, onTouchEnd: release, onTouchCancel: release },
      ...{ onPointerDown: touch, onPointerUp: release }, // a mouse
    },
  };
}
