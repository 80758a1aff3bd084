import type { Screens } from './backKey.types';

const takers: (() => void)[] = [];
const isOpen = (selector: string) => document.querySelector(selector) !== null;
const hasModal = () => isOpen('[aria-modal="true"]');
const entryOf = (state: unknown) => Number((state as { entry?: number } | null)?.entry) || 0;

/** False when there is nothing left to close. */
function goBack(screens: Screens): boolean {
  if (isOpen('dialog[open]')) return true; // an alert wants its answer
  if (hasModal()) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  else if (takers.length) takers.at(-1)?.();
  else if (screens.depth()) screens.goBack();
  else return false;
  return true;
}

let stopLeading = () => {};
let coverFrames = () => {};

export const backKey = {
  /** The pages of a frame that has closed have left entries in the history, at which the back button does nothing. */
  afterFrame: () => coverFrames(),

  take(onBack: () => void): () => void {
    const onKey = ({ key }: KeyboardEvent) => {
      // A modal window hears it by itself.
      if (key === 'Escape' && takers.at(-1) === onBack && !hasModal()) onBack();
    };
    takers.push(onBack);
    document.addEventListener('keyup', onKey);
    return () => {
      takers.splice(takers.lastIndexOf(onBack), 1);
      document.removeEventListener('keyup', onKey);
    };
  },

  /**
   * The browser's back button only steps through the page's history. So that it does not leave the app, there is an
   * entry for each screen that it can close, and one more for a sheet above them.
   */
  leadThrough(screens: Screens): void {
    const { history } = window;
    let entry = entryOf(history.state);
    const isFirstPage = history.length <= entry + 1;
    let framed = -1;
    const addEntries = () => {
      while (entry <= Math.max(screens.depth(), framed)) history.pushState({ entry: ++entry }, '');
    };
    addEntries();
    screens.onChange(addEntries);
    coverFrames = () => {
      framed = entry;
      addEntries();
    };
    const onStep = ({ state }: PopStateEvent) => {
      const isBack = entryOf(state) < entry;
      entry = entryOf(state);
      if (!isBack) return;
      if (goBack(screens)) return addEntries();
      const rest = isFirstPage ? entry : entry + 1;
      if (rest) history.go(-rest); // 0 would load the page again
    };
    stopLeading();
    window.addEventListener('popstate', onStep);
    stopLeading = () => window.removeEventListener('popstate', onStep);
  },
};
