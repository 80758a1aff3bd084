/*
 * Lets the guest pick a place and puts it in SearchUIStore, from where the search form can read
 * it; nothing is passed back through the route. The typed text drives both the suggestions and the
 * choice of what is drawn below the field. Offers, suggestions and the current position all end in
 * choose, which stores the place and closes the screen.
 */
import { useEffect, useState } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { SuggestField } from '@/common/components/UI/SuggestField';
import { useStores } from '@/common/functions/hook/useStores';
import { useSuggestions } from '@/common/functions/hook/useSuggestions';
import { useTranslation } from '@/core/locale/useTranslation';
import { location } from '@/platform/device/location';
import { HotelAPIManager } from '../../api/HotelAPIManager';
import { PlaceOffers } from '../../components/search/PlaceOffers';
import { PlaceResults } from '../../components/search/PlaceResults';
import { allowLocation } from '../../managers/allowLocation';
import { type HotelPlace, readPlace } from '../../models/search/HotelPlace';
import type { HotelScreenProps } from '../../routes';

/** Where hotels are searched: typed, suggested, chosen before, or where the phone is. */
export function HotelSearchScreen({ navigation }: HotelScreenProps<'Search'>) {
  const { SearchUIStore } = useStores().HotelRootStore;
  const { t } = useTranslation();
  const [text, setText] = useState('');
  // The default gives an array to draw and measure before the first suggestions arrive.
  const {
    suggestions = [],
    isBusy,
    hasFailed,
    retry,
  } = useSuggestions(text, (typed) => HotelAPIManager.getAutocomplete(typed));
  // void keeps the promise from being returned, since React takes an effect's return value for its
  // clean-up.
  useEffect(() => void SearchUIStore.setupContentData(), [SearchUIStore]);

  // The store is not awaited, so the screen closes at once.
  const choose = (place: HotelPlace) => {
    if (!navigation.isFocused()) return; // pressed twice, or left while the phone looked for its position
    void SearchUIStore.setupSearchData(place);
    navigation.goBack();
  };
  const chooseCurrentLocation = async () => {
    const position = (await allowLocation('close', chooseCurrentLocation)) && (await location.lastKnown());
    // A falsy answer from allowLocation and a missing position both end here, with the screen
    // still open and nothing chosen.
    if (!position) return;
    const { latitude: lat, longitude: lon } = position;
    const name = t('hotel.search.currentLocation');
    // The position makes its own id: latitude 13.75 and longitude 100.5 give "13.75-100.5", so the
    // same spot gets the same id again.
    choose(
      readPlace({ id: `${lat}-${lon}`, name, lat, lon, type: 'manual', featuresType: 'manual', source: 'manual' }),
    );
  };
  // One of three bodies shows: offers while the field is empty, the failure with its retry, or the
  // results. A single letter without suggestions is not yet reported as not found; two letters
  // are, once the request is no longer busy.
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <ContainerShadow>
        <SuggestField
          title={t('hotel.search.location')}
          icon={ImageManager.v2.icon24.Location_24px}
          value={text}
          onChangeText={setText}
          placeholder={t('hotel.search.placeholderLocation')}
          iconLeft={ImageManager.v2.icon20.Search_20px}
        />
        {!text && <PlaceOffers onPress={choose} onCurrentLocation={chooseCurrentLocation} />}
        {!!text && hasFailed && <LoadFailed title={t('hotel.failed.places')} onRetry={retry} />}
        {!!text && !hasFailed && (
          <PlaceResults
            places={suggestions}
            isNotFound={!isBusy && text.length > 1 && !suggestions.length}
            onPress={choose}
          />
        )}
      </ContainerShadow>
    </SafeAreaWrapperContent>
  );
}
