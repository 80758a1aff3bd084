import { observer } from 'mobx-react-lite';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { NotFoundHotel } from '../NotFoundHotel';

/** Stands in for the favourites: there are none, or they did not load. Nothing shows while that is not known. */
export const NoFavourites = observer(function NoFavourites() {
  const { HotelFavUIStore: store } = useStores().HotelRootStore;
  const { t } = useTranslation();
  if (store.hasFailed)
    return <LoadFailed title={t('hotel.failed.favourites')} onRetry={() => void store.setupHotelFav()} />;
  return store.isNotFound && <NotFoundHotel context="favourites" />;
});
