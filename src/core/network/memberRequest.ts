import type { APIRequest } from './APIRequest';
import { CMSAPIRequest } from './CMSAPIRequest';
import type { HTTPMethod } from './HTTPMethod';
import { ServiceURLs } from './ServiceURLs';

/** A kind of call to the member service. Its body, if it has one, is made of what it is constructed with. */
export const memberRequest = <Values extends readonly unknown[] = []>(
  method: HTTPMethod,
  path: string,
  write: (...values: Values) => object = () => ({}),
): (new (
  ...values: Values
) => APIRequest) =>
  class extends CMSAPIRequest {
    readonly method = method;
    readonly url = ServiceURLs.authen + path;
    private readonly body: object;

    constructor(...values: Values) {
      const body = write(...values);
      super(body instanceof FormData);
      this.body = body;
    }
    override makeBody() {
      return this.body;
    }
  };

export const post = <Values extends readonly unknown[] = []>(path: string, write?: (...values: Values) => object) =>
  memberRequest('POST', path, write);
