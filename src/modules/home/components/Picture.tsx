import { memo } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { FadingPicture } from '@/platform/views/FadingPicture';

type Props = {
  uri: string;
  width: number;
  height: number;
  /** The radius of all corners, or of the upper two for the head of a card. */
  radius?: number;
  isHead?: boolean;
  style?: StyleProp<ImageStyle>;
};

/** A remote picture that fills a frame of fixed size: grey until it is there. Browsers fetch it when it comes near. */
export const Picture = memo(function Picture({ uri, width, height, radius = 0, isHead, style }: Props) {
  const styles = useStyles();
  const corners = isHead ? { borderTopLeftRadius: radius, borderTopRightRadius: radius } : { borderRadius: radius };
  return <FadingPicture uri={uri} style={[styles.frame, { width, height }, corners, style]} />;
});

const useStyles = themedStyles(({ background }) => ({ frame: { backgroundColor: background.disabled } }));
