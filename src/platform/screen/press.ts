/** A finger or a mouse button that is down. */
export const press = {
  /** From now on presses are noticed. */
  watch(): void {},
  isOn: (): boolean => false,
  /** Calls once the press has reached what it was meant for. Gives the way to call it off. */
  afterwards:
    (_then: () => void): (() => void) =>
    () => {},
};
