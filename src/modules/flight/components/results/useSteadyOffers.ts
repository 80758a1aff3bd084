import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useMemo, useRef, useState } from 'react';
import type { SearchResult } from '../../models/SearchResult';

type Offers = readonly SearchResult[];

/** A list that has moved no further (points) is still at its start. */
const START = 16;
/** Cards that are drawn ahead of the finger. */
const AHEAD = 3;
/** So many offers are drawn at first, until the screen is full, then so many more at a time: all at once would take long. */
const FIRST = [1, 3, 8] as const;
const FILLED = FIRST[2];
const PORTION = 250;

/** The newest list, but for the part down to `last`: that stays, and what has come to stand in it is left out. */
export function keepUntil(last: number, shown: Offers, offers: Offers): Offers {
  const newest = new Map(offers.map((offer) => [offer.bookingKey, offer]));
  const kept = shown.slice(0, last + 1).map((offer) => newest.get(offer.bookingKey) ?? offer);
  const keys = new Set(kept.map(({ bookingKey }) => bookingKey));
  const next = offers.findIndex(({ bookingKey }) => bookingKey === kept.at(-1)?.bookingKey) + 1;
  return [...kept, ...offers.slice(next).filter(({ bookingKey }) => !keys.has(bookingKey))];
}

/**
 * The offers to draw. A list that is read must not jump, nor change under a finger: then it grows only further down, and
 * catches up at its start.
 */
export function useSteadyOffers(offers: Offers) {
  const list = useRef<FlashListRef<SearchResult>>(null);
  const [shown, setShown] = useState(offers);
  const [count, setCount] = useState<number>(FIRST[0]);
  const drawn = useMemo(() => (count < shown.length ? shown.slice(0, count) : shown), [shown, count]);
  useEffect(() => {
    if (count >= shown.length) return;
    const next = FIRST.find((number) => number > count) ?? count + PORTION;
    const timer = setTimeout(() => setCount(next), 20);
    return () => clearTimeout(timer);
  }, [count, shown.length]);

  const isTouched = useRef(false);
  const isBehind = useRef(false);
  const take = () => {
    const place = list.current?.getAbsoluteLastScrollOffset() ?? 0;
    const seen = list.current?.computeVisibleIndices().endIndex ?? 0;
    isBehind.current = drawn.length > 0 && (isTouched.current || place > START);
    setShown(isBehind.current ? keepUntil(seen + AHEAD, drawn, offers) : offers);
  };
  const catchUp = () => {
    if (isBehind.current) take();
  };
  const latest = useRef({ take, catchUp });
  useEffect(() => {
    latest.current = { take, catchUp };
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: new offers are what there is to take
  useEffect(() => latest.current.take(), [offers]);

  const [touches] = useState(() => {
    const touch = () => {
      isTouched.current = true;
    };
    const release = () =>
      setTimeout(() => {
        isTouched.current = false;
        latest.current.catchUp();
      }, 100); // a browser's click follows the touch
    return {
      ...{ onTouchStart: touch, onTouchEnd: release, onTouchCancel: release },
      ...{ onPointerDown: touch, onPointerUp: release, onPointerCancel: release }, // a mouse
    };
  });
  return { drawn, isFilling: count < Math.min(FILLED, shown.length), list, touches, onStartReached: catchUp };
}
