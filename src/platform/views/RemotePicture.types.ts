import type { ImageStyle, StyleProp } from 'react-native';

export interface RemotePictureProps {
  /** An address, or the place of a copy; nothing is drawn without one. */
  uri?: string;
  /** Fills its box when absent. */
  resizeMode?: 'cover' | 'contain' | 'stretch';
  style?: StyleProp<ImageStyle>;
  accessibilityLabel?: string;
  onLoadStart?: () => void;
  onLoad?: () => void;
  onLoadEnd?: () => void;
  onError?: () => void;
}
