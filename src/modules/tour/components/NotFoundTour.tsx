import { ImageManager } from '@/common/assets/ImageManager';
import { NotFound } from '@/common/components/UI/NotFound';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  marginTop: number;
  /** What is not there yet, rather than not found. */
  context?: 'history' | 'favourites';
};

/** Stands where a tour screen has nothing to list. */
export function NotFoundTour({ marginTop, context }: Props) {
  const { t } = useTranslation();
  return (
    <NotFound
      xml={ImageManager.v2.commons.no_results_tour}
      width={170}
      height={126}
      head={t('tour.search.text.notFound', { context })}
      body={t('tour.search.text.pleaseTryAgain', { context })}
      style={{ marginTop, paddingHorizontal: MAIN_PADDINGHORIZONTAL }}
    />
  );
}
