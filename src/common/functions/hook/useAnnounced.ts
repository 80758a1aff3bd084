import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';
import { announce } from '@/platform/screen/announce';

/**
 * Has screen readers say a text whenever it has changed, but not the one that the screen came with. `inTurn` is for what
 * may come several at once: it waits until the one before is said.
 */
export function useAnnounced(text: string | undefined, inTurn?: boolean): void {
  const before = useRef(text);
  useEffect(() => {
    if (text && text !== before.current) announce(text, inTurn);
    before.current = text;
  }, [text, inTurn]);
}

/** The same for an element with `role="alert"` or `"status"`, which a browser's screen reader says by itself. */
export const useAnnouncedOnPhone: typeof useAnnounced = Platform.OS === 'web' ? () => {} : useAnnounced;
