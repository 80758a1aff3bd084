import { ImageManager } from '@/common/assets/ImageManager';
import { NotFound } from '@/common/components/UI/NotFound';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';

/** Stands where a tour screen has nothing to list. */
export function NotFoundTour({ marginTop }: { marginTop: number }) {
  const { t } = useTranslation();
  return (
    <NotFound
      xml={ImageManager.v2.commons.no_results_tour}
      width={170}
      height={126}
      head={t('tour.search.text.notFound')}
      body={t('tour.search.text.pleaseTryAgain')}
      style={{ marginTop, paddingHorizontal: MAIN_PADDINGHORIZONTAL }}
    />
  );
}
