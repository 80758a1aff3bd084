import { Fields } from '@/core/network/Fields';
import { Amounts } from './Amounts';

/** A group of nationalities that has prices of its own. */
export interface Target {
  readonly code: string;
  readonly name: string;
}

export const readTarget = (fields: Fields): Target => ({ code: fields.text('code'), name: fields.text('name') });

const PRICES = Object.keys(new Amounts());

/** A price row: what one visitor of one kind pays for a show time. */
export class PaxAmount extends Amounts {
  /** "ADULT", "CHILD", "SENIOR_CITIZEN", "INFANT" ... */
  readonly paxType: string;
  readonly minPurchaseQty: number;
  /** Only where the show time is priced by market. */
  readonly requiredTarget?: Target;
  readonly amountDetails: {
    readonly paxId: string;
    readonly priceId: string;
    readonly paxType: string;
    readonly ageFrom?: number;
    readonly ageTo?: number;
  };
  /** A row with a price of `null` is not on sale; it may leave one out. */
  readonly hasPrice: boolean;

  /** `received` goes back to the service as it came. */
  constructor(readonly received?: unknown) {
    super(received);
    const fields = new Fields(received);
    const details = fields.record('amountDetails');
    this.paxType = fields.text('paxType');
    this.minPurchaseQty = fields.number('minPurchaseQty');
    this.requiredTarget = fields.text('requiredTarget.code') ? readTarget(fields.record('requiredTarget')) : undefined;
    this.amountDetails = {
      paxId: details.text('paxId'),
      priceId: details.text('priceId'),
      paxType: details.text('paxType'),
      ageFrom: details.optionalNumber('ageFrom'),
      ageTo: details.optionalNumber('ageTo'),
    };
    const prices = Object(received);
    this.hasPrice = PRICES.every((price) => prices[price] !== null);
  }
}
