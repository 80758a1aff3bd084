import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import type { RootStore } from '../RootStore';
import { getInitialScreen } from '../startup/getInitialScreen';

let isLeaving = false;

/**
 * Stores every answer and goes on into the app, by way of the pincode where the member asked for one. When the phone
 * cannot keep the answers, the traveller stays and can accept again.
 */
export async function leaveConsentGate(store: RootStore): Promise<void> {
  if (isLeaving) return;
  isLeaving = true;
  try {
    await store.ConsentUIStore.onAcceptApp();
    DeeplinkManager.navigation.reset(0, [{ name: await getInitialScreen(store) }]);
  } catch (error) {
    console.log('The answers could not be stored', error);
  } finally {
    isLeaving = false;
  }
}
