import { bearer } from '@/core/network/BasicCMSAPIRequest';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { PlainAPIRequest } from '@/core/network/PlainAPIRequest';
import { session } from '@/core/session';

/** The language as the hotel services name it. */
export const languageCode = () => (session.locale === 'th' ? 'TH' : 'EN');

/** The body of most calls: the caller's criteria, in the app's language. */
export const criteriaBody = (criteria: object) => ({ criteria: { ...criteria, languageCode: languageCode() } });

/** Base of the calls to the hotel services. */
export abstract class HotelAPIRequest extends PlainAPIRequest {
  readonly method: HTTPMethod = HTTPMethod.POST;
}

/** Base of those that want the member's token as a bearer token. */
export abstract class BearerHotelAPIRequest extends HotelAPIRequest {
  makeHeader() {
    return { Authorization: bearer() };
  }
}
