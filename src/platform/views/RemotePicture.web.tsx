import { Image } from 'react-native';
import type { RemotePictureProps } from './RemotePicture.types';

/** Browsers draw every kind of picture, and this one at once when they have it already. */
export const RemotePicture = ({ uri, ...rest }: RemotePictureProps) => (
  <Image {...rest} source={uri ? { uri } : undefined} />
);

export function measurePicture(uri: string, measured: (width: number, height: number) => void): void {
  Image.getSize(uri, measured, () => {});
}

export const prefetchPicture = (uri: string): Promise<boolean> =>
  Image.prefetch(uri).then(
    () => true,
    () => false,
  );
