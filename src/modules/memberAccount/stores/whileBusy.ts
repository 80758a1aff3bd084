import { rootStore } from '@/core/rootStore';

/** Runs a call to the service under the busy overlay, which is gone when the answer comes. */
export async function whileBusy<T>(work: () => Promise<T>): Promise<T> {
  const { AppStore } = rootStore();
  void AppStore.show();
  try {
    return await work();
  } finally {
    await AppStore.hide();
  }
}
