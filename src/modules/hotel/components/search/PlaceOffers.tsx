/*
 * Lists what a person can pick before typing: the current position, suggested places and earlier
 * choices. Suggestions and history are read from `SearchUIStore`, and a press on either hands a
 * whole `HotelPlace` to `onPress`, so the caller treats both alike. The position has no place yet
 * and therefore goes through its own callback. Removals go straight to the store, and the observer
 * redraws the list when its history changes.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Divider } from '@/common/components/Base/Divider';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Strip } from '@/common/components/Base/Strip';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { HistorySearch } from '@/common/components/UI/HistorySearch';
import { SuggestSearch } from '@/common/components/UI/SuggestSearch';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { HistoryHotelManager } from '../../managers/HistoryHotelManager';
import type { HotelPlace } from '../../models/search/HotelPlace';
import { NotFoundHotel } from '../NotFoundHotel';
import { SectionHeading } from './SectionHeading';

/**
 * Neither callback is awaited here, and this component does not navigate: what follows a choice is
 * up to the caller.
 */
type Props = { onPress: (place: HotelPlace) => void; onCurrentLocation: () => void };

/** What can be chosen without typing: the phone's position, popular places, and those chosen before. */
export const PlaceOffers = observer(function PlaceOffers({ onPress, onCurrentLocation }: Props) {
  // The calls that remove history are started with `void`: nothing here waits for them or handles
  // their failure, and the rows go when the store's list changes.
  const { SearchUIStore } = useStores().HotelRootStore;
  // Suggestions are keyed by `province`, which must therefore differ between entries; the title
  // shown is the province, but the press passes the entry's `place`. An empty history shows
  // `NotFoundHotel` under the heading, which stays along with its link.
  const { contents, searchDataHistory } = SearchUIStore;
  const { t } = useTranslation();
  // Colours the icon of the position row. The scroll view around it uses
  // `keyboardShouldPersistTaps="handled"`, so a tap on a row works at once while the keyboard is
  // open, instead of being spent on closing it.
  const { fillPrimary } = useTheme().color.icon;
  return (
    <ScrollViewWapper useInsetBottom keyboardShouldPersistTaps="handled">
      <View style={styles.padded}>
        <Touchable onPress={onCurrentLocation} style={styles.here}>
          <SVGBase xml={ImageManager.v2.icon20.send_20px} color={fillPrimary} />
          <Text weight="semibold">{t('hotel.search.currentLocation')}</Text>
        </Touchable>
        <Divider />
        <Title type="normal" text={t('hotel.search.suggest')} style={styles.title} />
        <Text weight="bold">{t('hotel.search.demestic')}</Text>
      </View>
      <Strip gap={0}>
        {contents.map(({ province, country, image, place }) => (
          <SuggestSearch
            key={province}
            title={province}
            subtitle={country}
            url={image}
            onPress={() => onPress(place)}
          />
        ))}
      </Strip>
      <Divider containerStyle={styles.line} />
      <SectionHeading
        type="normal"
        text={t('hotel.search.searchHitory2')}
        link={t('hotel.search.searchAction2')}
        onPress={() => void SearchUIStore.removeSearchHistory()}
      />
      {searchDataHistory.map((place) => (
        <View key={HistoryHotelManager.keyFind(place)} style={styles.padded}>
          <HistorySearch
            name={place.name}
            subName={place.regionADMName}
            onPress={() => onPress(place)}
            onRemove={() => void SearchUIStore.removeHistoryHotel(place.id)}
          />
          <Divider />
        </View>
      ))}
      {searchDataHistory.length === 0 && <NotFoundHotel context="places" />}
    </ScrollViewWapper>
  );
});

const styles = StyleSheet.create({
  padded: { paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  here: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52 },
  title: { marginTop: 16, marginBottom: 8 },
  line: { marginBottom: 16, marginHorizontal: MAIN_PADDINGHORIZONTAL },
});
