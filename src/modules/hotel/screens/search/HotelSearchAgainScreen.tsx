/*
 * Draws the stored searches as cards that can be removed one by one or all together. The records
 * come straight from the search-again store and are redrawn through the observer wrapper, so a
 * removal needs no callback to refresh the list.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { RecentSearches } from '@/common/components/UI/RecentSearches';
import { useStores } from '@/common/functions/hook/useStores';
import { keepDatesFresh } from '@/common/functions/keepDatesFresh';
import { NotFoundHotel } from '../../components/NotFoundHotel';
import { SearchAgainCard } from '../../components/search/SearchAgainCard';
import { HotelAlertManager } from '../../managers/HotelAlertManager';
import { HotelSearchAgainManager, type SearchAgainRecord } from '../../managers/HotelSearchAgainManager';

/** Every search that can be run again. */
export const HotelSearchAgainScreen = observer(function HotelSearchAgainScreen() {
  const { HotelSearchAgainUIStore: store, HotelMainUIStore } = useStores().HotelRootStore;
  // The effect hands back what keepDatesFresh returns, so its clean-up runs when the screen
  // unmounts.
  useEffect(() => keepDatesFresh(HotelMainUIStore), [HotelMainUIStore]);
  // The close icon appears in edit mode alone. A record is removed by its searchId, while its
  // React key comes from keyFind.
  const card = (item: SearchAgainRecord, isEdited: boolean) => (
    <SearchAgainCard
      key={HotelSearchAgainManager.keyFind(item)}
      item={item}
      isFullWidth
      iDisbaleIconDetail
      iconRight={isEdited ? ImageManager.v2.icon16.Close_16px : undefined}
      iconRightAction={() => void store.removeHistorySearchHotel(item.searchId)}
    />
  );
  return (
    <RecentSearches
      searches={store.searchAgainHistory}
      renderCard={card}
      onClearAll={() => HotelAlertManager.clearSearchHistory()}
      empty={<NotFoundHotel context="searches" />}
    />
  );
});
