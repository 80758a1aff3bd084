import { NumberFormat } from './NumberFormat';

/** "1,030" and "1,030.50": an amount of money as it is paid, to the last satang. */
export function moneyText(amount: number | string): string {
  const number = Number(amount);
  return NumberFormat.numberWithCommas(Number.isInteger(number) ? number : number.toFixed(2));
}

/** Amounts are compared and subtracted as whole satang. */
export const inSatang = (amount: number): number => Math.round(amount * 100);
