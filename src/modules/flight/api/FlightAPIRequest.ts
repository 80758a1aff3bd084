import type { APIRequest } from '@/core/network/APIRequest';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { session } from '@/core/session';

/** Base of the calls to the flight service, which wants the member's token as a bearer token. */
export abstract class FlightAPIRequest implements APIRequest {
  readonly method: HTTPMethod = HTTPMethod.GET;
  abstract readonly url: string;
  makeQuery(): Record<string, unknown> {
    return {};
  }
  makeBody(): object | undefined {
    return undefined;
  }
  makeHeader() {
    return { Authorization: session.token ? `Bearer ${session.token}` : '' };
  }
}
