/*
 * Shows an activity's pictures in a carousel of fixed height that plays by itself while the screen
 * is focused and there is more than one picture. With none, an error picture takes their place.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo } from 'react';
import { View } from 'react-native';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { CarouselGallery } from '@/common/components/UI/landing/CarouselGallery';
import { Indicator } from '@/common/components/UI/landing/Indicator';
import { type ActivityImage, find_size_url } from '../../models/ActivityImage';
import { ActivitiesImageError } from '../ActivitiesImageError';

/**
 * The card of main facts is pulled 32 up over the gallery, so 258 of these 290 stay in view above
 * it.
 */
const HEIGHT = 290;

export const DetailGallery = memo(function DetailGallery({ images }: { images: readonly ActivityImage[] }) {
  const styles = useStyles();
  // `useIsFocused()` must stay on the left of `&&`: a hook has to run on every render, and behind
  // the length check it would be skipped for a single picture.
  return (
    <CarouselGallery
      data={images}
      height={HEIGHT}
      autoplay={useIsFocused() && images.length > 1}
      renderItem={({ item }) => (
        <View style={styles.slide}>
          <CachedImage source={{ uri: find_size_url(item, 'LARGE') }} resizeMode="cover" style={styles.slide} />
        </View>
      )}
      indicatorComponent={(total, index) =>
        total > 1 && <Indicator total={total} index={index} style={styles.indicator} />
      }
      ListEmptyComponent={<ActivitiesImageError />}
    />
  );
});

/**
 * At 220 from the top, the indicator starts 38 above the edge of the card that covers the foot of
 * the gallery.
 */
const useStyles = themedStyles(({ background }) => ({
  slide: { flex: 1, backgroundColor: background.whiteOverlay },
  indicator: { position: 'absolute', top: 220, right: 24 },
}));
