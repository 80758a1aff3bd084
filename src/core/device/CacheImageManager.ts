import { cacheFolder } from '@/platform/storage/cacheFolder';

const BATCH = 10;

/** The folder of downloaded pictures in the phone's cache. */
class CacheImage {
  readonly folder = 'image';
  /** The most files that the folder keeps. */
  readonly maxData = 500;

  getfolder(): string {
    return this.folder;
  }

  /** Removes the files that were written first. What fails is left for a later start. */
  async cleanupCache(): Promise<void> {
    const { folder, maxData } = this;
    try {
      const names = await cacheFolder.list(folder);
      if (names.length <= maxData) return;
      const files: { name: string; changedAt: number }[] = [];
      for (let n = 0; n < names.length; n += BATCH) {
        const batch = names.slice(n, n + BATCH);
        const times = await Promise.all(batch.map((name) => cacheFolder.changedAt(folder, name)));
        files.push(...batch.map((name, m) => ({ name, changedAt: times[m] ?? 0 })));
      }
      files.sort((a, b) => a.changedAt - b.changedAt);
      for (const { name } of files.slice(0, -maxData)) void cacheFolder.remove(folder, name);
    } catch {
      // A cache that cannot be read today is pruned another day.
    }
  }
}

export const CacheImageManager = new CacheImage();
