import { Fields } from '@/core/network/Fields';
import { CarOptional } from './CarOptional';

/** The order that the service opens for a chosen pair of counters. */
export class CarSelectResult {
  readonly requestKey: string;
  /** What the points options are asked for by. */
  readonly bookingId: string;
  readonly optionals: { readonly coverages: readonly CarOptional[]; readonly equipments: readonly CarOptional[] };

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    const offered = (path: string) => fields.list(path).map((entry) => new CarOptional(entry));
    this.requestKey = fields.text('requestKey');
    this.bookingId = fields.text('bookingId');
    this.optionals = { coverages: offered('optionals.coverages'), equipments: offered('optionals.equipments') };
  }

  get hasOptionals(): boolean {
    return this.optionals.coverages.length + this.optionals.equipments.length > 0;
  }
}
