/*
 * Ties the map and the strip of cards together through one index in the store. A pressed marker
 * scrolls the strip and then chooses its hotel; a scrolled strip chooses the hotel of its leading
 * card; choosing stores the index and moves the camera. Each movement can set off events of the
 * others, so the last action is recorded first and the handlers consult it.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { priceText } from '@/common/components/UI/priceBars/priceText';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { MapPanel } from '@/platform/views/MapPanel';
import type { MapHandle, MapMarker, MapPoint } from '@/platform/views/MapPanel.types';
import { type MapOptions, useDerivedHotelMaps } from '../../hook/useDerivedHotelMaps';
import type { ModelItemHotelSuggest } from '../../models/ModelHotelSuggests';
import type { SearchArea } from '../../models/map/mapArea';
import { NO_HOTEL } from '../../stores/map/HotelMapsUIStore';
import { MapHotelStrip, type StripHandle } from './MapHotelStrip';
import { MarkerPrice } from './MarkerPrice';
import { shownPrices } from './shownPrices';

type Props = {
  /** The centre to start on. */
  locationPoint: MapPoint;
  option: MapOptions;
  /** Another piece of the map is to be searched. */
  onRegionChange: (area: SearchArea) => void;
  onPressHotel: (hotel: ModelItemHotelSuggest) => void;
};

/** The map with a price for each hotel. It keeps camera, marker and card on the same one. */
export const MapHotel = observer(function MapHotel({ locationPoint, option, onRegionChange, onPressHotel }: Props) {
  const { AuthStore, HotelRootStore } = useStores();
  const { HotelMapsUIStore: store } = HotelRootStore;
  const { hotels, indexActiveHotelList: active } = store;
  const { t } = useTranslation();
  const map = useRef<MapHandle>(null);
  const strip = useRef<StripHandle>(null);
  const { region, changeLatLong, lastAction, setLastAction } = useDerivedHotelMaps(
    locationPoint,
    onRegionChange,
    option,
  );

  // A position without a hotel is ignored, as when the strip reports one beyond the end of the
  // list.
  const choose = (position: number) => {
    const hotel = hotels[position];
    if (!hotel) return;
    store.setIndexActiveHotelList(position);
    map.current?.moveTo({ latitude: hotel.lat, longitude: hotel.long });
  };
  // The action is set before the strip moves, since that scrolling calls scrollStrip for the cards
  // on the way, and each of them would be chosen in turn.
  const pressMarker = (id: string) => {
    setLastAction('marker-press');
    strip.current?.scrollToIndex(Number(id));
    choose(Number(id));
  };
  const scrollStrip = (position: number) => {
    // A strip that is hidden moves only because its hotels were replaced.
    if (lastAction() === 'marker-press' || !store.isShowList) return;
    setLastAction('list-scroll');
    // The strip reports the same card many times during one drag. The index is read from the store
    // at that moment, so the camera is moved once for each new card.
    if (position !== store.indexActiveHotelList) choose(position);
  };

  // The id is the position as text, which pressMarker turns back into a number, so markers and
  // strip must use the same list. A rate that rounds to 0 reads as sold out.
  const markers = hotels.map((hotel, position): MapMarker => {
    const { sellingRate } = shownPrices(hotel, AuthStore.isAuthenticated);
    const text = sellingRate > 0 ? priceText(sellingRate, hotel.currency) : t('hotel.button.soldout');
    const isActive = position === active;
    return {
      id: String(position),
      latitude: hotel.lat,
      longitude: hotel.long,
      isActive,
      label: `${text} ${hotel.hotelName}`,
      view: <MarkerPrice text={text} active={isActive} />,
    };
  });
  // A region that changes while no action is recorded drops the choice; one that follows a marker
  // or the strip keeps it.
  return (
    <View testID="hotel-map" style={styles.map}>
      <MapPanel
        ref={map}
        initialRegion={region}
        markers={markers}
        showsUserLocation
        onMarkerPress={pressMarker}
        onRegionChange={() => lastAction() || store.setIndexActiveHotelList(NO_HOTEL)}
        onRegionChangeComplete={changeLatLong}
      />
      <MapHotelStrip
        ref={strip}
        data={hotels}
        isShown={store.isShowList}
        onScroll={scrollStrip}
        onPress={onPressHotel}
      />
    </View>
  );
});

const styles = StyleSheet.create({ map: { flex: 1 } });
