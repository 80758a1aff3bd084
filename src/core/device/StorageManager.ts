import { storage } from '@/platform/storage/storage';

/** Small texts that outlive the app's process. An absent key gives no value; a failing store fails the call. */
export class StorageManager {
  static readonly default = new StorageManager();

  getData(key: string): Promise<string | undefined> {
    return storage.get(key);
  }

  async setData(pairs: readonly (readonly [key: string, value: string])[]): Promise<true> {
    await storage.set(pairs);
    return true;
  }

  async removeData(keys: readonly string[]): Promise<void> {
    if (keys.length) await storage.remove(keys);
  }

  getAllKey(): Promise<readonly string[]> {
    return storage.keys();
  }
}
