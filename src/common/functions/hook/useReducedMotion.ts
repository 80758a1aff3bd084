import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let known: boolean | undefined;
let listener: { remove(): void } | undefined;
const views = new Set<() => void>();

function learn(answer: boolean): void {
  known = answer;
  for (const redraw of views) redraw();
}

/** One listener serves all views: a browser tells listeners apart by their text, and would remove only the last. */
function follow(redraw: () => void): () => void {
  if (views.size === 0) {
    AccessibilityInfo.isReduceMotionEnabled().then(learn, () => learn(false));
    listener = AccessibilityInfo.addEventListener('reduceMotionChanged', learn);
  }
  views.add(redraw);
  return () => {
    views.delete(redraw);
    if (views.size === 0) listener?.remove();
  };
}

/** Whether the phone is set to move as little as possible; `undefined` until it has answered for the first time. */
export const useReducedMotion = (): boolean | undefined => useSyncExternalStore(follow, () => known);
