import type { Fields } from '@/core/network/Fields';

/** The car service writes amounts as "1,500.00". */
export function readAmount(fields: Fields, path: string): number {
  const amount = Number(fields.text(path).replaceAll(',', ''));
  return Number.isFinite(amount) ? amount : 0;
}
