import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CM } from '@/common/components/Base/theme/CM';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { FadingPicture } from '@/platform/views/FadingPicture';
import { Rect, Skeleton } from '@/platform/views/Skeleton';

type Props = {
  uri: string;
  /** Width to height, until the picture tells its own. */
  proportion: number;
};

/** A remote picture as wide as the screen's content and as high as its proportions ask. It shimmers until it is there. */
export function FittedPicture({ uri, proportion }: Props) {
  const [shape, setShape] = useState(proportion);
  const [showPlaceholder, setShowPlaceholder] = useState(true);
  const width = CM.getScreenWidthWithMainPadding();
  const size = { width, height: width / shape };
  return (
    <View style={size}>
      {showPlaceholder && (
        <Skeleton speed={2} {...size} viewBox={`0 0 ${size.width} ${size.height}`} {...ColorManager.skeleton}>
          <Rect {...size} rx={8} ry={8} />
        </Skeleton>
      )}
      <FadingPicture
        uri={uri}
        resizeMode="contain"
        onLoad={(picture) => {
          if (picture.width && picture.height) setShape(picture.width / picture.height);
          setShowPlaceholder(false);
        }}
        style={styles.picture}
      />
    </View>
  );
}

const styles = StyleSheet.create({ picture: { ...StyleSheet.absoluteFill, borderRadius: 8 } });
