/*
 * Draws a band fixed to the top of its parent, filled with an image or, while the store has no
 * image address, with a gradient. The scroll position drives the shift directly, so scrolling
 * moves the band without rendering it again.
 */
import { observer } from 'mobx-react-lite';
import { Animated, StyleSheet } from 'react-native';
import { GradientColor } from '@/common/components/Base/GradientColor';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { useStores } from '@/common/functions/hook/useStores';

export const BAND_HEIGHT = 230;

/** The picture or gradient behind the top of the screen. It follows the content at a tenth of its pace. */
export const HomeBand = observer(function HomeBand({ scroll }: { scroll: Animated.Value }) {
  const { imageBG, imageBGGradient } = useStores().HomeRootStore.WNDHomeUIStore;
  // Scrolling from 0 to 460 shifts the band from 0 to -46, so at 230 it stands 23 higher. The
  // clamp holds it at 0 when the content is pulled down past its top.
  const translateY = scroll.interpolate({
    inputRange: [0, BAND_HEIGHT * 2],
    outputRange: [0, -BAND_HEIGHT / 5],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View style={[styles.band, { transform: [{ translateY }] }]}>
      {imageBG ? (
        <CachedImage source={{ uri: imageBG }} style={styles.fill} />
      ) : (
        <GradientColor gradient={imageBGGradient} style={styles.fill} />
      )}
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, right: 0, left: 0, height: BAND_HEIGHT },
  fill: { flex: 1 },
});
