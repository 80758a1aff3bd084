import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import { NotFoundSearch } from './NotFoundSearch';

const { DEPARTURE } = JourneyDirectionEnum;

/** A leg's list without offers. Returns that could not be fetched can be asked for again. */
export const ResultEmpty = observer(function ResultEmpty({ leg }: { leg: JourneyDirectionEnum }) {
  const { FlightSearchResultUIStore: results } = useStores().FlightRootStore;
  const departure = results.selectedDepartureFlight;
  if (leg === DEPARTURE || !results.flightStore.returnsFailed || !departure) return <NotFoundSearch />;
  return <NotFoundSearch hasFailed onRetry={() => results.onSelectFlight(departure, DEPARTURE)} />;
});
