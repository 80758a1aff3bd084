import { PlainAPIRequest } from '@/core/network/PlainAPIRequest';
import { ServiceURLs } from '@/core/network/ServiceURLs';

// What the traveller forms choose from.

/** `data_list` holds countries as profiles know them. */
export class CountryAPIRequest extends PlainAPIRequest {
  readonly url = `${ServiceURLs.flight.apiStandard}/countries`;
}

/** `data` holds a list for `MileageProgram`. */
export class GetMileageAPIRequest extends PlainAPIRequest {
  readonly url = `${ServiceURLs.flight.apiStandard}/mileages`;
}

/** `data_list` is for `PassengerType`. */
export class GetPassengerTypeAPIRequest extends PlainAPIRequest {
  readonly url = `${ServiceURLs.flight.apiStandard}/passenger/types`;
}

/** `data` holds a list for `PassengerTitle` for each kind of traveller. */
export class GetPassengerTitleAPIRequest extends PlainAPIRequest {
  readonly url = `${ServiceURLs.flight.apiStandard}/passenger/titles/all`;
}
