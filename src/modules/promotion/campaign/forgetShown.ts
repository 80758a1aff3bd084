import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { StorageManager } from '@/core/device/StorageManager';

/** Lets the phone show again what it remembers under `prefix`, if the configuration's `setting` says so. */
export async function forgetShown(prefix: string, setting: string): Promise<void> {
  if (ConfigurationManager.get(setting) !== '1') return;
  const storage = StorageManager.default;
  await storage.removeData((await storage.getAllKey()).filter((key) => key.includes(prefix)));
}
