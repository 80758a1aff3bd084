import { useEffect, useState } from 'react';

/** The time (ms) that a phone is given to take a window away. */
const LEAVING = 300;

let openWindows = 0;
const waiting = new Set<() => void>();

/** Counts a window as open, until the function that it gives is called. */
export function countWindow(): () => void {
  openWindows++;
  return () => {
    openWindows--;
    for (const takeTurn of waiting) setTimeout(takeTurn, LEAVING);
  };
}

/**
 * Whether a window that opens by itself may show: it waits until no other is open. iOS would not show it beside another
 * one, and elsewhere it would cover what the traveller is reading.
 */
export function useTurn(isWanted: boolean): boolean {
  const [hasTurn, setTurn] = useState(false);
  useEffect(() => {
    if (!isWanted) return;
    let release: (() => void) | undefined;
    const takeTurn = () => {
      if (openWindows > 0 || !waiting.delete(takeTurn)) return;
      release = countWindow(); // before it is drawn: the next in line asks in the same moment
      setTurn(true);
    };
    waiting.add(takeTurn);
    takeTurn();
    return () => {
      waiting.delete(takeTurn);
      release?.();
      setTurn(false);
    };
  }, [isWanted]);
  return isWanted && hasTurn;
}
