import { makeAutoObservable, observableShallow } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { session } from '@/core/session';
import { pageCriteria } from '../../models/content/HotelPageCriteria';
import { HotelScreenBundle } from './HotelScreenBundle';

/** The time (ms) in which a traveller can come back to a hotel without anything being loaded again. */
const KEPT_FOR = 10_000;

type Opening = { hotelId: string; searchId?: string; criteriaSearch?: unknown; isNoSelectRooms?: boolean };

/** One bundle of stores for each hotel whose page is open. */
export class HotelContentMapStore {
  readonly ScreenMap = new Map<string, HotelScreenBundle>();
  /** Stands in while a hotel has none. It never loads. */
  readonly preDataDefual: HotelScreenBundle;

  constructor(readonly rootStore: RootStore) {
    this.preDataDefual = new HotelScreenBundle(rootStore);
    makeAutoObservable(this, { rootStore: false, preDataDefual: false, ScreenMap: observableShallow });
  }

  ScreenState(hotelId: string): HotelScreenBundle {
    return this.ScreenMap.get(hotelId) ?? this.preDataDefual;
  }

  /** A hotel's page has opened. It calls `clean` when it closes. */
  initializeScreen({ hotelId, searchId, criteriaSearch, isNoSelectRooms = false }: Opening): void {
    const held = this.ScreenMap.get(hotelId);
    clearTimeout(held?.timeoutClean);
    // What was read before the language changed is in the old one.
    const isUseful = held && (held.openPages > 0 || held.locale === session.locale);
    const bundle = isUseful ? held : new HotelScreenBundle(this.rootStore);
    bundle.open(pageCriteria(hotelId, searchId, criteriaSearch), isNoSelectRooms);
    this.ScreenMap.set(hotelId, bundle);
  }

  clean(hotelId: string): void {
    const bundle = this.ScreenMap.get(hotelId);
    if (!bundle) return;
    bundle.close();
    clearTimeout(bundle.timeoutClean);
    if (bundle.openPages === 0 && bundle.hasPrices)
      bundle.timeoutClean = setTimeout(() => this.remove(hotelId), KEPT_FOR);
  }

  private remove(hotelId: string): void {
    this.ScreenMap.delete(hotelId);
  }
}
