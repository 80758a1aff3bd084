import { Image } from 'expo-image';
import type { RemotePictureProps } from './RemotePicture.types';

/** Draws vector pictures too, which the system's own image view cannot. */
export const RemotePicture = ({ uri, resizeMode, ...rest }: RemotePictureProps) => (
  <Image
    {...rest}
    source={uri ? { uri } : null}
    contentFit={resizeMode === 'stretch' ? 'fill' : resizeMode}
    recyclingKey={uri} // otherwise the last picture stays until the next one is read
    cachePolicy={uri?.startsWith('file:') ? 'memory' : 'memory-disk'}
  />
);

/** Tells how large a picture is in itself, and nothing of one that cannot be read. */
export function measurePicture(uri: string, measured: (width: number, height: number) => void): void {
  Image.loadAsync({ uri }).then(
    (picture) => {
      measured(picture.width, picture.height);
      picture.release();
    },
    () => {},
  );
}

/** Puts a picture into the cache; tells whether that worked. */
export const prefetchPicture = (uri: string): Promise<boolean> => Image.prefetch(uri).catch(() => false);
