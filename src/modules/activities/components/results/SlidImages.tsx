/*
 * Shows one picture plainly, or several in a carousel with a counter in the corner. The carousel
 * reports the page it settles on, and that index, kept here, drives the counter.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CarouselView } from '@/common/components/Base/CarouselView';
import { WrapTextRight } from '@/common/components/Base/layout/StyledBoxes';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { fingersOnly } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import type { ActivityImage } from '../../models/ActivityImage';
import { ActivitiesImageError } from '../ActivitiesImageError';

/**
 * Shared by the frame and the slides, so that a slide fills the frame exactly.
 */
const HEIGHT = CM.getPoint(173);

/** The pictures of a card, one a page, with a counter where there are several. */
export function SlidImages({ images, onPress }: { images: readonly ActivityImage[]; onPress: () => void }) {
  // The window less the margin on both sides; the card must be laid out with those same margins
  // for a page to fit it.
  const width = useWindowDimensions().width - 2 * MAIN_PADDINGHORIZONTAL;
  const [page, setPage] = useState(0);
  // An empty list takes the first branch too, with an undefined uri. Only slides answer onPress
  // here; a single picture has no Pressable. The page counts from zero, so index 1 of 5 pictures
  // reads "2/5". The counter ignores touches, which lets swipes that start on it reach the
  // carousel.
  return (
    <View style={styles.frame}>
      {images.length < 2 ? (
        <ActivitiesImageError uri={images[0]?.cardUrl} isLoading />
      ) : (
        <>
          <CarouselView
            tabIndex={0}
            data={images}
            sliderWidth={width}
            itemWidth={width}
            initialNumToRender={1}
            windowSize={3}
            onSnapItem={setPage}
            renderItem={({ item, index }) => (
              <Pressable {...fingersOnly} onPress={onPress} style={styles.slide}>
                <ActivitiesImageError uri={item.cardUrl} isLoading={index === 0} />
              </Pressable>
            )}
          />
          <WrapTextRight pointerEvents="none">
            <TextStyled size="bage" color="textWhite">{` ${page + 1}/${images.length} `}</TextStyled>
          </WrapTextRight>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { height: HEIGHT, overflow: 'hidden', borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  slide: { height: HEIGHT },
});
