import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { Questions } from '@/core/state/Questions';
import { TripDetailJourneyUIStore } from './TripDetailJourneyUIStore';
import type { TripDetailStore } from './TripDetailStore';

/** The trip tab of the flight detail. */
export class TripDetailUIStore {
  /** True until shortly after the answer; stays true without one. */
  isLoading = false;
  hasFailed = false;
  journeyUIStores: readonly TripDetailJourneyUIStore[] = [];
  private readonly questions = new Questions();
  private timer?: ReturnType<typeof setTimeout> = undefined;

  constructor(readonly store: TripDetailStore) {
    makeAutoObservable<this, 'questions' | 'timer'>(this, {
      store: false,
      journeyUIStores: observableRef,
      questions: false,
      timer: false,
    });
  }

  /** Never fails. */
  async fetchTripDetail(bookingKey: string): Promise<void> {
    clearTimeout(this.timer);
    this.journeyUIStores = [];
    this.isLoading = true;
    this.hasFailed = false;
    const load = this.store.fetchTripDetail(bookingKey);
    const counts = this.questions.ask();
    const hasFailed = await load.then(
      () => false,
      () => true,
    );
    if (!counts()) return;
    if (hasFailed)
      runInAction(() => {
        this.hasFailed = true;
      });
    else this.initJourneyUIStore();
  }

  /** Asks again for what did not load: the trip, or what one of its flights has on board. */
  fetchMissing(bookingKey: string): void {
    if (this.hasFailed) void this.fetchTripDetail(bookingKey);
    for (const part of this.journeyUIStores.flatMap(({ uiSegments }) => uiSegments))
      if (part.type === 'traveling' && part.hasFailed) void part.fetchInFlightServices();
  }

  /** Shows the trip detail held. The flights ask what they have on board while the placeholder still stands. */
  initJourneyUIStore(): void {
    const { tripDetail } = this.store;
    if (!tripDetail) return;
    const { journeys, bookingKey, searchType } = tripDetail;
    this.journeyUIStores = journeys.map(
      (journey, n) => new TripDetailJourneyUIStore(journey, bookingKey, n, searchType),
    );
    this.timer = setTimeout(() => {
      runInAction(() => {
        this.isLoading = false;
      });
    }, 700);
  }
}
