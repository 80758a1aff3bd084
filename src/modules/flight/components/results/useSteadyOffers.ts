import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useMemo, useRef, useState } from 'react';
import type { SearchResult } from '../../models/SearchResult';

type Offers = readonly SearchResult[];

/** How often (ms) a list that has to wait looks whether it may change. */
const LOOK = 120;
/** A finger that lies longer (ms) has been lifted where nobody saw it. */
const LONGEST_TOUCH = 5000;
/** The list takes so many more offers at a time: thousands at once would hold up the finger. */
const PORTION = 250;

/**
 * The offers to draw. A list that is read must not jump: at its start it takes new offers at once, further down only
 * when the search has ended and the list rests, or when there is no more to read; and never under a finger.
 */
export function useSteadyOffers(offers: Offers, isLoading: boolean) {
  const list = useRef<FlashListRef<SearchResult>>(null);
  const [{ taken, count }, setTaken] = useState({ taken: offers, count: PORTION });
  if (taken.length === 0 && offers.length > 0) setTaken({ taken: offers, count }); // nothing is read yet
  const drawn = useMemo(() => (count < taken.length ? taken.slice(0, count) : taken), [taken, count]);
  const touchedUntil = useRef(0);

  useEffect(() => {
    if (count >= taken.length) return;
    const timer = setTimeout(() => setTaken({ taken, count: count + PORTION }), 30);
    return () => clearTimeout(timer);
  }, [taken, count]);

  /** With all that stands before the offer that is being read, or the list would lose its place. */
  const take = useRef(() => {});
  useEffect(() => {
    take.current = () => {
      const read = drawn[list.current?.getFirstVisibleIndex() ?? 0];
      const place = offers.findIndex(({ bookingKey }) => bookingKey === read?.bookingKey);
      setTaken({ taken: offers, count: Math.max(drawn.length, place + PORTION) });
    };
  });

  useEffect(() => {
    if (offers === taken) return;
    let before = Number.NaN;
    const look = () => {
      const place = list.current?.getAbsoluteLastScrollOffset() ?? 0;
      const isFree = Date.now() >= touchedUntil.current;
      const mayChange = isFree && (place <= 0 || (!isLoading && place === before));
      before = place;
      if (mayChange) take.current();
      return mayChange;
    };
    if (look()) return;
    const timer = setInterval(() => look() && clearInterval(timer), LOOK);
    return () => clearInterval(timer);
  }, [offers, taken, isLoading]);

  const hold = (ms: number) => () => {
    touchedUntil.current = Date.now() + ms;
  };
  const [touch, release] = [hold(LONGEST_TOUCH), hold(LOOK)]; // a browser's click follows the touch
  return {
    drawn,
    list,
    onEndReached: () => take.current(),
    touches: {
      ...{ onTouchStart: touch, onTouchEnd: release, onTouchCancel: release },
      ...{ onPointerDown: touch, onPointerUp: release }, // a mouse
    },
  };
}
