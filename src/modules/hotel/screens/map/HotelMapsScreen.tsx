/*
 * Shows hotels on a map that starts at the coordinates of the search or at the phone's position.
 * The map is mounted once a starting point is known; it then reports the area in view, which is
 * remembered and sent to the maps store. A changed stay asks again for the remembered area, and so
 * does the retry after a failure. Pressing a hotel opens its detail page.
 */
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { location } from '@/platform/device/location';
import type { MapPoint } from '@/platform/views/MapPanel.types';
import { MapHotel } from '../../components/map/MapHotel';
import { ResultHeader } from '../../components/results/ResultHeader';
import { allowLocation } from '../../managers/allowLocation';
import { readStay } from '../../models/DataSearchHotel';
import type { ModelItemHotelSuggest } from '../../models/ModelHotelSuggests';
import type { SearchArea } from '../../models/map/mapArea';
import { Hotel, type HotelScreenProps } from '../../routes';

const OPTION = { debouncedTime: 200, scaledDiff: 0.5 };

/** The hotels around the place of the search, or around the phone when the search has none. */
export const HotelMapsScreen = observer(function HotelMapsScreen({ navigation }: HotelScreenProps<'HotelMaps'>) {
  const { HotelMapsUIStore: store, HotelListUIStore, HotelMainUIStore } = useStores().HotelRootStore;
  const { top, bottom } = useInsets();
  const { t } = useTranslation();
  const styles = useStyles();
  const [point, setPoint] = useState<MapPoint>();
  // A ref, because remembering an area need not cause a render. It is undefined until the map
  // reports for the first time, and neither the stay effect nor the retry asks for anything before
  // that.
  const area = useRef<SearchArea>(undefined);

  useEffect(() => {
    // The position is asked for only after a truthy answer from allowLocation, which also receives
    // locate itself to call again. Without a position the point stays unset and no map is drawn.
    const locate = async () => {
      const position = (await allowLocation('back', locate)) && (await location.here('Low'));
      if (position) setPoint(position);
    };
    // Both coordinates are needed; one alone sends the screen to the phone's position.
    const { latitude, longitude } = HotelListUIStore.searchLocation;
    if (latitude && longitude) setPoint({ latitude, longitude });
    else void locate();
  }, [HotelListUIStore]);

  // Prices belong to a stay: another one must not stand over the old markers.
  const stay = JSON.stringify(HotelMainUIStore.searchData);
  // The stay is compared as text, so an equal search in a new object sends nothing. On a change
  // React runs the cleanup first: the store is reset, then the remembered area is asked for. The
  // reset also runs on unmount. It is handed over as a bare function, so it must work without
  // being called on the store.
  useEffect(() => {
    if (stay && area.current) void store.getHotel(area.current);
    return store.reset;
  }, [stay, store]);

  // The area is recorded before the request, so a retry after a failure repeats the newest one.
  const search = (seen: SearchArea) => {
    area.current = seen;
    void store.getHotel(seen);
  };
  const open = useCallback(
    ({ hotelId, dataSearchHotel }: ModelItemHotelSuggest) =>
      navigation.navigate(Hotel.Detail, { hotelId, criteria: readStay(dataSearchHotel) }),
    [navigation],
  );
  return (
    <View style={styles.screen}>
      <ResultHeader style={[styles.header, { paddingTop: top }]} />
      <View style={styles.map}>
        {point && <MapHotel locationPoint={point} option={OPTION} onRegionChange={search} onPressHotel={open} />}
        {store.status === 'failed' && (
          <LoadFailed
            title={t('hotel.failed.list')}
            onRetry={() => area.current && search(area.current)}
            style={[styles.failed, { bottom: bottom + 10 }]}
          />
        )}
      </View>
    </View>
  );
});

/**
 * The header needs its zIndex: the map comes later in the tree and reaches 12 up into the header's
 * space, so it would cover the lower edge.
 */
const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  header: { zIndex: 1 },
  // Beneath the header's round corners too.
  map: { flex: 1, marginTop: -12 },
  failed: {
    ...shadows.card,
    position: 'absolute',
    left: MAIN_PADDINGHORIZONTAL,
    right: MAIN_PADDINGHORIZONTAL,
    paddingVertical: 16,
    borderRadius: 12,
    backgroundColor: background.white,
  },
}));
