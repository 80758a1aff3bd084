import { StorageManager } from '@/core/device/StorageManager';
import { storedList } from '@/core/device/storedList';

type Items<Id> = { readonly data: readonly { readonly id: Id }[]; readonly key: string };

/** Remembers on the phone which items of a list were seen. */
export const NewDataNotificationManager = {
  /** The ids of those that were not; all when the phone cannot tell. */
  async getNewData<Id>({ data, key }: Items<Id>): Promise<readonly Id[]> {
    const seen = await storedList(key).catch((): readonly unknown[] => []);
    return data.map(({ id }) => id).filter((id) => !seen.includes(id));
  },

  /** From now on these count as seen, and no others. */
  async setNewData({ data, key }: Items<unknown>): Promise<void> {
    await StorageManager.default.setData([[key, JSON.stringify(data.map(({ id }) => id))]]);
  },
};
