import { useEffect, useState } from 'react';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useStores } from '@/common/functions/hook/useStores';
import type { DayDescriptions } from './days';
import { loadOperationDates } from './loadOperationDates';

/** What is known of the days: what the caller gave, and for an activity the prices that come while the screen is open. */
export function useDayData(given: DayDescriptions, isActivity: boolean) {
  const { ActivitiesRootStore, AuthStore } = useStores();
  const { textComplete } = useTheme().color.typography;
  const [source] = useState(isActivity ? ActivitiesRootStore.operationDateSource : undefined);
  const [data, setData] = useState(given);
  const [share, setShare] = useState(source ? 0 : 1);

  useEffect(() => {
    if (!source) return;
    let isOpen = true;
    const isMember = () => AuthStore.Authenticated;
    // Goes on when the screen has closed: the booking needs the days too.
    void loadOperationDates(source, isMember, (prices, done) => {
      if (!isOpen) return;
      const described = [...prices].map(([day, text]) => [day, { text, color: textComplete }]);
      setData((known) => ({ ...known, ...Object.fromEntries(described) }));
      setShare(done);
    }).finally(() => isOpen && setShare(1));
    return () => {
      isOpen = false;
    };
  }, [source, AuthStore, textComplete]);

  return { data, share };
}
