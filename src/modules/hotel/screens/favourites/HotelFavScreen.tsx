/*
 * Draws a card for each hotel in the favourites store and puts a clear button in the navigation
 * header. Mounting asks the store to set itself up, and the screen then follows the store's list.
 * Whether that list is empty also decides if the header button can be pressed. The press itself
 * goes to HotelAlertManager.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { HotelFavCard } from '../../components/favourites/HotelFavCard';
import { NoFavourites } from '../../components/favourites/NoFavourites';
import { HotelAlertManager } from '../../managers/HotelAlertManager';
import type { HotelScreenProps } from '../../routes';

/** The hotels with a heart, newest first. */
export const HotelFavScreen = observer(function HotelFavScreen({ navigation }: HotelScreenProps<'HotelFav'>) {
  const { HotelFavUIStore } = useStores().HotelRootStore;
  const { favourites } = HotelFavUIStore;
  const isEmpty = favourites.length === 0;
  // The void matters: React would take a returned value for a cleanup function.
  useEffect(() => void HotelFavUIStore.setupHotelFav(), [HotelFavUIStore]);
  // The header is drawn from the navigation options and not from this component's output, so the
  // options must be set again when isEmpty changes. Going from one favourite to none disables the
  // button; going from three to two leaves the options alone.
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <ClearAll disabled={isEmpty} /> });
  }, [navigation, isEmpty]);

  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <ContainerShadow>
        <ScrollViewWapper useInsetBottom contentContainerStyle={styles.page}>
          {favourites.map((item) => (
            <HotelFavCard key={item.hotelId} item={item} navigation={navigation} />
          ))}
          <NoFavourites />
        </ScrollViewWapper>
      </ContainerShadow>
    </SafeAreaWrapperContent>
  );
});

/**
 * As a component of its own it can call useTranslation, so the label is looked up here and not
 * captured in the options.
 */
function ClearAll({ disabled }: { disabled: boolean }) {
  const { t } = useTranslation();
  return (
    <Button
      type="clear"
      size="small"
      underline
      text={t('hotel.search.searchAction2')}
      disabled={disabled}
      onPress={() => HotelAlertManager.clearHistory()}
      containerStyle={styles.clear}
    />
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 4, paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  clear: { position: 'absolute', right: MAIN_PADDINGHORIZONTAL },
});
