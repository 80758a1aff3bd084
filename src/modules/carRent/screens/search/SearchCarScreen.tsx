import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SearchField } from '@/common/components/Base/inputs/SearchField';
import { Title } from '@/common/components/Base/Title';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { useStores } from '@/common/functions/hook/useStores';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { PlaceOffers } from '../../components/search/PlaceOffers';
import { PlaceResults } from '../../components/search/PlaceResults';
import { useCarStyles } from '../../components/useCarStyles';
import type { CarAutoCompleteModels } from '../../models/search/CarAutoCompleteModels';
import type { CarScreenProps } from '../../routes';

/** Where a car is picked up or returned: typed, suggested, or chosen before. */
export const SearchCarScreen = observer(function SearchCarScreen({ navigation }: CarScreenProps<'SearchCar'>) {
  const { CarSearchUIStore: store } = useStores().CarRootStore;
  const { t } = useTranslation();
  const car = useCarStyles();
  const [text, setText] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { Location_20px, Search_20px } = ImageManager.v2.icon20;

  useEffect(() => {
    void store.setupContentData();
    return () => {
      clearTimeout(timer.current);
      store.forgetLookUp();
    };
  }, [store]);

  const change = (typed: string) => {
    setText(typed);
    clearTimeout(timer.current);
    const wait = ConfigurationManager.getNumber('deplay.search.input') || 500;
    timer.current = setTimeout(() => void store.lookUp(typed), wait);
  };
  const choose = (place: CarAutoCompleteModels) => {
    if (!navigation.isFocused()) return; // pressed twice
    store.setupSearchData(place);
    void store.addCarHistor(place);
    navigation.goBack();
  };
  const retry = () => {
    store.forgetLookUp();
    void store.lookUp(text);
  };
  const results = store.hasFailed ? (
    <LoadFailed title={t('carRental.places.failed')} onRetry={retry} />
  ) : (
    store.places && <PlaceResults places={store.places} onChoose={choose} />
  );

  return (
    <View style={car.screen}>
      <View style={[styles.top, !!text && styles.overResults]}>
        <Title type="iconShadow" icon={Location_20px} text={t('hotel.search.location', { context: 'car' })} />
        <SearchField
          value={text}
          onChangeText={change}
          onClear={() => setText('')}
          placeholder={t('hotel.search.placeholderLocation')}
          iconLeft={Search_20px}
        />
      </View>
      {text ? results : <PlaceOffers onChoose={choose} />}
    </View>
  );
});

const styles = StyleSheet.create({
  top: { gap: 8, paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingVertical: 8 },
  overResults: { zIndex: 1, boxShadow: '0px 4px 6px rgba(0, 0, 0, 0.06)' },
});
