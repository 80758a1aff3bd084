import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';

const top = () => DeeplinkManager.navigation.getCurrentRoute() as { name: string; key?: string } | undefined;

/** Closes a screen, unless the traveller has left it meanwhile: another one would go in its place. */
export function closeIfOnTop(name: string): void {
  if (top()?.name === name) DeeplinkManager.navigation.pop();
}

/** The same for the screen that is on top now: one of its kind that is opened later stays. */
export function closerOfTop(name: string): () => void {
  const key = top()?.key;
  return () => {
    if (top()?.key === key) closeIfOnTop(name);
  };
}
