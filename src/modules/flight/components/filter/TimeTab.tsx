/*
 * Offers two ranges of hours for a leg, one for departure and one for arrival, each with its own
 * getter and setter on the filter store. Both run over the same full range, which also decides
 * whether a choice counts as the default.
 */
import { observer } from 'mobx-react-lite';
import { FilterTitle } from '@/common/components/UI/filter/FilterTitle';
import { RangeChoice } from '@/common/components/UI/filter/RangeChoice';
import { useTranslation } from '@/core/locale/useTranslation';
import type { Range } from '../../models/results/SearchResultFilter';
import { FilterPage, type FilterTabProps } from './FilterPage';

/** The choice of times to leave and to arrive. */
export const TimeTab = observer(function TimeTab({ stores, type: leg }: FilterTabProps) {
  const { FlightFilterUIStore: filter } = stores.FlightRootStore;
  const { t } = useTranslation();
  const hours = filter.defaultTimeRange;
  // Just the first and last entries matter, so the list must run from the earliest hour to the
  // latest. [0, 6, 12, 24] gives [0, 24], and an empty list falls back to the same. ?? replaces
  // only a missing entry, so an hour of 0 stays.
  const whole: Range = [hours[0] ?? 0, hours.at(-1) ?? 24];
  const depart = filter.departTimeRange(leg);
  const arrival = filter.arrivalTimeRange(leg);
  return (
    <FilterPage stores={stores} type={leg}>
      <FilterTitle>{t('flight.filter.title.choose.depart.time')}</FilterTitle>
      <RangeChoice
        label={t('flight.filter.title.choose.depart.time')}
        bounds={whole}
        value={depart}
        onChange={(range) => filter.setDepartTimeRange(range, leg)}
        text={filter.departTimeTextRange(leg)}
        isDefault={filter.isDefaultRange(depart, whole)}
      />
      <FilterTitle>{t('flight.filter.title.choose.arrival.time')}</FilterTitle>
      <RangeChoice
        label={t('flight.filter.title.choose.arrival.time')}
        bounds={whole}
        value={arrival}
        onChange={(range) => filter.setArrivalTimeRange(range, leg)}
        text={filter.arrivalTimeTextRange(leg)}
        isDefault={filter.isDefaultRange(arrival, whole)}
      />
    </FilterPage>
  );
});
