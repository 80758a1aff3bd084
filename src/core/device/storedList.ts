import { StorageManager } from './StorageManager';

/** A list kept on the phone as JSON text. One that cannot be read counts as empty: nobody could mend it. */
export async function storedList(key: string): Promise<readonly unknown[]> {
  try {
    const list: unknown = JSON.parse((await StorageManager.default.getData(key)) || '[]');
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
}
