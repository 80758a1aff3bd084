import type { APIRequest } from '@/core/network/APIRequest';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { PATHS } from './PATHS';

/** Base of the tour operator's calls. */
export abstract class OperatorAPIRequest implements APIRequest {
  readonly url: string;

  constructor(
    path: keyof typeof PATHS,
    readonly method: HTTPMethod = HTTPMethod.GET,
  ) {
    this.url = ServiceURLs.tourApiModule + PATHS[path];
  }
  makeQuery(): Record<string, unknown> {
    return {};
  }
  makeBody(): object | undefined {
    return undefined;
  }
}
