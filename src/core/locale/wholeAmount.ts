import { NumberFormat } from './NumberFormat';

/** An amount with its thousands marked and without decimals. */
export const wholeAmount = (amount: number): string => NumberFormat.numberWithCommas(amount, false);
