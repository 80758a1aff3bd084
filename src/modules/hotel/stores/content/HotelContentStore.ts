import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { isUnanswered } from '@/core/network/APIResponse';
import { Questions } from '@/core/state/Questions';
import { HotelAPIManager } from '../../api/HotelAPIManager';
import type { HotelPriceQuestion } from '../../api/pageRequests';
import type { HotelPageCriteria } from '../../models/content/HotelPageCriteria';
import { ModelHotelContent } from '../../models/content/ModelHotelContent';
import { ModelHotelPrice } from '../../models/content/ModelHotelPrice';

export type LoadStatus = 'idle' | 'pending' | 'succeeded' | 'failed';

const apart = ({ hotelId, searchId, ...criteria }: HotelPageCriteria): HotelPriceQuestion => ({
  searchId,
  hotelId,
  criteria,
});

/** What one hotel's page tells, and its lowest price. A load that fails leaves what was there. */
export class HotelContentStore {
  hotelContent = new ModelHotelContent();
  HotelPrice = new ModelHotelPrice();
  status: LoadStatus = 'pending';
  /** The load failed, but the service has not said that there is no such hotel. */
  isUnanswered = false;
  priceStatus: LoadStatus = 'pending';
  /** What the content was loaded with. */
  criteria?: HotelPageCriteria = undefined;
  private readonly questions = new Questions();

  constructor() {
    makeAutoObservable<this, 'questions'>(this, {
      hotelContent: observableRef,
      HotelPrice: observableRef,
      criteria: observableRef,
      questions: false,
    });
  }

  get getCriteria(): HotelPriceQuestion | undefined {
    return this.criteria && apart(this.criteria);
  }

  async fetch(criteria: HotelPageCriteria): Promise<void> {
    const counts = this.questions.ask('content');
    this.status = 'pending';
    try {
      const content = await HotelAPIManager.getHotelContent(criteria);
      if (!counts()) return;
      runInAction(() => {
        this.status = 'succeeded';
        this.hotelContent = content;
        this.criteria = criteria;
      });
    } catch (failure) {
      if (!counts()) return;
      runInAction(() => {
        this.status = 'failed';
        this.isUnanswered = isUnanswered(failure);
      });
    }
  }

  async fetchPrice(criteria: HotelPageCriteria): Promise<void> {
    const counts = this.questions.ask('price');
    this.priceStatus = 'pending';
    const price = await HotelAPIManager.getHotelPrice(apart(criteria)).catch(() => undefined);
    if (!counts()) return;
    if (price) this.updatePice(price);
    else runInAction(() => (this.priceStatus = 'failed'));
  }

  /** It is newer than any price that is still on its way. */
  updatePice(price: ModelHotelPrice): void {
    this.questions.drop('price');
    this.HotelPrice = price;
    this.priceStatus = 'succeeded';
  }
}
