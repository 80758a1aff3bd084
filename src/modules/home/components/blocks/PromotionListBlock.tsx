/*
 * Presents the promotions of one section as a carousel with page marks under a title. `useSection`
 * gets the section from `HomeManager`, and `renderItem` turns each entry into a linked picture
 * named by the section title and its number.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CarouselView } from '@/common/components/Base/CarouselView';
import { Title } from '@/common/components/Base/Title';
import { CM } from '@/common/components/Base/theme/CM';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { HomeManager } from '../../managers/HomeManager';
import { LinkedPicture } from '../LinkedPicture';
import { useSection } from '../useSection';

type Props = { locale: string; style?: StyleProp<ViewStyle> };

/** Offers to leaf through. */
export const PromotionListBlock = memo(function PromotionListBlock({ locale, style }: Props) {
  const { t } = useTranslation();
  const section = useSection(HomeManager.fetchContentPromotion);
  if (!section) return null;
  // The carousel spans the whole screen width, and the side margin is carried by each slide
  // instead. With slides laid out 332 apart, the first picture runs from 16 to 336 and the second
  // starts at 348, leaving 12 between them.
  return (
    <View style={[styles.block, style]}>
      <Title type="normal" text={t(section.title)} textStyle={styles.title} style={styles.header} />
      <CarouselView
        data={section.content}
        sliderWidth={CM.screenWidth()}
        itemWidth={332}
        activeSlideAlignment="start"
        usePagination
        renderItem={({ item, index }) => (
          <LinkedPicture
            item={item}
            name={`${t(section.title)} ${index + 1}`}
            locale={locale}
            width={320}
            height={120}
            radius={8}
            style={styles.slide}
          />
        )}
      />
    </View>
  );
});

/**
 * The slide's left margin equals the header's, so a picture at the start position lines up with
 * the title.
 */
const styles = StyleSheet.create({
  block: { marginTop: 16 },
  header: { marginHorizontal: 16, marginBottom: 12 },
  title: { fontSize: FontManager.small },
  slide: { marginLeft: 16 },
});
