import { Image } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';

type Props = {
  uri: string;
  /** Fills its box when absent. */
  resizeMode?: 'cover' | 'contain';
  /** The picture is there, and so large in itself. */
  onLoad?: (size: { width: number; height: number }) => void;
  style?: StyleProp<ImageStyle>;
};

/** A decorative remote picture that fades in. Browsers fetch it when it comes near. */
export const FadingPicture = ({ uri, resizeMode, onLoad, style }: Props) => (
  <Image
    accessibilityLabel="" // a browser's picture never gets `alt`
    source={uri || null}
    contentFit={resizeMode}
    transition={160}
    onLoad={onLoad && (({ source }) => onLoad(source))}
    style={style}
  />
);
