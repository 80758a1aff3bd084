import { makeAutoObservable, observableRef } from 'mobx';
import type { Passenger } from '../../models/booking/Passenger';
import type { SSRModel } from '../../models/booking/SSRModel';
import type { AncillarySeat } from '../models/AncillarySeat';

/** A seat or none for each passenger of a flight, in their order. */
export type Slots = readonly (SSRModel | undefined)[];

/** The seats of the passengers on one flight. */
export class FlightSeats {
  /** Saved on the map: shown in the list of flights, and bought with Done. */
  saved: Slots = [];
  /** What the map is showing. */
  picked: Slots = [];

  constructor(
    readonly map: AncillarySeat,
    /** The passengers who are offered a seat. */
    readonly passengers: readonly Passenger[],
    /** The seats that a passenger has bought on the flight's journey. */
    private readonly boughtBy: (passenger: Passenger) => readonly SSRModel[],
  ) {
    makeAutoObservable<this, 'boughtBy'>(this, {
      saved: observableRef,
      picked: observableRef,
      map: false,
      passengers: false,
      boughtBy: false,
    });
    this.reset();
  }

  /** What the reservation holds. */
  get bought(): Slots {
    return this.passengers.map((passenger) =>
      this.boughtBy(passenger).find(({ structure }) => structure.segmentIndex === this.map.segmentIndex),
    );
  }
  get hasChanges(): boolean {
    return this.bought.some((seat, n) => seat?.itemKey !== this.saved[n]?.itemKey);
  }

  pick(slot: number, seat: SSRModel | undefined): void {
    this.picked = this.picked.map((held, n) => (n === slot ? seat : held));
  }
  save(): void {
    this.saved = this.picked;
  }
  dropPicks(): void {
    this.picked = this.saved;
  }
  reset(): void {
    this.saved = this.bought;
    this.dropPicks();
  }
}
