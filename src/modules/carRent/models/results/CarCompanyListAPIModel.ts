/*
 * Reads one rental company from an untyped reply into the values of a filter entry.
 */
import { Fields } from '@/core/network/Fields';

/** A rental company, as the filter lists it. */
export class CarCompanyListAPIModel {
  readonly companyCode: string;
  readonly text: string;
  readonly companyLogo: string;
  /**
   * Not read from the reply: a company starts out ticked.
   */
  readonly isChecked: boolean = true;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.companyCode = fields.text('companyCode');
    this.text = fields.text('companyName');
    this.companyLogo = fields.text('companyLogo');
  }
}
