import type { CoveringScreen } from './coveringScreen.types';

/** A phone's stack keeps what is covered, and slides the cover away. */
export const coveringScreen: CoveringScreen = { options: {}, hidesAll: false, lift: (_view, close) => close() };
