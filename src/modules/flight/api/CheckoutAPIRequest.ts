import { HTTPMethod } from '@/core/network/HTTPMethod';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { FlightAPIRequest } from './FlightAPIRequest';
import { serviceId } from './serviceId';

/** Quotes offers for some passengers and makes a new reservation of them: `data` is a `QuotationResponse`. */
export class CheckoutAPIRequest extends FlightAPIRequest {
  override readonly method = HTTPMethod.POST;
  readonly url = `${ServiceURLs.flight.apiStandard}/checkout`;
  /** A fare that stands for both directions is named twice. The passengers' types are those of "/passenger/types". */
  constructor(
    private readonly bookingKeys: readonly string[],
    readonly passengerTypes: readonly { readonly id: string }[],
    private readonly currency: string,
  ) {
    super();
  }
  override makeBody() {
    const bookingInformation = this.passengerTypes.map((_, passengerIndex) => ({ passengerIndex, ancillaryKeys: [] }));
    return {
      currency: this.currency,
      passengers: this.passengerTypes.map(({ id }) => ({ typeId: serviceId(id) })),
      journeys: this.bookingKeys.map((bookingKey) => ({ bookingKey, bookingInformation })),
    };
  }
}
