import { Fields, type Id } from '@/core/network/Fields';
import type { CarOptional } from './CarOptional';
import type { CarPerson } from './CarPerson';

export type CarPaymentType = 'PAY_NOW' | 'PAY_LATER' | 'PAY_PARTIAL';

/** All that a reservation is made of. */
export interface CarReservation {
  readonly requestKey: string;
  /** The order's number: it tells whether the booking was made after all. */
  readonly bookingId: string;
  readonly paymentKey: Exclude<CarPaymentType, 'PAY_PARTIAL'>;
  readonly contact: CarPerson;
  readonly driver: CarPerson;
  readonly coverages: readonly CarOptional[];
  readonly equipments: readonly CarOptional[];
  /** -1 for no points. */
  readonly kudoraId: Id;
  readonly couponCode: string;
}

export class CarReservationResult {
  readonly paymentRef: string;
  /** What the booking is retrieved by. */
  readonly bookingId: string;
  readonly lastName: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.paymentRef = fields.text('paymentRef');
    this.bookingId = fields.text('booking.bookingId');
    this.lastName = fields.text('booking.contactDetail.lastName');
  }
}
