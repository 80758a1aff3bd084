/*
 * Turns the filter store's summaries into chips and the list store's total into a count. Any list
 * status but succeeded shows as loading.
 */
import { observer } from 'mobx-react-lite';
import { Filter } from '@/common/components/UI/filter/Filter';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';

/** How many tours there are, and a chip for every page of the filter. */
export const TourFilterHeader = observer(function TourFilterHeader({ onOpen }: { onOpen: (page: number) => void }) {
  const { TourFilterUIStore: filter, TourListUIStore: list } = useStores().TourRootStore;
  const { t } = useTranslation();
  // The position in this array is the page number given to onOpen: 0 for sorting up to 3 for
  // airlines. Reordering the chips changes which page opens.
  const chips = [
    { value: t('tour.filter.sort'), isInfomation: filter.sortSelect, needsTours: true },
    { value: t('flight.filter.tab.title.price'), isInfomation: filter.priceSelect },
    { value: t('tour.filter.duration'), isInfomation: filter.durationSelect },
    { value: t('flight.filter.tab.title.airlines'), isInfomation: filter.airlinesSelect },
  ];
  return (
    <Filter
      loading={list.status !== 'succeeded'}
      totalValue={list.total}
      filterList={chips.map(({ needsTours, ...chip }, page) => ({
        ...chip,
        // With an empty list sorting doesn't open, but the other pages do, so a filter can still
        // be loosened.
        onPress: () => (!needsTours || list.tourListInfo.length > 0) && onOpen(page),
      }))}
    />
  );
});
