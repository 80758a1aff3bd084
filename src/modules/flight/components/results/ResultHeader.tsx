import { observer } from 'mobx-react-lite';
import { Filter } from '@/common/components/UI/Filter';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { JourneyDirectionEnum } from '../../models/JourneyDirectionEnum';
import { Flight, type FlightScreenProps } from '../../routes';
import { useResultList } from '../useResultList';
import { InformationBar } from './InformationBar';
import { InformationBarSmall } from './InformationBarSmall';

const FILTERS = ['sort', 'stop', 'airlines', 'price', 'time'];

/** What the bars over a leg's list tell. They follow the form, also while it is changed over the list. */
function useSearchTexts(leg: JourneyDirectionEnum) {
  const { src, dst, flightDate, flightDateShort, passenger, cabinClass } =
    useStores().FlightRootStore.FlightSearchUIStore;
  const isDeparture = leg === JourneyDirectionEnum.DEPARTURE;
  const [from, to] = isDeparture ? [src, dst] : [dst, src];
  const end = isDeparture ? 'start' : 'end';
  return {
    codes: { srcCode: from?.code, dstCode: to?.code, traveler: passenger.value, class: cabinClass.value },
    names: { srcName: from?.name, dstName: to?.name },
    date: flightDate[end],
    dateShort: flightDateShort[end],
  };
}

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
  const { FlightFilterUIStore } = useStores().FlightRootStore;
  const { codes, names, date } = useSearchTexts(leg);
  const { t } = useTranslation();
  const { offers, found, isReady, ...list } = useResultList(leg);
  const isLoading = list.isLoading || !isReady; // it is about to begin
  const openFilter = (currentIndex: number) => {
    const type = leg === JourneyDirectionEnum.DEPARTURE ? 'Depart' : 'Return';
    if (found > 0) navigation.navigate(Flight.FlightFilter, { type, currentIndex });
  };
  return (
    <>
      <InformationBar {...codes} {...names} {...bar} date={date} navigation={navigation} />
      <Filter
        loading={isLoading}
        totalValue={offers.length}
        filterList={FILTERS.map((kind, index) => ({
          value: t(`flight.filter.tab.title.${kind}`),
          placeholder: `Filter ${index}`,
          isInfomation: found === 0 || isLoading || !FlightFilterUIStore.filteredCheck(kind, leg),
          onPress: () => openFilter(index),
        }))}
      />
    </>
  );
});
