/*
 * Loads the trip detail of a booking key and publishes it to observers. A reply is parsed, checked
 * for a flight, and dropped if a later call has overtaken it; what remains updates the airports
 * and then the detail held here.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { APIManager } from '@/core/network/APIManager';
import { Fields } from '@/core/network/Fields';
import { Questions } from '@/core/state/Questions';
import { GetTripDetailAPIRequest } from '../../api/tripRequests';
import { AirportManager } from '../../managers/AirportManager';
import { SearchResultDetail } from '../../models/results/SearchResultDetail';
import { AirportInfo } from '../../models/search/AirportInfo';

/** The flights and stops of the offer that was asked for last. */
export class TripDetailStore {
  tripDetail?: SearchResultDetail = undefined;
  private readonly questions = new Questions();

  constructor() {
    makeAutoObservable<this, 'questions'>(this, { tripDetail: observableRef, questions: false });
  }

  /** Fails as the request does, and without a flight. */
  async fetchTripDetail(bookingKey: string): Promise<void> {
    const request = new GetTripDetailAPIRequest(bookingKey);
    const counts = this.questions.ask();
    const reply = new Fields((await APIManager.fetch(request)).data);
    const detail = new SearchResultDetail(reply.value('data'));
    if (!detail.isUsable) throw new Error('The trip detail has no flight');
    // The check for a flight comes first, so an overtaken call can still throw. Otherwise it
    // resolves quietly and changes nothing.
    if (!counts()) return;
    // Set before the detail, so that observers of tripDetail run when the airports are already
    // there.
    AirportManager.setAirports(reply.list('dataMapping.airports').map((entry) => new AirportInfo(entry)));
    runInAction(() => {
      this.tripDetail = detail;
    });
  }
}
