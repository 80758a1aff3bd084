import { makeAutoObservable, runInAction, when } from 'mobx';
import { APIManager } from '@/core/network/APIManager';
import { InTurn } from '@/core/state/InTurn';
import type { Reservation } from '../../models/booking/Reservation';
import type { SSRModel } from '../../models/booking/SSRModel';
import type { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import type { CartStore } from '../../stores/booking/CartStore';
import { reportTrouble } from '../../stores/booking/reportTrouble';
import { UpdateSSRsAPIRequest } from '../api/UpdateSSRsAPIRequest';
import { DIRECTIONS } from '../models/directions';
import type { AddonPassengerDetailUIStore } from './AddonPassengerDetailUIStore';

/** What one passenger has bought, and has picked. */
export interface PassengerChoices {
  readonly uuid: string;
  readonly committed: AddonPassengerDetailUIStore;
  readonly working: AddonPassengerDetailUIStore;
}

export interface Wish {
  /** All that a passenger is to hold on a journey. Asked when the order's turn has come. */
  readonly extrasOf: (passenger: PassengerChoices, direction: JourneyDirectionEnum) => readonly SSRModel[];
  /** The writes are sent, and nobody looks at what becomes of them. */
  readonly isTakenForGranted?: boolean;
}
interface Order extends Wish {
  readonly reservationId: string;
  readonly passengers: readonly PassengerChoices[];
}

/**
 * The one way by which extras reach the flight service. A write replaces all extras of a passenger's journey, so orders
 * take turns; after each, what is shown as bought is what the service holds.
 */
export class WriteBack {
  private open = 0;
  private readonly turns = new InTurn();
  /** A reservation that was written to and could not be read since: the cart's total may be an old one. */
  private unreadId?: string = undefined;

  constructor(private readonly cart: CartStore) {
    makeAutoObservable<this, 'cart' | 'turns'>(this, { cart: false, turns: false });
  }

  /** One runs or waits. */
  get isBusy(): boolean {
    return this.open > 0;
  }
  settled(): Promise<void> {
    return when(() => !this.isBusy);
  }

  /** Answers whether all went well. Never fails: the traveller is told. */
  send(order: Order): Promise<boolean> {
    return this.inTurn(order.reservationId, () => this.write(order));
  }
  /** Makes sure that the cart shows what the service holds, and answers whether it does. */
  async catchUp(passengers: readonly PassengerChoices[]): Promise<boolean> {
    const { unreadId: id } = this;
    if (!id || !this.isInCart(id)) return true;
    return this.inTurn(id, () => this.readBack(id, passengers));
  }
  /** Reads a reservation into the cart, unless the cart has gone on to another. Fails as the request does. */
  async read(id: string): Promise<Reservation> {
    if (!this.isInCart(id)) throw new Error('The reservation was given up');
    const reservation = await this.cart.fetchReservation(id);
    runInAction(() => {
      if (this.unreadId === id) this.unreadId = undefined;
    });
    return reservation;
  }

  isInCart(id: string): boolean {
    return this.cart.reservation?.id === id && !this.cart.isPricing;
  }

  private inTurn(id: string, work: () => Promise<boolean>): Promise<boolean> {
    this.open++;
    return this.turns.run(async () => {
      const isDone = await work().catch(() => false);
      runInAction(() => this.open--);
      if (!isDone && this.isInCart(id)) reportTrouble('alert.button.back');
      return isDone;
    });
  }

  private async write({ reservationId, passengers, extrasOf, isTakenForGranted }: Order): Promise<boolean> {
    const writes = passengers.flatMap((passenger) =>
      DIRECTIONS.flatMap((direction) => {
        const info = passenger.committed.bookingInfo(direction);
        if (!info) return [];
        const extras = extrasOf(passenger, direction);
        const codes = keysOf(extras);
        const isAccepted = APIManager.fetch(new UpdateSSRsAPIRequest(reservationId, info.id, codes)).then(
          () => true,
          () => false,
        );
        const held = () => new Set(Object.values(passenger.committed.choices(direction)).flatMap(keysOf));
        const removed = [...held()].filter((code) => !codes.includes(code));
        const isDone = () => {
          const now = held();
          return codes.every((code) => now.has(code)) && !removed.some((code) => now.has(code));
        };
        return { isAccepted, isDone, commitSent: () => commit(passenger, direction, extras) };
      }),
    );
    if (isTakenForGranted) {
      for (const { commitSent } of writes) commitSent();
      return true;
    }
    const accepted = await Promise.all(writes.map(({ isAccepted }) => isAccepted));
    // A write's reply says nothing, and may get lost: only the reservation tells what was bought.
    if (await this.readBack(reservationId, passengers)) return writes.every(({ isDone }) => isDone());
    // The best that is known. Without it the next order for seats would take these extras off again.
    for (const { commitSent } of writes.filter((_, n) => accepted[n])) commitSent();
    return false;
  }

  private async readBack(id: string, passengers: readonly PassengerChoices[]): Promise<boolean> {
    this.unreadId = id;
    const reservation = await this.read(id).catch(() => undefined);
    if (!reservation) return false;
    runInAction(() => {
      passengers.forEach((passenger, position) => {
        DIRECTIONS.forEach((direction, journey) => {
          commit(passenger, direction, reservation.journeys[journey]?.bookingInfo[position]?.purchasedSSRs ?? []);
        });
      });
    });
    return true;
  }
}

/** The references; one that the service left empty names nothing. */
const keysOf = (extras: readonly SSRModel[]) => extras.map(({ itemKey }) => itemKey).filter(Boolean);

function commit(
  { committed, working }: PassengerChoices,
  direction: JourneyDirectionEnum,
  extras: readonly SSRModel[],
) {
  committed.hold(direction, extras);
  // Seats are picked elsewhere, and every other kind sends them along from here.
  working.choose(direction, 'SEAT', committed.choices(direction).SEAT);
}
