import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';
import { announce } from '@/platform/screen/announce';

/** Has screen readers say a text whenever it has changed, but not the one that the screen came with. */
export function useAnnounced(text: string | undefined): void {
  const before = useRef(text);
  useEffect(() => {
    if (text && text !== before.current) announce(text);
    before.current = text;
  }, [text]);
}

/** The same for an element with `role="alert"` or `"status"`, which a browser's screen reader says by itself. */
export const useAnnouncedOnPhone: typeof useAnnounced = Platform.OS === 'web' ? () => {} : useAnnounced;
