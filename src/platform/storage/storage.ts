import AsyncStorage from '@react-native-async-storage/async-storage';
import { answer } from '../settle';

/** Plain texts on the phone. Every call fails when the store does, so that "not stored" and "not readable" differ. */
export const storage = {
  get: (key: string) => answer(async () => (await AsyncStorage.getItem(key)) ?? undefined, 5000),
  set: (pairs: readonly (readonly [string, string])[]) =>
    answer(() => AsyncStorage.multiSet(pairs.map(([key, value]) => [key, value])), 5000),
  remove: (keys: readonly string[]) => answer(() => AsyncStorage.multiRemove([...keys]), 5000),
  keys: () => answer<readonly string[]>(() => AsyncStorage.getAllKeys(), 5000),
};
