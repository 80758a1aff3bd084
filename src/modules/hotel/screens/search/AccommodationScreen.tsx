/*
 * Renders the landing page of hotel search from the stores under HotelRootStore and leads from a
 * finished search to the list of results. On mount it starts three separate loads; what they put
 * in the stores is redrawn through the observer wrapper, while the gallery stays in local state.
 * The form reports to openList, which clears what an earlier search left before it navigates.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { Strip } from '@/common/components/Base/Strip';
import { UnseenTitle } from '@/common/components/Base/UnseenTitle';
import type { Gallery } from '@/common/components/UI/landing/Gallery';
import { LandingPage } from '@/common/components/UI/landing/LandingPage';
import { useStores } from '@/common/functions/hook/useStores';
import { keepDatesFresh } from '@/common/functions/keepDatesFresh';
import { useTranslation } from '@/core/locale/useTranslation';
import { HotelAPIManager } from '../../api/HotelAPIManager';
import { HotelFavCard } from '../../components/favourites/HotelFavCard';
import { NoFavourites } from '../../components/favourites/NoFavourites';
import { HotelSearchAgainList } from '../../components/search/HotelSearchAgainList';
import { HotelSearchForm } from '../../components/search/HotelSearchForm';
import { SectionHeading } from '../../components/search/SectionHeading';
import type { HotelPlace } from '../../models/search/HotelPlace';
import { Hotel, type HotelScreenProps } from '../../routes';

/** The first screen of hotels: the search form, the latest searches and the favourites. */
export const AccommodationScreen = observer(function AccommodationScreen({
  navigation,
}: HotelScreenProps<'Accommodation'>) {
  const { SearchUIStore, HotelMainUIStore, HotelListStore, HotelFavUIStore, HotelSearchAgainUIStore } =
    useStores().HotelRootStore;
  const { t } = useTranslation();
  const [gallery, setGallery] = useState<readonly Gallery[]>([]);
  // slice copies, so the store's own array stays as it is. Of seven favourites the first five are
  // drawn; of three, all three.
  const favourites = HotelFavUIStore.favourites.slice(0, 5);

  // The loads run side by side and none is awaited, so the form can be used at once. A gallery
  // that fails to load is passed over, and the page keeps the empty array it began with.
  useEffect(() => {
    void SearchUIStore.setupSearchHistory();
    void HotelFavUIStore.setupHotelFav();
    HotelAPIManager.getHotelAdsGalleryAPIRequest().then(setGallery, () => {});
  }, [SearchUIStore, HotelFavUIStore]);

  // Tied to focus rather than to mount, because this screen stays mounted beneath the ones opened
  // from it. Without useCallback the effect would run again after each render.
  useFocusEffect(useCallback(() => keepDatesFresh(HotelMainUIStore), [HotelMainUIStore]));

  // The focus check drops a second press that comes once the list is already opening.
  const openList = (place?: HotelPlace) => {
    if (!navigation.isFocused()) return;
    // Otherwise the list would show the hotels of the search before.
    if (HotelMainUIStore.status === 'failed') HotelMainUIStore.forgetSearch();
    HotelListStore.clean();
    // The place is optional, so the list can open without a title.
    navigation.navigate(Hotel.List, { title: place?.name });
  };
  return (
    <LandingPage gallery={gallery} onBack={navigation.goBack}>
      <UnseenTitle text={t('navbar.hotel.hotelList')} />
      <MainLayout style={styles.form}>
        <HotelSearchForm store={HotelMainUIStore} onSumbit={openList} />
      </MainLayout>
      <HotelSearchAgainList
        records={HotelSearchAgainUIStore.searchAgainHistory}
        onSeeAll={() => navigation.navigate(Hotel.HotelSearchAgain)}
      />
      <SectionHeading
        type="iconShadow"
        icon={ImageManager.v2.icon20.Favorite_20px}
        text={t('hotel.search.searchHitory')}
        link={t('hotel.search.searchAction')}
        onPress={() => navigation.navigate(Hotel.HotelFav)}
      />
      <NoFavourites />
      <Strip gap={10}>
        {favourites.map((item) => (
          <HotelFavCard key={item.hotelId} item={item} navigation={navigation} />
        ))}
      </Strip>
    </LandingPage>
  );
});

const styles = StyleSheet.create({ form: { paddingBottom: 24 } });
