import { DateManager } from '@/core/locale/DateManager';
import type { DateValue } from '@/core/locale/readDate';
import { session } from '@/core/session';

/** "5 Mar 2025 | 14:30" */
export const dateAndTime = (date: DateValue, between = ' | '): string =>
  DateManager.fullDateFormat(date, session.locale) + between + DateManager.getTimeFormat(date);
