import type { StyleProp, ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { NotFound } from '@/common/components/UI/NotFound';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  /** What is not there yet, rather than not found. */
  context?: 'activitySearches' | 'activityFavourites';
  style?: StyleProp<ViewStyle>;
};

/** Stands where there are no activities, no searches or no favourites to list. */
export function NotFoundActivities({ context, style }: Props) {
  const { t } = useTranslation();
  return (
    <NotFound
      xml={ImageManager.v2.commons.Activity_No_result_found}
      width={170}
      height={126}
      head={t('tour.search.text.notFound', { context })}
      body={t('tour.search.text.pleaseTryAgain', { context })}
      style={style}
    />
  );
}
