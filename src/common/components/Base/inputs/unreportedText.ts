import { observable, runInAction } from 'mobx';
import { useEffect } from 'react';
import type { InputTextMode } from './InputTextModeEnum';

const fields = observable.box(0);
const count = (change: number) => runInAction(() => fields.set(fields.get() + change));

/** Something is being typed that its form will hear of only when the field is left. Observable. */
export const hasUnreportedText = (): boolean => fields.get() > 0;

/**
 * For a field that reports when it is left. Gives the mode to draw: what the form says of a text is not true of another
 * one that is being typed.
 */
export function useUnreportedText(isUnreported: boolean, mode?: InputTextMode): InputTextMode | undefined {
  useEffect(() => {
    if (!isUnreported) return;
    count(1);
    return () => count(-1);
  }, [isUnreported]);
  return isUnreported ? undefined : mode;
}
