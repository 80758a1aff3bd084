import { Fields } from '@/core/network/Fields';

export class TourAirline {
  readonly airlineCode: string;
  readonly airlineName: string;
  readonly airlineLogo: string;

  /** `reply` goes back to the operator as it came. */
  constructor(readonly reply?: unknown) {
    const fields = new Fields(reply);
    this.airlineCode = fields.text('airlineCode');
    this.airlineName = fields.text('airlineName');
    this.airlineLogo = fields.text('airlineLogo');
  }
}
