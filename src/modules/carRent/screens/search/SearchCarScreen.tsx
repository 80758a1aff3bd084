/*
 * Lets the traveller pick a place and hands it to `CarSearchUIStore`. Typed text goes through
 * `useSuggestions` and shows as results; with an empty field the offers stand there instead. Both
 * lists end in `choose`, which stores the place and leaves the screen.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { SuggestField } from '@/common/components/UI/SuggestField';
import { useStores } from '@/common/functions/hook/useStores';
import { useSuggestions } from '@/common/functions/hook/useSuggestions';
import { useTranslation } from '@/core/locale/useTranslation';
import { CarAPIManager } from '../../api/CarAPIManager';
import { PlaceOffers } from '../../components/search/PlaceOffers';
import { PlaceResults } from '../../components/search/PlaceResults';
import { useCarStyles } from '../../components/useCarStyles';
import type { CarAutoCompleteModels } from '../../models/search/CarAutoCompleteModels';
import type { CarScreenProps } from '../../routes';

/** Where a car is picked up or returned: typed, suggested, or chosen before. */
export function SearchCarScreen({ navigation }: CarScreenProps<'SearchCar'>) {
  const { CarSearchUIStore: store } = useStores().CarRootStore;
  const { t } = useTranslation();
  const car = useCarStyles();
  const [text, setText] = useState('');
  const { suggestions, hasFailed, retry } = useSuggestions(text, CarAPIManager.getAutocomplete);
  const { Location_20px, Search_20px } = ImageManager.v2.icon20;

  // `void` makes the effect return undefined; React would take any other result for a clean-up
  // function.
  useEffect(() => void store.setupContentData(), [store]);

  // The place is set before the screen closes, so the one beneath can already read it; the history
  // is not waited for. `goBack` takes the focus away, and a second press that got through would go
  // back once more.
  const choose = (place: CarAutoCompleteModels) => {
    if (!navigation.isFocused()) return; // pressed twice
    store.setupSearchData(place);
    void store.addCarHistor(place);
    navigation.goBack();
  };
  // Three cases: a failed look-up offers a retry, suggestions that are not there yet show nothing,
  // and a list is shown. It counts only while there is text.
  const results = hasFailed ? (
    <LoadFailed title={t('carRental.places.failed')} onRetry={retry} />
  ) : (
    suggestions && <PlaceResults places={suggestions} onChoose={choose} />
  );

  return (
    <View style={car.screen}>
      <SuggestField
        title={t('hotel.search.location', { context: 'car' })}
        icon={Location_20px}
        value={text}
        onChangeText={setText}
        placeholder={t('hotel.search.placeholderLocation')}
        iconLeft={Search_20px}
        style={styles.field}
      />
      {text ? results : <PlaceOffers onChoose={choose} />}
    </View>
  );
}

const styles = StyleSheet.create({ field: { paddingTop: 8 } });
