import { action, makeAutoObservable, observableRef } from 'mobx';
import { APIManager } from '@/core/network/APIManager';
import { requiredList } from '@/core/network/required';
import { SocketManager } from '@/core/network/SocketManager';
import { Questions } from '@/core/state/Questions';
import type { SearchQuery } from '../../api/SearchQuery';
import { GetSplitReturnFlightsAPIRequest } from '../../api/tripRequests';
import { SearchReply } from '../../models/results/SearchReply';
import type { SearchResult } from '../../models/results/SearchResult';
import { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import type { FlightRootStore } from '../FlightRootStore';

const { DEPARTURE, RETURN } = JourneyDirectionEnum;

/** One frame. Every message repeats the whole list, so of those that come together only the last one counts. */
const GATHER_MS = 16;
/** A service that hangs up may be restarting. */
const REDIAL_MS = 1000;

/**
 * The offers of both legs as the service delivers them: a live search fills them while it still finds prices. Loading
 * means that more may come; ready, that the list can be shown. An empty one that is ready means that nothing was found,
 * unless it has failed.
 */
export class FlightSearchResultStore {
  departureFlightSearchResults: readonly SearchResult[] = [];
  returnFlightSearchResults: readonly SearchResult[] = [];
  departureIsLoading = false;
  departureIsReady = false;
  returnIsLoading = false;
  returnIsReady = false;
  /** The service could not be reached. A live search goes on by itself when it can. */
  departureHasFailed = false;
  returnHasFailed = false;
  private readonly questions = new Questions();

  constructor(readonly flightRootStore: FlightRootStore) {
    makeAutoObservable<this, 'questions'>(this, {
      flightRootStore: false,
      departureFlightSearchResults: observableRef,
      returnFlightSearchResults: observableRef,
      questions: false,
    });
  }

  /** One way. Completes at the end of the search, and never when another search takes its place. */
  searchSocket(query: SearchQuery): Promise<true> {
    this.forgetReturns();
    this.begin(DEPARTURE);
    return this.listen('searchFlight', [query]);
  }

  /** Both ways of one fare: the returns are fetched once a departure is chosen. */
  searchSplitFlightSeparate(query: SearchQuery): Promise<true> {
    this.forgetReturns();
    this.returnFlightSearchResults = [];
    this.begin(DEPARTURE);
    return this.listen('searchSplitFlight', [query]);
  }

  /** Both ways as two searches on one connection. */
  searchFlightSeparate(query: SearchQuery): Promise<true> {
    this.forgetReturns();
    this.begin(DEPARTURE);
    this.begin(RETURN);
    const { returnDate, from, to, fromPreferCity, toPreferCity } = query;
    const back = { from: to, to: from, fromPreferCity: toPreferCity, toPreferCity: fromPreferCity };
    const there = query.clone({ returnDate: '' });
    return this.listen(
      'searchFlight',
      [there, there.clone({ departureDate: returnDate, ...back })],
      [DEPARTURE, RETURN],
    );
  }

  /** Never fails: without an answer there are no returns. */
  async retrieveReturnsFlightFromSplitGroupKey(groupKey: string): Promise<void> {
    this.forgetReturns();
    this.begin(RETURN);
    const counts = this.questions.ask();
    const reply = await this.askForReturns(groupKey).catch(() => undefined);
    if (counts()) this.endReturns(reply);
  }

  /** Empties both lists. A search that still runs goes on filling them. */
  clear(): void {
    this.forgetReturns();
    this.departureFlightSearchResults = [];
    this.returnFlightSearchResults = [];
  }

  private begin(leg: JourneyDirectionEnum): void {
    this[`${leg}FlightSearchResults`] = [];
    this[`${leg}IsLoading`] = true;
    this[`${leg}IsReady`] = false;
    this[`${leg}HasFailed`] = false;
  }
  private end(leg: JourneyDirectionEnum): void {
    this[`${leg}IsLoading`] = false;
    this[`${leg}IsReady`] = true;
  }
  /** The service cannot be reached just now. Offers that came before stay. */
  private miss(leg: JourneyDirectionEnum): void {
    if (this[`${leg}FlightSearchResults`].length > 0) return;
    this.end(leg);
    this[`${leg}HasFailed`] = true;
  }
  private forgetReturns(): void {
    this.questions.drop();
    this.returnIsLoading = false;
    this.returnHasFailed = false;
  }
  private async askForReturns(groupKey: string): Promise<SearchReply> {
    const reply = await APIManager.fetch(new GetSplitReturnFlightsAPIRequest(groupKey));
    requiredList(reply, 'data.data_list');
    return new SearchReply(reply.data);
  }
  private endReturns(reply: SearchReply | undefined): void {
    reply?.register();
    this.returnFlightSearchResults = reply?.readOffers() ?? [];
    this.returnHasFailed = !reply;
    this.end(RETURN);
  }

  /** Asks on a new connection. With rooms, each query is for its own leg, and each ends by itself. */
  private listen(
    event: 'searchFlight' | 'searchSplitFlight',
    queries: readonly SearchQuery[],
    rooms: readonly JourneyDirectionEnum[] = [],
  ): Promise<true> {
    const socket = SocketManager.default.initializeSocket();
    const isCurrent = () => SocketManager.default.socket === socket;
    const legs = rooms.length > 0 ? rooms : [DEPARTURE];
    const waiting = new Map<string, SearchReply>();
    let timer: ReturnType<typeof setTimeout> | undefined;
    let running = 0;

    const take = action(() => {
      timer = undefined;
      if (!isCurrent()) return;
      for (const reply of waiting.values()) this.take(reply, rooms);
      waiting.clear();
    });
    return new Promise((done) => {
      // Every new connection asks again: the service forgets a search whose connection is lost.
      socket.on(
        'connect',
        action(() => {
          for (const leg of legs) if (this[`${leg}HasFailed`]) this.begin(leg);
          running = queries.length;
          for (const [n, query] of queries.entries()) socket.emit(event, JSON.stringify(query.makeQuery(rooms[n])));
        }),
      );
      socket.on(
        'connect_error',
        action(() => {
          for (const leg of legs) this.miss(leg);
        }),
      );
      // A lost line comes back by itself, but not one that the service has ended.
      socket.on('disconnect', (reason) => {
        if (reason !== 'io server disconnect') return;
        setTimeout(() => isCurrent() && this.listen(event, queries, rooms).then(done), REDIAL_MS);
      });
      socket.on(event, (message: unknown) => {
        const reply = new SearchReply(message);
        if (reply.count >= (waiting.get(reply.room)?.count ?? 0)) waiting.set(reply.room, reply);
        timer ??= setTimeout(take, GATHER_MS);
      });
      socket.on(
        `${event}Done`,
        action(() => {
          running--;
          if (running > 0) return;
          socket.disconnect();
          clearTimeout(timer);
          take();
          for (const leg of legs) this.end(leg);
          done(true);
        }),
      );
    });
  }

  /** A list shorter than the one held came late, and is ignored. */
  private take(reply: SearchReply, rooms: readonly JourneyDirectionEnum[]): void {
    const isSeparate = rooms.length > 0;
    const leg = isSeparate ? rooms.find((room) => room === reply.room) : DEPARTURE;
    const held = leg && this[`${leg}FlightSearchResults`];
    const isNewer = held && reply.count >= held.length;
    if (isSeparate || isNewer) reply.register();
    if (!leg || !isNewer) return;
    const offers = reply.readOffers(held);
    this[`${leg}FlightSearchResults`] = offers;
    if (offers.length > 0) this[`${leg}IsReady`] = true;
  }
}
