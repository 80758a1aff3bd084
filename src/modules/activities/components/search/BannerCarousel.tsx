/*
 * Shows promotion pictures in a sideways carousel, sized to the window, and passes the link of a
 * pressed one to DeeplinkManager.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { CarouselView } from '@/common/components/Base/CarouselView';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { Touchable } from '@/common/components/Base/Touchable';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import type { Promotion } from '../../models/content';

/**
 * The largest size of a banner, which also sets its proportions, and the space between two
 * banners.
 */
const [WIDTH, HEIGHT, GAP] = [320, 120, 12];

/** Promotions, each of which opens its own link. */
export function BannerCarousel({ data }: { data: readonly Promotion[] }) {
  const { width: screen } = useWindowDimensions();
  const { t } = useTranslation();
  // On a narrow screen the banner shrinks to fit. With a window of 360 and a margin of 16, it is
  // 360 - 32 - 12 = 316 wide and 316 * 120 / 320 = 118.5 high.
  const width = Math.min(WIDTH, screen - 2 * MAIN_PADDINGHORIZONTAL - GAP);
  const size = { width, height: (width * HEIGHT) / WIDTH };
  // An item is wider than its banner by GAP, and that empty strip is what separates the banners.
  return (
    <CarouselView
      data={data}
      sliderWidth={screen}
      itemWidth={width + GAP}
      activeSlideAlignment="start"
      usePagination
      contentContainerCustomStyle={styles.row}
      renderItem={({ item, index }) => (
        <Touchable
          accessibilityLabel={`${t('activities.main.promotion')} ${index + 1}`}
          onPress={() => void DeeplinkManager.parse(item.deeplinkUrl)}
          style={[styles.banner, size]}
        >
          <CachedImage source={{ uri: item.url }} resizeMode="cover" style={size} />
        </Touchable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingTop: 12 },
  banner: { overflow: 'hidden', borderRadius: 8 },
});
