/*
 * Draws a band of sale offers with one tab for each product that has something on offer. The
 * fetched section decides which tabs exist, and the pressed tab, or the first one before any
 * press, decides which cards the strip holds. `products` fixes the order and look of the tabs,
 * while the cards keep the order of the content. Everything is filtered from the one section in
 * state, so changing tabs makes no new request.
 */
import { memo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Strip } from '@/common/components/Base/Strip';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { shadows } from '@/common/components/Base/theme/shadows';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { HomeManager } from '../../managers/HomeManager';
import type { FlashSale } from '../../models/ContentFlashSale';
import { ContentProductEnum } from '../../models/ContentProductEnum';
import { BlockHeader } from '../BlockHeader';
import { FittedPicture } from '../FittedPicture';
import { FlashSaleButtonTypeProduct } from '../FlashSaleButtonTypeProduct';
import { Linked } from '../Linked';
import { Picture } from '../Picture';
import { StartPrice } from '../StartPrice';
import { useSection } from '../useSection';

const { flight, hotel, car_rental, tour } = ContentProductEnum;
/**
 * The order here is the order of the tabs and also decides which one is open at first. `as const`
 * keeps the icon names as literals, which lets them index `icon32` with type checking.
 */
const products = [
  { type: flight, icon: 'Filter_Toggle_Flight', label: 'home.content.tabview.flight' },
  { type: hotel, icon: 'Filter_Toggle_Hotel', label: 'home.content.tabview.hotel' },
  { type: car_rental, icon: 'Filter_Toggle_Car', label: 'home.content.tabview.car.rental' },
  { type: tour, icon: 'Filter_Toggle_Tour', label: 'home.content.tabview.tour' },
] as const;

type Props = { locale: string; style?: StyleProp<ViewStyle> };

/** Offers of the day, one product at a time. */
export const FlashSaleBlock = memo(function FlashSaleBlock({ locale, style }: Props) {
  const { t } = useTranslation();
  const { typography } = useTheme().color;
  const styles = useStyles();
  const section = useSection(HomeManager.fetchContentFlashSale);
  // Stays undefined until a tab is pressed. The default cannot be stored here at the first render,
  // since the section has not arrived by then.
  const [chosen, setChosen] = useState<string>();
  if (!section) return null;

  // Filters `products`, not the content, so tabs keep their fixed order and appear once however
  // many items share a type. An item of a type outside `products` gets no tab and is not shown.
  const offered = products.filter(({ type }) => section.content.some((item) => item.type === type));
  // With items of type tour, hotel and tour, `offered` is hotel then tour, so hotel is active
  // until tour is pressed. `flight` is reached only when nothing is offered; the tab row is then
  // left out and the strip has no cards.
  const active = chosen ?? offered[0]?.type ?? flight;
  const banner = section.imageBannerLocale(locale);
  // The strip is keyed by the active product, so a change of tab mounts a new one instead of
  // carrying over state from the last product's strip. Card keys are positions in the whole
  // content, so they stay unique after filtering; items of other types yield `false`, which React
  // draws as nothing.
  return (
    <View style={[styles.band, style]}>
      <BlockHeader title={t(section.title)} uri={section.icon} color={typography.textWhite} />
      {!!banner && (
        <View style={styles.banner}>
          <FittedPicture uri={banner} proportion={4} />
        </View>
      )}
      {offered.length > 0 && (
        <View style={styles.tabs}>
          {offered.map(({ type, icon, label }) => (
            <FlashSaleButtonTypeProduct
              key={type}
              active={type === active}
              icon={ImageManager.v2.icon32[icon]}
              text={t(label)}
              onPress={() => setChosen(type)}
            />
          ))}
        </View>
      )}
      <Strip key={active} gap={12}>
        {section.content.map(
          (item, index) =>
            item.type === active && (
              <FlashSaleCard key={String(index)} item={item} picture={item.imageLocale(locale)} />
            ),
        )}
      </Strip>
    </View>
  );
});

/**
 * Typed by plain string with undefined allowed, so any item type can be looked up. Car rental and
 * tour have no entry, and their titles are drawn without an icon.
 */
const titleIcons: Readonly<Record<string, 'Airplane_16px' | 'Hotel_16px' | undefined>> = {
  [flight]: 'Airplane_16px',
  [hotel]: 'Hotel_16px',
};

/**
 * One offer, pressed as a whole. The subtitle is left out when empty, so it takes no line, and
 * `picture` arrives already chosen for the locale, as a string `memo` can compare.
 */
const FlashSaleCard = memo(function FlashSaleCard({ item, picture }: { item: FlashSale; picture: string }) {
  const styles = useStyles();
  const icon = titleIcons[item.type];
  return (
    <Linked link={item.deeplink} style={styles.card}>
      <Picture uri={picture} width={160} height={160} radius={16} isHead />
      <View style={styles.texts}>
        <View style={styles.titleRow}>
          {icon && <SVGBase xml={ImageManager.v2.icon16[icon]} style={styles.titleIcon} />}
          <Text weight="semibold" numberOfLines={2} style={styles.title}>
            {item.title}
          </Text>
        </View>
        {!!item.subTitle && (
          <Text numberOfLines={1} style={styles.subTitle}>
            {item.subTitle}
          </Text>
        )}
      </View>
      <StartPrice price={item.startPrice} currency={item.currency} />
    </Linked>
  );
});

/**
 * `texts` grows to fill a taller card, which keeps the price at the bottom edge. `title` may
 * shrink so that it wraps within the row beside the icon; without that, a long title could run
 * past the card's 160 points.
 */
const useStyles = themedStyles(({ background, primary, typography }) => ({
  band: { marginTop: 16, paddingVertical: 16, backgroundColor: primary },
  banner: { marginTop: 8, marginHorizontal: 16 },
  tabs: { flexDirection: 'row', gap: 8, marginTop: 16, marginBottom: 8, marginHorizontal: 16 },
  card: { width: 160, borderRadius: 16, backgroundColor: background.white, ...shadows.card },
  texts: { flexGrow: 1, paddingHorizontal: 8, paddingVertical: 8, backgroundColor: background.whiteOverlay },
  titleRow: { flexDirection: 'row', gap: 4 },
  titleIcon: { marginTop: 4 },
  title: { flexShrink: 1 },
  subTitle: { fontSize: FontManager.bage, color: typography.textBody },
}));
