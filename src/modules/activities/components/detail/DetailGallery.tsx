import { useIsFocused } from '@react-navigation/native';
import { memo } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { ImageNotFound } from '@/common/components/UI/gallery/ImageNotFound';
import { CarouselGallery } from '@/common/components/UI/landing/CarouselGallery';
import { Indicator } from '@/common/components/UI/landing/Indicator';
import type { ActivityImage } from '../../models/ActivityImage';

const HEIGHT = 290;

export const DetailGallery = memo(function DetailGallery({ images }: { images: readonly ActivityImage[] }) {
  const styles = useStyles();
  return (
    <CarouselGallery
      data={images}
      height={HEIGHT}
      autoplay={useIsFocused() && images.length > 1}
      renderItem={({ item }) => (
        <View style={styles.slide}>
          <CachedImage source={{ uri: item.url('LARGE') }} resizeMode="cover" style={styles.slide} />
        </View>
      )}
      indicatorComponent={(total, index) => total > 1 && <Indicator {...{ total, index }} style={styles.indicator} />}
      ListEmptyComponent={<ImageNotFound xml={ImageManager.v2.icon64.Activities_64px} />}
    />
  );
});

const useStyles = themedStyles(({ background }) => ({
  slide: { flex: 1, backgroundColor: background.whiteOverlay },
  indicator: { position: 'absolute', top: 220, right: 24 },
}));
