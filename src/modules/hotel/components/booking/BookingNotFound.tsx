import { NotFound } from '@/common/components/UI/NotFound';
import { useTranslation } from '@/core/locale/useTranslation';

const context = 'booking';

/** Stands for a booking or a prebooking that cannot be read. */
export function BookingNotFound() {
  const { t } = useTranslation();
  return (
    <NotFound head={t('hotel.page.notFound.head', { context })} body={t('hotel.page.notFound.body', { context })} />
  );
}
