import { DateManager } from '@/core/locale/DateManager';
import { readDate } from '@/core/locale/readDate';
import { wholeAmount } from '@/core/locale/wholeAmount';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import { isActivitiesCartItem } from './ActivitiesCartItem';
import type { CartItem } from './CartItem';

const priceWithCurrency = (amount: number) => CurrencyManager.currency + wholeAmount(amount);

/** What the list says of an item. A date that cannot be read stands as it came. */
export function dataProps(item: CartItem, isMember: boolean, locale: string) {
  const { booked, startDate = '' } = isActivitiesCartItem(item) ? item : {};
  const day = readDate(startDate);
  const dateStr = day && DateManager.isValid(day) ? DateManager.fullDateFormat(day, locale) : startDate;
  return {
    title: booked?.activityName ?? '',
    thumbnail: booked?.thumbnail ?? '',
    date: { startStr: dateStr, endStr: dateStr },
    priceStr: {
      selling: priceWithCurrency(isMember ? item.totalMemberPrice() : item.totalPrice()),
      dash: priceWithCurrency(item.totalDashPrice()),
    },
    /** The former price is for members. */
    hasDashPrice: isMember && item.totalDashPrice() > 0,
  };
}
