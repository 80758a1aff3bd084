/*
 * Turns one company's entry under a car model into typed values, leaving prices and counters to
 * classes that read their own part of the reply.
 */
import { Fields } from '@/core/network/Fields';
import { type CarTerms, readTerms } from '../CarData';
import { CarCounter } from './CarCounter';
import { CarPrice } from './CarPrice';

/** One company's offer of a model. */
export class CarCompanyOffer {
  readonly companyName: string;
  readonly companyLogoUrl: string;
  readonly companyCurrencyCode: string;
  readonly companyLowestPricePayNow: CarPrice;
  /**
   * Keeps the reply's order: a model's `listKey` is built from the first pick-up counter of its
   * first company.
   */
  readonly counterPickupList: readonly CarCounter[];
  readonly counterDropoffList: readonly CarCounter[];
  readonly terms: CarTerms;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.companyName = fields.text('companyName');
    this.companyLogoUrl = fields.text('companyLogoUrl');
    this.companyCurrencyCode = fields.text('companyCurrencyCode');
    this.companyLowestPricePayNow = new CarPrice(fields.record('companyLowestPricePayNow'));
    this.counterPickupList = fields.list('counterPickupList').map((entry) => new CarCounter(entry));
    this.counterDropoffList = fields.list('counterDropoffList').map((entry) => new CarCounter(entry));
    // A search names the terms `termsAndConditions`; a booking has them under
    // `termsAndConditionList`.
    this.terms = readTerms(fields, 'termsAndConditions');
  }
}
