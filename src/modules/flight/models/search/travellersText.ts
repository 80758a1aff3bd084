/*
 * Builds two texts from the passenger counts: a translated total and a breakdown by kind.
 */
import { t } from '@/core/locale/Translations';
import { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import { PassengerUtil } from '../booking/PassengerUtil';

/** How many travel, and how many of each kind. Nobody gives empty texts. */
export function travellersText(counts: Readonly<Record<PassengerTypeEnum, number>>): {
  value: string;
  subValue: string;
} {
  const count = counts.adult + counts.child + counts.infant;
  // The breakdown follows the order of the enum's values and skips zeros: 2 adults and 1 infant
  // give two entries.
  const kinds = Object.values(PassengerTypeEnum).filter((type) => counts[type] > 0);
  return {
    value: count ? `${count} ${t('flight.input.traveler', { count })}` : '',
    subValue: kinds.map((type) => `${counts[type]}${PassengerUtil.getPassengerTypeText(type).title}`).join(', '),
  };
}
