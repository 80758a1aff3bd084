import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { LongList } from '@/platform/views/LongList';
import type { MyBookingModel } from '../../models/MyBookingModel';
import { type ProductType, productItems } from '../../models/productItems';
import { type StatusNumber, statusTabs } from '../../models/statusTabs';
import { BOOKING_ROW_HEIGHT, BookingCard } from '../card/BookingCard';
import { BookingProductFilter } from './BookingProductFilter';
import { Empty } from './Empty';
import { SortHeader } from './SortHeader';

/**
 * Kept outside the component so that the list gets the same function at each render.
 */
const keyOf = ({ key }: MyBookingModel) => key;

/** The bookings of one status, with a choice of products and an order of their own. */
export const BookingStatusList = observer(function BookingStatusList({ page }: { page: StatusNumber }) {
  const store = useStores().MyBookingRootStore.myBookingUIStore;
  const { t } = useTranslation();
  // Starts with every product in productItems chosen, so nothing in that list is filtered out at
  // first.
  const [selected, setSelected] = useState<readonly ProductType[]>(productItems);
  const { list, status } = statusTabs[page];
  const [sortBy, orderBy] = store.state[page];
  // Kept apart from the filtered bookings: the difference tells a page without bookings from one
  // whose bookings are hidden by the chips.
  const listed = store.sort(list, sortBy, orderBy);
  const bookings = listed.filter(({ type }) => selected.includes(type));
  // Changes with sortBy alone, because the cards show the date they are sorted by.
  const renderRow = useCallback((model: MyBookingModel) => <BookingCard model={model} sortBy={sortBy} />, [sortBy]);
  const openSorting = () => store.setSortingModalState(true);
  // The strict comparison matters: while hasLoaded is neither true nor false, this is false and
  // the page stays blank instead of reporting a failure. Bookings hidden by the chips lead to
  // Empty even after a failed load.
  const failed = store.hasLoaded === false && (
    <LoadFailed title={t('mybooking.failed')} onRetry={store.refresh} style={styles.whole} />
  );
  // Used in both branches, so an empty or failed page can be pulled too. The store's refresh is
  // handed over as a bare function and has to work without its receiver.
  const refresh = <PullToRefresh refreshing={store.isLoading} onRefresh={store.refresh} roomAt={0} />;
  return (
    <View style={styles.page}>
      <BookingProductFilter selected={selected} onSelect={setSelected} onOpenModalSort={openSorting} />
      {bookings.length > 0 ? (
        <LongList
          rows={bookings}
          keyOf={keyOf}
          renderRow={renderRow}
          rowHeight={BOOKING_ROW_HEIGHT}
          header={<SortHeader sortBy={sortBy} orderBy={orderBy} onOpenSorting={openSorting} />}
          refreshControl={refresh}
        />
      ) : (
        <ScrollView refreshControl={refresh} showsVerticalScrollIndicator={false} contentContainerStyle={styles.whole}>
          {listed.length > 0 || store.hasLoaded ? <Empty status={status} /> : failed}
        </ScrollView>
      )}
    </View>
  );
});

/**
 * whole lets short content grow to the full height of the scroll view.
 */
const styles = StyleSheet.create({ page: { flex: 1 }, whole: { flexGrow: 1 } });
