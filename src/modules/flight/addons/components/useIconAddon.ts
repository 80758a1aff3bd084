import { ImageManager } from '@/common/assets/ImageManager';
import type { SSRCategoryEnum } from '../../models/booking/SSRCategoryEnum';
import { ADDON_KINDS } from '../models/addonKinds';

/** The product icon of a kind; empty where there is none. */
export function useIconAddon(category: SSRCategoryEnum): string {
  const entry = ADDON_KINDS.find(({ key }) => key === category);
  return entry ? ImageManager.v2.icon32[entry.icon] : '';
}
