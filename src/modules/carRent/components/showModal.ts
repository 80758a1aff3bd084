import type { ReactNode } from 'react';
import { rootStore } from '@/core/rootStore';

/** The hosts share one slot for their content, so it is filled at each opening. */
export function showModal(kind: 'fromTop' | 'center' | 'fromBottom', content: ReactNode): void {
  const { ModalStore } = rootStore();
  ModalStore.childrenComponent = content;
  ModalStore.setVisible(kind, true);
}
