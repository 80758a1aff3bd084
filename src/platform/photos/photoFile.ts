import { File } from 'expo-file-system';
import { settle } from '../settle';

/** A picture on the phone as a form can send it, or null when it cannot be read: `fetch` takes no address for a part. */
export const photoFile = (address: string) =>
  settle<Blob | null>(() => {
    const photo = new File(address.replace(/^(file:)?\/*/, 'file:///'));
    return photo.exists ? photo : null;
  }, null);
