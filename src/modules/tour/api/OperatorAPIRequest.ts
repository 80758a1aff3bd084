/*
 * Joins the address of the operator's module with the path behind a key of `PATHS`, and sends by
 * GET unless a subclass names another method.
 */
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { PlainAPIRequest } from '@/core/network/PlainAPIRequest';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { PATHS } from './PATHS';

/** Base of the tour operator's calls. */
export abstract class OperatorAPIRequest extends PlainAPIRequest {
  readonly url: string;

  constructor(
    path: keyof typeof PATHS,
    readonly method: HTTPMethod = HTTPMethod.GET,
  ) {
    super();
    this.url = ServiceURLs.tourApiModule + PATHS[path];
  }
}
