import { makeObservable, observable } from 'mobx';
import { Fields } from '@/core/network/Fields';
import { Place } from './Place';

/** The country of a passport or of an address. */
export class PassportIssuedCountry extends Place {
  shortName: string;

  constructor(reply?: unknown) {
    super(reply);
    const fields = new Fields(reply);
    this.shortName = fields.text('short_name') || fields.text('shortName');
    makeObservable(this, { shortName: observable });
  }
}
