/*
 * Binds the trip length range in the filter store to a slider page; a new range goes straight back
 * to the store, so nothing is kept here.
 */
import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { RangePage } from './RangePage';

export const DurationTabView = observer(function DurationTabView() {
  const { TourFilterUIStore: filter } = useStores().TourRootStore;
  const { t } = useTranslation();
  // Until the store has a range the slider runs from 1 to 30 days.
  const bounds = filter.rangeDuration ?? [1, 30];
  const unit = (count: number) => t('tour.title.day', { count });
  // Each bound gets its own day word, because the translation is given the count.
  const [low, high] = bounds;
  return (
    <RangePage
      title={t('tour.number.day')}
      caption={t('tour.minimum.to.maximum.days')}
      bounds={bounds}
      chosen={filter.rangeDurationSelected}
      onChange={(range) => filter.setRangeDuration(range, true)}
      units={[` ${unit(low)}`, ` ${unit(high)}`, `+ ${unit(high)}`]}
    />
  );
});
