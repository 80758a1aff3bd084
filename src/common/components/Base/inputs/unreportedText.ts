import { observable, runInAction } from 'mobx';
import { useEffect } from 'react';

const fields = observable.box(0);
const count = (change: number) => runInAction(() => fields.set(fields.get() + change));

/** Something is being typed that its form will hear of only when the field is left. Observable. */
export const hasUnreportedText = (): boolean => fields.get() > 0;

/** For a field that reports when it is left. */
export function useUnreportedText(isUnreported: boolean): void {
  useEffect(() => {
    if (!isUnreported) return;
    count(1);
    return () => count(-1);
  }, [isUnreported]);
}
