import { t } from '@/core/locale/Translations';

/** Says when a booking begins, from the calendar days until then. */
export function upcomingText(days: number): string {
  if (days < 0) return t('mybooking.status.upcoming.ontheway');
  if (days === 0) return t('mybooking.status.upcoming.today');
  return days === 1 ? t('mybooking.status.upcoming.tomorrow') : t('mybooking.status.upcoming.days', { days });
}
