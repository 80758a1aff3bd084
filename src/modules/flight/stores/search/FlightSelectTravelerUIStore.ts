import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import type { CabinClassEnum } from '../../models/search/CabinClassEnum';

type Counts = Record<PassengerTypeEnum, number>;

/**
 * The travellers and the cabin while they are being chosen, on a copy that reaches the search form only when it is
 * submitted. A change that breaks a rule is not made, and its error is given back.
 */
export class FlightSelectTravelerUIStore {
  /** What was submitted last. */
  passengerSelection: Counts = { adult: 1, child: 0, infant: 0 };
  cabinClassSelection?: CabinClassEnum = undefined;
  tempPassengerSelection: Counts = { adult: 1, child: 0, infant: 0 };
  tempCabinClassSelection?: CabinClassEnum = undefined;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false });
  }

  /** The most adults and children together: infants have no seat. */
  get maxPassenger(): number {
    return ConfigurationManager.getNumber('max.search.passenger') || 9;
  }
  get totalPassenger(): number {
    return this.totalPassengerWithoutInfant + this.tempPassengerSelection.infant;
  }
  get totalPassengerWithoutInfant(): number {
    return this.tempPassengerSelection.adult + this.tempPassengerSelection.child;
  }
  get isAllowed(): boolean {
    return this.totalPassengerWithoutInfant <= this.maxPassenger;
  }
  get isAddPassengerAllowed(): boolean {
    return this.totalPassengerWithoutInfant < this.maxPassenger;
  }
  get isAddInfantAllowed(): boolean {
    return this.tempPassengerSelection.infant < this.tempPassengerSelection.adult;
  }

  /** Begins with what the search form holds. */
  start(): void {
    const { adultCount: adult, childCount: child, infantCount: infant, selectedCabinClass } = this.form;
    this.tempPassengerSelection = { adult, child, infant };
    this.tempCabinClassSelection = selectedCabinClass;
  }

  increase(type: PassengerTypeEnum): Error | undefined {
    return this.add(type, 1);
  }
  decrease(type: PassengerTypeEnum): Error | undefined {
    return this.add(type, -1);
  }
  private add(type: PassengerTypeEnum, change: number): Error | undefined {
    if (type === PassengerTypeEnum.ADULT) return this.addAdult(change);
    return type === PassengerTypeEnum.CHILD ? this.addChild(change) : this.addInfant(change);
  }
  /** Infants who are left without a lap go too. */
  addAdult(change: number): Error | undefined {
    const { adult, infant } = this.tempPassengerSelection;
    const refusal = this.checkSeats(change);
    if (!refusal)
      Object.assign(this.tempPassengerSelection, { adult: adult + change, infant: Math.min(infant, adult + change) });
    return refusal;
  }
  addChild(change: number): Error | undefined {
    const refusal = this.checkSeats(change);
    if (!refusal) this.tempPassengerSelection.child += change;
    return refusal;
  }
  addInfant(change: number): Error | undefined {
    const { adult, infant } = this.tempPassengerSelection;
    if (change > 0 && infant + change > adult) return new Error('Number of Infant cannot more than adult.');
    this.tempPassengerSelection.infant += change;
    return undefined;
  }
  /** A link may have brought more than the limit: taking some away is always possible. */
  private checkSeats(change: number): Error | undefined {
    const isTooMany = change > 0 && this.totalPassengerWithoutInfant + change > this.maxPassenger;
    return isTooMany ? new Error(`Number of passenger cannot more than ${this.maxPassenger}`) : undefined;
  }

  selectCabin(cabinClass: CabinClassEnum): void {
    this.tempCabinClassSelection = cabinClass;
  }

  submitPassenger(): void {
    const { adult, child, infant } = this.tempPassengerSelection;
    Object.assign(this.form, { adultCount: adult, childCount: child, infantCount: infant });
    this.passengerSelection = { adult, child, infant };
  }
  submitCabinClass(): void {
    this.form.selectedCabinClass = this.tempCabinClassSelection;
    this.cabinClassSelection = this.tempCabinClassSelection;
  }
  /** Gives up what was not submitted. */
  passengerSelectBack(): void {
    this.tempPassengerSelection = { ...this.passengerSelection };
    this.tempCabinClassSelection = undefined;
  }

  private get form() {
    return this.rootStore.FlightRootStore.FlightSearchUIStore;
  }
}
