/*
 * Reads a country's code and flag picture from a reply, and takes its name from `localeName`.
 */
import { Fields } from '@/core/network/Fields';
import { localeName } from './localeName';

export class AirportCountry {
  readonly name: string;
  readonly code: string;
  readonly flagIconUrl: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.name = localeName(fields);
    this.code = fields.text('code');
    this.flagIconUrl = fields.text('flag_icon_url');
  }
}
