import { rootStore } from '../rootStore';

/** Does something under the busy overlay, which is gone when it ends. */
export async function whileBusy<T>(work: () => Promise<T>): Promise<T> {
  const { AppStore } = rootStore();
  void AppStore.show();
  try {
    return await work();
  } finally {
    await AppStore.hide();
  }
}
