import {
  cacheDirectory,
  deleteAsync,
  downloadAsync,
  getInfoAsync,
  makeDirectoryAsync,
  moveAsync,
} from 'expo-file-system/legacy'; // the newer calls answer at once and hold up drawing
import { answer } from '../settle';

async function download(address: string, file: string): Promise<void> {
  const part = `${file}.part`; // a broken download must never pass for the file
  try {
    const { status } = await downloadAsync(address, part);
    if (status !== 200) throw new Error(`A download ended with ${status}`);
    await moveAsync({ from: part, to: file });
  } finally {
    await deleteAsync(part, { idempotent: true });
  }
}

/** Copies of remote files in folders of the phone's cache. */
export const localCopy = {
  folder: (name: string) => `${cacheDirectory}${name}/`,

  /** Downloads a file unless it is there already. Fails when there is no copy to be had. */
  keep: (address: string, file: string): Promise<void> =>
    answer(async () => {
      if ((await getInfoAsync(file)).exists) return;
      await makeDirectoryAsync(file.replace(/[^/]*$/, ''), { intermediates: true });
      await download(address, file);
    }, 30_000),

  remove: (folder: string): Promise<void> => answer(() => deleteAsync(folder, { idempotent: true }), 5000),
};
