import { useEffect, useEffectEvent, useState } from 'react';
import { useStores } from '@/common/functions/hook/useStores';

/** What `load` brings in the app's language; nothing while it is on its way. A change of language loads it anew. */
export function useQueries<Content>(load: (locale: string) => Promise<Content>, onLoaded?: (content: Content) => void) {
  const { locale } = useStores().locale;
  const [loaded, setLoaded] = useState<{ locale: string; content: Content }>();
  const report = useEffectEvent((content: Content) => onLoaded?.(content));
  useEffect(() => {
    let isWanted = true;
    void load(locale).then((content) => {
      if (!isWanted) return;
      report(content);
      setLoaded({ locale, content });
    });
    return () => {
      isWanted = false;
    };
  }, [load, locale]);
  return loaded?.locale === locale ? loaded.content : undefined;
}
