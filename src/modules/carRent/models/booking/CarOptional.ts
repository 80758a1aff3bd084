import { Fields } from '@/core/network/Fields';
import type { PriceLine } from '../PricedCar';
import { readAmount } from '../readAmount';

/** A coverage or a piece of equipment, and how many are chosen. */
export class CarOptional implements PriceLine {
  readonly key: string;
  readonly title: string;
  readonly description: string;
  readonly amount: number;
  readonly currencyCode: string;
  readonly quantity: number = 0;
  /** The record as it came: the reservation sends it back. */
  readonly received: object;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.key = fields.text('key');
    this.title = fields.text('title');
    this.description = fields.text('description');
    this.amount = readAmount(fields, 'amount');
    this.currencyCode = fields.text('currencyCode');
    this.received = Object(reply);
  }
}
