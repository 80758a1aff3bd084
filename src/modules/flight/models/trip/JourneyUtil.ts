import { t } from '@/core/locale/Translations';

/** Lengths of time as people read them. */
export const JourneyUtil = {
  /** "2 hr 5 m", without a part that is 0. */
  getTripDurationText({ hours, minutes }: { hours: number; minutes: number }): string {
    const parts = [hours > 0 && `${hours} ${t('flight.hr')}`, minutes > 0 && `${minutes} ${t('flight.m')}`];
    return parts.filter(Boolean).join(' ');
  },
  calculateHoursAndMinute: (minutes: number) => ({ hours: Math.floor(minutes / 60), minutes: minutes % 60 }),
};
