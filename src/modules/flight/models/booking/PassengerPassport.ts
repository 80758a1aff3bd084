import { Country } from '@/core/lookups/Country';
import { Fields } from '@/core/network/Fields';

export class PassengerPassport {
  readonly id: string | undefined;
  readonly number: string;
  /** "2031-05-12" */
  readonly expiryDate: string;
  readonly issuingCountry: Country;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = fields.optionalText('id');
    this.number = fields.text('number').toUpperCase();
    this.expiryDate = fields.text('expiryDate');
    // A country's record holds its own id here; in the countries' list the id lies beside it.
    const country = fields.value('issuingCountry');
    this.issuingCountry = new Country({ id: fields.value('issuingCountry.id'), country });
  }
}
