/*
 * Pages through a hotel's pictures and loads them little by little. Scroll events feed two counts:
 * the page shown in the counter, and the furthest picture mounted so far. Pages beyond that one
 * are there as empty boxes, so the scroll width is right from the start. The heart is a component
 * of its own that watches the favourites store.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Pressable, ScrollView, StyleSheet } from 'react-native';
import { Like } from '@/common/components/Base/Like';
import { WrapIMGCard, WrapTextRight } from '@/common/components/Base/layout/StyledBoxes';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { fingersOnly } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { ImageError } from '@/common/components/UI/gallery/ImageError';
import { useStores } from '@/common/functions/hook/useStores';
import { scrollByMouse } from '@/platform/screen/mouseScroll';
import type { HotelFavEntry } from '../../models/favourites/HotelData';
import type { ModelImage } from '../../models/ModelImage';
import { PICTURE_NOT_FOUND } from '../sections/PicturePages';

type Props = { images: readonly ModelImage[]; hotelFavData: HotelFavEntry; onPress: () => void };

/** The pictures of a hotel's card, with its heart and a counter. A picture is fetched when the one before it is in view. */
export function HotelCardSwiperImages({ images, hotelFavData, onPress }: Props) {
  // The width must equal that of the scroll view, because paging stops at multiples of the view's
  // own width and follow divides by this one.
  const size = { width: CM.getScreenWidthWithMainPadding(), height: CM.getPoint(173) };
  const [shown, setShown] = useState(0);
  const [drawn, setDrawn] = useState(0);
  useEffect(scrollByMouse, []);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const page = nativeEvent.contentOffset.x / size.width;
    // The count only grows, so a picture once mounted stays when the traveller pages back. With a
    // width of 380, an offset of 10 gives 0 + 1 and mounts the second picture.
    setDrawn((before) => Math.max(before, Math.floor(page) + 1));
    // The counter changes once the page is less than a point from rest: at 379.5 of 380 the
    // distance is 0.5, and the second picture counts as shown.
    if (Math.abs(page - Math.round(page)) * size.width < 1) setShown(Math.round(page));
  };
  // A hotel without pictures gets one page, which keeps the counter at 1/1.
  const pictures = images.length ? images : [{ imageUrl: '' }];
  return (
    <WrapIMGCard isfull style={styles.frame}>
      <ScrollView
        horizontal
        pagingEnabled
        tabIndex={0}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
      >
        {pictures.map(({ imageUrl }, index) => (
          <Pressable key={String(index)} {...fingersOnly} onPress={onPress} style={size}>
            {index <= drawn && (
              <ImageError uri={imageUrl} isLoading={index === 0} propsImageNotFound={PICTURE_NOT_FOUND} />
            )}
          </Pressable>
        ))}
      </ScrollView>
      <Heart hotel={hotelFavData} />
      <WrapTextRight pointerEvents="none">
        <TextStyled size="bage" color="textWhite">{`${shown + 1}/${pictures.length}`}</TextStyled>
      </WrapTextRight>
    </WrapIMGCard>
  );
}

/**
 * Being an observer apart from the pictures, it can redraw on a change of the favourites while
 * they stay as they are.
 */
const Heart = observer(function Heart({ hotel }: { hotel: HotelFavEntry }) {
  const { HotelFavUIStore } = useStores().HotelRootStore;
  const isLike = HotelFavUIStore.checkFavoriteHotel(hotel.hotelId);
  return <Like name={hotel.hotelName} isLike={isLike} onPress={() => void HotelFavUIStore.setDataHotelFav(hotel)} />;
});

const styles = StyleSheet.create({ frame: { borderTopLeftRadius: 12, borderTopRightRadius: 12 } });
