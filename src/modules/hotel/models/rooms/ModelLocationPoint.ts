/*
 * Reads a latitude and a longitude from a reply; either one can be undefined by itself.
 */
import { Fields } from '@/core/network/Fields';

export class ModelLocationPoint {
  readonly lat?: number;
  readonly long?: number;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.lat = fields.optionalNumber('lat');
    this.long = fields.optionalNumber('long');
  }
}
