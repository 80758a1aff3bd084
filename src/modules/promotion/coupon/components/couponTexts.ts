import { NumberFormat } from '@/core/locale/NumberFormat';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { t } from '@/core/locale/Translations';
import type { Coupon } from '../models/Coupon';

export const whole = (amount: number): string => NumberFormat.numberWithCommas(amount, false);

/** "1,500 baht" */
export const inBaht = (amount: number): string => `${whole(amount)} ${t('my.coupon.badge.unit')}`;

/** "500 baht", "10 %" */
export const discountAmount = ({ discount, unit }: Coupon): string =>
  `${whole(discount)} ${TextFormatUtil.getLocaleCurrency(unit)}`;

/** "500 baht off" */
export const discountLine = (coupon: Coupon): string => `${discountAmount(coupon)} ${t('my.coupon.discount.text')}`;
