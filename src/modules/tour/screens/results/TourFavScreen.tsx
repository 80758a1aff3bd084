/*
 * Shows the favourite tours as cards, taken from the favourites store, which is set up when the
 * screen mounts. The screen keeps no list of its own and redraws as an observer when the store's
 * changes. The button that clears them all is handed to the navigation header and so lives outside
 * this screen's own tree.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { ClippedContainerShadow } from '@/common/components/Base/layout/ClippedContainerShadow';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { NotFoundTour } from '../../components/NotFoundTour';
import { TourFavCard } from '../../components/results/TourFavCard';
import { TourAlertManager } from '../../managers/TourAlertManager';
import { Tour, type TourScreenProps } from '../../routes';

/** The tours with a heart. */
export const TourFavScreen = observer(function TourFavScreen({ navigation }: TourScreenProps<'TourFav'>) {
  const { TourFavUIStore } = useStores().TourRootStore;
  // The notice for an empty list needs `tourFavData` as well: as long as that is unset, no
  // favourites does not yet mean that there are none.
  const { tourFavData, favorites } = TourFavUIStore;
  useEffect(() => void TourFavUIStore.setupTourFav(), [TourFavUIStore]);
  // A layout effect sets the button before the screen is painted, so the header does not appear
  // without it first.
  useLayoutEffect(() => navigation.setOptions({ headerRight: () => <ClearAll /> }), [navigation]);
  // `push` adds a screen with every call, so the cards ask for focus first: a second tap does
  // nothing once the new screen has it.
  return (
    <ClippedContainerShadow style={styles.screen}>
      <ScrollViewWapper useInsetBottom>
        <View style={styles.cards}>
          {favorites.map((item) => (
            <TourFavCard
              key={item.tourID}
              item={item}
              onPress={() => navigation.isFocused() && navigation.push(Tour.Detail, { tour_id: item.tourID })}
            />
          ))}
        </View>
        {tourFavData && favorites.length === 0 && <NotFoundTour context="favourites" marginTop={55} />}
      </ScrollViewWapper>
    </ClippedContainerShadow>
  );
});

/**
 * A component of its own, because the header draws it and it needs the translation hook.
 */
function ClearAll() {
  const { t } = useTranslation();
  return (
    <Button
      type="clear"
      size="small"
      text={t('hotel.search.searchAction2')}
      onPress={() => TourAlertManager.clearFavoraite()}
      containerStyle={styles.clear}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  cards: { gap: 16, paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingTop: 4, paddingBottom: 16 },
  clear: { position: 'absolute', right: MAIN_PADDINGHORIZONTAL },
});
