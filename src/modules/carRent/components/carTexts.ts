import { NumberFormat } from '@/core/locale/NumberFormat';
import { t } from '@/core/locale/Translations';
import { POINTS_KEY, type PriceLine } from '../models/PricedCar';

/** "1,700 THB" */
export const moneyText = (amount: number, currency: string, useDecimalPoint = true): string =>
  `${NumberFormat.numberWithCommas(amount, useDecimalPoint)} ${currency}`;

/** A label that tells of the rental's days. */
export const daysText = (key: string, days: number): string => t(key, { value: days, count: days });

export const discountTitle = ({ key, title, amount }: PriceLine): string =>
  key === POINTS_KEY
    ? t('car.key.KUDORA', { value: NumberFormat.numberWithCommas(amount) })
    : t('car.key.COUPON', { value: title });
