import { Datetime } from '@/core/locale/Datetime';

/** Whole seconds from now to a moment; 0 once it is past, or when there is none. */
export const secondsUntil = (moment: string | undefined): number =>
  Math.max(0, (moment && Datetime.diff(moment, new Date(), 'seconds')) || 0);
