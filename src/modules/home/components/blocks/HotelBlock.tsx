/*
 * Draws a titled strip of hotel cards from the section that `useSection` fetches through
 * `HomeManager`. The block does not read `stores` or choose pictures itself; it passes the stores
 * and the locale on to each `HotelContentCard`.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { RootStore } from '@/app/RootStore';
import { Strip } from '@/common/components/Base/Strip';
import { useTranslation } from '@/core/locale/useTranslation';
import { HomeManager } from '../../managers/HomeManager';
import { BlockHeader } from '../BlockHeader';
import { HotelContentCard } from '../HotelContentCard';
import { useSection } from '../useSection';

type Props = { stores: RootStore; locale: string; style?: StyleProp<ViewStyle> };

export const HotelBlock = memo(function HotelBlock({ stores, locale, style }: Props) {
  const { t } = useTranslation();
  const section = useSection(HomeManager.fetchContentHotel);
  // Until a section arrives, and after a failed request, the block takes no space at all, margin
  // included.
  if (!section) return null;
  return (
    <View style={[styles.block, style]}>
      <BlockHeader title={t(section.title)} uri={section.icon} />
      <Strip gap={8} style={styles.cards}>
        {section.content.map((item, index) => (
          <HotelContentCard key={String(index)} item={item} locale={locale} stores={stores} />
        ))}
      </Strip>
    </View>
  );
});

const styles = StyleSheet.create({ block: { marginTop: 16 }, cards: { marginTop: 8 } });
