import { localCopy } from './localCopy';
import { fileNameOf } from './pictureName';

const found = new Map<string, string>();
const underWay = new Map<string, Promise<string>>();

async function copyOf(address: string, folder: string): Promise<string> {
  const file = localCopy.folder(folder) + fileNameOf(address);
  try {
    await localCopy.keep(address, file);
    found.set(address, file);
    return file;
  } catch {
    return address;
  } finally {
    underWay.delete(address);
  }
}

/** Copies of remote pictures in a folder of the phone's cache. */
export const pictureCache = {
  /** Where the picture is known to lie since an earlier `find`. */
  known: (address: string): string | undefined => found.get(address),
  /** Where the picture lies, after its download if need be; the address itself if there is no copy to be had. */
  find(address: string, folder: string): Promise<string> {
    const running = underWay.get(address) ?? copyOf(address, folder);
    underWay.set(address, running);
    return running;
  },
};
