import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { APIManager } from '@/core/network/APIManager';
import { Fields } from '@/core/network/Fields';
import { GetTripDetailAPIRequest } from '../../api/tripRequests';
import { AirportManager } from '../../managers/AirportManager';
import { SearchResultDetail } from '../../models/results/SearchResultDetail';
import { AirportInfo } from '../../models/search/AirportInfo';

/** The flights and stops of the offer that was asked for last. */
export class TripDetailStore {
  tripDetail?: SearchResultDetail = undefined;
  private newest?: GetTripDetailAPIRequest = undefined;

  constructor() {
    makeAutoObservable<this, 'newest'>(this, { tripDetail: observableRef, newest: false });
  }

  /** Fails as the request does, and without a flight. */
  async fetchTripDetail(bookingKey: string): Promise<void> {
    const request = new GetTripDetailAPIRequest(bookingKey);
    this.newest = request;
    const reply = new Fields((await APIManager.fetch(request)).data);
    const detail = new SearchResultDetail(reply.value('data'));
    if (!detail.isUsable) throw new Error('The trip detail has no flight');
    if (this.newest !== request) return;
    AirportManager.setAirports(reply.list('dataMapping.airports').map((entry) => new AirportInfo(entry)));
    runInAction(() => {
      this.tripDetail = detail;
    });
  }
}
