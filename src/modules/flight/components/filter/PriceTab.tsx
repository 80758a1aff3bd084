/*
 * Offers a price range for one leg: the full range, the chosen one and its text are read from the
 * filter store, and a change is written back there with the leg.
 */
import { observer } from 'mobx-react-lite';
import { FilterTitle } from '@/common/components/UI/filter/FilterTitle';
import { RangeChoice } from '@/common/components/UI/filter/RangeChoice';
import { SubTitle } from '@/common/components/UI/SubTitle';
import { useTranslation } from '@/core/locale/useTranslation';
import { FilterPage, type FilterTabProps } from './FilterPage';

/** The choice of a price range. */
export const PriceTab = observer(function PriceTab({ stores, type: leg }: FilterTabProps) {
  const { FlightFilterUIStore: filter } = stores.FlightRootStore;
  const { t } = useTranslation();
  // This range is also the measure for isDefault. When the leg has only one price, RangeChoice
  // gets no bounds, yet the default test still uses this value.
  const whole = filter.defaultPriceRange(leg);
  const chosen = filter.priceRange(leg);
  return (
    <FilterPage stores={stores} type={leg}>
      <FilterTitle>{t('flight.filter.title.price.showing')}</FilterTitle>
      <SubTitle>{t('flight.filter.subtitle.price.showing')}</SubTitle>
      <RangeChoice
        label={t('flight.filter.title.price.showing')}
        bounds={filter.isHasOnlyOneprice(leg) ? undefined : whole}
        value={chosen}
        onChange={(range) => filter.setPriceRange(range, leg)}
        text={filter.priceRangeText(leg)}
        isDefault={filter.isDefaultRange(chosen, whole)}
      />
    </FilterPage>
  );
});
