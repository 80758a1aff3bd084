import { useCallback, useId } from 'react';
import { Platform } from 'react-native';
import { useTranslation } from '@/core/locale/useTranslation';

/** What a browser's screen reader calls a dialog: its label, or without one its first words, which are its title. */
export function useDialogName(label?: string): object {
  const { t } = useTranslation();
  const id = useId();
  const nameByTitle = useCallback(
    (view: unknown) => {
      const page = view as HTMLElement | null;
      if (!page) return;
      const name = () => {
        if (document.getElementById(page.getAttribute('aria-labelledby') ?? '')) return;
        const title = document.createTreeWalker(page, NodeFilter.SHOW_TEXT).nextNode()?.parentElement;
        if (!title) return;
        title.id ||= id;
        page.setAttribute('aria-labelledby', title.id);
      };
      name();
      new MutationObserver(name).observe(page, { childList: true, subtree: true }); // the title may have to load
    },
    [id],
  );
  if (Platform.OS !== 'web') return {};
  return { 'aria-label': label ?? t('common.window'), ref: label ? undefined : nameByTitle };
}
