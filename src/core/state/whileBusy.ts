import { rootStore } from '../rootStore';

/** Does something under the busy overlay, which is gone when it ends. */
export async function whileBusy<T>(work: () => Promise<T>, text?: string): Promise<T> {
  const { AppStore } = rootStore();
  void AppStore.show(text);
  try {
    return await work();
  } finally {
    await AppStore.hide();
  }
}
