/*
 * Reads one counter of a company's offer, with its place and a separate price for each way to pay.
 */
import { Fields } from '@/core/network/Fields';
import { type LatLon, readLatLon } from '../CarData';
import { CarPrice } from './CarPrice';

/** Where a company hands out or takes back one car, and at what price. */
export class CarCounter {
  /**
   * Also serves to tell models of the same name apart in a list, through `listKey`.
   */
  readonly requestKey: string;
  readonly address: string;
  readonly latLon: LatLon;
  readonly counterCurrencyCode: string;
  readonly payNow: CarPrice;
  readonly payAtCounter: CarPrice;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.requestKey = fields.text('requestKey');
    this.address = fields.text('address');
    // The coordinates are read from the counter's own record.
    this.latLon = readLatLon(fields);
    this.counterCurrencyCode = fields.text('counterCurrencyCode');
    this.payNow = new CarPrice(fields.record('payNow'));
    this.payAtCounter = new CarPrice(fields.record('payAtCounter'));
  }
}
