import { PlainAPIRequest } from '@/core/network/PlainAPIRequest';
import { session } from '@/core/session';

/** Base of the calls to the flight service, which wants the member's token as a bearer token. */
export abstract class FlightAPIRequest extends PlainAPIRequest {
  makeHeader() {
    return { Authorization: session.token ? `Bearer ${session.token}` : '' };
  }
}
