/*
 * Lets the traveller pick a destination by typing, by category or from earlier choices, and keeps
 * the result in the search form of the store. A place goes into the form and closes the screen. A
 * category is noted in the form and leads on to its own places, except the one for all tours,
 * which is a complete answer in itself. A tour found by typing opens its detail and leaves the
 * form alone.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Title } from '@/common/components/Base/Title';
import { HairlineDivider } from '@/common/components/UI/HairlineDivider';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { CategoryTile } from '../../components/search/CategoryTile';
import { PlaceSearch } from '../../components/search/PlaceSearch';
import { RecentPlaces } from '../../components/search/RecentPlaces';
import type { TourCategoryEntry } from '../../models/search/TourCatalogue';
import type { TourPlace } from '../../models/search/TourPlace';
import { Tour, type TourScreenProps } from '../../routes';

const ALL_TOURS = 'all-tour';

/**
 * Any type other than a tour or a country gets undefined, which leaves `PlaceSearch` without an
 * icon from here.
 */
function iconOf({ searchType }: TourPlace): string | undefined {
  const { search_category_tour, Location_Fill_16px } = ImageManager.v2.icon16;
  if (searchType === 'Tour') return search_category_tour;
  return searchType === 'Country' ? Location_Fill_16px : undefined;
}

/** Where to travel: typed, out of a category, or chosen before. */
export const PlaceSearchScreen = observer(function PlaceSearchScreen({
  navigation,
  route,
}: TourScreenProps<'SearchTour'>) {
  const { TourSearchUIStore: form } = useStores().TourRootStore;
  const { t } = useTranslation();
  // The screen can be opened without parameters; the category section is then left out, and typing
  // and the earlier places remain.
  const { categoryList = [], searchMap } = route.params ?? {};
  useEffect(() => void form.getTourHistory(), [form]);

  const choose = (place: TourPlace) => {
    if (!navigation.isFocused()) return; // pressed twice
    form.choosePlace(place);
    navigation.goBack();
  };
  // The category is stored before the ways part, because the next screen takes its heading from
  // the form. The key "all-tour" skips that screen: its translated name becomes the destination,
  // and the traveller is back at once.
  const openCategory = ({ key, displayName, image }: TourCategoryEntry) => {
    if (!navigation.isFocused()) return;
    form.setupSearchTourType({ id: key, title: displayName, img: image });
    if (key !== ALL_TOURS) return navigation.navigate(Tour.DetailSearch, { searchMap, categoryKey: key });
    form.setSearchWhere(t('tour-all-tour'));
    navigation.goBack();
  };
  // Earlier places are removed by title, so the title is what tells them apart.
  return (
    <PlaceSearch iconOf={iconOf} onPlace={choose} onTour={(tour_id) => navigation.navigate(Tour.Detail, { tour_id })}>
      {categoryList.length > 0 && (
        <>
          <Title type="normal" text={t('tour.title.tour')} style={styles.heading} />
          <View style={styles.grid}>
            {categoryList.map((category) => (
              <CategoryTile
                key={category.key}
                title={t(category.displayName)}
                url={category.image}
                onPress={() => openCategory(category)}
              />
            ))}
          </View>
          <HairlineDivider />
        </>
      )}
      <RecentPlaces
        places={form.historyTour}
        onPress={choose}
        onRemove={({ title }) => void form.removeHistoryByName(title)}
        onClear={() => form.alertRemoveHistory()}
      />
    </PlaceSearch>
  );
});

const styles = StyleSheet.create({
  heading: { marginVertical: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
});
