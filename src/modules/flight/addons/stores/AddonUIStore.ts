import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { NumberFormat } from '@/core/locale/NumberFormat';
import { Questions } from '@/core/state/Questions';
import type { BookingInfo } from '../../models/booking/BookingInfo';
import type { Passenger } from '../../models/booking/Passenger';
import type { Reservation } from '../../models/booking/Reservation';
import type { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import type { CartStore } from '../../stores/booking/CartStore';
import { reportTrouble } from '../../stores/booking/reportTrouble';
import type { FlightRootStore } from '../../stores/FlightRootStore';
import { isTestMode } from '../managers/testMode';
import { ADDON_KINDS, type AddonEntry, type AddonKind } from '../models/addonKinds';
import { DIRECTIONS } from '../models/directions';
import type { AddonItemUIStore } from './AddonItemUIStore';
import { AddonModalStore } from './AddonModalStore';
import { AddonPassengerDetailUIStore } from './AddonPassengerDetailUIStore';
import { SeatUIStore } from './SeatUIStore';
import { type PassengerChoices, type Wish, WriteBack } from './WriteBack';

/** To compare: each reading makes new records, which MobX tells apart. */
const peopleOf = (reservation?: Reservation) => JSON.stringify([reservation?.passengers, reservation?.contactInfo]);

type ByPassenger = ReadonlyMap<string, AddonPassengerDetailUIStore>;

/** A passenger on one journey. */
export interface PassengerRow extends PassengerChoices {
  readonly bookingInfo: BookingInfo;
  readonly passenger: Passenger;
  /** The place among all passengers, from 0. */
  readonly position: number;
  /** The number among those of the same type, from 1. */
  readonly number: number;
}

/** The step between the traveller forms and the confirmation, in which extras are bought. */
export class AddonUIStore {
  loading = true;
  /** The kinds that can be bought for this reservation. */
  addonList: readonly AddonEntry[] = [];
  addonItemUIStore: Readonly<Partial<Record<AddonKind, AddonItemUIStore>>> = {};
  /** What the flight service holds, by passenger's uuid, in the reservation's order. */
  passengerDetail: ByPassenger = new Map();
  /** What is picked on the screens. */
  passengerDetailClone: ByPassenger = new Map();
  /** The reservation as it was when the step opened. The cart has the latest. */
  reservation?: Reservation = undefined;
  readonly SeatUIStore: SeatUIStore;
  readonly addonModalStore = new AddonModalStore();
  readonly writeBack: WriteBack;
  private readonly questions = new Questions();

  constructor(
    readonly flightRootStore: FlightRootStore,
    readonly CartStore: CartStore,
  ) {
    this.SeatUIStore = new SeatUIStore(this);
    this.writeBack = new WriteBack(CartStore);
    makeAutoObservable<this, 'questions'>(this, {
      addonList: observableRef,
      addonItemUIStore: observableRef,
      passengerDetail: observableRef,
      passengerDetailClone: observableRef,
      reservation: observableRef,
      flightRootStore: false,
      CartStore: false,
      SeatUIStore: false,
      addonModalStore: false,
      writeBack: false,
      questions: false,
    });
  }

  /** Never fails: the traveller is told, and may try `again`. */
  async getListAddon(reservationId: string, again = () => this.getListAddon(reservationId)): Promise<void> {
    const counts = this.questions.ask();
    this.loading = true;
    await this.writeBack.settled();
    if (!counts()) return;
    // The forms of the extras are made for a reservation, so a browser starts without their code.
    const loaded = await Promise.all([
      this.writeBack.read(reservationId),
      import('./AddonItemUIStore'),
      this.flightRootStore.fetchMasterData(),
    ]).catch(() => {});
    if (!counts()) return;
    runInAction(() => {
      if (loaded) this.list(loaded[0], loaded[1].AddonItemUIStore);
      this.loading = false;
    });
    if (!loaded && this.writeBack.isInCart(reservationId)) reportTrouble('flight.reservation.try.again', again);
  }
  /** The step comes back to the front. Its forms name the people of the booking, who may have been corrected since. */
  async followPeople(): Promise<void> {
    const { reservation } = this.CartStore;
    const { INFANT: infants, INSURANCE: insurance } = this.addonItemUIStore;
    if (!reservation || this.loading || peopleOf(reservation) === peopleOf(this.reservation)) return;
    await this.getListAddon(reservation.id, () => this.followPeople());
    // Only the forms know who the infants are, and what was typed for a plan that is not bought yet.
    runInAction(() => {
      for (const direction of DIRECTIONS)
        for (const form of this.addonItemUIStore.INFANT?.infantFormsOf(direction) ?? []) {
          const { entries, passenger } = infants?.infantForm(direction, form.adultPassenger.uuid) ?? form;
          Object.assign(form, { entries, passenger });
        }
      for (const [uuid, form] of this.addonItemUIStore.INSURANCE?.insuredDetail ?? []) {
        const typed = insurance?.insuredDetail.get(uuid);
        if (typed?.isReady) form.takeOver(typed);
      }
    });
  }
  private list(reservation: Reservation, ItemStore: typeof AddonItemUIStore): void {
    const { journeys, passengers } = reservation;
    const infos = journeys.flatMap(({ bookingInfo }) => bookingInfo);
    const isOffered = (kind: AddonKind) => infos.some((info) => kind in info.availableSSRsToPurchaseGroupedByCategory);
    const choices = () =>
      new Map(passengers.map(({ uuid }, n) => [uuid, new AddonPassengerDetailUIStore(journeys, n)]));
    this.reservation = reservation;
    this.addonList = ADDON_KINDS.filter(
      ({ key, configKey }) => AppMenuConfigManager.get(configKey).visible && (isTestMode() || isOffered(key)),
    );
    this.passengerDetail = choices();
    this.passengerDetailClone = choices();
    // Their forms read the choices above.
    this.addonItemUIStore = Object.fromEntries(
      this.addonList.map(({ key }) => [key, new ItemStore(this, reservation, key)]),
    );
    this.SeatUIStore.clearStore();
    if (this.addonItemUIStore.SEAT) void this.SeatUIStore.init(reservation);
  }
  /** The step closes. What was ordered by then is still written. */
  clearStore(): void {
    this.questions.drop();
    this.loading = true;
    this.addonList = [];
    this.passengerDetail = new Map();
    this.passengerDetailClone = new Map();
  }

  get passengers(): readonly PassengerChoices[] {
    return [...this.passengerDetail].flatMap(([uuid, committed]) => {
      const working = this.passengerDetailClone.get(uuid);
      return working ? { uuid, committed, working } : [];
    });
  }
  rowsOf(direction: JourneyDirectionEnum): readonly PassengerRow[] {
    const rows: PassengerRow[] = [];
    this.passengers.forEach((choices, position) => {
      const bookingInfo = choices.committed.bookingInfo(direction);
      if (!bookingInfo) return;
      const { passenger } = bookingInfo;
      const number = rows.filter((row) => row.passenger.type === passenger.type).length + 1;
      rows.push({ ...choices, bookingInfo, passenger, position, number });
    });
    return rows;
  }

  /** Writes the extras of every passenger. Answers whether all went well; if not, the traveller is told. */
  async order(what: Wish): Promise<boolean> {
    const { reservation, passengers } = this;
    return !!reservation && this.writeBack.send({ ...what, reservationId: reservation.id, passengers });
  }
  /** Whether the booking may go on: the total on show is the one that would be booked. */
  async mayContinue(): Promise<boolean> {
    return !this.writeBack.isBusy && this.writeBack.catchUp(this.passengers);
  }

  /** What the price bar of a kind's screens shows: the cart's total, and below it what is picked of the kind. */
  productPriceData(kind: AddonKind): { value?: string; subValue: string; currency?: string } {
    const { totalPrice: value, currency } = this.CartStore.priceBarMetadata ?? {};
    const picks = kind === 'SEAT' ? this.SeatUIStore : this.addonItemUIStore[kind];
    const amount = NumberFormat.numberWithCommas(picks?.totalAmount ?? 0) || '0';
    const code = this.reservation?.currency.code ?? '';
    return { value, currency, subValue: `( x${picks?.quantityWithClone ?? 0} Add ons =  ${amount} ${code})` };
  }
}
