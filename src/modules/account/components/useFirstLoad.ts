import { useEffect, useState } from 'react';

/** Loads once for each opening of a screen, and tells whether that is still under way. A failure ends it too. */
export function useFirstLoad(load: () => Promise<unknown>): boolean {
  const [loading, setLoading] = useState(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
  useEffect(() => {
    const end = () => setLoading(false);
    load().then(end, end);
  }, []);
  return loading;
}
