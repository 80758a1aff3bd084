import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import type { CarAutoCompleteModels } from '../../models/search/CarAutoCompleteModels';

/** Room for the places of the booking step. The steps show those of the search, `CarMainUIStore.searched`. */
export class CarBookingUIStore {
  searchDataPick: CarAutoCompleteModels | null = null;
  searchDataDrop: CarAutoCompleteModels | null = null;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, searchDataPick: observableRef, searchDataDrop: observableRef });
  }

  setSearchDataPick(place: CarAutoCompleteModels): void {
    this.searchDataPick = place;
  }
}
