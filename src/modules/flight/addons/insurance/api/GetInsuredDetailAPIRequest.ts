/*
 * Asks the insurance service for the insured person's record that belongs to one `ssrKey`, sent as
 * a query parameter.
 */
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { FlightAPIRequest } from '../../../api/FlightAPIRequest';

/** `data` is for `Insurance`. */
export class GetInsuredDetailAPIRequest extends FlightAPIRequest {
  readonly url = `${ServiceURLs.insurance}/insured`;
  constructor(private readonly ssrKey: string) {
    super();
  }
  override makeQuery() {
    return { ssrKey: this.ssrKey };
  }
}
