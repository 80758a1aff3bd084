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

let leading = new AbortController();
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
   * entry for each screen that it can close, and one more for a sheet above them. It passes over entries that were added
   * without a press since the start or the last step, so they wait for the next press.
   */
  leadThrough(screens: Screens): void {
    leading.abort();
    leading = new AbortController();
    const { signal } = leading;
    const { history } = window;
    let entry = entryOf(history.state);
    const isFirstPage = history.length <= entry + 1;
    let framed = 0;
    let isPressed = false;
    const addEntries = () => {
      const needed = isPressed ? Math.max(screens.depth() + 1, framed) : screens.depth();
      while (entry < needed) history.pushState({ entry: ++entry }, '');
    };
    const onPress = () => {
      isPressed = true;
      addEntries();
    };
    document.addEventListener('click', onPress, { capture: true, signal });
    document.addEventListener('keypress', onPress, { capture: true, signal }); // Enter presses buttons without a click
    // The space bar does too, without a `keypress`: buttons prevent it, or the page would scroll.
    document.addEventListener('keydown', ({ key }) => key === ' ' && onPress(), { capture: true, signal });
    screens.onChange(() => isPressed && addEntries());
    coverFrames = () => {
      framed = entry + 1;
      addEntries();
    };
    const onStep = ({ state }: PopStateEvent) => {
      const isBack = entryOf(state) < entry;
      entry = entryOf(state);
      isPressed = false;
      if (!isBack) return;
      if (goBack(screens)) return addEntries(); // the step may have passed over some
      const rest = isFirstPage ? entry : entry + 1;
      if (rest) history.go(-rest); // 0 would load the page again
    };
    window.addEventListener('popstate', onStep, { signal });
  },

  /** The screens have gone: the browser's button is its own again. */
  rest(): void {
    leading.abort();
    coverFrames = () => {};
  },
};
