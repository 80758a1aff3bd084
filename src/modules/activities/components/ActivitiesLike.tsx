/*
 * Ties the shared heart button to the favourites store, which both says whether this activity is
 * liked and takes the press.
 */
import { observer } from 'mobx-react-lite';
import { Like } from '@/common/components/Base/Like';
import { useStores } from '@/common/functions/hook/useStores';
import type { ModelActivitiesList } from '../models/ModelActivitiesList';

type Props = { activitie: ModelActivitiesList; isSmall?: boolean; isFavCard?: boolean };

/** The heart over the corner of a card. */
export const ActivitiesLike = observer(function ActivitiesLike({ activitie, ...look }: Props) {
  // Both are taken off the store and called without it, so they must not depend on `this` being
  // the store at the call.
  const { checkFavorite, setDataActivitiesFav } = useStores().ActivitiesRootStore.favoritesStore;
  return (
    <Like
      {...look}
      name={activitie.activityName}
      isLike={checkFavorite(activitie.activityId)}
      onPress={() => void setDataActivitiesFav(activitie)}
    />
  );
});
