import { activityTables } from '../activities/activityTables.ts';
import { carTables } from '../car/carTables.ts';
import { hotelTables } from '../hotel/hotelTables.ts';
import { loyaltyTables } from '../loyalty/loyaltyTables.ts';
import { tourTables } from '../tour/tourTables.ts';
import { campaignTables } from './campaigns.ts';
import { configurationTables } from './configurations.ts';
import { consentTables } from './consents.ts';
import { holidayTables } from './holidays.ts';
import { homeTables } from './home.ts';
import { imageTables } from './images.ts';
import { labels } from './labels.ts';
import { menuTables } from './menus.ts';
import { paymentTables } from './payments.ts';
import { settingTables } from './settings.ts';
import { suggestionTables } from './suggestions.ts';
import type { Table } from './table.ts';

/** Every table by the name in its address. A feature keeps its own in a file and adds it here. */
export const tables: Record<string, Table> = {
  'app-labels': labels,
  ...configurationTables,
  ...menuTables,
  ...settingTables,
  ...consentTables,
  ...holidayTables,
  ...imageTables,
  ...campaignTables,
  ...paymentTables,
  ...homeTables,
  ...activityTables,
  ...carTables,
  ...suggestionTables,
  ...hotelTables,
  ...tourTables,
  ...loyaltyTables,
};
