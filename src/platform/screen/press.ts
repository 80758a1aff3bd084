/**
 * A finger or a mouse button that is down. Only a browser has to be asked: on a phone a press stays with what it began
 * on, wherever that moves.
 */
export const press = {
  /** From now on presses are noticed. */
  watch(): void {},
  isOn: (): boolean => false,
  /** Calls once the press has reached what it was meant for. Gives the way to call it off. */
  afterwards:
    (_then: () => void): (() => void) =>
    () => {},
};
