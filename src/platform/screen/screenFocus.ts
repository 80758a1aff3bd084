/** What keyboards and screen readers are on. A phone moves them to a new screen, and back, by itself. */
export const screenFocus = {
  /** This screen is in front now; none when the app ends. */
  follow(_screen: string | undefined): void {},
  /** The view covers those beside it: it has the focus to itself from now on. Gives the way to end that. */
  cover:
    (_view: unknown): (() => void) =>
    () => {},
};
