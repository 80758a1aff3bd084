import { useEffect, useState } from 'react';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useStores } from '@/common/functions/hook/useStores';
import { readDate } from '@/core/locale/readDate';
import type { DayDescriptions } from './days';
import { loadOperationDates } from './loadOperationDates';

/**
 * What is known of the days: what the caller gave, and for an activity the prices that come while the screen is open.
 * `missingFrom` is the first day of those that did not load.
 */
export function useDayData(given: DayDescriptions, isActivity: boolean) {
  const { ActivitiesRootStore, AuthStore } = useStores();
  const { textComplete } = useTheme().color.typography;
  const [source] = useState(isActivity ? ActivitiesRootStore.operationDateSource : undefined);
  const [data, setData] = useState(given);
  const [share, setShare] = useState(source ? 0 : 1);
  const [missing, setMissing] = useState<{ attempt: number; from?: Date }>();
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (!source) return;
    let isOpen = true;
    const isMember = () => AuthStore.Authenticated;
    // Goes on when the screen has closed: the booking needs the days too.
    void loadOperationDates(source, isMember, (prices, done) => {
      if (!isOpen) return;
      const described = [...prices].map(([day, text]) => [day, { text, color: textComplete }]);
      setData((known) => ({ ...known, ...Object.fromEntries(described) }));
      setShare((before) => Math.max(before, done));
    }).then((from) => {
      if (!isOpen) return;
      setMissing({ attempt, from: readDate(from) });
      if (!from) setShare(1);
    });
    return () => {
      isOpen = false;
    };
  }, [source, AuthStore, textComplete, attempt]);

  const missingFrom = missing?.attempt === attempt ? missing.from : undefined;
  return { data, share, missingFrom, retry: () => setAttempt(attempt + 1) };
}
