import { HTTPMethod } from '@/core/network/HTTPMethod';
import { FlightAPIRequest } from '../../api/FlightAPIRequest';

/** Replaces all extras of one passenger on one journey: what is left out is no longer bought. The reply says nothing. */
export class UpdateSSRsAPIRequest extends FlightAPIRequest {
  override readonly method = HTTPMethod.POST;
  readonly url = '/reservation/updateSSRs';
  constructor(
    private readonly reservationId: string,
    private readonly reservationBookingInfoId: string,
    private readonly SSRReferences: readonly string[],
  ) {
    super();
  }
  override makeBody() {
    const { reservationId, reservationBookingInfoId, SSRReferences } = this;
    return { reservationId, reservationBookingInfoId, SSRCodes: SSRReferences };
  }
}
