import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { APIManager } from '@/core/network/APIManager';
import { Fields } from '@/core/network/Fields';
import { GetFareRulesAPIRequest } from '../../api/tripRequests';
import { FareRules } from '../../models/detail/FareRules';
import type { SearchResult } from '../../models/results/SearchResult';

/** The airline's rules for one journey of the offer that the flight detail shows. */
export class FareRulesJourneyStore {
  fareRules?: FareRules = undefined;
  /** Stays true without an answer; the next press asks again. */
  isLoading = false;
  hasFailed = false;

  constructor(
    readonly searchResult: SearchResult,
    readonly journeyIndex: number,
  ) {
    makeAutoObservable(this, { searchResult: false, fareRules: observableRef });
  }

  /** Asks until there is an answer. Never fails. */
  async fetchFareRules(): Promise<void> {
    if (this.fareRules) return;
    this.isLoading = true;
    this.hasFailed = false;
    const request = new GetFareRulesAPIRequest(this.searchResult.bookingKey, this.journeyIndex);
    const reply = await APIManager.fetch(request).catch(() => undefined);
    const rules = new Fields(reply?.data).value('data');
    runInAction(() => {
      if (!rules) {
        this.hasFailed = !this.fareRules;
        return;
      }
      this.fareRules = new FareRules(rules);
      this.isLoading = false;
    });
  }

  get rulesText(): string {
    return this.fareRules?.rules.join('\n\n') ?? '';
  }
}
