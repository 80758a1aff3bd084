import { NumberFormat } from '@/core/locale/NumberFormat';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';

/** "฿1,290" */
export const priceText = (amount: number | string, currency: string, useDecimalPoint = false): string =>
  `${CurrencyManager.getSymbol(currency)}${NumberFormat.numberWithCommas(amount, useDecimalPoint)}`;
