import type { APIRequest } from './APIRequest';
import { HTTPMethod } from './HTTPMethod';

/** Base of the calls that say nothing but their address. */
export abstract class PlainAPIRequest implements APIRequest {
  readonly method = HTTPMethod.GET;
  abstract readonly url: string;
  makeQuery(): Record<string, unknown> {
    return {};
  }
  makeBody(): undefined {}
}
