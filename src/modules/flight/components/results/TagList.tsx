/*
 * Draws a row with one alert tag that tells how many seats an offer has left. At zero the tag is
 * left out, but the row and its `style` remain.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Tag } from '@/common/components/Base/Tag';
import { useTranslation } from '@/core/locale/useTranslation';
import type { SearchResult } from '../../models/results/SearchResult';

/** What should make a traveller hurry: the seats that are left. */
export function TagList({ data, style }: { data: SearchResult; style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  // The number is written in front of the translation and also passed as `count`, so the wording
  // can differ between one seat and several.
  const { availability: seats } = data;
  return (
    <View style={[styles.row, style]}>
      {seats !== 0 && (
        <Tag
          mode="alert"
          icon={ImageManager.v2.icon16.Econmy_16px}
          text={`${seats} ${t('flight.search.seat.left', { count: seats })}`}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 } });
