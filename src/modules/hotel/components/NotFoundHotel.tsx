import { NotFound } from '@/common/components/UI/NotFound';
import { useTranslation } from '@/core/locale/useTranslation';

/** Stands for a booking that cannot be found, or where nothing has been kept yet. */
export function NotFoundHotel({ context }: { context: 'booking' | 'favourites' | 'places' | 'searches' }) {
  const { t } = useTranslation();
  return (
    <NotFound head={t('hotel.page.notFound.head', { context })} body={t('hotel.page.notFound.body', { context })} />
  );
}
