/*
 * Chooses by the leg's failure flag what to show: a failed search gets a message whose retry
 * searches that leg again, and otherwise the plain not-found view appears.
 */
import { observer } from 'mobx-react-lite';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import { NotFoundSearch } from './NotFoundSearch';

/** A leg's list without offers: nothing was found, or it did not load. */
export const ResultEmpty = observer(function ResultEmpty({ leg }: { leg: JourneyDirectionEnum }) {
  // The value of `leg` is the start of the flag's name in the store, so both have to agree.
  const { FlightSearchResultUIStore: results } = useStores().FlightRootStore;
  const { t } = useTranslation();
  if (!results.flightStore[`${leg}HasFailed`]) return <NotFoundSearch />;
  return <LoadFailed title={t('flight.search.result.failed.title')} onRetry={() => results.searchAgain(leg)} />;
});
