import { useEffect } from 'react';
import { announce } from '@/platform/screen/announce';

/** The time (ms) that a screen reader is at the title of the new screen, which does not tell how the payment went. */
const TITLE_READ = 1000;

/** Has screen readers say how a payment went. */
export function useResultAnnounced(result: string): void {
  useEffect(() => {
    const timer = setTimeout(() => announce(result), TITLE_READ);
    return () => clearTimeout(timer);
  }, [result]);
}
