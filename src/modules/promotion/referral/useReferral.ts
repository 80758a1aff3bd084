/*
 * Loads the referrals on mount and on request, and merges what arrives into the data already held.
 */
import { useCallback, useEffect, useState } from 'react';
import { MemberQuestions } from '@/core/state/Questions';
import { fetchReferral, Referral, type ReferralData } from './fetchReferral';

/** The referral screen's data, loaded when it opens. After a failure the screen keeps what it has. */
export function useReferral() {
  const [data, setData] = useState<ReferralData>({ referral: new Referral(), referralsCount: 0 });
  const [running, setRunning] = useState<'first' | 'again' | undefined>('first');
  // The initialiser function makes one instance, which lives as long as the component.
  const [questions] = useState(() => new MemberQuestions());
  const load = useCallback(async () => {
    const counts = questions.ask();
    try {
      const news = await fetchReferral();
      // Merging keeps earlier values for parts the news lacks, such as a campaign.
      if (counts()) setData((before) => ({ ...before, ...news }));
    } catch {
      console.log('The referrals could not be loaded');
    }
    // This runs after a failure too, or the loading view would never go away.
    setRunning(undefined);
  }, [questions]);
  // void keeps the promise from React, which expects a cleanup function or nothing.
  useEffect(() => void load(), [load]);

  const getReferralDataRefresh = () => {
    setRunning('again');
    return load();
  };
  return { data, loading: running === 'first', isRefreshing: running === 'again', getReferralDataRefresh };
}
