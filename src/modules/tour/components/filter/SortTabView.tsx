/*
 * Shows the entries of sortList as a group of which one can be chosen. A press writes the type to
 * the filter store, and the store's sorting in turn decides which row is marked, so the mark moves
 * only when the store has changed.
 */
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { Pressable, View } from 'react-native';
import { Divider } from '@/common/components/Base/Divider';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { fingersOnly } from '@/common/components/Base/Touchable';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { FilterPage } from './FilterPage';
import { sortList } from './sortList';

/** The order of the list. */
export const SortTabView = observer(function SortTabView() {
  const { TourFilterUIStore: filter } = useStores().TourRootStore;
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <FilterPage>
      <Title type="normal" text={t('tour.sort.by')} />
      <View role="radiogroup" aria-label={t('tour.sort.by')}>
        {sortList.map(({ type, cmsCode, isActive }) => {
          // Row and box share these props, so a press on either sets the same order, and an
          // inactive order disables both.
          const touch = { disabled: !isActive, onPress: () => filter.setSort(type) };
          // The types in sortList differ, so at most one row is chosen. Should the store hold an
          // inactive order, its label still gets the disabled colour, as that style comes last.
          const isChosen = type === filter.sorting;
          return (
            <Fragment key={type}>
              <Pressable {...fingersOnly} {...touch} style={styles.row}>
                <Text weight="semibold" style={[styles.label, isChosen && styles.chosen, !isActive && styles.disabled]}>
                  {t(cmsCode)}
                </Text>
                <CheckBox isOneOf {...touch} value={isChosen} accessibilityLabel={t(cmsCode)} />
              </Pressable>
              <Divider />
            </Fragment>
          );
        })}
      </View>
    </FilterPage>
  );
});

const useStyles = themedStyles(({ typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52 },
  label: { flex: 1 },
  chosen: { color: typography.textComplete },
  disabled: { color: typography.textDisable },
}));
