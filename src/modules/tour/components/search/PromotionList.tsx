/*
 * Draws two toggles and, below them, a sideways row of ten identical cards built from constants.
 * The chosen kind is the only state: it marks one toggle as on and serves as the key of the row,
 * but it does not reach the cards. Each card takes its texts and price from `SAMPLE`, its picture
 * address from the configuration and its colours from the theme. No props come in and no press on
 * a card is handled.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { Toggle } from '@/common/components/Base/inputs/Toggle';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { priceText } from '@/common/components/UI/priceBars/priceText';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';

/**
 * The order here is the order of the toggles. Each value is also the end of a translation key, so
 * 'domestic' is labelled by `tour.search.tag.label.domestic`; a new kind needs a label under the
 * same prefix. `as const` lets the state accept these values and no other text.
 */
const KINDS = ['domestic', 'international'] as const;
const SAMPLE = { title: 'สวิสเซอร์แลนด์ พิชิต 2 เขา 7 วัน 4 คืน', place: 'สวิสเซอร์แลนด์', price: 85999 };

/** The promotions of the tour home. No service has any yet: both kinds show the same samples. */
export function PromotionList() {
  const { t } = useTranslation();
  const styles = useStyles();
  // A change of kind gives the ScrollView a new key, so React mounts a new one and the row starts
  // from its left end again. Without the key it would keep the old scroll position.
  const [kind, setKind] = useState<(typeof KINDS)[number]>('domestic');
  return (
    <>
      <View style={styles.row}>
        {KINDS.map((each) => (
          <Toggle
            key={each}
            text={t(`tour.search.tag.label.${each}`)}
            value={each === kind}
            onPress={() => setKind(each)}
          />
        ))}
      </View>
      <ScrollView key={kind} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {Array.from({ length: 10 }, (_, n) => (
          <SampleCard key={String(n)} />
        ))}
      </ScrollView>
    </>
  );
}

function SampleCard() {
  const styles = useStyles();
  const { fillEmpty } = useTheme().color.icon;
  // `SAMPLE.price` stays a bare number, and the currency is read afresh at each drawing of the
  // card.
  const price = priceText(SAMPLE.price, CurrencyManager.currency);
  return (
    <Card radiusSize="large" style={styles.card}>
      <CachedImage source={{ uri: ConfigurationManager.get('image.tour.promotion.sample') }} style={styles.picture} />
      <View style={styles.texts}>
        <Text weight="semibold" numberOfLines={2}>
          {SAMPLE.title}
        </Text>
        <View style={styles.placeRow}>
          <SVGBase xml={ImageManager.v2.icon16.Location_Fill_16px} color={fillEmpty} />
          <Text numberOfLines={1} style={styles.place}>
            {SAMPLE.place}
          </Text>
        </View>
        <Text weight="bold" style={styles.price}>
          {price}
          <Text strikethrough style={styles.fullPrice}>{`(${price})`}</Text>
        </Text>
      </View>
    </Card>
  );
}

/**
 * `row` lays out both the toggles and the content of the ScrollView, so a change moves both. The
 * card has no padding and the picture has the card's width of 170, so it reaches the edges and
 * rounds its own upper corners; the two widths must change together.
 */
const useStyles = themedStyles(({ typography }) => ({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingVertical: 8 },
  card: { width: 170, minHeight: 220, padding: 0 },
  picture: { width: 170, height: 130, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  texts: { padding: 8 },
  placeRow: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  place: { flexShrink: 1, fontSize: FontManager.bage, color: typography.textPlaceholder },
  price: { color: typography.textButton },
  fullPrice: { fontSize: FontManager.bage, color: typography.textDisable },
}));
