/*
 * Parses the price part of an offer: the fare of the route, and the one currency code its amounts
 * are stated in. Both parts are built from their own section of the reply.
 */
import { Fields } from '@/core/network/Fields';
import { RouteFare } from '../results/RouteFare';

export class FareCurrency {
  readonly code: string;

  constructor(reply?: unknown) {
    this.code = new Fields(reply).text('code');
  }
}

export class FareDetail {
  readonly routeFare: RouteFare;
  /** The currency of every amount of the offer. */
  readonly currency: FareCurrency;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.routeFare = new RouteFare(fields.value('routeFare'));
    this.currency = new FareCurrency(fields.value('currency'));
  }
}
