import { DateManager } from '@/core/locale/DateManager';
import { readDate } from '@/core/locale/readDate';
import { isActivitiesCartItem } from './ActivitiesCartItem';
import type { CartItem } from './CartItem';

/** What the list says of an item. Only members are shown the former price; a date that cannot be read stands as it came. */
export function rowData(item: CartItem, isMember: boolean, locale: string) {
  const { booked, startDate = '' } = isActivitiesCartItem(item) ? item : {};
  const day = readDate(startDate);
  return {
    title: booked?.activityName ?? '',
    thumbnail: booked?.thumbnail ?? '',
    date: day && !Number.isNaN(day.getTime()) ? DateManager.fullDateFormat(day, locale) : startDate,
    selling: isMember ? item.totalMemberPrice() : item.totalPrice(),
    dash: isMember ? item.totalDashPrice() : 0,
  };
}
