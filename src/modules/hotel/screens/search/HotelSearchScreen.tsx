import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SearchField } from '@/common/components/Base/inputs/SearchField';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { Title } from '@/common/components/Base/Title';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { location } from '@/platform/device/location';
import { PlaceOffers } from '../../components/search/PlaceOffers';
import { PlaceResults } from '../../components/search/PlaceResults';
import { usePlaceLookup } from '../../hook/usePlaceLookup';
import { allowLocation } from '../../managers/allowLocation';
import { type HotelPlace, readPlace } from '../../models/search/HotelPlace';
import type { HotelScreenProps } from '../../routes';

/** Where hotels are searched: typed, suggested, chosen before, or where the phone is. */
export function HotelSearchScreen({ navigation }: HotelScreenProps<'Search'>) {
  const { SearchUIStore } = useStores().HotelRootStore;
  const { t } = useTranslation();
  const styles = useStyles();
  const [text, setText] = useState('');
  const { places, isAnswered, hasFailed, tryAgain } = usePlaceLookup(text);
  useEffect(() => void SearchUIStore.setupContentData(), [SearchUIStore]);

  const choose = (place: HotelPlace) => {
    if (!navigation.isFocused()) return; // pressed twice, or left while the phone looked for its position
    void SearchUIStore.setupSearchData(place);
    navigation.goBack();
  };
  const chooseCurrentLocation = async () => {
    const position = (await allowLocation('close', chooseCurrentLocation)) && (await location.lastKnown());
    if (!position) return;
    const { latitude: lat, longitude: lon } = position;
    const name = t('hotel.search.currentLocation');
    choose(
      readPlace({ id: `${lat}-${lon}`, name, lat, lon, type: 'manual', featuresType: 'manual', source: 'manual' }),
    );
  };
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <ContainerShadow>
        <View style={[styles.top, !!text && styles.overResults]}>
          <Title type="iconShadow" icon={ImageManager.v2.icon24.Location_24px} text={t('hotel.search.location')} />
          <SearchField
            value={text}
            onChangeText={setText}
            onClear={() => setText('')}
            placeholder={t('hotel.search.placeholderLocation')}
            iconLeft={ImageManager.v2.icon20.Search_20px}
          />
        </View>
        {!text && <PlaceOffers onPress={choose} onCurrentLocation={chooseCurrentLocation} />}
        {!!text && hasFailed && <LoadFailed title={t('hotel.failed.places')} onRetry={tryAgain} />}
        {!!text && !hasFailed && (
          <PlaceResults places={places} isNotFound={isAnswered && text.length > 1 && !places.length} onPress={choose} />
        )}
      </ContainerShadow>
    </SafeAreaWrapperContent>
  );
}

const useStyles = themedStyles(({ background }) => ({
  top: { gap: 8, paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingBottom: 8, backgroundColor: background.white },
  overResults: { zIndex: 1, boxShadow: '0px 6px 6px -4px rgba(0, 0, 0, 0.1)' },
}));
