/*
 * Turns the state of the filter store into a row of chips, each of which opens the filter screen
 * on its own page. Until the choices have loaded, all five chips show and a press does nothing;
 * afterwards the groups without choices drop out.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { Filter } from '@/common/components/UI/filter/Filter';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { Hotel, type HotelNavigation } from '../../routes';

/** How many hotels were found, and a chip for each group of choices. They open nothing until the choices are known. */
export const FilterHeader = observer(function FilterHeader() {
  const { HotelListUIStore, HotelFilterUIStore: filter } = useStores().HotelRootStore;
  const navigation = useNavigation<HotelNavigation>();
  const { t } = useTranslation();
  const { total, hasFailed } = HotelListUIStore;
  const offers = filter.isFillterActive;
  const isReady = filter.status === 'succeeded';
  // The redirect names the result list as the route to go on to from the filter screen.
  const open = (activePage: number) =>
    navigation.navigate(Hotel.Filter, { activePage, redirect: { router: Hotel.List } });
  // The place is counted after the filtering, so it is the position among the chips that remain.
  // Without stars, price moves from place 2 to 1 and opens page 1. The pages of the filter screen
  // must follow the same order and leave out the same groups.
  const chips = [
    { value: t('hotel.filter.sort'), isInfomation: filter.sortSelect, isOffered: offers.isSortList },
    { value: t('hotel.filter.star'), isInfomation: filter.starSelect, isOffered: offers.isStarList },
    { value: t('hotel.filter.price'), isInfomation: filter.priceSelect, isOffered: offers.isPriceList },
    { value: t('hotel.filter.facilities'), isInfomation: filter.facilitiesSelect, isOffered: offers.isFacilityList },
    { value: t('hotel.filter.type'), isInfomation: filter.typeSelect, isOffered: offers.isTypeList },
  ]
    .filter(({ isOffered }) => isOffered || !isReady)
    .map((chip, place) => ({ ...chip, onPress: () => isReady && open(place) }));
  // A total of 0 is an answer and ends the loading, as does a failure, which leaves the total
  // undefined.
  const isLoading = total === undefined && !hasFailed;
  return <Filter filterList={chips} loading={isLoading} totalValue={total} style={styles.strip} />;
});

// The bar behind it has round corners for a guest.
const styles = StyleSheet.create({ strip: { backgroundColor: 'transparent' } });
