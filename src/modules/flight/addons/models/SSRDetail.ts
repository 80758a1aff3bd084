import type { Passenger } from '../../models/booking/Passenger';
import type { SSRModel } from '../../models/booking/SSRModel';

/** An offer of one direction, and to whom one of its reference is made. */
export class SSRDetail {
  constructor(
    /** The offer as it was made to the first of them: buy with a passenger's own offer, whose price may be another. */
    readonly ssr: SSRModel,
    readonly passenger: Passenger[],
  ) {}
}
