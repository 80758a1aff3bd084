import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { t } from '@/core/locale/Translations';
import { wholeAmount } from '@/core/locale/wholeAmount';
import type { Coupon } from '../models/Coupon';

/** "1,500 baht" */
export const inBaht = (amount: number): string => `${wholeAmount(amount)} ${t('my.coupon.badge.unit')}`;

/** "500 baht", "10 %" */
export const discountAmount = ({ discount, unit }: Coupon): string =>
  `${wholeAmount(discount)} ${TextFormatUtil.getLocaleCurrency(unit)}`;

/** "500 baht off" */
export const discountLine = (coupon: Coupon): string => `${discountAmount(coupon)} ${t('my.coupon.discount.text')}`;
