import { CAR_RENTELS_KEY_API } from '@/core/constants';
import type { APIRequest } from '@/core/network/APIRequest';
import { HTTPMethod } from '@/core/network/HTTPMethod';

/** Base of the car-rental service's calls. */
export abstract class CarRentalsAPI implements APIRequest {
  readonly method: HTTPMethod = HTTPMethod.GET;
  abstract readonly url: string;

  makeQuery(): Record<string, unknown> {
    return {};
  }

  makeBody(): object | undefined {
    return undefined;
  }

  makeHeader() {
    return { 'x-api-key': CAR_RENTELS_KEY_API };
  }
}
