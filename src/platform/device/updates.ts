import { reloadAppAsync } from 'expo';
import * as Updates from 'expo-updates';
import { answer, done } from '../settle';

export const updates = {
  /**
   * Fetches a newer build of the JavaScript; true when one waits for a restart, and a failure when the service fails. A
   * development build has none.
   */
  async fetch(): Promise<boolean> {
    if (__DEV__ || !Updates.isEnabled) return false;
    const { isAvailable } = await answer(() => Updates.checkForUpdateAsync(), 30_000);
    if (isAvailable) await answer(() => Updates.fetchUpdateAsync(), 300_000);
    return isAvailable;
  },
  /** Starts the app again, with the newest build that was fetched. */
  restart: () => done(() => Updates.reloadAsync().catch(() => reloadAppAsync()), 5000),
};
