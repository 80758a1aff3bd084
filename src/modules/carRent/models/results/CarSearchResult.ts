/*
 * Turns a search reply into typed values, from the page's models down to their companies, counters
 * and prices, each level built by its own class.
 */
import { Fields } from '@/core/network/Fields';
import { readAmount } from '../readAmount';
import { CarSeracheModels } from './CarSeracheModels';

/** One page of a search. Its count and prices cover all pages. */
export class CarSearchResult {
  readonly modelList: readonly CarSeracheModels[];
  readonly modelCount: number;
  readonly pageNumber: number;
  readonly totalPage: number;
  readonly currencyCode: string;
  readonly minPrice: number;
  readonly maxPrice: number;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.modelList = fields.list('modelList').map((entry) => new CarSeracheModels(entry));
    this.modelCount = fields.number('modelCount');
    // Without page numbers in the reply, the result counts as page 1 of 1.
    this.pageNumber = fields.number('pageNumber', 1);
    this.totalPage = fields.number('totalPage', 1);
    this.currencyCode = fields.text('currencyCode');
    // Read as text because digits may be grouped: "1,500.00" gives 1500, and an unreadable amount
    // gives 0.
    this.minPrice = readAmount(fields, 'minPrice');
    this.maxPrice = readAmount(fields, 'maxPrice');
  }
}
