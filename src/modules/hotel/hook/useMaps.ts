import { Platform } from 'react-native';
import { settings } from '@/core/settings';
import { links } from '@/platform/links/links';

type Spot = { lat?: number; long?: number; locationName: string };

/** Shows a place in the phone's own map, or else on the web. A place without a position has no `onOpenMap`. */
export function useMaps({ lat, long, locationName }: Spot): { onOpenMap?: () => Promise<void> } {
  if (lat === undefined || long === undefined) return {};
  const name = encodeURIComponent(locationName.toWellFormed());
  const onTheWeb = `${settings.hosts.maps}/maps/?q=${name}&center=${lat},${long}`;
  const onThePhone = `geo:${lat},${long}?q=${name}`;
  return {
    async onOpenMap() {
      // Tried, not asked for: Android answers only about the kinds of links that an app has declared.
      if (Platform.OS !== 'android' || !(await links.open(onThePhone))) await links.open(onTheWeb);
    },
  };
}
