import { observer } from 'mobx-react-lite';
import { Button } from '@/common/components/Base/Button';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { JourneyDirectionEnum } from '../../models/JourneyDirectionEnum';
import { NotFoundSearch } from './NotFoundSearch';

const { DEPARTURE } = JourneyDirectionEnum;

/** A leg's list without offers. Returns that could not be fetched can be asked for again. */
export const ResultEmpty = observer(function ResultEmpty({ leg }: { leg: JourneyDirectionEnum }) {
  const { FlightSearchResultUIStore: results } = useStores().FlightRootStore;
  const { t } = useTranslation();
  const departure = results.selectedDepartureFlight;
  if (leg === DEPARTURE || !results.flightStore.returnsFailed || !departure) return <NotFoundSearch />;
  return (
    <NotFoundSearch hasFailed>
      <Button
        type="outline"
        size="medium"
        text={t('flight.search.result.failed.again')}
        onPress={() => results.onSelectFlight(departure, DEPARTURE)}
        containerStyle={{ marginTop: 16 }}
      />
    </NotFoundSearch>
  );
});
