import { makeAutoObservable, runInAction } from 'mobx';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { sumOf } from '@/core/sumOf';
import type { BookingInfo } from '../../models/booking/BookingInfo';
import type { Passenger } from '../../models/booking/Passenger';
import type { Reservation } from '../../models/booking/Reservation';
import type { SSRModel } from '../../models/booking/SSRModel';
import { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import { insuredForms } from '../insurance/stores/insuredForms';
import { isTestMode } from '../managers/testMode';
import type { AddonKind } from '../models/addonKinds';
import { DIRECTIONS } from '../models/directions';
import { SSRDetail } from '../models/SSRDetail';
import { sampleSSRs } from '../models/sampleSSRs';
import type { AddonPassengerDetailUIStore } from './AddonPassengerDetailUIStore';
import type { AddonUIStore } from './AddonUIStore';
import { askToSave } from './askToSave';
import { InfantPassengerDetailItemUIStore } from './InfantPassengerDetailItemUIStore';
import type { Wish } from './WriteBack';

const { DEPARTURE, RETURN } = JourneyDirectionEnum;
/** The time that a new kind shows as loading (ms). */
const SETTLING = 400;

const references = (extras: readonly SSRModel[]) => JSON.stringify(extras.map(({ itemKey }) => itemKey));
const amountOf = (extras: readonly SSRModel[]) => sumOf(extras, ({ structure }) => structure.price);

/** One kind of extra: what is offered of it, what is picked, and what is bought. */
export class AddonItemUIStore {
  /** The offers of the first journey, and of the later ones: one for each reference. */
  readonly departureDetail: readonly SSRDetail[];
  readonly returnDetail: readonly SSRDetail[];
  /** The consent to insurance: nothing is bought without it. */
  consentUseAndCollectionPersonalInfo = false;
  /** The insurance forms by passenger's uuid. */
  readonly insuredDetail: ReturnType<typeof insuredForms>;
  /** The infants' forms, one for each adult who is offered one. */
  readonly passengerInfantDeparture: readonly InfantPassengerDetailItemUIStore[];
  readonly passengerInfantReturn: readonly InfantPassengerDetailItemUIStore[];
  private isSettling = true;
  private orders = 0;

  constructor(
    readonly addonUIStore: AddonUIStore,
    reservation: Reservation,
    readonly typeSSR: AddonKind,
  ) {
    const [first = [], ...later] = reservation.journeys.map(({ bookingInfo }) => bookingInfo);
    this.departureDetail = this.merged(first);
    this.returnDetail = this.merged(later.flat());
    const insurable = typeSSR === 'INSURANCE' ? this.firstOffers(first) : [];
    this.insuredDetail = insuredForms(addonUIStore, reservation, insurable);
    this.passengerInfantDeparture = this.infantForms(first, DEPARTURE);
    this.passengerInfantReturn = this.infantForms(later.flat(), RETURN);
    makeAutoObservable(this, {
      addonUIStore: false,
      departureDetail: false,
      returnDetail: false,
      insuredDetail: false,
      passengerInfantDeparture: false,
      passengerInfantReturn: false,
    });
    setTimeout(() => this.settle(), SETTLING);
  }
  private settle(): void {
    this.isSettling = false;
  }

  /** A passenger's own offers; in the test mode the samples follow them. */
  offersTo(info: BookingInfo): readonly SSRModel[] {
    const offers = info.availableSSRsToPurchaseGroupedByCategory[this.typeSSR] ?? [];
    return isTestMode() ? [...offers, ...sampleSSRs(this.typeSSR)] : offers;
  }
  private merged(infos: readonly BookingInfo[]): readonly SSRDetail[] {
    const details = new Map<string, SSRDetail>();
    for (const info of infos)
      for (const ssr of this.offersTo(info)) {
        if (!details.has(ssr.itemKey)) details.set(ssr.itemKey, new SSRDetail(ssr, []));
        details.get(ssr.itemKey)?.passenger.push(info.passenger);
      }
    return [...details.values()];
  }
  private firstOffers(infos: readonly BookingInfo[]): { bookingInfo: BookingInfo; ssr: SSRModel }[] {
    return infos.flatMap((bookingInfo) => {
      const [ssr] = this.offersTo(bookingInfo);
      return ssr ? { bookingInfo, ssr } : [];
    });
  }
  private infantForms(infos: readonly BookingInfo[], direction: JourneyDirectionEnum) {
    if (this.typeSSR !== 'INFANT') return [];
    return this.firstOffers(infos).map(
      ({ bookingInfo, ssr }) =>
        new InfantPassengerDetailItemUIStore(this.addonUIStore, bookingInfo.passenger, ssr, direction),
    );
  }
  infantFormsOf(direction: JourneyDirectionEnum): readonly InfantPassengerDetailItemUIStore[] {
    return direction === DEPARTURE ? this.passengerInfantDeparture : this.passengerInfantReturn;
  }
  infantForm(direction: JourneyDirectionEnum, adult: string | undefined): InfantPassengerDetailItemUIStore | undefined {
    return this.infantFormsOf(direction).find(({ adultPassenger }) => adultPassenger.uuid === adult);
  }

  /** Takes the place of an earlier pick. A second tap takes it back, unless it is a seat or an insurance. */
  onSelectitem(direction: JourneyDirectionEnum, { uuid }: Pick<Passenger, 'uuid'>, ssr: SSRModel): void {
    const { typeSSR } = this;
    const working = this.addonUIStore.passengerDetailClone.get(uuid);
    if (!working) return;
    const place = working.choices(direction)[typeSSR].findIndex(({ itemKey }) => itemKey === ssr.itemKey);
    const stays = ssr.structure.category === 'SEAT' || ssr.structure.category === 'INSURANCE';
    if (place < 0 || stays) working.choose(direction, typeSSR, [ssr]);
    else working.removeSSRByIndex(direction, typeSSR, place);
  }
  onCancelItem(direction: JourneyDirectionEnum, { uuid }: Pick<Passenger, 'uuid'>): void {
    this.addonUIStore.passengerDetailClone.get(uuid)?.choose(direction, this.typeSSR, []);
  }

  /** Buys what is picked, of every kind. Answers whether all went well; if not, the picks stay. */
  onSubmit(): Promise<boolean> {
    const { INSURANCE: insurance } = this.addonUIStore.addonItemUIStore;
    return this.order({
      isTakenForGranted: isTestMode(),
      extrasOf: ({ committed, working }, direction) => {
        const picks = working.choices(direction);
        const isBought = (plan: SSRModel) =>
          committed.choices(direction).INSURANCE.some(({ itemKey }) => itemKey === plan.itemKey);
        // Without the consent a plan can be kept or given up, and none is added.
        const plans = insurance?.consentUseAndCollectionPersonalInfo
          ? picks.INSURANCE
          : picks.INSURANCE.filter(isBought);
        return Object.values({ ...picks, INSURANCE: plans }).flat();
      },
    });
  }
  /** The kind shows as loading meanwhile. */
  async order(what: Wish): Promise<boolean> {
    this.orders++;
    const isDone = await this.addonUIStore.order(what);
    runInAction(() => this.orders--);
    return isDone;
  }
  /** Drops the picks of this kind, once nothing is being written. */
  async onCloseSSR(): Promise<void> {
    const { passengers, writeBack } = this.addonUIStore;
    if (writeBack.isBusy) await writeBack.settled();
    for (const { committed, working } of passengers)
      for (const direction of DIRECTIONS)
        working.choose(direction, this.typeSSR, committed.choices(direction)[this.typeSSR]);
  }
  /** Leaves the kind's screen, asking first if there is something to save. */
  onClickBack(afterSave: () => void = () => {}): void {
    const leave = () => DeeplinkManager.navigation.pop();
    const seats = this.typeSSR === 'SEAT' ? this.addonUIStore.SeatUIStore : undefined;
    if (this.disableButton) leave();
    else
      askToSave({
        drop: () => {
          void (seats ?? this).onCloseSSR();
          leave();
        },
        save: async () => {
          if (seats) leave();
          if (await (seats ?? this).onSubmit()) afterSave();
        },
      });
  }

  get loading(): boolean {
    return this.isSettling || this.orders > 0;
  }
  /** There is nothing to save. */
  get disableButton(): boolean {
    const { typeSSR, addonUIStore } = this;
    if (this.loading || (typeSSR === 'INSURANCE' && !this.consentUseAndCollectionPersonalInfo)) return true;
    if (typeSSR === 'SEAT') return !addonUIStore.SeatUIStore.hasChanges;
    return addonUIStore.passengers.every(({ committed, working }) =>
      DIRECTIONS.every(
        (way) => references(committed.choices(way)[typeSSR]) === references(working.choices(way)[typeSSR]),
      ),
    );
  }
  /** How many passengers have bought of it. */
  get countBuy(): { count: number } {
    return { count: this.addonUIStore.passengers.filter(({ committed }) => this.of(committed).length > 0).length };
  }
  /** What the picks cost. */
  get totalAmount(): number {
    return amountOf(this.picks);
  }
  get quantityWithClone(): number {
    return this.picks.length;
  }
  /** What was bought costs. */
  get totalAmountWithoutClone(): number {
    return amountOf(this.bought);
  }
  /** The only one of two flights that it was bought for. */
  get boughtWay(): JourneyDirectionEnum | undefined {
    const { passengers, reservation } = this.addonUIStore;
    const isForBoth = reservation?.isSplitFlight || this.bought.some(({ structure }) => structure.includeReturn);
    if (isForBoth || reservation?.journeys.length !== 2) return undefined;
    const ways = DIRECTIONS.filter((way) =>
      passengers.some(({ committed }) => committed.choices(way)[this.typeSSR].length > 0),
    );
    return ways.length === 1 ? ways[0] : undefined;
  }
  get hasAtLeastOneData(): boolean {
    return this.startPriceAt !== undefined;
  }
  /** The cheapest offer. */
  get startPriceAt(): SSRDetail | undefined {
    const offers = [...this.departureDetail, ...this.returnDetail];
    const lowest = Math.min(...offers.map(({ ssr }) => ssr.structure.price));
    return offers.find(({ ssr }) => ssr.structure.price === lowest);
  }

  private get bought(): readonly SSRModel[] {
    return this.addonUIStore.passengers.flatMap(({ committed }) => this.of(committed));
  }
  private get picks(): readonly SSRModel[] {
    return this.addonUIStore.passengers.flatMap(({ working }) => this.of(working));
  }
  private of(passenger: AddonPassengerDetailUIStore): readonly SSRModel[] {
    return DIRECTIONS.flatMap((direction) => passenger.choices(direction)[this.typeSSR]);
  }
}
