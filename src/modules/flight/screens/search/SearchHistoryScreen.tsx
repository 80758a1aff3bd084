/*
 * Lists the stored searches as cards and runs the one that is pressed. The list, the removals and
 * the check of an entry belong to FlightSearchUIStore, while RecentSearches decides when a card is
 * drawn in its edited form.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { RecentSearches } from '@/common/components/UI/RecentSearches';
import { useStores } from '@/common/functions/hook/useStores';
import { keepDatesFresh } from '@/common/functions/keepDatesFresh';
import { useTranslation } from '@/core/locale/useTranslation';
import { FlightNotFound } from '../../components/FlightNotFound';
import { HistorySearchCard } from '../../components/search/HistorySearchCard';
import { departureList } from '../../managers/departureList';
import { FlightAlertManager } from '../../managers/FlightAlertManager';
import type { SearchCriteria } from '../../models/search/SearchCriteria';
import { Flight, type FlightScreenProps } from '../../routes';

/** Every search that the phone remembers, to be made again or forgotten. */
export const SearchHistoryScreen = observer(function SearchHistoryScreen({
  navigation,
}: FlightScreenProps<'SearchHistory'>) {
  const { FlightSearchUIStore } = useStores().FlightRootStore;
  const { searchHistory } = FlightSearchUIStore;
  const { t } = useTranslation();
  // Runs for as long as the screen is mounted; what keepDatesFresh returns is handed to React as
  // the clean-up.
  useEffect(() => keepDatesFresh(FlightSearchUIStore), [FlightSearchUIStore]);

  const search = (entry: SearchCriteria) => {
    if (!navigation.isFocused() || !FlightSearchUIStore.onSearchHistory(entry)) return;
    // Replacing takes the history off the stack, so going back from the results leads to the
    // screen before it.
    navigation.replace(Flight.FlightSearchResult, departureList());
  };
  // The key comes from the entry, but removal goes by position. After entry 1 of three is removed,
  // the former entry 2 is redrawn with index 1 and keeps its key.
  const card = (entry: SearchCriteria, isEdited: boolean, index: number) => (
    <HistorySearchCard
      key={entry.key}
      data={entry}
      onPress={() => search(entry)}
      iconRight={isEdited ? ImageManager.v2.icon16.Close_16px : undefined}
      iconRightLabel={t('search.history.remove')}
      iconRightAction={() => FlightSearchUIStore.removeSearchHistory(index)}
    />
  );
  return (
    <RecentSearches
      searches={searchHistory}
      renderCard={card}
      onClearAll={() => FlightAlertManager.clearHistory()}
      empty={<FlightNotFound />}
    />
  );
});
