import { makeAutoObservable, observableRef } from 'mobx';
import { DateManager } from '@/core/locale/DateManager';
import type { TourPackage } from '../../models/detail/TourPackage';
import type { TourPeriod } from '../../models/detail/TourPeriod';
import type { TourRootStore } from '../TourRootStore';

/** The tour that was opened last, and its chosen departure: what cart and booking are about. */
export class TourDetail {
  dataRes?: TourPackage = undefined;
  periodGroup: readonly TourPeriod[] = [];
  selectedPeriod?: string = undefined;
  /** Whether a swipe turns the detail's tabs. */
  swipeEnabled = true;

  constructor(readonly tourRootStore: TourRootStore) {
    makeAutoObservable(this, { tourRootStore: false, dataRes: observableRef, periodGroup: observableRef });
  }

  get data(): TourPackage | undefined {
    return this.dataRes;
  }
  get periods(): readonly TourPeriod[] {
    return this.periodGroup;
  }
  get selectedPeriodId(): string | undefined {
    return this.selectedPeriod;
  }
  get selectedPeriodData(): TourPeriod | undefined {
    return this.selectedPeriodDataById(this.selectedPeriod);
  }

  selectedPeriodDataById(id?: string): TourPeriod | undefined {
    return id ? this.periods.find(({ periodID }) => periodID === id) : undefined;
  }

  /** A tour and its periods change together. */
  setDataRes(tour: TourPackage): void {
    this.dataRes = tour;
    this.periodGroup = tour.periods;
  }

  setSelectedPeriod(id?: string): void {
    this.selectedPeriod = id;
  }

  /** Takes the tour again too: another one may have been opened since its screen was drawn. */
  choose(tour: TourPackage, periodID: string): void {
    this.setDataRes(tour);
    this.setSelectedPeriod(periodID);
  }

  setSwipeEnabled(isEnabled: boolean): void {
    this.swipeEnabled = isEnabled;
  }

  periodDateToFromToString(from: string, to: string, locale: string): string {
    return `${DateManager.fullDateFormat(from, locale)} - ${DateManager.fullDateFormat(to, locale)}`;
  }
}
