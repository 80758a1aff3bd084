/*
 * Turns a stay into three ready texts for its dates, guests and rooms.
 */
import { DateManager } from '@/core/locale/DateManager';
import { t } from '@/core/locale/Translations';
import type { Stay } from '../models/DataSearchHotel';

/** "3-5 Mar 2027", "3 guests", "2 rooms" */
export function stayTexts(stay: Stay, locale: string) {
  // Children count as guests: 2 adults and 1 child give 3.
  const guests = stay.numberOfAdults + stay.numberOfChildren;
  // Any locale but "th" gets English dates.
  return {
    days: DateManager.fullDateFormatInclude(stay.checkIn, stay.checkOut, locale === 'th' ? 'th' : 'en'),
    guests: `${guests} ${t('hotel.search.guests', { count: guests })}`,
    rooms: `${stay.numberOfRoom} ${t('hotel.common.rooms', { count: stay.numberOfRoom })}`,
  };
}
