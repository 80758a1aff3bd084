/*
 * Searches for hotels in an area of the map and keeps the result together with the position of the
 * chosen one. Each search takes a new question, and only the newest may write its outcome, so
 * replies can arrive in any order.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { Questions } from '@/core/state/Questions';
import { HotelAPIManager } from '../../api/HotelAPIManager';
import type { ModelItemHotelSuggest } from '../../models/ModelHotelSuggests';
import type { SearchArea } from '../../models/map/mapArea';

/**
 * Position 0 is a real hotel, so none chosen needs a value outside the list.
 */
export const NO_HOTEL = -1;

/** The hotels in the piece of the map that is in view, and which of them is chosen. */
export class HotelMapsUIStore {
  hotels: readonly ModelItemHotelSuggest[] = [];
  indexActiveHotelList = NO_HOTEL;
  status: 'pending' | 'succeeded' | 'failed' = 'succeeded';
  private readonly questions = new Questions();

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'questions'>(
      this,
      { rootStore: false, questions: false, hotels: observableRef },
      { autoBind: true },
    );
  }

  get isShowList(): boolean {
    return this.indexActiveHotelList !== NO_HOTEL;
  }

  /**
   * Dropping the question first keeps a reply still on its way from refilling the emptied map.
   */
  reset(): void {
    this.questions.drop();
    this.hotels = [];
    this.indexActiveHotelList = NO_HOTEL;
    this.status = 'succeeded';
  }

  setIndexActiveHotelList(position: number): void {
    this.indexActiveHotelList = position;
  }

  /** The hotels held stay when it fails. */
  async getHotel(area: SearchArea): Promise<void> {
    const counts = this.questions.ask();
    const { searchData } = this.rootStore.HotelRootStore.HotelMainUIStore;
    this.status = 'pending';
    // `searchData` is spread last, so it wins where both have a field of the same name.
    const reply = await HotelAPIManager.getHotelNearByBoundingBox({ ...area, ...searchData }).catch(() => undefined);
    // An outdated reply leaves the status alone too: it belongs to the newer search.
    if (!counts()) return;
    runInAction(() => {
      this.status = reply ? 'succeeded' : 'failed';
      if (!reply) return;
      this.hotels = reply.hotelList;
      // The same position would now name another hotel.
      this.indexActiveHotelList = NO_HOTEL;
    });
  }
}
