/*
 * Binds the price range in the filter store to a slider page and writes each new range back to the
 * store, which renders this observer again.
 */
import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { RangePage } from './RangePage';

export const PriceTabView = observer(function PriceTabView() {
  const { TourFilterUIStore: filter } = useStores().TourRootStore;
  const { t } = useTranslation();
  // The two bounds take this translated unit, while the chosen range ends in a fixed THB.
  const unit = t('my.coupon.badge.unit');
  return (
    <RangePage
      title={t('tour.price.range')}
      caption={t('tour.lowest.to.highest.price')}
      bounds={filter.rangePrice ?? [0, 100000]}
      chosen={filter.rangePriceSelected}
      onChange={(range) => filter.setRangePrice(range, true)}
      units={[` ${unit}`, `+ ${unit}`, '+ THB']}
    />
  );
});
