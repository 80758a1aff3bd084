import type { CoveringScreen } from './coveringScreen.types';

export const coveringScreen: CoveringScreen = {
  // A browser's stack takes what is covered off the page, unless the cover might let it show through.
  options: { presentation: 'transparentModal', contentStyle: { backgroundColor: 'transparent' } },
  hidesAll: true,
  lift(view, close) {
    (view as HTMLElement).style.opacity = '0';
    requestAnimationFrame(() => setTimeout(close)); // taking a screen apart can wait until that is painted
  },
};
