import { useEffect } from 'react';
import { AppReviewManager } from '@/core/AppReviewManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';

type Options = {
  mounted: boolean;
  /** Only its value at the screen's first drawing counts. */
  isReadyState: boolean;
  /** Milliseconds. */
  delay?: number;
};

const openReviewPopup = () => AppReviewManager.openReviewPopup();

/** Asks for a review in the app store a short time after the screen opened. */
export function useAppReview({ mounted, isReadyState, delay }: Options): { openReviewPopup: () => Promise<void> } {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening of the screen
  useEffect(() => {
    if (!mounted || !isReadyState) return;
    const wait = Number.isFinite(delay) ? delay : (ConfigurationManager.getNumber('app.review.delay.onmounted') ?? 700);
    const timer = setTimeout(openReviewPopup, wait);
    return () => clearTimeout(timer);
  }, []);
  return { openReviewPopup };
}
