/*
 * Lists the suggested hotels in a row of cards, leaving out the one whose page this is. The
 * suggestions come from `HotelSuggestStore`, and the stay for each price from the suggestion
 * itself or from the page's search. When no card remains, `NoHotels` takes the place of the row
 * and chooses between skeletons, a retry and a plain notice.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { NotFound } from '@/common/components/UI/NotFound';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { useHotelParams, useHotelScreen } from '../../hook/useHotelScreen';
import { HotelSectionTitle } from '../sections/HotelSectionTitle';
import { CardRow } from './CardRow';
import { HotelNearbyCard, SkeletonHotelNearby } from './HotelNearbyCard';

/**
 * Only the number of entries counts: five skeleton cards, whose values are not read.
 */
const PLACEHOLDERS = [1, 2, 3, 4, 5];

/** The hotels around this one, at the end of its page. */
export const HotelNearbyList = observer(function HotelNearbyList() {
  const { hotelId } = useHotelParams();
  const { HotelSuggestStore, HotelRoomListSearchUiStore } = useHotelScreen();
  const { isAuthenticated } = useStores().AuthStore;
  const { searchData } = HotelRoomListSearchUiStore;
  const { t } = useTranslation();
  // The ids in the list are strings, and the comparison is strict, so a numeric 42 from the route
  // must become '42' to match. If the only suggestion is this very hotel, nothing remains and
  // `NoHotels` shows.
  const others = HotelSuggestStore.hotelSuggest.hotelList.filter((hotel) => hotel.hotelId !== String(hotelId));
  return (
    <ContainerShadow style={styles.sheet}>
      <HotelSectionTitle text={t('hotel.detail.title.nearby')} />
      <CardRow
        gap={16}
        items={others}
        renderItem={(hotel) => {
          // Their prices are those of the stay that was asked for, whatever the page's stay has become since.
          const { checkIn, checkOut, numberOfRoom } = hotel.dataSearchHotel.checkIn
            ? hotel.dataSearchHotel
            : searchData;
          // The three fields come from one source together: without its own `checkIn`, a hotel
          // takes dates and rooms alike from `searchData`, never a mixture.
          return (
            <HotelNearbyCard
              hotelInfo={hotel}
              isAuthenticated={isAuthenticated}
              checkIn={checkIn}
              checkOut={checkOut}
              numberOfRoom={numberOfRoom}
            />
          );
        }}
      />
      {others.length === 0 && <NoHotels />}
    </ContainerShadow>
  );
});

/**
 * The order of the checks counts. The skeleton flag wins over a 'failed' status, and the notice is
 * left for the rest, such as an answer without other hotels.
 */
const NoHotels = observer(function NoHotels() {
  const hotel = useHotelScreen();
  const { t } = useTranslation();
  if (hotel.HotelContentUIStore.isShowSkeletonHotelSuggest)
    return <CardRow gap={16} items={PLACEHOLDERS} renderItem={() => <SkeletonHotelNearby />} />;
  if (hotel.HotelSuggestStore.status === 'failed')
    return <LoadFailed title={t('hotel.failed.list')} onRetry={() => hotel.tryAgain()} />;
  return <NotFound style={styles.none} />;
});

/**
 * The negative margin carries the sheet's background past the page padding, and the equal padding
 * inside brings title and cards back in line with the page.
 */
const styles = StyleSheet.create({
  sheet: {
    marginTop: 24,
    marginHorizontal: -MAIN_PADDINGHORIZONTAL,
    paddingHorizontal: MAIN_PADDINGHORIZONTAL,
    paddingBottom: 24,
  },
  none: { marginTop: 0 },
});
