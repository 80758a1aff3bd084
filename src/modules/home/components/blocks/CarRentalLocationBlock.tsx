/*
 * Shows suggested pick-up places as tiles and hands a pressed place to the car search. The
 * suggestions come from `CarAPIManager` through `useSection`; a press writes the place into
 * `CarSearchUIStore` and then opens the car stack. The search screens therefore get their starting
 * data from the shared store, not from navigation parameters.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { RootStore } from '@/app/RootStore';
import { ImageManager } from '@/common/assets/ImageManager';
import { Strip } from '@/common/components/Base/Strip';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { CarAPIManager } from '@/modules/carRent/api/CarAPIManager';
import type { CarAutoCompleteModels } from '@/modules/carRent/models/search/CarAutoCompleteModels';
import { BlockHeader } from '../BlockHeader';
import { PlaceTile } from '../PlaceTile';
import { useSection } from '../useSection';

/** Places to pick up a car; a press fills in the car search. */
export const CarRentalLocationBlock = memo(function CarRentalLocationBlock({ stores }: { stores: RootStore }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const suggestions = useSection(CarAPIManager.getCarContentSuggest);
  // An empty list is treated like a missing one, so the header never stands above an empty strip.
  if (!suggestions?.length) return null;

  // The order matters: the store is filled before the navigation, so the car stack opens with the
  // place already set. Adding to the history is not awaited, so a slow write does not hold up the
  // change of screen.
  const pickUpAt = (place: CarAutoCompleteModels) => {
    const { CarSearchUIStore } = stores.CarRootStore;
    CarSearchUIStore.isPick = true;
    CarSearchUIStore.setupSearchData(place);
    void CarSearchUIStore.addCarHistor(place);
    DeeplinkManager.navigation.navigate(MainStack.CarStack);
  };
  return (
    <View style={styles.band}>
      <BlockHeader
        title={t('home.content.car.rental.title')}
        xml={ImageManager.v2.icon64.Car_Rent_64px}
        iconSize={40}
      />
      <Strip gap={16} style={styles.places}>
        {suggestions.map(({ title, image, value }) => (
          <PlaceTile
            key={value.key}
            picture={image}
            caption={t('home.content.car.rental.item.title')}
            title={title}
            // A town and its airport have one name on their tiles.
            label={`${t('home.content.car.rental.item.title')} ${value.title}`}
            onPress={() => pickUpAt(value)}
          />
        ))}
      </Strip>
    </View>
  );
});

const useStyles = themedStyles(({ background }) => ({
  band: { marginTop: 16, paddingTop: 16, paddingBottom: 8, backgroundColor: background.whiteOverlay },
  places: { marginTop: 12 },
}));
