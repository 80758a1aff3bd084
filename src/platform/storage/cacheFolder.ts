import {
  cacheDirectory,
  deleteAsync,
  getInfoAsync,
  makeDirectoryAsync,
  readDirectoryAsync,
} from 'expo-file-system/legacy'; // the newer calls answer at once and hold up drawing
import { answer, done } from '../settle';

const path = (folder: string, file = '') => `${cacheDirectory}${folder}/${encodeURIComponent(file)}`;

/** Folders of files that may be lost at any time. */
export const cacheFolder = {
  /** The names of its files. A missing folder is made. */
  list: (folder: string): Promise<readonly string[]> =>
    answer(async () => {
      await makeDirectoryAsync(path(folder), { intermediates: true });
      return readDirectoryAsync(path(folder));
    }, 5000),
  /** When a file was last written; 0 for one that is gone. */
  changedAt: (folder: string, file: string): Promise<number> =>
    answer(async () => {
      const info = await getInfoAsync(path(folder, file));
      return info.exists ? info.modificationTime : 0;
    }, 5000),
  /** Removes a file; without its name, the whole folder. */
  remove: (folder: string, file?: string): Promise<boolean> =>
    done(() => deleteAsync(path(folder, file), { idempotent: true }), 5000),
};
