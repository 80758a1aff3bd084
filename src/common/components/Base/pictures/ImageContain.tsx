import { useEffect, useState } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';
import { measurePicture } from '@/platform/views/RemotePicture';
import type { RemotePictureProps } from '@/platform/views/RemotePicture.types';
import { CM } from '../theme/CM';
import { CachedImage } from './CachedImage';

type Props = Pick<RemotePictureProps, 'onLoadStart' | 'onLoad' | 'onLoadEnd' | 'accessibilityLabel'> & {
  uri?: string;
  /** Taken off the width that the picture may fill: the left and right margins together. */
  paddingVertical?: number;
  /** Turns the picture on its side, to fill `heightLayout`. */
  landscape?: boolean;
  heightLayout?: number;
  style?: StyleProp<ImageStyle>;
};

/** A remote picture as wide as the screen and as high as its proportions ask. */
export function ImageContain({ uri, paddingVertical = 0, landscape, heightLayout = 0, style, ...handlers }: Props) {
  const [size, setSize] = useState<{ uri: string; width: number; height: number }>();
  useEffect(() => {
    if (!uri) return;
    let wanted = true;
    measurePicture(uri, (width, height) => wanted && setSize({ uri, width, height }));
    return () => {
      wanted = false;
    };
  }, [uri]);
  if (!uri || size?.uri !== uri || !size.width) return null;

  const width = (landscape ? heightLayout : CM.screenWidth()) - paddingVertical;
  const highest = landscape ? CM.screenWidth() : CM.screenHeight();
  const height = size.height * Math.min(width / size.width, highest / size.height) + 6;
  return (
    <CachedImage
      {...handlers}
      source={{ uri }}
      resizeMode="contain"
      style={[{ width, height }, style, landscape && { transform: [{ rotate: '90deg' }] }]}
    />
  );
}
