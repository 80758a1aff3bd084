/*
 * Fetches promotions when it mounts and shows them as a carousel of pictures as wide as the
 * screen. The list lives in local state: it starts empty, is filled once by the request, and is
 * drawn by one `ItemContentPromotion` per slide. A slide picks its picture by locale and opens its
 * deeplink when tapped.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { CarouselView } from '@/common/components/Base/CarouselView';
import { ImageContain } from '@/common/components/Base/pictures/ImageContain';
import { CM } from '@/common/components/Base/theme/CM';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL, MAIN_PADDINGHORIZONTAL_LR } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import type { Promotion } from '@/modules/home/models/ContentPromotion';
import { HotelAPIManager } from '../../api/HotelAPIManager';

/** The content service's offers for hotel pages. Without any, also after a failure, it takes no room. */
export function HotelContentPromotion() {
  const [slides, setSlides] = useState<readonly Promotion[]>([]);
  // Runs once per mount. A reply without content becomes an empty list, and the empty rejection
  // handler leaves the list as it was, so both cases end at the `null` below.
  useEffect(() => {
    HotelAPIManager.getContentPromotion().then(
      (promotion) => setSlides(promotion?.content ?? []),
      () => {},
    );
  }, []);
  if (slides.length === 0) return null;
  return (
    <CarouselView
      usePagination
      data={slides}
      renderItem={({ item, index }) => <ItemContentPromotion item={item} number={index + 1} />}
      sliderWidth={CM.screenWidth()}
      itemWidth={CM.screenWidth() - MAIN_PADDINGHORIZONTAL}
      activeSlideAlignment="start"
      containerStyle={styles.carousel}
    />
  );
}

const ItemContentPromotion = observer(function ItemContentPromotion({
  item,
  number,
}: {
  /**
   * Without a deeplink the slide is announced as an image and is disabled, so `parse` is not
   * called for it.
   */
  item: Promotion;
  /**
   * Counted from 1, for the spoken label only.
   */
  number: number;
}) {
  const { locale } = useStores().locale;
  const { t } = useTranslation();
  return (
    <Pressable
      accessibilityRole={item.deeplink ? 'link' : 'image'}
      accessibilityLabel={`${t('hotel.detail.room.filter.promotion')} ${number}`}
      disabled={!item.deeplink}
      onPress={() => DeeplinkManager.parse(item.deeplink)}
      style={styles.slide}
    >
      <ImageContain uri={item.imageLocale(locale)} paddingVertical={MAIN_PADDINGHORIZONTAL_LR} style={styles.picture} />
    </Pressable>
  );
});

/**
 * The negative margin lets the carousel reach past its container by the page padding, and each
 * slide takes that padding back on its left. With a padding of 16 on a screen 390 wide, a slide is
 * 374 wide and its picture has 358.
 */
const styles = StyleSheet.create({
  carousel: { marginTop: 8, marginHorizontal: -MAIN_PADDINGHORIZONTAL },
  slide: { marginLeft: MAIN_PADDINGHORIZONTAL },
  picture: { borderRadius: 12 },
});
