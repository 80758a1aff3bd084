import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { changeRows } from '@/platform/views/LongList';
import { type LongListHandle, START } from '@/platform/views/LongList.types';
import type { SearchResult } from '../../models/results/SearchResult';

type Offers = readonly SearchResult[];

/** The newest list, but for the part down to `last`: that stays, and what has come to stand in it is left out. */
export function keepUntil(last: number, shown: Offers, offers: Offers): Offers {
  const read = new Map(shown.slice(0, last + 1).map((offer) => [offer.bookingKey, offer]));
  const lastKey = [...read.keys()].at(-1);
  let below: SearchResult[] = [];
  for (const offer of offers) {
    if (read.has(offer.bookingKey)) read.set(offer.bookingKey, offer);
    else below.push(offer);
    if (offer.bookingKey === lastKey) below = [];
  }
  return [...read.values(), ...below];
}

/**
 * The offers to draw. A list that is read must not jump, nor change under a finger: then it grows only further down, and
 * catches up at its start.
 */
export function useSteadyOffers(offers: Offers) {
  const list = useRef<LongListHandle>(null);
  const [drawn, setDrawn] = useState(offers);
  const latest = useRef({ offers, drawn });
  useLayoutEffect(() => {
    latest.current = { offers, drawn };
  });

  const [{ take, touches }] = useState(() => {
    let isTouched = false;
    const isAtStart = () => (list.current?.offset() ?? 0) <= START;
    const take = () => {
      const { offers, drawn } = latest.current;
      const isRead = drawn.length > 0 && (isTouched || !isAtStart());
      const next = isRead ? keepUntil(list.current?.lastDrawn() ?? drawn.length, drawn, offers) : offers;
      changeRows(() => setDrawn(next));
    };
    const touch = () => {
      isTouched = true;
      const { offers, drawn } = latest.current;
      if (drawn === offers || !isAtStart()) return;
      setDrawn(drawn); // a newer list that is half drawn must not land under the finger
      take();
    };
    const release = () =>
      setTimeout(() => {
        isTouched = false;
        if (isAtStart()) take();
      }, 100); // a browser's click follows the touch
    const touches = {
      onTouchStart: touch,
      onTouchEnd: release,
      onTouchCancel: release,
      // A mouse.
      onPointerDown: touch,
      onPointerUp: release,
      onPointerCancel: release,
    };
    return { take, touches };
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: new offers are what there is to take
  useEffect(take, [offers]);
  return { drawn, list, touches, onStartReached: take };
}
