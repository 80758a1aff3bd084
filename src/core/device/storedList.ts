import { readJson } from './readJson';
import { StorageManager } from './StorageManager';

/**
 * A list kept on the phone as JSON text. One that is no JSON counts as empty: nobody could mend it. Fails as the phone's
 * store does: what was not read must not be written over.
 */
export async function storedList(key: string): Promise<readonly unknown[]> {
  const list = readJson(await StorageManager.default.getData(key));
  return Array.isArray(list) ? list : [];
}
