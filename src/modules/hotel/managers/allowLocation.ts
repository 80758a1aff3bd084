import { location } from '@/platform/device/location';
import { HotelAlertManager } from './HotelAlertManager';

/**
 * Asks for the phone's position to be allowed. Who has refused before is shown the way to the settings, and `retry` is
 * called on the return from there.
 */
export async function allowLocation(mode: 'close' | 'back', retry: () => void): Promise<boolean> {
  const before = await location.permission();
  if (before === 'granted' || (await location.ask())) return true;
  if (before !== 'undetermined') HotelAlertManager.locationDenied(mode, retry);
  return false;
}
