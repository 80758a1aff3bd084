import { AppState } from 'react-native';

/**
 * A phone keeps the app open for days: a form renews the dates that have passed now, and whenever the app is taken up
 * again. Gives the way to stop.
 */
export function keepDatesFresh(form: { renewDates(): void }): () => void {
  form.renewDates();
  const activity = AppState.addEventListener('change', (state) => state === 'active' && form.renewDates());
  return () => activity.remove();
}
