import { ContentAPIRequest } from '@/core/network/ContentAPIRequest';
import { PlainAPIRequest } from '@/core/network/PlainAPIRequest';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { session } from '@/core/session';

/** Airports and cities that fit what was typed: `data.data_list` holds search places. */
export class AirportAPIRequest extends PlainAPIRequest {
  readonly url = `${ServiceURLs.flight.apiStandard}/airports`;
  constructor(private readonly keyword: string) {
    super();
  }
  override makeQuery() {
    return { keyword: this.keyword, per_page: 10 };
  }
}

/** The suggested places, in the app's language: `data` holds a list for `AirportSuggest`. */
export class GetFlightAirportSuggestAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/flight-suggestions`;
  override makeQuery() {
    return { ...super.makeQuery(), populate: 'image', locale: session.locale };
  }
}
