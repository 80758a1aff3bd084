/*
 * Mounts what lies over the hotel's page: its sheets and the bar that leads to the rooms. The host
 * itself only decides whether each part exists, by focus, by load state and by a route parameter.
 * `Sheets` joins the content store, which holds the data, with the page store, which holds the
 * open flags and the handlers. `SelectRoomBar` follows the hotel, price and room stores and pushes
 * the rooms' page.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { MainPriceBar } from '@/common/components/UI/priceBars/MainPriceBar';
import { useTranslation } from '@/core/locale/useTranslation';
import { useHotelParams, useHotelScreen } from '../../hook/useHotelScreen';
import { Hotel, type HotelNavigation } from '../../routes';
import { ModalCleanliness } from './Cleanliness';
import { ModalFacilitiesServices } from './FacilitiesAndServices';
import { ModalFacilitiesItemSeeMore } from './GroupCard';
import { ModalLandmarks } from './Landmarks';
import { ModalLanguages } from './Languages';
import { ModalNearbyPlaces } from './NearbyTransportation';
import { ModalPolicies } from './Policies';
import type { Loading } from './Section';
import { ModalSHACertified } from './SHACertified';

/** The first frames of the loaded page are left to its sections (ms). */
const BAR_DELAY = 450;

/** The sheets of the hotel's page, and the bar at its foot. */
export function HotelContentModalHost({ isLoad }: Loading) {
  const { isNoSelectRooms } = useHotelParams();
  const isFocused = useIsFocused(); // the same hotel may be open twice, with one set of sheets
  const [isBarReady, setBarReady] = useState(false);
  // The timer starts once loading ends and is cleared if the page closes or loads again within
  // those 450 ms. Nothing sets the flag back, so a bar that has appeared stays through a later
  // reload and shows its waiting state instead.
  useEffect(() => {
    if (isLoad) return;
    const timer = setTimeout(() => setBarReady(true), BAR_DELAY);
    return () => clearTimeout(timer);
  }, [isLoad]);
  return (
    <>
      {isFocused && <Sheets />}
      {isBarReady && !isNoSelectRooms && <SelectRoomBar />}
    </>
  );
}

/**
 * Mounted during loading too, since only focus decides. `hotelContent` must therefore have its
 * nested parts from the start: paths such as `content.localInformation.landmarksInfo.landmarks`
 * are read without a check. An observer of its own, so opening a sheet does not render the bar
 * again.
 */
const Sheets = observer(function Sheets() {
  const { HotelContentUIStore: page, HotelContentStore } = useHotelScreen();
  const { hotelContent: content } = HotelContentStore;
  return (
    <>
      <ModalFacilitiesServices
        data={content.facilitiesAndServices.facilities}
        visible={page.isOpenModalFacilitiesServices}
        onClose={page.onCloseModalFacilitiesServices}
      />
      <ModalFacilitiesItemSeeMore
        data={page.ModalFacilitiesItemSeeMoreDataProps}
        visible={page.isOpenModalFacilitiesItemSeeMore}
        onClose={page.onCloseModalFacilitiesItemSeeMore}
      />
      <ModalLandmarks
        data={content.localInformation.landmarksInfo.landmarks}
        visible={page.isOpenModalLandmarks}
        onClose={page.onCloseModalLandmarks}
      />
      <ModalNearbyPlaces
        data={content.localInformation.nearbyPlacesInfo.nearbyPlaces}
        visible={page.isOpenModalNearbyPlaces}
        onClose={page.onCloseModalNearbyPlaces}
      />
      <ModalCleanliness
        data={content.highlight.cleanlinessInfo.cleanliness}
        visible={page.isOpenModalCleanliness}
        onClose={page.onCloseModalCleanliness}
      />
      <ModalSHACertified
        data={content.certificates}
        visible={page.isOpenModalSHACertified}
        onClose={page.onCloseModalSHACertified}
      />
      <ModalPolicies
        data={content.policies.policies}
        visible={page.isOpenModalPolicies}
        onClose={page.onCloseModalPolicies}
      />
      <ModalLanguages
        data={content.languageSpoken.languageSpokes}
        visible={page.isOpenModalLanguages}
        onClose={page.onCloseModalLanguages}
      />
    </>
  );
});

const SelectRoomBar = observer(function SelectRoomBar() {
  const { HotelContentUIStore: page, HotelContentStore: hotel, RoomsListStore: rooms } = useHotelScreen();
  // The route's title wins. If it is empty or was not given, `||` falls back to the name in the
  // loaded content.
  const { hotelId, title } = useHotelParams();
  // Focus is asked for at the moment of the tap. `push` adds a page on every call, so a second
  // quick tap would stack the rooms twice; once the first has taken the focus, the second does
  // nothing.
  const navigation = useNavigation<HotelNavigation>();
  const { t } = useTranslation();
  // Another hotel's rooms may lie below: going back to them would close this page, and its stores with it.
  const openRooms = () =>
    navigation.isFocused() &&
    navigation.push(Hotel.RoomsList, {
      title: title || hotel.hotelContent.hotelInfo.hotelName,
      hotelId,
      searchId: hotel.getCriteria?.searchId,
    });
  // A price that was lost can still come with the rooms. Without either, the rooms' page offers another try.
  const isPriceAwaited =
    !page.isPriceReady && [hotel.priceStatus, rooms.status].some((status) => status.startsWith('pending'));
  // With no price ready, `priceStatus` at 'failed' and `rooms.status` at 'pending', the bar still
  // waits. When both have failed and the hotel itself is no longer pending, the button opens up.
  // Outdated rooms alone turn on `loading` below but leave `disabledSubmit` false.
  const isWaiting = hotel.status === 'pending' || isPriceAwaited;
  return (
    <MainPriceBar
      dataContent={page.dataContent}
      dataPromotion={page.promotionMetadata}
      useTopContent={page.useTopContent}
      textButton={t('hotel.content.button.selectRoom')}
      disabledSubmit={isWaiting}
      loading={isWaiting || rooms.isOutdated}
      onSubmit={openRooms}
    />
  );
});
