/*
 * Lists a rental company's terms in short through ListBlock, with a link to the page that has them
 * in full. The terms come from the data prop or else from the company selected in the store. The
 * link passes their address on as a route parameter.
 */
import { observer } from 'mobx-react-lite';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import type { CarTerms } from '../../models/CarData';
import { Car } from '../../routes';
import { ListBlock, type ListBlockProps } from './ListBlock';

type Props = ListBlockProps & {
  /** The terms of the current selection when absent. */
  data?: CarTerms;
};

/** A company's terms in short, and the way to all of them. */
export const CarTermsBlock = observer(function CarTermsBlock({ data, ...look }: Props) {
  const { companySelected } = useStores().CarRootStore.CarSelectedUIStore;
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  // With neither source the empty object leaves url undefined and the list empty, so a heading
  // stands over a card without lines.
  const { termsAndConditionsUrl: url, termsAndConditions = [] } = data ?? companySelected?.terms ?? {};
  // Without an address this is false, which React draws as nothing. ListBlock does not touch the
  // link, so cancel has to be applied here.
  const link = !!url && (
    <Button
      type="clear"
      size="small"
      underline
      text={t('car.rental.detailCar7')}
      disabled={look.cancel}
      onPress={() => DeeplinkManager.navigation.navigate(Car.CarPageBlank, { url })}
    />
  );
  return (
    <ListBlock
      {...look}
      title={t('car.rental.detailCar8')}
      link={link}
      picture={ImageManager.v2.icon20.Check_Fill_20px}
      color={icon.complete}
      texts={termsAndConditions.map((entry) => t(entry))}
    />
  );
});
