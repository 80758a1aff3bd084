/*
 * Lists the activities held in the favourites store and opens one when it is pressed. The store is
 * filled on mount, and the screen redraws as its entries change. Whether any entry is left decides
 * both the notice in the list and the state of the clear button, which is handed to the navigation
 * header.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGBOTTOM, MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { ActivitiesFavoriteCard } from '../../components/favourites/ActivitiesFavoriteCard';
import { NotFoundActivities } from '../../components/NotFoundActivities';
import { ActivitiesAlertManager } from '../../managers/ActivitiesAlertManager';
import { Activities, type ActivitiesScreenProps } from '../../routes';

/** The activities marked with a heart, the newest first. */
export const ActivitiesFavoriteScreen = observer(function ActivitiesFavoriteScreen({
  navigation,
}: ActivitiesScreenProps<'ActivitiesFavorite'>) {
  const { ActivitiesRootStore, AuthStore } = useStores();
  // The method is taken off its store and called on its own below, so it has to stay bound to the
  // store.
  const { activityFavData, setupActivitiesFavorites } = ActivitiesRootStore.favoritesStore;
  const styles = useStyles();
  const { t } = useTranslation();
  // A map gives its values in the order they were added, so hearts set on A, B and C are shown as
  // C, B, A. Entries without an id are dropped, since the id is both the row's key and the
  // parameter of the detail page. `filter` makes a new array, so `reverse` leaves the store's
  // order alone.
  const favorites = [...activityFavData.values()].filter(({ activityId }) => activityId).reverse();
  const isEmpty = favorites.length === 0;

  // `void` keeps the promise from being returned to React, which takes an effect's return value
  // for its cleanup.
  useEffect(() => void setupActivitiesFavorites(), [setupActivitiesFavorites]);
  useEffect(() => {
    const headerRight = () => (
      <Button
        type="clear"
        size="small"
        text={t('hotel.search.searchAction2')}
        disabled={isEmpty}
        onPress={() => ActivitiesAlertManager.clearFavoraite()}
        containerStyle={styles.clear}
      />
    );
    // The header keeps the function it was given, with the `isEmpty` of that render. It has to be
    // set anew when the last heart goes, or the button would stay enabled.
    navigation.setOptions({ headerRight });
  }, [navigation, isEmpty, t, styles]);

  return (
    <View style={styles.screen}>
      <ContainerShadow>
        <ScrollView contentContainerStyle={styles.list}>
          {favorites.map((item) => (
            <ActivitiesFavoriteCard
              key={item.activityId}
              item={item}
              isMember={AuthStore.isAuthenticated}
              onPress={() => navigation.navigate(Activities.Detail, { id: item.activityId })}
            />
          ))}
          {isEmpty && <NotFoundActivities context="activityFavourites" style={styles.none} />}
        </ScrollView>
      </ContainerShadow>
    </View>
  );
});

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, paddingTop: 6, backgroundColor: background.white },
  clear: { position: 'absolute', right: 20 },
  list: { padding: MAIN_PADDINGHORIZONTAL, paddingTop: 4, paddingBottom: MAIN_PADDINGBOTTOM },
  none: { marginTop: 55 },
}));
