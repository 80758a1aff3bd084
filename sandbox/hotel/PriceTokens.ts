import { randomUUID } from 'node:crypto';
import type { Hotel } from './catalogue.ts';
import type { Rate } from './rates.ts';
import type { Stay } from './stay.ts';

/** A rate as it was offered for a stay. */
export interface Offer {
  readonly hotel: Hotel;
  readonly rate: Rate;
  readonly stay: Stay;
}

export interface Quote extends Offer {
  /** "markup" is the guest's price once more, which a prebooking sends beside the one that it wants to pay. */
  readonly kind: 'guest' | 'member' | 'markup';
  readonly amount: number;
}

/** Prices travel through the app as random ids, so that nobody can name one of their own. They stay good for the run. */
export class PriceTokens {
  private readonly quotes = new Map<string, Quote>();

  /** The three tokens of a rate, under the service's own names. */
  issue(offer: Offer) {
    const { sellingPrice, memberPrice } = offer.rate.price;
    const token = (kind: Quote['kind'], amount: number) => {
      const id = randomUUID();
      this.quotes.set(id, { ...offer, kind, amount });
      return id;
    };
    return {
      sellingBaseEncode: token('guest', sellingPrice),
      sellingEncode: token('markup', sellingPrice),
      memberEncode: token('member', memberPrice),
    };
  }

  quoteOf(token: unknown): Quote | undefined {
    return this.quotes.get(String(token));
  }
}

/** The cheapest rate of every suite is listed, but gone when somebody reserves it. */
export const isGone = ({ room, plan }: Rate): boolean => room.id === 'suite' && plan.id === 'saver';
