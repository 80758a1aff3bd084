import type { APIRequest } from './APIRequest';
import { HTTPMethod } from './HTTPMethod';

/** Base of the calls that say nothing but their address, and of those that add what they need. */
export abstract class PlainAPIRequest implements APIRequest {
  readonly method: HTTPMethod = HTTPMethod.GET;
  abstract readonly url: string;
  makeQuery(): Record<string, unknown> {
    return {};
  }
  makeBody(): object | undefined {
    return undefined;
  }
}
