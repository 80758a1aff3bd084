import { makeAutoObservable, observableRef } from 'mobx';
import { t } from '@/core/locale/Translations';
import { wholeAmount } from '@/core/locale/wholeAmount';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { Questions } from '@/core/state/Questions';
import { sumOf } from '@/core/sumOf';
import type { Passenger } from '../../models/booking/Passenger';
import type { Reservation } from '../../models/booking/Reservation';
import { SSRModel } from '../../models/booking/SSRModel';
import type { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import { AddonSeatMananger } from '../managers/AddonSeatMananger';
import type { AncillarySeat, SeatLayoutDetail } from '../models/AncillarySeat';
import { DIRECTIONS, directionOf } from '../models/directions';
import type { AddonUIStore } from './AddonUIStore';
import { FlightSeats, type Slots } from './FlightSeats';
import { Lookup } from './Lookup';
import type { PassengerChoices } from './WriteBack';

interface SeatButton {
  readonly label: string;
  readonly disabled?: boolean;
  readonly onClick: () => void;
}

/** The seats of all flights of a reservation, and where on them the seat map stands. */
export class SeatUIStore {
  /** The flights that have a map and an offer, in flying order. */
  flights: readonly FlightSeats[] = [];
  journeyIndex = 0;
  segmentIndex = 0;
  /** The passenger whom the next tap seats. */
  selectPassengerIndex = 0;
  /** Stays on when the maps cannot be had. */
  isLoading = true;
  lookup?: Lookup = undefined;
  private readonly questions = new Questions();

  constructor(readonly addonUIStore: AddonUIStore) {
    makeAutoObservable<this, 'questions'>(this, {
      addonUIStore: false,
      flights: observableRef,
      lookup: observableRef,
      questions: false,
    });
  }

  /** Asks for the seat maps. Answers whether they have come. */
  init({ id }: Reservation): Promise<boolean> {
    this.isLoading = true;
    this.lookup = new Lookup(async () => {
      const counts = this.questions.ask();
      const maps = await AddonSeatMananger.fetch(id);
      if (counts()) this.initPurchasedSSRs(maps);
    });
    return this.lookup.arrival();
  }
  private initPurchasedSSRs(maps: readonly AncillarySeat[]): void {
    const { addonItemUIStore, passengerDetail } = this.addonUIStore;
    const { departureDetail, returnDetail } = addonItemUIStore.SEAT ?? {};
    this.flights = [departureDetail, returnDetail].flatMap((offers, journey) => {
      const passengers = offers?.at(-1)?.passenger;
      if (!passengers) return [];
      const boughtBy = ({ uuid }: Passenger) => passengerDetail.get(uuid)?.choices(directionOf(journey)).SEAT ?? [];
      const own = maps.filter(({ journeyIndex }) => journeyIndex === journey);
      return [...new Map(own.map((map) => [map.segmentIndex, map])).values()]
        .sort((a, b) => a.segmentIndex - b.segmentIndex)
        .map((map) => new FlightSeats(map, passengers, boughtBy));
    });
    this.isLoading = false;
  }
  clearStore(): void {
    this.questions.drop();
    this.flights = [];
    this.show(0, 0);
    this.selectPassengerIndex = 0;
    this.isLoading = true;
  }

  flight(journeyIndex: number, segmentIndex: number): FlightSeats | undefined {
    return this.flights.find(({ map }) => map.journeyIndex === journeyIndex && map.segmentIndex === segmentIndex);
  }
  checkAvailable(journeyIndex: number, segmentIndex: number): boolean {
    return this.flight(journeyIndex, segmentIndex) !== undefined;
  }
  /** Turns the map to a flight. Another one begins with the first passenger. */
  show(journeyIndex: number, segmentIndex: number): void {
    if (journeyIndex !== this.journeyIndex || segmentIndex !== this.segmentIndex) this.selectPassengerIndex = 0;
    this.journeyIndex = journeyIndex;
    this.segmentIndex = segmentIndex;
  }

  // The flight on show.

  private get shown(): FlightSeats | undefined {
    return this.flight(this.journeyIndex, this.segmentIndex);
  }
  get dataLayout(): readonly SeatLayoutDetail[] {
    return this.shown?.map.layout.seat_layouts_data ?? [];
  }
  get dataPassenger(): { passengers: readonly Passenger[]; purchasedSSRs: Slots } {
    return { passengers: this.shown?.passengers ?? [], purchasedSSRs: this.shown?.picked ?? [] };
  }
  /** The legend of prices, lowest first. */
  get dataSeatDetail(): readonly { price: string; label: string }[] {
    return (this.shown?.map.prices ?? []).map((price) => ({
      price: wholeAmount(price),
      label: t('add.on.seat.type.seat'),
    }));
  }
  selectedAddonItem(reference: string): boolean {
    return !!reference && this.dataPassenger.purchasedSSRs.some((seat) => seat?.itemKey === reference);
  }
  /** A tap on a seat that somebody has picked gives it back, and it is that passenger's turn again. */
  onItemSelected(seat?: SSRModel): void {
    const { shown, selectPassengerIndex: current } = this;
    if (!shown) return;
    const holder = seat ? shown.picked.findIndex((held) => held?.itemKey === seat.itemKey) : current;
    if (!seat || holder >= 0) {
      shown.pick(holder, undefined);
      this.selectPassengerIndex = holder;
      return;
    }
    const { journeyIndex, segmentIndex } = shown.map;
    shown.pick(current, new SSRModel({ ...seat.structure, journeyIndex, segmentIndex }));
    const seatless = shown.picked.indexOf(undefined);
    this.selectPassengerIndex = seatless < 0 ? Math.min(current + 1, shown.passengers.length - 1) : seatless;
  }
  /** The buttons turn to the journey's other flights that have a map; after the last one it is time to save. */
  get button(): readonly SeatButton[] {
    const { shown } = this;
    if (!shown) return [];
    const journey = this.flights.filter(({ map }) => map.journeyIndex === shown.map.journeyIndex);
    const place = journey.indexOf(shown);
    const [previous, next] = [journey[place - 1], journey[place + 1]];
    const turnTo = (flight?: FlightSeats) => () => {
      if (flight) this.show(flight.map.journeyIndex, flight.map.segmentIndex);
    };
    return [
      { label: t('add.on.seat.previous.flight.button'), disabled: !previous, onClick: turnTo(previous) },
      next
        ? { label: t('add.on.seat.next.flight.button'), onClick: turnTo(next) }
        : { label: t('add.on.seat.save.button'), onClick: () => this.onSaveSeatLayout() },
    ];
  }

  // This saves the seats of all flights.

  onSaveSeatLayout(): void {
    DeeplinkManager.goBack();
    for (const flight of this.flights) flight.save();
  }
  onCloseSeatLayout(): void {
    DeeplinkManager.goBack();
    for (const flight of this.flights) flight.dropPicks();
  }
  /** Drops all that was not bought. */
  onCloseSSR(): void {
    for (const flight of this.flights) flight.reset();
  }
  get hasChanges(): boolean {
    return this.flights.some((flight) => flight.hasChanges);
  }
  // Only the saved seats count, like the list above the price bar that shows both.
  get quantityWithClone(): number {
    return this.flights.flatMap(({ saved }) => saved).filter(Boolean).length;
  }
  get totalAmount(): number {
    return sumOf(this.flights, ({ saved }) => sumOf(saved, (seat) => seat?.structure.price ?? 0));
  }

  /** Buys the saved seats. Extras of the other kinds go along only if they are bought already. */
  async onSubmit(): Promise<boolean> {
    const { flights } = this;
    const isDone = await this.addonUIStore.addonItemUIStore.SEAT?.order({
      extrasOf: (passenger, direction) => {
        const { SEAT: _bought, ...others } = passenger.committed.choices(direction);
        return [...Object.values(others).flat(), ...seatsOf(flights, passenger, direction)];
      },
    });
    if (!isDone) return false;
    this.show(0, 0);
    this.onCloseSSR();
    return true;
  }
}

/** The seats in flying order. A bought seat that has no slot here is kept. */
function seatsOf(flights: readonly FlightSeats[], who: PassengerChoices, direction: JourneyDirectionEnum): SSRModel[] {
  const seats = new Map<number, SSRModel | undefined>();
  for (const seat of who.committed.choices(direction).SEAT) seats.set(seat.structure.segmentIndex, seat);
  for (const { map, passengers, saved } of flights) {
    const slot = passengers.findIndex(({ uuid }) => uuid === who.uuid);
    if (slot >= 0 && DIRECTIONS[map.journeyIndex] === direction) seats.set(map.segmentIndex, saved[slot]);
  }
  return [...seats].sort(([a], [b]) => a - b).flatMap(([, seat]) => seat ?? []);
}
