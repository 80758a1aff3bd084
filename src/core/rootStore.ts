import type { RootStore } from '@/app/RootStore';

let current: RootStore | undefined;

/** The one root store of the run. Stores and managers read it here, since `RootStore` itself imports all of them. */
export function rootStore(): RootStore {
  if (!current) throw new Error('The root store is read before it was made');
  return current;
}

export function setRootStore(store: RootStore): void {
  current = store;
}
