/*
 * Shows pictures as pages of a sideways list and reports two things: the page that has come to
 * rest in view, and a tap. Taps are told from swipes by time and distance, since both begin with a
 * touch on the picture. The width is read from the screen and used for pages, offsets and page
 * numbers alike, so these must change together.
 */
import { memo, useEffect, useRef } from 'react';
import { FlatList, type GestureResponderEvent, Platform, Pressable, type ViewStyle } from 'react-native';
import type { SlidePicture } from '@/app/stores/HotelModelStore';
import { CM } from '@/common/components/Base/theme/CM';
import { ImageError } from '@/common/components/UI/gallery/ImageError';
import { useTranslation } from '@/core/locale/useTranslation';
import { scrollByMouse } from '@/platform/screen/mouseScroll';

type Props = {
  images: readonly SlidePicture[];
  height: number;
  /** A picture has come into view as a whole. */
  onTurn: (index: number) => void;
  onTap: () => void;
  watermarkStyle?: ViewStyle;
};

export const PICTURE_NOT_FOUND = { width: 60, height: 60, textStyle: { marginTop: 8 } };
/**
 * Gives an empty list one page to draw. As a constant it is the same array on each render.
 */
const NO_PICTURE: readonly SlidePicture[] = [{ imageUrl: '' }];

/** A touch that lasts longer (ms), or moves further, is the start of a swipe. */
const TAP = { time: Platform.OS === 'ios' ? 200 : 500, way: 10 };
/**
 * Does nothing, but has to be passed: `Pressable` drops `onPress` after a long press only if it
 * has a long-press handler.
 */
const ignore = () => {};

/** Pictures as wide as the screen, one a page. Without any, one page says so. */
export const PicturePages = memo(function PicturePages({ images, height, onTurn, onTap, watermarkStyle }: Props) {
  const { t } = useTranslation();
  const width = CM.screenWidth();
  // A ref, because noting where a touch began needs no new render.
  const start = useRef({ pageX: 0, pageY: 0 });
  // Runs once after mounting; whatever `scrollByMouse` returns is taken by React as the cleanup.
  useEffect(scrollByMouse, []);
  const begin = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    start.current = { pageX, pageY };
  };
  const end = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const moves = [pageX - start.current.pageX, pageY - start.current.pageY];
    // Either direction alone can rule out a tap: a move of 6 and 8 counts as one, a move of 0 and
    // 10 does not.
    if (!moves.some((way) => Math.abs(way) >= TAP.way)) onTap();
  };
  return (
    <FlatList
      data={images.length ? images : NO_PICTURE}
      keyExtractor={(_picture, index) => String(index)}
      renderItem={({ item, index }) => (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('hotel.photo.number', { number: index + 1, total: Math.max(images.length, 1) })}
          delayLongPress={TAP.time}
          onLongPress={ignore}
          onPressIn={begin}
          onPress={end}
          style={{ width, height }}
        >
          <ImageError
            uri={item.imageUrl}
            textWatermark={item.textWatermark}
            textWatermarkStyle={watermarkStyle}
            propsImageNotFound={PICTURE_NOT_FOUND}
          />
        </Pressable>
      )}
      getItemLayout={(_data, index) => ({ length: width, offset: width * index, index })}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      initialNumToRender={1}
      maxToRenderPerBatch={2}
      windowSize={3}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
        // With a width of 400, an offset of 399.5 gives page 1.
        const page = Math.round(contentOffset.x / width);
        // Reports within one point of a page's edge: 399.5 passes, 200 does not. It may report the
        // same page repeatedly, so `onTurn` has to bear that. A list not yet laid out has width 0
        // and is skipped.
        if (layoutMeasurement.width && Math.abs(contentOffset.x - page * width) < 1) onTurn(page);
      }}
    />
  );
});
