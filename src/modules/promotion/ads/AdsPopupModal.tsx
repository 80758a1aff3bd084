import type { RootStore } from '@/app/RootStore';

/** The advertisement over a screen. */
export const AdsPopupModal = (_: { appStore: RootStore['AppStore'] }) => null;
