import { useMemo, useSyncExternalStore } from 'react';
import { Translations } from './Translations';

/** Texts for a view that draws again when the language changes. `t` is a new function then, so memoised views follow. */
export function useTranslation(): { t: typeof Translations.t } {
  const revision = useSyncExternalStore(Translations.onChange, Translations.revision, Translations.revision);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new revision is what makes the old function stale
  return useMemo(() => ({ t: (key, values) => Translations.t(key, values) }), [revision]);
}
