/*
 * Fills a ListBlock with two fixed, translated notes. The caller's props are spread first, so they
 * can steer the look but not replace the title, picture, colour or texts set here.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';
import { ListBlock, type ListBlockProps } from './ListBlock';

/** What the driver must bring. */
export function CarNotesBlock(props: ListBlockProps) {
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  return (
    <ListBlock
      {...props}
      title={t('car.rental.detailCar9')}
      picture={ImageManager.v2.icon20.User_20px}
      color={icon.fillPrimary}
      texts={[t('car.rental.detailCar10'), t('car.rental.detailCar11')]}
    />
  );
}
