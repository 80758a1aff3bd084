/*
 * Builds short texts for the car screens from amounts, day counts and price lines, with the plain
 * t function, so they can be used outside components.
 */
import { moneyText } from '@/core/locale/moneyText';
import { t } from '@/core/locale/Translations';
import { POINTS_KEY, type PriceLine } from '../models/PricedCar';

/** "1,700 THB" */
export const amountText = (amount: number, currency: string): string => `${moneyText(amount)} ${currency}`;

/** A label that tells of the rental's days. */
export const daysText = (key: string, days: number): string => t(key, { value: days, count: days });

/**
 * A points line tells its amount; a line with any other key is worded as a coupon and tells its
 * title.
 */
export const discountTitle = ({ key, title, amount }: PriceLine): string =>
  key === POINTS_KEY ? t('car.key.KUDORA', { value: moneyText(amount) }) : t('car.key.COUPON', { value: title });
