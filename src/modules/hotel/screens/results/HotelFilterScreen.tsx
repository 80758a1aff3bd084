/*
 * Offers the sort order and the filters of the hotel list in tabs and returns to the list, or to a
 * route named by the caller, on Done. The handlers belong to the filter store, so choices are kept
 * there and not in this screen. Done itself makes no request: it passes a function along in the
 * route params for the receiving screen to call.
 */
import { observer } from 'mobx-react-lite';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { FilterButtons } from '@/common/components/UI/filter/FilterButtons';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { ChoiceRows } from '../../components/filter/ChoiceRows';
import { FilterPage } from '../../components/filter/FilterPage';
import { PriceRange } from '../../components/filter/PriceRange';
import { StarChips } from '../../components/filter/StarChips';
import { HotelTabView } from '../../components/HotelTabView';
import { Hotel, type HotelScreenProps } from '../../routes';

/** The order and the filters of the list. Nothing is sent before Done. */
export const HotelFilterScreen = observer(function HotelFilterScreen({
  navigation,
  route,
}: HotelScreenProps<'Filter'>) {
  const { HotelFilterUIStore: filter, HotelListUIStore: list } = useStores().HotelRootStore;
  // Both may be missing: the tabs then get no index and Done goes to the list.
  const { activePage, redirect } = route.params ?? {};
  const { isSortList, isStarList, isFacilityList, isTypeList } = filter.isFillterActive;
  const { t } = useTranslation();

  // Route and params fall back separately. Without a redirect, Hotel.List receives the reload; a
  // redirect with only a router takes the reload to that route; a redirect with its own param
  // replaces the reload entirely, so getFilterAndSort is then not passed on.
  const done = () => {
    // searchId is read when the function is called, not when Done is pressed, so it is the list's
    // id at that later moment.
    const reload = { openLoading: true, PromiseFuncAwaitReload: () => filter.getFilterAndSort(list.searchId) };
    // popTo goes back to a screen already in the stack instead of piling up a second one, and
    // merge keeps the params that screen has, with the new ones laid over them.
    navigation.popTo(redirect?.router ?? Hotel.List, redirect?.param ?? reload, { merge: true });
  };
  // The fixed keys let a page keep its identity when a tab beside it appears or goes. Done is
  // locked while the filter store is pending; clearing is not.
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <HotelTabView indexTab={activePage}>
        {isSortList && (
          <FilterPage key="sort" tabtitle={t('hotel.filter.sort')} title={t('hotel.filter.sort.page')}>
            <ChoiceRows
              radioLabel={t('hotel.filter.sort.page')}
              entries={filter.sortList}
              onPress={filter.setSortList}
            />
          </FilterPage>
        )}
        {isStarList && (
          <FilterPage key="star" tabtitle={t('hotel.filter.star')} title={t('hotel.filter.star.page')}>
            <StarChips entries={filter.starList} onPress={filter.setStar} />
          </FilterPage>
        )}
        {filter.priceList && (
          <FilterPage key="price" tabtitle={t('hotel.filter.price')} title={t('hotel.filter.price.page')}>
            <PriceRange entry={filter.priceList} currency={list.currency} onChange={filter.setPrice} />
          </FilterPage>
        )}
        {isFacilityList && (
          <FilterPage
            key="facilities"
            tabtitle={t('hotel.filter.facilities.tab')}
            title={t('hotel.filter.facilities.page')}
          >
            <ChoiceRows entries={filter.facilityList} onPress={filter.setFacilityList} />
          </FilterPage>
        )}
        {isTypeList && (
          <FilterPage key="type" tabtitle={t('hotel.filter.type')} title={t('hotel.filter.type.page')}>
            <ChoiceRows entries={filter.typeList} onPress={filter.setTypeList} />
          </FilterPage>
        )}
      </HotelTabView>
      <FilterButtons
        clearText={t('hotel.button.clear.filter')}
        isDoneDisabled={filter.status === 'pending'}
        onClear={filter.setClear}
        onDone={done}
      />
    </SafeAreaWrapperContent>
  );
});
