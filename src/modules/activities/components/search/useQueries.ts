import { useEffect, useEffectEvent, useState } from 'react';
import { useStores } from '@/common/functions/hook/useStores';

/**
 * What `load` brings in the app's language; no `content` while it is on its way. A change of language loads it anew, and
 * so does `retry`.
 */
export function useQueries<Content>(load: (locale: string) => Promise<Content>, onLoaded?: (content: Content) => void) {
  const { locale } = useStores().locale;
  const [attempt, setAttempt] = useState(0);
  const [loaded, setLoaded] = useState<{ locale: string; attempt: number; content: Content }>();
  const report = useEffectEvent((content: Content) => onLoaded?.(content));
  useEffect(() => {
    let isWanted = true;
    void load(locale).then((content) => {
      if (!isWanted) return;
      report(content);
      setLoaded({ locale, attempt, content });
    });
    return () => {
      isWanted = false;
    };
  }, [load, locale, attempt]);
  const isCurrent = loaded?.locale === locale && loaded.attempt === attempt;
  return { content: isCurrent ? loaded.content : undefined, retry: () => setAttempt(attempt + 1) };
}
