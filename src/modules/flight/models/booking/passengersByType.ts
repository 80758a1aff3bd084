/*
 * Filters the whole list once for each kind; a passenger whose `type` is undefined lands in no
 * group.
 */
import { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import type { Passenger } from './Passenger';

/** The passengers of each kind, in their order. */
export function passengersByType(passengers: readonly Passenger[]): Record<PassengerTypeEnum, readonly Passenger[]> {
  const of = (type: PassengerTypeEnum) => passengers.filter((passenger) => passenger.type === type);
  // A kind without passengers gets an empty list, not a missing key.
  return {
    adult: of(PassengerTypeEnum.ADULT),
    child: of(PassengerTypeEnum.CHILD),
    infant: of(PassengerTypeEnum.INFANT),
  };
}
