/*
 * Shows promotion banners in a carousel under a heading and opens the address of the one that is
 * pressed. The address decides the way out: web addresses go to the linking manager, those with
 * the app's scheme to the deeplink manager.
 */
import { StyleSheet, View } from 'react-native';
import { CarouselView } from '@/common/components/Base/CarouselView';
import { Title } from '@/common/components/Base/Title';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { HairlineDivider } from '@/common/components/UI/HairlineDivider';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { LinkingManager } from '@/core/navigation/LinkingManager';
import type { PromotionResponse } from '../../models/search/PromotionResponse';
import { FittedImage } from '../FittedImage';

/** A banner leads to a web page or into the app, and nowhere else. */
function follow(address: string): void {
  if (/^https?:/i.test(address)) LinkingManager.openUrl(address);
  else if (/^vovazuzodizov:/i.test(address)) void DeeplinkManager.parse(address);
}

/** The banners under the search form. */
export function CarPromotions({ banners }: { banners?: readonly PromotionResponse[] }) {
  const { t } = useTranslation();
  // Sets the slide and the banner alike, and the height is half of it: a width of 340 gives a
  // picture of 340 by 170.
  const width = CM.getScreenWidthWithMainPadding();
  return (
    <>
      <View style={styles.head}>
        <HairlineDivider />
        <Title type="normal" text={t('car.rental.Main10')} />
      </View>
      <CarouselView
        data={banners}
        sliderWidth={CM.screenWidth()}
        itemWidth={width}
        inactiveSlideScale={0.96}
        usePagination
        renderItem={({ item, index }) => (
          <Touchable
            accessibilityLabel={`${t('car.rental.Main10')} ${index + 1}`}
            onPress={() => follow(item.deeplink)}
          >
            <FittedImage uri={item.image} width={width} height={width / 2} radius={16} />
          </Touchable>
        )}
      />
    </>
  );
}

/**
 * Only the heading is inset by the main padding; the carousel gets the full screen width and
 * places its narrower slides itself.
 */
const styles = StyleSheet.create({
  head: { gap: 16, marginTop: 24, marginBottom: 12, paddingHorizontal: MAIN_PADDINGHORIZONTAL },
});
