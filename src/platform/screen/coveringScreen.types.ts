import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** A screen that has to make way at once for the one beneath, which stays drawn. It draws its own header. */
export interface CoveringScreen {
  /** The options of its route. */
  readonly options: NativeStackNavigationOptions;
  /** Nothing beneath can be seen until it goes: no finger can draw it aside. */
  readonly hidesAll: boolean;
  /** Takes the screen's outermost view out of sight; `close` takes its route off the stack. */
  lift(view: unknown, close: () => void): void;
}
