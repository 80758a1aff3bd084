import { moneyText } from '@/core/locale/moneyText';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';

/** "1,170 THB" */
export const amountText = (amount: number): string => `${moneyText(amount)} ${CurrencyManager.currency}`;
