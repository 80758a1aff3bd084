/*
 * Reads a city's code and takes its name from `localeName`, given the same fields.
 */
import { Fields } from '@/core/network/Fields';
import { localeName } from './localeName';

export class AirportCity {
  readonly code: string;
  readonly name: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.code = fields.text('code');
    this.name = localeName(fields);
  }
}
