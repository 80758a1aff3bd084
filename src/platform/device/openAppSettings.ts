import { AppState, Linking } from 'react-native';
import { done } from '../settle';

/** Opens the app's page of the phone's settings, and calls back once when the app is in front again. */
export function openAppSettings(onReturn?: () => void): void {
  const listener = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    listener.remove();
    onReturn?.();
  });
  // A browser has no such page: there the traveller changes the site's settings by hand.
  void done(() => Linking.openSettings(), 5000).then((isOpen) => isOpen || listener.remove());
}
