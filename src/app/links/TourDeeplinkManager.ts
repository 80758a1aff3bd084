import { MainStack } from '@/core/navigation/MainStack';
import type { Navigation } from '@/core/navigation/Navigation';
import { Tour } from '@/modules/tour/routes';

/** Reads a tour's id, or a place, out of the last part of a tour address. */
export const TourDeeplinkManager = {
  handler(path: string, navigation: Pick<Navigation, 'navigate'>): void {
    const segment = path.split('/').filter(Boolean).at(-1) ?? '';
    const place =
      segment
        .split(/tour|ทัวร์/i)
        .filter(Boolean)
        .at(-1) ?? '';
    if (/th\/tour\/detail/i.test(path))
      navigation.navigate(MainStack.TourStack, { screen: Tour.Detail, params: { tour_id: place } });
    else navigation.navigate(MainStack.TourStack, { screen: Tour.TourList, params: { where: place } });
  },
};
