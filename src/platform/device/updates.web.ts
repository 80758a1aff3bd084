import { reloadAppAsync } from 'expo';
import { done } from '../settle';

/** A browser has the newest build with every load of the page. */
export const updates = {
  fetch: async (): Promise<boolean> => false,
  restart: () => done(() => reloadAppAsync(), 5000),
};
