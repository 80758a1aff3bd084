/*
 * Puts the title, the button to the map and the filter chips into the header of the result list.
 * The configuration decides whether the button is there at all, and the hotels found so far decide
 * whether it works.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { ImageManager } from '@/common/assets/ImageManager';
import { useStores } from '@/common/functions/hook/useStores';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { NAVBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { Hotel, type HotelNavigation } from '../../routes';
import { FilterHeader } from './FilterHeader';
import { ResultHeader } from './ResultHeader';

/**
 * ListHotels uses this height for its top padding and its refresh spinner, so it must match what
 * the header really takes up.
 */
export const HEADER_HEIGHT = 72 + NAVBAR_HEIGHT;

/** The full header of the list. */
export const HotelListInformationBar = observer(function HotelListInformationBar({ title }: { title?: string }) {
  const { HotelListUIStore } = useStores().HotelRootStore;
  const navigation = useNavigation<HotelNavigation>();
  const { t } = useTranslation();
  const isOnHotelMaps = HotelListUIStore.hotel.length > 0;
  const map = {
    icon: isOnHotelMaps ? ImageManager.v2.icon32.map_illus : ImageManager.v2.icon32.map_illus_disable,
    iconColor: '',
    label: t('hotel.list.map'),
    // The search location is read at the press, so the map opens on the current one.
    onPress: () => isOnHotelMaps && navigation.navigate(Hotel.HotelMaps, HotelListUIStore.searchLocation),
  };
  return (
    <ResultHeader title={title} buttons={AppMenuConfigManager.get('hotel.menus.maps').visible ? [map] : []}>
      <FilterHeader />
    </ResultHeader>
  );
});
