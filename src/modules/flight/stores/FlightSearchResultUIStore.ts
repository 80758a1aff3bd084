import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import type { JourneyDirectionEnum } from '../models/JourneyDirectionEnum';
import type { SearchCriteria } from '../models/SearchCriteria';
import type { FlightSearchResultStore } from './FlightSearchResultStore';

export class FlightSearchResultUIStore {
  /** What the next live search asks for. The search form writes it before it opens the result list. */
  searchCriteria?: SearchCriteria = undefined;

  constructor(
    readonly rootStore: RootStore,
    readonly store: FlightSearchResultStore,
  ) {
    makeAutoObservable(this, { rootStore: false, store: false, searchCriteria: observableRef });
  }

  /** Drops what was chosen for a leg. */
  clear(_leg: JourneyDirectionEnum): void {}
}
