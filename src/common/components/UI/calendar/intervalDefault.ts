import { DateManager } from '@/core/locale/DateManager';

const today = DateManager.startOfDay(new Date());

/** A week from the day of the start: what a search may begin with. */
export const intervalDefault = { start: today, end: DateManager.addDays(today, 7) };
