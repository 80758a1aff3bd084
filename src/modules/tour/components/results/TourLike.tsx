import { observer } from 'mobx-react-lite';
import { Like } from '@/common/components/Base/Like';
import { useStores } from '@/common/functions/hook/useStores';
import type { TourFavourite } from '../../models/TourFavourite';

type Props = { tourFavData: TourFavourite; isSmall?: boolean };

/** The heart of a tour's card. It shows what the favourites hold, and so never stays red for a tour that was not saved. */
export const TourLike = observer(function TourLike({ tourFavData, isSmall }: Props) {
  const { TourFavUIStore } = useStores().TourRootStore;
  return (
    <Like
      name={tourFavData.title}
      isFavCard
      isSmall={isSmall}
      isLike={TourFavUIStore.checkFavoriteTour(tourFavData.tourID)}
      onPress={() => void TourFavUIStore.setDataTourFav(tourFavData)}
    />
  );
});
