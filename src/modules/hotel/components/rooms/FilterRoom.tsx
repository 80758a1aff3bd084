/*
 * Builds the chip row over the room list: one chip for the price order, then one for each rate
 * filter. The chips read and change the page's UI store, while the count comes from the rooms
 * store.
 */
import { observer } from 'mobx-react-lite';
import { Filter } from '@/common/components/UI/filter/Filter';
import { useTranslation } from '@/core/locale/useTranslation';
import { useHotelScreen } from '../../hook/useHotelScreen';

const FILTERS = [
  ['isFreeCancellation', 'hotel.detail.room.filter.cancellation.free'],
  ['isBreakfast', 'hotel.detail.room.filter.breakfast'],
  ['isPromotion', 'hotel.detail.room.filter.promotion'],
] as const;

/** How many rooms are shown, their order and the filters of their rates. */
export const FilterRoom = observer(function FilterRoom({ isLoading }: { isLoading: boolean }) {
  const { RoomsListUIStore: page, RoomsListStore: rooms } = useHotelScreen();
  const { t } = useTranslation();
  const order = page.sortPrice.list[page.sortPrice.index];
  // With no order chosen the index finds no entry, so the chip shows no bracketed order.
  const sortChip = {
    value: t('hotel.detail.room.filter.price', { action: order ? `( ${t(order.key)} )` : '' }),
    isInfomation: !order,
    onPress: page.onOpenModalSortPrice,
  };
  const filterChips = FILTERS.map(([flag, label]) => ({
    value: t(label),
    isInfomation: !page.filter[flag],
    disableIcon: true,
    onPress: () => page.toggleFilter(flag),
  }));
  // After a failed load the total is left undefined, so that a failure is not told as a count of
  // rooms.
  return (
    <Filter
      filterList={[sortChip, ...filterChips]}
      loading={isLoading}
      totalValue={rooms.hasFailed ? undefined : rooms.roomList.roomDetails.length}
    />
  );
});
