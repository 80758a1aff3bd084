import { AppState } from 'react-native';

/** Calls whenever the app is taken up again: what it was sent meanwhile may be lost. Gives the way to end that. */
export function onComeback(listener: () => void): () => void {
  const activity = AppState.addEventListener('change', (state) => state === 'active' && listener());
  return () => activity.remove();
}

/** Calls when a browser shows a page again that it has kept whole, as it was left. Gives the way to end that. */
export const onKeptPage = (_listener: () => void) => () => {};
