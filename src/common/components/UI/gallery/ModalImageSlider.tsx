/*
 * Shows the store's pictures as pages that swipe sideways, with a counter below and, in a browser,
 * arrows beside it. The store gives the pictures and the start index; from then on the scroll
 * offset of the list decides the position. The arrows only scroll the list, and the scroll events
 * that follow move the counter, so swipes and arrows share one path.
 */
import { observer } from 'mobx-react-lite';
import { type ComponentRef, useRef, useState } from 'react';
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent, Platform, StyleSheet, View } from 'react-native';
import type { SlidePicture } from '@/app/stores/HotelModelStore';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL_LR } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { ImageError } from './ImageError';

/**
 * Width over height: a page 358 wide is 358 / 1.432 = 250 high.
 */
const PROPORTION = 1.432;
/**
 * Kept outside the component so that the memoised `ImageError` gets the same object at each
 * render.
 */
const NOT_FOUND = { width: 60, height: 60, textStyle: { marginTop: 8 } };

/** The pictures of `ModalStore`, one a page. To show it, see `HotelModelStore`. */
export const ModalImageSlider = observer(function ModalImageSlider() {
  const { ImageArray, indexCurrent } = useStores().ModalStore;
  // Fixed at mount: the page size, the item offsets and `follow` must share one width, or an
  // offset would no longer divide into whole pages.
  const [width] = useState(() => CM.screenWidth() - MAIN_PADDINGHORIZONTAL_LR);
  const last = ImageArray.length - 1;
  // Clamped to the list: index 6 of two pictures gives 1, a missing index gives 0, and so does an
  // empty list, where `last` is -1.
  const [first] = useState(() => Math.max(Math.min(indexCurrent || 0, last), 0));
  const [position, setPosition] = useState(first);
  const list = useRef<ComponentRef<typeof FlatList<SlidePicture>>>(null);

  /** A page counts once it is in view as a whole. */
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const page = nativeEvent.contentOffset.x / width;
    const nearest = Math.round(page);
    // With pages 358 wide, an offset of 214.8 is page 0.6; the nearest page, 1, is still 143 away,
    // so the position stays. At 357.5 it is only 0.5 away and counts, which allows for offsets
    // that settle on a fraction.
    if (Math.abs(page - nearest) * width < 1) setPosition(nearest);
  };
  // `position` changes only when the scroll arrives, so a second press before that aims at the
  // same page. The arrows are disabled at both ends, which keeps the index in range.
  const turn = (by: number) => list.current?.scrollToIndex({ index: position + by });

  // `getItemLayout` lets the list start at, or jump to, a page that it has not rendered yet.
  return (
    <View style={styles.viewer}>
      <FlatList
        ref={list}
        tabIndex={0}
        data={ImageArray}
        keyExtractor={(_picture, index) => `${index}`}
        renderItem={({ item: { imageUrl, textWatermark } }) => (
          <View style={{ width, height: width / PROPORTION }}>
            <ImageError uri={imageUrl} textWatermark={textWatermark} propsImageNotFound={NOT_FOUND} />
          </View>
        )}
        getItemLayout={(_data, index) => ({ length: width, offset: width * index, index })}
        initialScrollIndex={first}
        initialNumToRender={1}
        windowSize={3}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        style={{ width, flexGrow: 0 }}
      />
      <View style={styles.counter}>
        <Arrow isNext={false} isShown={position > 0} onPress={() => turn(-1)} />
        <TextStyled weight="bold" color="textWhite" aria-live="polite">
          {`${position + 1}/${ImageArray.length}`}
        </TextStyled>
        <Arrow isNext isShown={position < last} onPress={() => turn(1)} />
      </View>
    </View>
  );
});

type ArrowProps = { isNext: boolean; isShown: boolean; onPress: () => void };

/** Turns the pictures in a browser, where a mouse and a keyboard cannot swipe. */
function Arrow({ isNext, isShown, onPress }: ArrowProps) {
  const { t } = useTranslation();
  if (Platform.OS !== 'web') return null;
  const { Left_24px, Right_24px } = ImageManager.v2.icon24;
  // An arrow with nowhere to go turns transparent instead of being removed, so the counter does
  // not shift.
  return (
    <Touchable
      accessibilityLabel={t(isNext ? 'picture.next' : 'picture.previous')}
      disabled={!isShown}
      onPress={onPress}
      style={[styles.arrow, !isShown && styles.hidden]}
    >
      <SVGBase xml={isNext ? Right_24px : Left_24px} color={ColorManager.white} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  viewer: { alignItems: 'center' },
  counter: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16, marginTop: 16 },
  arrow: { padding: 10 },
  hidden: { opacity: 0 },
});
