/*
 * Shows the hotel's pictures as pages across the full width, with a counter on top, or a skeleton
 * of the same size while loading. `PicturePages` reports each turn into local state, from which
 * the counter is made. Tapping a picture or the counter runs the same callback, which opens the
 * photo page for the route's hotel.
 */
import { memo, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { Rect, Skeleton } from '@/platform/views/Skeleton';
import { useHotelParams } from '../../hook/useHotelScreen';
import { useOpenInHotelStack } from '../../hook/useOpenInHotelStack';
import type { ModelImage } from '../../models/ModelImage';
import { Hotel } from '../../routes';
import { PicturePages } from '../sections/PicturePages';
import type { Loading } from './Section';

const PROPORTION = 302 / 390;

/** The pictures at the top of the hotel's page. A tap opens all of them. */
export const HotelImages = memo(function HotelImages({ images, isLoad }: Loading & { images: readonly ModelImage[] }) {
  const { hotelId } = useHotelParams();
  const open = useOpenInHotelStack();
  // Each turn of a page renders this component again. The callback keeps its identity through
  // that, as long as `open` and the hotel stay the same.
  const onShowImage = useCallback(() => open(Hotel.HotelPhoto, { hotelId }), [open, hotelId]);
  const { t } = useTranslation();
  const [index, setIndex] = useState(0);
  // `index` counts from 0: the third of twelve pictures reads "3/12". Without pictures this would
  // be "1/0", which is why the counter is drawn only for a list that has some.
  const counter = `${index + 1}/${images.length}`;
  const width = CM.screenWidth();
  // A screen 390 wide gives 302, one 360 wide gives 279 after rounding. Skeleton and pictures
  // share this height, so the page below does not jump when they change places.
  const heightImage = Math.round(width * PROPORTION);
  return (
    <View style={{ height: heightImage }}>
      {isLoad ? (
        <Skeleton {...ColorManager.skeleton} speed={2} width={width} height={heightImage}>
          <Rect x={0} y={0} width={width} height={heightImage} />
        </Skeleton>
      ) : (
        <PicturePages images={images} height={heightImage} onTurn={setIndex} onTap={onShowImage} />
      )}
      {!isLoad && images.length > 0 && (
        <Touchable
          accessibilityLabel={`${t('navbar.hotel.photo')} ${counter}`}
          hitSlop={10}
          onPress={onShowImage}
          style={styles.counter}
        >
          <TextStyled color="textWhite" size="bage">
            {counter}
          </TextStyled>
        </Touchable>
      )}
    </View>
  );
});

/**
 * With `hitSlop` the pill, 24 high, answers to touches over 44. The offsets of 16 and 42 exceed
 * that slop of 10, so the added area stays inside the parent, beyond which it would not count.
 */
const styles = StyleSheet.create({
  counter: {
    position: 'absolute',
    right: 16,
    bottom: 42,
    height: 24,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
