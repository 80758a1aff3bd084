/*
 * Shows a short row of earlier searches with a heading whose link calls `onSeeAll`. The records
 * come from the caller and are neither sorted nor changed here. The cards handle their own
 * presses; this component decides how many there are and when the strip starts afresh.
 */
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/common/components/Base/Divider';
import { Strip } from '@/common/components/Base/Strip';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { HotelSearchAgainManager, type SearchAgainRecord } from '../../managers/HotelSearchAgainManager';
import { SearchAgainCard } from './SearchAgainCard';
import { SectionHeading } from './SectionHeading';

type Props = { records: readonly SearchAgainRecord[]; onSeeAll: () => void };

/** The five newest searches, under a line. */
export function HotelSearchAgainList({ records, onSeeAll }: Props) {
  const { t } = useTranslation();
  // Takes the first five as they come, so the caller must pass the newest first. Of 8 records the
  // last three are left out; 3 records are all shown.
  const shown = records.slice(0, 5);
  // Without records the line and the heading go too, not just the strip.
  if (shown.length === 0) return null;
  return (
    <View style={styles.block}>
      <Divider containerStyle={styles.line} />
      <SectionHeading
        type="iconShadow"
        text={t('hotel.title.search_again')}
        link={t('hotel.search.searchAction')}
        onPress={onSeeAll}
      />
      {/* Other searches start the row at its beginning again. */}
      <Strip key={shown.map(HotelSearchAgainManager.keyFind).join()} gap={12}>
        {shown.map((item) => (
          <SearchAgainCard key={HotelSearchAgainManager.keyFind(item)} item={item} />
        ))}
      </Strip>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: 12 },
  line: { marginBottom: 16, marginHorizontal: MAIN_PADDINGHORIZONTAL },
});
