import { type ReactNode, useCallback, useEffect, useId } from 'react';
import { Modal, Platform } from 'react-native';
import { useTranslation } from '@/core/locale/useTranslation';
import { countWindow } from './useTurn';

type Props = {
  /** The phone's back key, and Escape. */
  onRequestClose: () => void;
  /** What a screen reader calls it: its first words when absent, which are its title. */
  label?: string;
  children: ReactNode;
};

/** A see-through window over the whole app, for as long as it is drawn. */
export function ModalWindow({ onRequestClose, label, children }: Props) {
  const { t } = useTranslation();
  const id = useId();
  useEffect(countWindow, []);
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
  return (
    <Modal
      {...(Platform.OS === 'web' && {
        'aria-label': label ?? t('common.window'),
        ref: label ? undefined : nameByTitle,
      })}
      transparent
      animationType="none"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onRequestClose}
    >
      {children}
    </Modal>
  );
}
