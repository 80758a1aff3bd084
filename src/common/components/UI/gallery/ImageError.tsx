/*
 * Shows a remote picture with an optional text over it, and covers it with a notice when it failed
 * or has no address, or with a shimmer while a tracked one loads. The picture's load events write
 * an outcome to state, and the covers are derived from that state and the address. A picture with
 * an address stays mounted under its cover, so later events can still change what is shown.
 */
import { memo, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { RemotePicture } from '@/platform/views/RemotePicture';
import type { RemotePictureProps } from '@/platform/views/RemotePicture.types';
import { SkeletonImagePer } from '../placeholders/SkeletonImagePer';
import { HotelListImageManager } from './HotelListImageManager';
import { ImageNotFound, type ImageNotFoundProps } from './ImageNotFound';
import { TagsWrapWatermark } from './TagsWrapWatermark';

type Props = Pick<RemotePictureProps, 'uri' | 'resizeMode' | 'style' | 'accessibilityLabel' | 'onLoadEnd'> & {
  /** A shimmer covers the picture until it is there. */
  isLoading?: boolean;
  /** Written over the lower edge. */
  textWatermark?: string;
  textWatermarkStyle?: StyleProp<ViewStyle>;
  textWatermarkStyleContent?: StyleProp<ViewStyle>;
  propsImageNotFound?: ImageNotFoundProps;
  /** The picture could not be loaded. */
  onError?: () => void;
};

type Outcome = { uri: string; hasFailed: boolean };

/** A picture that fills its box, or a notice where there is none. */
export const ImageError = memo(function ImageError(props: Props) {
  const { uri, isLoading, textWatermark, textWatermarkStyle, textWatermarkStyleContent, ...more } = props;
  const { propsImageNotFound, onError: reportFailure, ...rest } = more;
  const [last, setOutcome] = useState<Outcome>();
  // An outcome counts only for the address it was reported for: when `a` has failed and `b` takes
  // its place, this is undefined in that same render, with no effect needed to reset it.
  const outcome = last?.uri === uri ? last : undefined;
  // A browser loads the picture anew whenever one of these changes.
  const reports = useMemo(() => {
    if (!uri) return {};
    const onError = () => {
      setOutcome({ uri, hasFailed: true });
      reportFailure?.();
    };
    // An untracked picture reports failures only, so its success causes no extra render.
    if (!isLoading) return { onError };
    return {
      onError,
      onLoad: () => setOutcome({ uri, hasFailed: false }),
      // A picture fetched ahead keeps its outcome when it loads again, so the shimmer does not
      // flash; any other goes back to undefined and shimmers.
      onLoadStart: () => HotelListImageManager.isLoad(uri) || setOutcome(undefined),
    };
  }, [uri, isLoading, reportFailure]);
  return (
    <>
      {!!uri && <RemotePicture resizeMode="cover" style={styles.picture} {...rest} {...reports} uri={uri} />}
      {!!textWatermark && (
        <TagsWrapWatermark
          textWatermark={textWatermark}
          style={textWatermarkStyle}
          styleContent={textWatermarkStyleContent}
        />
      )}
      {(!uri || outcome?.hasFailed) && <ImageNotFound {...propsImageNotFound} />}
      {!!uri && isLoading && !outcome && <SkeletonImagePer />}
    </>
  );
});

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
