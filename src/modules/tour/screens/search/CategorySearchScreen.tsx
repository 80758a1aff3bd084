/*
 * Shows the places of one category as tiles inside the shared place search, so that a place can be
 * typed or tapped. Both ways end in one function, which writes the place into the search form and
 * leads to the main tour page; a tour found by typing opens its detail instead. The tiles come
 * with the route but the heading comes from the form, so the category has to be set there before
 * this screen opens.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Text } from '@/common/components/Base/Text';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { PlaceSearch } from '../../components/search/PlaceSearch';
import { TourSuggestTile } from '../../components/search/TourSuggestTile';
import type { TourPlace } from '../../models/search/TourPlace';
import { Tour, type TourScreenProps } from '../../routes';

/** The places of one category. */
export const CategorySearchScreen = observer(function CategorySearchScreen({
  navigation,
  route,
}: TourScreenProps<'DetailSearch'>) {
  const { TourSearchUIStore: form } = useStores().TourRootStore;
  const { t } = useTranslation();
  const { searchMap, categoryKey } = route.params;
  const choose = (place: TourPlace) => {
    form.choosePlace(place);
    navigation.navigate(Tour.TourMain);
  };
  // A tile knows only its name, so the other fields of the place are left blank. A missing map or
  // an unknown category gives no tiles instead of an error.
  return (
    <PlaceSearch
      iconOf={() => ImageManager.v2.icon16.Location_Fill_16px}
      onPlace={choose}
      onTour={(tour_id) => navigation.navigate(Tour.Detail, { tour_id })}
    >
      <Text role="heading" aria-level={2} weight="bold" style={styles.heading}>
        {t(form.searchTourType?.title ?? '')}
      </Text>
      <View style={styles.grid}>
        {searchMap?.[categoryKey]?.items.map(({ key, displayName: title, image }) => (
          <TourSuggestTile
            key={key + title}
            title={title}
            url={image}
            onPress={() => choose({ tourID: '', title, country: '', countryCode: '', searchType: '' })}
          />
        ))}
      </View>
    </PlaceSearch>
  );
});

const styles = StyleSheet.create({
  heading: { marginVertical: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4 },
});
