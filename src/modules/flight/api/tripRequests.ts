import { ServiceURLs } from '@/core/network/ServiceURLs';
import { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import { FlightAPIRequest } from './FlightAPIRequest';

/** What one flight of an offer has on board: `data` is a `FacilityDetail`. */
export class GetInFlightServicesAPIRequest extends FlightAPIRequest {
  readonly url = `${ServiceURLs.flight.apiStandard}/facility`;
  constructor(
    private readonly bookingKey: string,
    private readonly journeyIndex: number,
    private readonly segmentIndex: number,
  ) {
    super();
  }
  override makeQuery() {
    return { bookingKey: this.bookingKey, journeyIndex: this.journeyIndex, segmentIndex: this.segmentIndex };
  }
}

/** The flights and stops of an offer: `data` is a `SearchResultDetail`. */
export class GetTripDetailAPIRequest extends FlightAPIRequest {
  readonly url: string;
  constructor(bookingKey: string) {
    super();
    this.url = `${ServiceURLs.flight.apiStandard}/trip/${encodeURIComponent(bookingKey)}/detail`;
  }
}

/** The airline's rules for one journey of an offer: `data` is a `FareRules`. */
export class GetFareRulesAPIRequest extends FlightAPIRequest {
  readonly url = `${ServiceURLs.flight.apiStandard}/farerules`;
  constructor(
    private readonly bookingKey: string,
    private readonly journeyIndex: number,
  ) {
    super();
  }
  override makeQuery() {
    const { bookingKey, journeyIndex } = this;
    return { bookingKey, journeyIndex, passengerType: PassengerTypeEnum.ADULT };
  }
}

/** The ways back that belong to a chosen departure: the reply is a `SearchReply`. */
export class GetSplitReturnFlightsAPIRequest extends FlightAPIRequest {
  readonly url: string;
  constructor(groupKey: string) {
    super();
    this.url = `${ServiceURLs.flight.apiStandard}/search/split/${encodeURIComponent(groupKey)}`;
  }
}
