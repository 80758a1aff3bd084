import * as SecureStore from 'expo-secure-store';
import { answer } from '../settle';

/** Secrets, in the phone's keychain. `always` leaves an entry readable while the phone is locked. */
export const secure = {
  get: (key: string) => answer(async () => (await SecureStore.getItemAsync(key)) ?? undefined, 5000),
  set: (key: string, value: string, always = false) =>
    answer(
      () =>
        SecureStore.setItemAsync(
          key,
          value,
          always ? { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK } : undefined,
        ),
      5000,
    ),
  remove: (key: string) => answer(() => SecureStore.deleteItemAsync(key), 5000),
};
