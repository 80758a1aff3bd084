import type { APIRequest } from '../network/APIRequest';
import { HTTPMethod } from '../network/HTTPMethod';

/** Base of the calls that say nothing but their address. */
export abstract class PlainAPIRequest implements APIRequest {
  readonly method = HTTPMethod.GET;
  abstract readonly url: string;
  makeQuery(): Record<string, unknown> {
    return {};
  }
  makeBody(): undefined {}
}
