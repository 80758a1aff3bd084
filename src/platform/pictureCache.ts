import {
  cacheDirectory,
  deleteAsync,
  downloadAsync,
  getInfoAsync,
  makeDirectoryAsync,
  moveAsync,
} from 'expo-file-system/legacy';
import { fileNameOf } from './pictureName';
import { settle } from './settle';

const found = new Map<string, string>();
const underWay = new Map<string, Promise<string>>();
const DOWNLOAD = 30_000;

async function download(address: string, folder: string, name: string): Promise<string> {
  const file = `${cacheDirectory}${folder}/${name}`;
  if ((await getInfoAsync(file)).exists) return file;
  await makeDirectoryAsync(`${cacheDirectory}${folder}`, { intermediates: true });
  const part = `${cacheDirectory}${name}.part`; // a broken download must never pass for the picture
  const { status } = await downloadAsync(address, part);
  if (status === 200) await moveAsync({ from: part, to: file });
  else await deleteAsync(part, { idempotent: true });
  return status === 200 ? file : address;
}

/** Copies of remote pictures in a folder of the phone's cache. */
export const pictureCache = {
  /** Where the picture is known to lie since an earlier `find`. */
  known: (address: string): string | undefined => found.get(address),
  /** Where the picture lies, after its download if need be; the address itself if there is no copy to be had. */
  find(address: string, folder: string): Promise<string> {
    const running =
      underWay.get(address) ??
      settle(() => download(address, folder, fileNameOf(address)), address, DOWNLOAD)
        .then((place) => {
          if (place !== address) found.set(address, place);
          return place;
        })
        .finally(() => underWay.delete(address));
    underWay.set(address, running);
    return running;
  },
};
