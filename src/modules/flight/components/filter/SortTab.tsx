/*
 * Shows the sort orders as a radio group, one row per entry of sortList, and writes the choice to
 * the filter store for the leg. Nothing is kept here: the observer reads the current order on
 * render and marks the row whose type equals it.
 */
import { observer } from 'mobx-react-lite';
import { Pressable, View } from 'react-native';
import { Divider } from '@/common/components/Base/Divider';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { Text } from '@/common/components/Base/Text';
import { fingersOnly } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { FilterPage, type FilterTabProps } from './FilterPage';
import { sortList } from './sortList';

/** The order of the result list. */
export const SortTab = observer(function SortTab({ stores, type: leg }: FilterTabProps) {
  const { FlightFilterUIStore: filter } = stores.FlightRootStore;
  const { t } = useTranslation();
  const styles = useStyles();
  // When this matches no entry, no row is marked.
  const chosen = filter.currentSortType(leg);
  return (
    <FilterPage stores={stores} type={leg}>
      <View role="radiogroup" aria-label={t('flight.filter.tab.title.sort')}>
        {sortList.map(({ cmsCode, type }) => {
          // One handler serves both the row and its box, so they cannot drift apart. Pressing the
          // priceASC row calls setOrderBy('priceASC', leg). The type is also the React key, so
          // sortList must not hold an order twice.
          const choose = () => filter.setOrderBy(type, leg);
          return (
            <View key={type}>
              <Pressable {...fingersOnly} onPress={choose} style={styles.row}>
                <Text weight="semibold" style={[styles.label, type === chosen && styles.chosen]}>
                  {t(cmsCode)}
                </Text>
                <CheckBox isOneOf value={type === chosen} onPress={choose} accessibilityLabel={t(cmsCode)} />
              </Pressable>
              <Divider />
            </View>
          );
        })}
      </View>
    </FilterPage>
  );
});

const useStyles = themedStyles(({ typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 48 },
  label: { flexShrink: 1, fontSize: FontManager.textSmall, color: typography.textPrimary },
  chosen: { color: typography.textComplete },
}));
