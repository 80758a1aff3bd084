import { Fields } from '@/core/network/Fields';
import { sumOf } from '@/core/sumOf';
import { Currency } from '../trip/Currency';
import { FareResponse } from '../trip/FareResponse';

/** The price of the chosen offers for all travellers, and the reservation that now holds them. */
export class QuotationResponse {
  readonly reservationId: string;
  readonly currency: Currency;
  /** One for each passenger and journey, in the passengers' order. */
  readonly fares: readonly FareResponse[];

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.reservationId = fields.text('reservationId');
    this.currency = new Currency(fields.value('currency'));
    this.fares = fields
      .list('data_list')
      .map((entry) => new FareResponse(entry))
      .sort((a, b) => a.passengerIndex - b.passengerIndex);
  }

  get totalSellingPrice(): number {
    return sumOf(this.fares, (fare) => fare.totalSellingPrice);
  }
  /** What members save. */
  get totalDiscount(): number {
    return sumOf(this.fares, (fare) => fare.totalKudoraDiscount);
  }
  get totalAppliedDiscount(): number {
    return sumOf(this.fares, (fare) => fare.appliedKudoraDiscount);
  }
  get refundable(): boolean {
    return this.fares.every((fare) => fare.refundable);
  }
  get changable(): boolean {
    return this.fares.every((fare) => fare.changable);
  }
  get cancellable(): boolean {
    return this.fares.every((fare) => fare.cancellable);
  }
  getConditions(journeyIndex: number): { refundable: boolean; changable: boolean } {
    const fares = this.fares.filter((fare) => fare.journeyIndex === journeyIndex);
    return { refundable: fares.some((fare) => fare.refundable), changable: fares.some((fare) => fare.changable) };
  }
  /** The price of the first passenger. */
  get standardPrice(): number {
    return this.fares[0]?.totalSellingPrice ?? 0;
  }
}
