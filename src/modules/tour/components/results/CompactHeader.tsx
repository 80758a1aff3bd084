/*
 * Sums up the current search in a slim bar, with the place above the months. Both come from the
 * search store, so the observer follows a changed search without props. The bar is hidden from
 * screen readers.
 */
import { observer } from 'mobx-react-lite';
import { ImageManager } from '@/common/assets/ImageManager';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { CompactSearchBar } from '@/common/components/UI/CompactSearchBar';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';

/** What the list was searched for, in one row, while it is scrolled. */
export const CompactHeader = observer(function CompactHeader() {
  // A missing or empty title becomes a dash. With no months chosen, join gives an empty string,
  // and the text for all months takes its place; two months are parted by a comma.
  const { searchWhere, searchedMonths } = useStores().TourRootStore.TourSearchUIStore;
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <CompactSearchBar icon={ImageManager.commons.menu_tour} aria-hidden style={shadows.bar}>
      <Text weight="bold" numberOfLines={1} style={styles.place}>
        {searchWhere?.title || '-'}
      </Text>
      <Text numberOfLines={1} style={styles.months}>
        {searchedMonths.subMonthYearTH.join(', ') || t('tour.all.month')}
      </Text>
    </CompactSearchBar>
  );
});

const useStyles = themedStyles(({ typography }) => ({
  place: { marginVertical: 0, color: typography.textButton },
  months: { marginVertical: 0, fontSize: FontManager.bage, color: typography.textBody },
}));
