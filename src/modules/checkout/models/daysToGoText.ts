import { t } from '@/core/locale/Translations';

/** Says when a flight or a rental begins, from the calendar days until then. Nothing once it has. */
export function daysToGoText(days: number): string {
  if (days < 0) return '';
  if (days > 1) return t('flight.retrieve.value.days.to.go', { days });
  return t(days === 0 ? 'flight.retrieve.today' : 'flight.retrieve.tomorrow');
}
