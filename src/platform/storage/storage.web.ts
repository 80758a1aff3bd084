import { answer } from '../settle';

/** Plain texts in the browser. Every call fails when it keeps none, so that "not stored" and "not readable" differ. */
export const storage = {
  get: (key: string) => answer(async () => window.localStorage.getItem(key) ?? undefined, 5000),
  set: (pairs: readonly (readonly [string, string])[]) =>
    answer(async () => {
      for (const [key, value] of pairs) window.localStorage.setItem(key, value);
    }, 5000),
  remove: (keys: readonly string[]) =>
    answer(async () => {
      for (const key of keys) window.localStorage.removeItem(key);
    }, 5000),
  keys: () => answer<readonly string[]>(async () => Object.keys(window.localStorage), 5000),
};
