import { useEffect, useRef } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import type { LongListHandle } from '@/platform/views/LongList.types';
import type { HotelScreenProps } from '../routes';

/** The life of the list screen, which must be an observer: what it loads, and when. */
export function useInitializeHotelList({ navigation, route }: HotelScreenProps<'List'>) {
  const {
    HotelListStore,
    HotelListUIStore: UIStore,
    HotelMainUIStore,
    HotelFilterUIStore,
  } = useStores().HotelRootStore;
  const { title, openLoading, PromiseFuncAwaitReload } = route.params ?? {};
  const searchId = HotelMainUIStore.searchId || route.params?.searchId || '';
  const refFlatList = useRef<LongListHandle>(null);

  // A link empties an open list before it asks for its own search.
  const isEmptied = UIStore.status === 'idle' && HotelMainUIStore.status !== 'pending';
  useEffect(() => {
    if (!isEmptied && UIStore.searchId === searchId) return;
    refFlatList.current?.scrollToTop();
    void UIStore.loadPage(searchId);
  }, [searchId, isEmptied, UIStore]);

  const needsChoices =
    HotelListStore.search.isCompleted && UIStore.status === 'succeeded' && HotelFilterUIStore.status !== 'succeeded';
  useEffect(() => {
    if (needsChoices) void HotelFilterUIStore.setupContentData(UIStore.searchId);
  }, [needsChoices, HotelFilterUIStore, UIStore]);

  useEffect(() => {
    if (!openLoading) return;
    navigation.setParams({ openLoading: false, PromiseFuncAwaitReload: undefined });
    refFlatList.current?.scrollToTop();
    void UIStore.refreshAfter(PromiseFuncAwaitReload);
  }, [openLoading, PromiseFuncAwaitReload, navigation, UIStore]);

  useEffect(
    () => () => {
      HotelMainUIStore.forgetSearch();
      HotelListStore.clean();
    },
    [HotelMainUIStore, HotelListStore],
  );

  // The search's own place comes first: it also follows a search that was changed over the map.
  return { UIStore, searchId, HotelMainUIStore, name: HotelMainUIStore.search.placeName || title, refFlatList };
}
