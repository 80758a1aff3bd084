import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { Questions } from '@/core/state/Questions';
import { HotelAPIManager } from '../../managers/HotelAPIManager';
import type { HotelPageCriteria } from '../../models/content/HotelPageCriteria';
import { ModelHotelSuggests } from '../../models/ModelHotelSuggests';
import type { LoadStatus } from './HotelContentStore';

/** The hotels near one hotel. */
export class HotelSuggestStore {
  hotelSuggest = new ModelHotelSuggests();
  status: LoadStatus = 'idle';
  private readonly questions = new Questions();

  constructor() {
    makeAutoObservable<this, 'questions'>(this, { hotelSuggest: observableRef, questions: false });
  }

  async initialize(criteria: HotelPageCriteria): Promise<void> {
    const counts = this.questions.ask();
    this.status = 'pending';
    const hotels = await HotelAPIManager.getHotelSuggest(criteria).catch(() => undefined);
    if (!counts()) return;
    runInAction(() => {
      this.status = hotels ? 'succeeded' : 'failed';
      this.hotelSuggest = hotels ?? this.hotelSuggest;
    });
  }
}
