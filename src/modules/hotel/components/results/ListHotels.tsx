/*
 * Feeds the hotels of the list store into a long list and opens the detail screen for a pressed
 * card. Reaching the end loads the next page, and pulling down or retrying after a failure runs
 * the store's refresh. Skeletons, the failure and the empty result live in the footer, below any
 * cards already there. The callbacks are kept stable so that the memoised cards are not drawn
 * again needlessly.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { type ComponentProps, type Ref, useCallback, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { NotFound } from '@/common/components/UI/NotFound';
import { SkeletonHotelCardList } from '@/common/components/UI/placeholders/SkeletonHotelCard';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { LongList } from '@/platform/views/LongList';
import type { LongListHandle } from '@/platform/views/LongList.types';
import { readStay } from '../../models/DataSearchHotel';
import type { ModelHotel } from '../../models/results/ModelHotel';
import { Hotel, type HotelNavigation } from '../../routes';
import { HotelCard } from './HotelCard';
import { HEADER_HEIGHT } from './HotelListInformationBar';

type Props = { handleScroll: ComponentProps<typeof LongList>['onScroll']; ref: Ref<LongListHandle> };
type Row = { readonly key: string; readonly hotel: ModelHotel };

/**
 * One figure for all rows, although the cards differ in height with their tags and other optional
 * lines.
 */
const CARD_HEIGHT = 400;
const keyOf = ({ key }: Row) => key;

/** The hotels found so far. Its end asks for more. */
export const ListHotels = observer(function ListHotels({ handleScroll, ref }: Props) {
  const { AuthStore, HotelRootStore } = useStores();
  const { HotelListUIStore: list, HotelListStore } = HotelRootStore;
  const navigation = useNavigation<HotelNavigation>();
  const { isAuthenticated } = AuthStore;
  const { bottom } = useInsets();

  // The key holds the hotel's place: the service may send a hotel twice.
  const rows = useMemo(
    () => list.hotel.map((hotel, place) => ({ key: `${hotel.hotelId}${hotel.searchId} ${place}`, hotel })),
    [list.hotel],
  );
  // The stay is read from the store at the press, not when the callback is made. The callback
  // depends on the store rather than on the search, so a new search does not redraw the cards.
  const open = useCallback(
    ({ searchId, hotelId, hotelName: title }: ModelHotel) =>
      navigation.navigate(Hotel.Detail, { searchId, hotelId, title, criteria: readStay(HotelListStore.search) }),
    [navigation, HotelListStore],
  );
  // A change of the sign-in state makes a new function, which brings the other prices to the rows.
  const renderRow = useCallback(
    ({ hotel }: Row) => <HotelCard hotel={hotel} isAuthenticated={isAuthenticated} onPress={open} />,
    [isAuthenticated, open],
  );
  // The store's methods are handed over without their object, so they have to be bound to the
  // store.
  return (
    <LongList
      ref={ref}
      rows={rows}
      keyOf={keyOf}
      renderRow={renderRow}
      rowHeight={CARD_HEIGHT}
      footer={FOOTER}
      onScroll={handleScroll}
      onEndReached={list.nextPageHotels}
      refreshControl={
        <PullToRefresh refreshing={list.isRefresh} onRefresh={list.handlerRefresh} progressViewOffset={HEADER_HEIGHT} />
      }
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
    />
  );
});

const HotelListSkeletonFooter = observer(function HotelListSkeletonFooter() {
  return useStores().HotelRootStore.HotelListUIStore.isShowSkeleton && <SkeletonHotelCardList />;
});

/**
 * A failure is tested first, so that it is not presented as a search without results.
 */
const ListEmpty = observer(function ListEmpty() {
  const { HotelListUIStore: list } = useStores().HotelRootStore;
  const { t } = useTranslation();
  if (list.hasFailed) return <LoadFailed title={t('hotel.failed.list')} onRetry={list.handlerRefresh} />;
  return list.isNotFound && <NotFound />;
});

/**
 * Created once outside the component, so the list gets the same element at each render. Its two
 * parts are observers and follow the store on their own.
 */
const FOOTER = (
  <>
    <HotelListSkeletonFooter />
    <ListEmpty />
  </>
);

/**
 * The first card starts 24 below the header, whose height the list leaves free at the top.
 */
const styles = StyleSheet.create({ content: { paddingTop: HEADER_HEIGHT + 24 } });
