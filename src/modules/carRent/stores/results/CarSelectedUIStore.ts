/*
 * Collects the choices that lead to a rental and turns them into an order. Each choice first gives
 * up any reply still awaited and empties the order, so an order never outlives the counters it was
 * opened for. Choosing the drop-off goes on to ask the service for an order with the keys of both
 * counters, keeps the reply and opens the detail screen. The getters read price, currency, days
 * and addresses from the current choices and fall back to zero or empty text where nothing is
 * chosen yet.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { Questions } from '@/core/state/Questions';
import { whileBusy } from '@/core/state/whileBusy';
import { CarAPIManager } from '../../api/CarAPIManager';
import { CarAlertManager } from '../../managers/CarAlertManager';
import type { CarSelectResult } from '../../models/booking/CarSelectResult';
import type { CarData } from '../../models/CarData';
import type { CarCompanyOffer } from '../../models/results/CarCompanyOffer';
import type { CarCounter } from '../../models/results/CarCounter';
import type { CarSeracheModels } from '../../models/results/CarSeracheModels';
import { Car } from '../../routes';
import { sheetClosed } from '../sheetClosed';

/** The chosen car, company and counters, and the order that the service has opened for them. */
export class CarSelectedUIStore {
  carSelected: CarSeracheModels | null = null;
  companySelected: CarCompanyOffer | null = null;
  counterSelected: CarCounter | null = null;
  counterDropOffSelected: CarCounter | null = null;
  /** Always of the counters above: any new choice empties it. */
  dataSelected: CarSelectResult | null = null;
  private readonly questions = new Questions();

  constructor(readonly rootStore: RootStore) {
    // The chosen objects are tracked by reference: observers react when a field is assigned anew,
    // not when something inside the object changes.
    makeAutoObservable<this, 'questions'>(this, {
      rootStore: false,
      carSelected: observableRef,
      companySelected: observableRef,
      counterSelected: observableRef,
      counterDropOffSelected: observableRef,
      dataSelected: observableRef,
      questions: false,
    });
  }

  /**
   * Company and counters of an earlier car stay in place until their own choice replaces them;
   * only the order goes.
   */
  chooseCar(car: CarSeracheModels): void {
    this.startOver();
    this.carSelected = car;
  }

  chooseCompany(company: CarCompanyOffer): void {
    this.startOver();
    this.companySelected = company;
  }

  choosePickUp(counter: CarCounter): void {
    this.startOver();
    this.counterSelected = counter;
  }

  /** The car is returned where it is picked up. */
  chooseCounter(counter: CarCounter): Promise<void> {
    // The pick-up has to come first: it drops all open questions, and after the drop-off it would
    // drop the one just asked there.
    this.choosePickUp(counter);
    return this.chooseDropOff(counter);
  }

  /** Completes the choice. */
  async chooseDropOff(counter: CarCounter): Promise<void> {
    this.startOver();
    this.counterDropOffSelected = counter;
    // Asked before the wait, so that another choice or leaving while the sheet closes stops the
    // request from being sent at all.
    const counts = this.questions.ask();
    await sheetClosed();
    if (counts()) await this.carRentalSelected();
  }

  /** The screen of the choice is left: a reply that is still out opens nothing. */
  leave(): void {
    this.questions.drop();
  }

  /** Opens an order for the chosen counters, and its detail. */
  async carRentalSelected(): Promise<void> {
    const { counterSelected: pickUp, counterDropOffSelected: dropOff } = this;
    // Both counters give a key to the request, so with either missing nothing is sent and no alert
    // appears.
    if (!pickUp || !dropOff) return;
    const counts = this.questions.ask();
    try {
      await whileBusy(async () => {
        const order = await CarAPIManager.selectedCarAPIRequest(pickUp.requestKey, dropOff.requestKey);
        if (!counts()) return;
        // The order is stored before the navigation, so the detail screen finds it when it opens.
        this.dataSelected = order;
        DeeplinkManager.navigation.navigate(Car.CarDetail);
      });
    } catch {
      // A failure that comes after another choice or after leaving stays silent, as it concerns a
      // choice that no longer stands.
      if (counts()) CarAlertManager.failure();
    }
  }

  carRentalSelectedCar(): void {
    DeeplinkManager.navigation.navigate(Car.CarBooking);
  }

  /** What the car alone costs this traveller when it is paid now. */
  get getBalance(): number {
    return this.counterSelected?.payNow.sellingPrice(this.rootStore.AuthStore.isAuthenticated) ?? 0;
  }

  get currency(): string {
    return this.counterSelected?.counterCurrencyCode ?? '';
  }

  get days(): number {
    return this.carSelected?.rentalAmountDay ?? 0;
  }

  get carData(): CarData {
    const { searched, carDateFull } = this.rootStore.CarRootStore.CarMainUIStore;
    // Addresses come from the counters and the sub-addresses from the search. The dates are spread
    // last, so they would win over a field of the same name above.
    return {
      model: this.carSelected?.model ?? '',
      modelCategory: this.carSelected?.modelCategory ?? '',
      modelPictureUrl: this.carSelected?.modelPictureUrl ?? '',
      companyLogoUrl: this.companySelected?.companyLogoUrl ?? '',
      addressPickup: this.counterSelected?.address ?? '',
      addressDropOff: this.counterDropOffSelected?.address ?? '',
      subAdressPickup: searched?.pickUp.title ?? '',
      subAdressDropOff: searched?.drop.title ?? '',
      pickUpLatLon: this.counterSelected?.latLon,
      dropOffLatLon: this.counterDropOffSelected?.latLon,
      ...carDateFull,
    };
  }

  private startOver(): void {
    this.questions.drop();
    this.dataSelected = null;
  }
}
