import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import { moneyText } from '@/modules/payment/models/moneyText';

/** "1,170 THB" */
export const amountText = (amount: number): string => `${moneyText(amount)} ${CurrencyManager.currency}`;
