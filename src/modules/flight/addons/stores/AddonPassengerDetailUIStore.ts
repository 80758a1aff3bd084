/*
 * Keeps one passenger's extras as two maps from kind to list, one for each direction. Every change
 * builds a new map and swaps it in whole, because MobX watches the maps by reference and a change
 * inside one would go unnoticed. AddonItemUIStore compares a committed instance with a working one
 * to see what there is to save.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { BookingInfo } from '../../models/booking/BookingInfo';
import type { ReservationJourney } from '../../models/booking/ReservationJourney';
import type { SSRCategoryEnum } from '../../models/booking/SSRCategoryEnum';
import type { SSRModel } from '../../models/booking/SSRModel';
import { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';

type Choices = Readonly<Record<SSRCategoryEnum, readonly SSRModel[]>>;

const { DEPARTURE, RETURN } = JourneyDirectionEnum;

/** The kinds in the order in which they are sent. */
const none: Choices = {
  BAGGAGE: [],
  BAGGAGE_SPECIAL: [],
  FLEXIBLE: [],
  INFANT: [],
  INSURANCE: [],
  MEAL: [],
  PRIORITY_BOARDING: [],
  REFUND: [],
  SEAT: [],
  UNKNOWN: [],
};

/** The extras of one passenger, by direction and kind: either those that are bought, or those that are picked. */
export class AddonPassengerDetailUIStore {
  selectedDepartureSSR = none;
  selectedReturnSSR = none;
  readonly departureBookingInfo: BookingInfo | undefined;
  readonly returnBookingInfo: BookingInfo | undefined;

  /** `position` is the passenger's, which is the same on every journey. */
  constructor(journeys: readonly ReservationJourney[], position: number) {
    // The first journey is the departure and the second the return. With a single journey the
    // return info is undefined and its extras start empty.
    this.departureBookingInfo = journeys[0]?.bookingInfo[position];
    this.returnBookingInfo = journeys[1]?.bookingInfo[position];
    this.hold(DEPARTURE, this.departureBookingInfo?.purchasedSSRs ?? []);
    this.hold(RETURN, this.returnBookingInfo?.purchasedSSRs ?? []);
    makeAutoObservable(this, {
      selectedDepartureSSR: observableRef,
      selectedReturnSSR: observableRef,
      departureBookingInfo: false,
      returnBookingInfo: false,
    });
  }

  bookingInfo(direction: JourneyDirectionEnum): BookingInfo | undefined {
    return direction === DEPARTURE ? this.departureBookingInfo : this.returnBookingInfo;
  }
  choices(direction: JourneyDirectionEnum): Choices {
    // Whatever is not DEPARTURE counts as the return, here as in the other methods.
    return direction === DEPARTURE ? this.selectedDepartureSSR : this.selectedReturnSSR;
  }

  choose(direction: JourneyDirectionEnum, kind: SSRCategoryEnum, extras: readonly SSRModel[]): void {
    // Replaces the list of one kind; the lists of the other kinds are carried over as they are.
    this.replace(direction, { ...this.choices(direction), [kind]: extras });
  }
  removeSSRByIndex(direction: JourneyDirectionEnum, kind: SSRCategoryEnum, index: number): void {
    // Index 1 of [a, b, c] leaves [a, c]. An index outside the list, such as -1, removes nothing.
    const rest = this.choices(direction)[kind].filter((_, n) => n !== index);
    this.choose(direction, kind, rest);
  }
  /** Holds these extras and no others, of every kind. */
  hold(direction: JourneyDirectionEnum, extras: readonly SSRModel[]): void {
    // A shallow copy: its empty lists are still those of `none`, shared by all passengers.
    const choices = { ...none };
    // Builds a new list instead of pushing, which would fill the shared one. Two meals and a seat
    // end as MEAL with two, SEAT with one and the rest empty, in the order given.
    for (const extra of extras) choices[extra.structure.category] = [...choices[extra.structure.category], extra];
    this.replace(direction, choices);
  }

  private replace(direction: JourneyDirectionEnum, choices: Choices): void {
    if (direction === DEPARTURE) this.selectedDepartureSSR = choices;
    else this.selectedReturnSSR = choices;
  }
}
