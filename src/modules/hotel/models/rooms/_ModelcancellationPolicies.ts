import { readPlaceDate } from '@/core/locale/readPlaceDate';
import { Fields } from '@/core/network/Fields';

/** What a reply calls the charge and its start. */
export type CancellationFields = { readonly amount: string; readonly from: string };

/** A cancellation condition as a service sends it. */
export class _ModelcancellationPolicies {
  /** None when it cannot be read. */
  readonly amount?: number;
  /** The moment on the hotel's clock. An invalid date when it cannot be read. */
  readonly from: Date;

  constructor(reply: unknown, names: CancellationFields = { amount: 'amount', from: 'from' }) {
    const fields = new Fields(reply);
    this.amount = fields.optionalNumber(names.amount);
    this.from = readPlaceDate(fields.text(names.from)) ?? new Date(Number.NaN);
  }
}
