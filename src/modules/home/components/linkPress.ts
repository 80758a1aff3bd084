import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';

/** What a press on an item does: it follows the item's link, if there is one. */
export const linkPress = (link: string): (() => void) | undefined =>
  link ? () => void DeeplinkManager.parse(link) : undefined;
