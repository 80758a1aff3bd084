import type { APIRequest } from '@/core/network/APIRequest';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { ServiceURLs } from '@/core/network/ServiceURLs';

/** `data` is a list of `AncillarySeat`. Unlike the other flight calls it takes the bare token. */
export class GetAncillarySeatRequest implements APIRequest {
  readonly method = HTTPMethod.GET;
  readonly url: string;
  constructor(reservationId: string) {
    this.url = `${ServiceURLs.flight.apiStandard}/ancillary/seat/${encodeURIComponent(reservationId)}`;
  }
  makeQuery() {
    return {};
  }
  makeBody() {
    return undefined;
  }
}
