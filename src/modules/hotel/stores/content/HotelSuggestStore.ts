import { compareStructural, makeAutoObservable, observableRef, runInAction } from 'mobx';
import { Questions } from '@/core/state/Questions';
import { HotelAPIManager } from '../../api/HotelAPIManager';
import type { HotelPageCriteria } from '../../models/content/HotelPageCriteria';
import { ModelHotelSuggests } from '../../models/ModelHotelSuggests';
import type { LoadStatus } from './HotelContentStore';

/** The hotels near one hotel, priced for one stay. */
export class HotelSuggestStore {
  hotelSuggest = new ModelHotelSuggests();
  status: LoadStatus = 'idle';
  /** What was asked for last. */
  private criteria?: HotelPageCriteria = undefined;
  private readonly questions = new Questions();

  constructor() {
    makeAutoObservable<this, 'criteria' | 'questions'>(this, {
      hotelSuggest: observableRef,
      criteria: false,
      questions: false,
    });
  }

  /** Asks unless the answer is held or on its way. Those of another stay make way at once. */
  async initialize(criteria: HotelPageCriteria): Promise<void> {
    if (this.status !== 'failed' && compareStructural(criteria, this.criteria)) return;
    const counts = this.questions.ask();
    this.status = 'pending';
    this.criteria = criteria;
    this.hotelSuggest = new ModelHotelSuggests();
    const hotels = await HotelAPIManager.getHotelSuggest(criteria).catch(() => undefined);
    if (!counts()) return;
    runInAction(() => {
      this.status = hotels ? 'succeeded' : 'failed';
      this.hotelSuggest = hotels ?? this.hotelSuggest;
    });
  }
}
