/*
 * Connects the two headers of a result list to the stores. `useSearchTexts` turns the search form
 * into texts for a leg, which the small and the full header pass to their bars. Under the full bar
 * stands the filter bar, which reads the results and the filters. It is an observer of its own, so
 * a change in the results redraws the filter bar and not the route above it.
 */
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { Filter } from '@/common/components/UI/filter/Filter';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import { Flight, type FlightScreenProps } from '../../routes';
import { InformationBar } from './InformationBar';
import { InformationBarSmall } from './InformationBarSmall';
import { useFrontFilter } from './useFrontFilter';

/**
 * Each name completes a translation key and is also what `filteredCheck` is asked for. Its
 * position goes to the filter screen as `currentIndex`, 3 for 'price', so a new order here changes
 * what that screen receives.
 */
const FILTERS = ['sort', 'stop', 'airlines', 'price', 'time'];

/** What the bars over a leg's list tell. They follow the form, also while it is changed over the list. */
function useSearchTexts(leg: JourneyDirectionEnum) {
  // These are read from a store while rendering, so the components that use this hook have to be
  // observers to follow the form.
  const { src, dst, flightDate, flightDateShort, passenger, cabinClass } =
    useStores().FlightRootStore.FlightSearchUIStore;
  const isDeparture = leg === JourneyDirectionEnum.DEPARTURE;
  // The return leg swaps the places and takes the other date: for a trip from A to B it tells B to
  // A with the `end` date. A place that is not chosen yet gives undefined texts.
  const [from, to] = isDeparture ? [src, dst] : [dst, src];
  const end = isDeparture ? 'start' : 'end';
  return {
    codes: { srcCode: from?.code, dstCode: to?.code, traveler: passenger.value, class: cabinClass.value },
    names: { srcName: from?.name, dstName: to?.name },
    date: flightDate[end],
    dateShort: flightDateShort[end],
  };
}

/**
 * Takes the short date and leaves out the names, to fit one row.
 */
export const SmallResultHeader = observer(function SmallResultHeader({ leg }: { leg: JourneyDirectionEnum }) {
  const { codes, dateShort } = useSearchTexts(leg);
  return <InformationBarSmall {...codes} date={dateShort} />;
});

type Props = {
  leg: JourneyDirectionEnum;
  navigation: FlightScreenProps<'FlightSearchResult'>['navigation'];
  onPress: () => void;
  onTogglePopup: () => void;
  isActivePopup: boolean;
};

export const ResultHeader = observer(function ResultHeader({ leg, navigation, ...bar }: Props) {
  const { codes, names, date } = useSearchTexts(leg);
  return (
    <>
      <InformationBar {...codes} {...names} {...bar} date={date} navigation={navigation} />
      <FilterBar leg={leg} navigation={navigation} />
    </>
  );
});

const FilterBar = observer(function FilterBar({ leg, navigation }: Pick<Props, 'leg' | 'navigation'>) {
  const { FlightFilterUIStore: filter, FlightSearchResultUIStore: results } = useStores().FlightRootStore;
  const { t } = useTranslation();
  // Rebuilt when the leg or the language changes, not when results arrive; the press handler reads
  // the store at the time of the press.
  const chips = useMemo(() => {
    const type = leg === JourneyDirectionEnum.DEPARTURE ? 'Depart' : 'Return';
    return FILTERS.map((kind, currentIndex) => ({
      kind,
      value: t(`flight.filter.tab.title.${kind}`),
      placeholder: `Filter ${currentIndex}`,
      // Asks for the unfiltered results. A filter that leaves no offer can therefore still be
      // opened and changed, while a search without results opens nothing.
      onPress() {
        if (results.getOriginalResult(leg).length > 0) navigation.navigate(Flight.FlightFilter, { type, currentIndex });
      },
    }));
  }, [results, leg, navigation, t]);
  // A list that is not ready is about to load. It is read only once it is whole, so its messages draw nothing here.
  const isLoading = results.flightStore[`${leg}IsLoading`] || !results.flightStore[`${leg}IsReady`];
  const front = useFrontFilter(leg);
  // Undefined while loading and after a failure. There is then no total, and `isInfomation` is
  // true for every chip; with offers found it is false for the kinds that `filteredCheck`
  // confirms.
  const list = isLoading || results.flightStore[`${leg}HasFailed`] ? undefined : results.filteredList(leg, front);
  return (
    <Filter
      loading={isLoading}
      totalValue={list?.offers.length}
      filterList={chips.map(({ kind, ...chip }) => ({
        ...chip,
        isInfomation: !list?.found || !filter.filteredCheck(kind, leg, front),
      }))}
    />
  );
});
