import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { t } from '@/core/locale/Translations';
import { wholeAmount } from '@/core/locale/wholeAmount';
import { session } from '@/core/session';
import type { Coupon } from '../models/Coupon';

/** Thai names a figure before it, English after it. */
const named = (amount: string, name: string) => (session.locale === 'th' ? `${name} ${amount}` : `${amount} ${name}`);

/** "1,500 baht" */
export const inBaht = (amount: number): string => `${wholeAmount(amount)} ${t('my.coupon.badge.unit')}`;

/** "500 baht off", "10 % off" */
export const discountLine = ({ discount, unit }: Coupon): string =>
  named(`${wholeAmount(discount)} ${TextFormatUtil.getLocaleCurrency(unit)}`, t('my.coupon.discount.text'));

/** "1,500 baht min." */
export const minimumLine = ({ minimumSpending }: Coupon): string =>
  named(inBaht(minimumSpending), t('my.coupon.badge.min'));

/** "Collect, 500 baht off, 1,500 baht min.": tells the buttons of a list apart for a screen reader. */
export const buttonName = (action: string, coupon: Coupon): string =>
  [action, discountLine(coupon), minimumLine(coupon)].join(', ');
