/*
 * Shows a tour's pictures as a carousel of fixed height, with a position indicator and a promotion
 * tag laid over it. Since the component is memoised, a parent's render does not redraw it while
 * tour and isMember stay the same by reference.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo } from 'react';
import { View } from 'react-native';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { CarouselGallery } from '@/common/components/UI/landing/CarouselGallery';
import { Indicator } from '@/common/components/UI/landing/Indicator';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import type { TourPackage } from '../../models/detail/TourPackage';
import { SavingTag } from '../SavingTag';

/**
 * TourDetailTabs also counts with this height for its shortest page. Of the 290, the card leaves
 * 258 in view.
 */
export const PICTURES_HEIGHT = 290;
/** The card below covers so much of them. */
export const OVERLAP = 32;

/** A tour's pictures, with its promotion over them. */
export const TourPictures = memo(function TourPictures({ tour, isMember }: { tour: TourPackage; isMember: boolean }) {
  const styles = useStyles();
  const { discountPrice: price } = tour.discount;
  // Autoplay runs only while the screen has focus. One picture gets no indicator. The double
  // negation matters: a price of 0 would otherwise be rendered as a bare number outside a Text.
  // The tag takes no touches, so a swipe that starts on it reaches the carousel.
  return (
    <View style={styles.frame}>
      <CarouselGallery
        data={tour.galleries}
        height={PICTURES_HEIGHT}
        autoplay={useIsFocused()}
        renderItem={({ item: uri }) => <CachedImage source={{ uri }} resizeMode="cover" style={styles.picture} />}
        indicatorComponent={(total, index) =>
          total > 1 && <Indicator total={total} index={index} style={styles.indicator} />
        }
      />
      {!!price && (
        <View pointerEvents="none" style={styles.promotion}>
          <SavingTag amount={price} currency={CurrencyManager.currency} isMember={isMember} />
        </View>
      )}
    </View>
  );
});

/**
 * Both overlays count from the bottom edge and add OVERLAP, so they end 16 and 10 above the card.
 */
const useStyles = themedStyles(({ icon }) => ({
  frame: { height: PICTURES_HEIGHT, backgroundColor: icon.fillPrimary },
  picture: { width: '100%', height: PICTURES_HEIGHT },
  indicator: { position: 'absolute', right: 28, bottom: OVERLAP + 16 },
  promotion: { position: 'absolute', left: MAIN_PADDINGHORIZONTAL, bottom: OVERLAP + 10, height: 32 },
}));
