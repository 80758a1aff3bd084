/*
 * Offers the search filters in tabs, or a notice with a retry when the filter store has failed.
 * The tab pages get no props and find their state themselves, so this screen only arranges them.
 * The buttons below stay in either case: one clears the selection, the other returns to the list
 * and applies it.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { NewTabView, TabPage } from '@/common/components/Base/tabs/NewTabView';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { FilterButtons } from '@/common/components/UI/filter/FilterButtons';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import {
  CategoryTabView,
  DurationTabView,
  PlaceTabView,
  PriceTabView,
  SortTabView,
} from '../../components/results/filterTabs';
import { Activities, type ActivitiesScreenProps } from '../../routes';

/**
 * The order here is the order of the tabs. The title serves as React key as well, so no two tabs
 * may share one. `as const` keeps each entry a pair of text key and component; otherwise both
 * places would have the type of either.
 */
const tabs = [
  ['activities.main.category.title', CategoryTabView],
  ['activity.filter.title.place', PlaceTabView],
  ['activities.booking.detail.summary.price.title', PriceTabView],
  ['flight.filter.tab.title.sort', SortTabView],
  ['activity.filter.title.duration', DurationTabView],
] as const;

/** Narrows the search. A choice is in the store at once, and in the list after Done. */
export const ActivitiesFilterScreen = observer(function ActivitiesFilterScreen({
  navigation,
}: ActivitiesScreenProps<'ActivitiesFilter'>) {
  // `searchStore` is needed for the retry alone, which loads the filter again for the subject
  // being searched.
  const { filterStore, listStore, searchStore } = useStores().ActivitiesRootStore;
  const styles = useStyles();
  const { t } = useTranslation();
  const done = () => {
    // The list comes to the front first, and the filter is applied without waiting, so the
    // traveller is not held here while results load.
    navigation.navigate(Activities.List);
    void listStore.applyFilter();
  };
  return (
    <View style={styles.screen}>
      {filterStore.hasFailed ? (
        <LoadFailed
          title={t('activities.filter.failed.title')}
          onRetry={() => void filterStore.setFilter(searchStore.subject)}
          style={styles.failed}
        />
      ) : (
        <NewTabView>
          {tabs.map(([title, Page]) => (
            <TabPage key={title} tabtitle={t(title)}>
              <Page />
            </TabPage>
          ))}
        </NewTabView>
      )}
      <FilterButtons onClear={() => filterStore.clearSelected()} onDone={done} />
    </View>
  );
});

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  failed: { flex: 1 },
}));
